import type { Navigation } from './back_button';

const handlers: (() => void)[] = [];
let shown: Navigation | undefined;

/** A dialog has the first claim to Escape, and sees to it itself. A sheet, which is part of its page, does not. */
const isDialogOpen = () => document.querySelector('[aria-modal]') !== null;

/** False when there is nothing to go back to. */
const goBack = (): boolean => {
  const handler = handlers.at(-1);
  if (handler) handler();
  else if (shown?.canGoBack()) shown.goBack();
  else return false;
  return true;
};

const onKeyUp = ({ key }: KeyboardEvent) => {
  if (key === 'Escape' && !isDialogOpen()) goBack();
};

/** The app's page stands twice in the history, so that the browser's back button asks the app before it leaves. */
const standInFront = () => {
  if (history.state !== 'app') history.pushState('app', '');
};

const onPopState = () => {
  if (isDialogOpen()) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  else if (!goBack()) return history.back();
  standInFront();
};

/** Here Escape and the browser's own back button do what the phone's back button does. */
export const onBackButton = (handler: () => void): (() => void) => {
  handlers.push(handler);
  return () => void handlers.splice(handlers.lastIndexOf(handler), 1);
};

/** To the page from which the app was opened; a tab of its own stays. */
export const leaveApp = (): void => history.go(-2);

export const followBackButton = (navigation: Navigation): (() => void) => {
  shown = navigation;
  standInFront();
  // Before the dialog's own listener, which closes it.
  document.addEventListener('keyup', onKeyUp, true);
  window.addEventListener('popstate', onPopState);
  return () => {
    shown = undefined;
    document.removeEventListener('keyup', onKeyUp, true);
    window.removeEventListener('popstate', onPopState);
  };
};
