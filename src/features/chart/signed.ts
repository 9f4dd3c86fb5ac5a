/** "Jan 05, 2024 by Dana Rivera"; nothing without a date. */
export const signed = (date: string, author?: string): string =>
  date && [date, author].filter(Boolean).join(' by ');
