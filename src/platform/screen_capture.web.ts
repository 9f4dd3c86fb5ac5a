/** No page can keep itself out of a screenshot. */
export const forbidScreenshot = (): void => {};
export const allowScreenshot = (): void => {};
