import { get24HourTimeFromTimestampString, getDateWithFormat } from '../../foundation/dates';

/** When a case or comment was last changed, as "Mar 05, 2024 14:10"; the empty text when that is unknown. */
export const getChangeTime = (changed?: string): string =>
  changed ? `${getDateWithFormat(changed)} ${get24HourTimeFromTimestampString(changed)}`.trim() : '';
