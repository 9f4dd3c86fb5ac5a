import { get24HourTimeFromTimestampString, getDateWithFormat } from '../../foundation/dates';

type Text = string | null | undefined;

/** "Jan 05, 2024", in the record's own zone; nothing for an absent date, which the formats would read as today. */
export const dateOf = (value: Text, zone?: Text): string => (value ? getDateWithFormat(value, zone) : '');

/** "Jan 05, 2024 21:05" */
export const timeOf = (value: Text, zone?: Text): string =>
  value ? `${getDateWithFormat(value, zone)} ${get24HourTimeFromTimestampString(value, zone)}` : '';

/** "Jan 05, 2024 by Dana Rivera"; nothing without a date. */
export const signed = (date: string, author: Text): string =>
  date && [date, author].filter(Boolean).join(' by ');
