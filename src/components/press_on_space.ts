/**
 * In a browser the toolkit lets the space bar press buttons alone; it belongs to boxes, switches and tabs as well.
 * Phones know no such event.
 */
export const pressOnSpace = {
  onKeyDownCapture: (event: {
    key: string;
    repeat: boolean;
    currentTarget: { click(): void };
    preventDefault(): void;
  }) => {
    if (event.key !== ' ') return;
    event.preventDefault(); // it would scroll the page
    if (!event.repeat) event.currentTarget.click();
  },
};
