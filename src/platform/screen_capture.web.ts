/** No page can keep itself out of a screenshot. */
export const forbidScreenCapture = async (): Promise<void> => {};
export const allowScreenCapture = async (): Promise<void> => {};
