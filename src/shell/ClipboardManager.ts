import { useEffect } from 'react';
import { AppState } from 'react-native';

import { logError } from '../foundation/crash_log';
import { copyText, watchClipboard } from '../platform/clipboard';

/** Empties the clipboard when the user leaves the app after copying something: it may name a patient. */
export const ClipboardManager = () => {
  useEffect(() => {
    let isInFront = true;
    let hasCopied = false;

    const stopWatching = watchClipboard(() => {
      // Once the app is left, changes come from other apps, or from the emptying itself.
      if (isInFront) hasCopied = true;
    });
    const subscription = AppState.addEventListener('change', (state) => {
      isInFront = state === 'active';
      if (isInFront || !hasCopied) return;
      hasCopied = false;
      copyText('').catch((error: unknown) => logError(error, '', 'Clipboard'));
    });
    return () => {
      stopWatching();
      subscription.remove();
    };
  }, []);
  return null;
};
