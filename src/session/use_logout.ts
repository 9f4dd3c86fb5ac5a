import { useState } from 'react';

import { EVENT_TYPES } from '../foundation/event_names';
import { stopLoadingAsynchronously } from '../foundation/utilities';
import { EventService } from '../telemetry/event_service';
import { triggerFullLogoutActions, triggerPartialLogoutActions } from './logout';

export type LogoutKind = 'full' | 'partial';

/** Lets the next screen open under the loader. */
const LOADER_STAYS = 500;

export const useLogout = () => {
  const [isBusy, setBusy] = useState(false);

  const logOut = async (kind: LogoutKind) => {
    // Either logout empties the screen before the next one is there.
    setBusy(true);
    // While the session is still there to report.
    if (kind === 'full') EventService.getInstance().triggerAmplitude(EVENT_TYPES.LOGOUT, '', '');
    try {
      await (kind === 'full' ? triggerFullLogoutActions() : triggerPartialLogoutActions());
    } finally {
      stopLoadingAsynchronously({ setLoading: setBusy }, LOADER_STAYS);
    }
  };
  return { isBusy, logOut };
};
