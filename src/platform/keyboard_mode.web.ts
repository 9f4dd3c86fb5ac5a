/** Browsers make room for the keyboard themselves. */
export const panOverKeyboard = (): (() => void) => () => undefined;
