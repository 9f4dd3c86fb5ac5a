/** Of a sheet that scrolls. Low pages give it the smaller share, so that the page stays in sight above it. */
export const sheetHeightOf = (pageHeight: number): number => pageHeight * (pageHeight > 700 ? 0.75 : 0.63);
