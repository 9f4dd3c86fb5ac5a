/** Held once for all carousels, so that at most one advances by itself. */
let timer: ReturnType<typeof setInterval> | undefined;

export const stopAutoAdvance = () => clearInterval(timer);

export const startAutoAdvance = (advance: () => void, period: number) => {
  stopAutoAdvance();
  timer = setInterval(advance, period);
};
