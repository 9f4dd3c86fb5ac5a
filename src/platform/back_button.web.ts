const handlers: (() => void)[] = [];

const onKeyDown = (event: KeyboardEvent) => {
  if (event.key === 'Escape') handlers.at(-1)?.();
};

/** A browser's own back button belongs to its history; Escape is what closes things there. */
export const onBackButton = (handler: () => void): (() => void) => {
  if (handlers.push(handler) === 1) document.addEventListener('keydown', onKeyDown);
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1);
    if (!handlers.length) document.removeEventListener('keydown', onKeyDown);
  };
};
