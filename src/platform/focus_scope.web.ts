import type { HostInstance } from 'react-native';

/** Answers the function that gives the focus back to what has it now. */
export const rememberFocus = (): (() => void) => {
  const focused = document.activeElement;
  return () => {
    if (focused instanceof HTMLElement) focused.focus({ preventScroll: true });
  };
};

/** Keeps keyboards and screen readers on a sheet that is part of its page, until the returned function is called. */
export const keepFocusIn = (sheet: HostInstance): (() => void) => {
  const element = sheet as unknown as HTMLElement;
  const giveBack = rememberFocus();
  const hidden = new Set<HTMLElement>();
  const showPage = () => {
    for (const other of hidden) other.inert = false;
    hidden.clear();
  };
  const hidePage = () => {
    // Dialogs lie beside the app, in the body: they may open over the sheet.
    for (
      let inner = element;
      inner.parentElement && inner.parentElement !== document.body;
      inner = inner.parentElement
    ) {
      for (const sibling of inner.parentElement.children as HTMLCollectionOf<HTMLElement>) {
        // Nobody reaches an empty layer that is hidden already, and an inert one would let touches through.
        if (sibling === inner || sibling.inert || sibling.matches('[aria-hidden]:empty')) continue;
        sibling.inert = true;
        hidden.add(sibling);
      }
    }
  };
  hidePage();
  // The page may still be loading what it shows, or another screen may cover it together with its sheet.
  const changes = new MutationObserver(() => (element.offsetParent ? hidePage() : showPage()));
  changes.observe(document.body, { childList: true, subtree: true });
  if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });

  return () => {
    changes.disconnect();
    showPage();
    giveBack();
  };
};
