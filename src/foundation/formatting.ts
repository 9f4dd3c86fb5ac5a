import { UnicodeConstants } from './labels';

/** "FOLLOW-UP" becomes "Follow up". */
export const capitalize = (text: string | null | undefined): string => {
  const lower = text?.trim().toLowerCase() ?? '';
  return (lower.charAt(0).toUpperCase() + lower.slice(1)).replaceAll('-', ' ');
};

const isLetterOrDigit = (character: string) =>
  character.toLowerCase() !== character.toUpperCase() || /\d/.test(character);

/** "(ANNA)" becomes "(Anna)". */
export const capitalizeFirstOccurenceChar = (word: string): string => {
  const characters = [...word.toLowerCase()];
  const first = characters.findIndex(isLetterOrDigit);
  return characters
    .map((character, index) => (index === first ? character.toUpperCase() : character))
    .join('');
};

export const changeNameCase = (name: string): string =>
  name.split(' ').map(capitalizeFirstOccurenceChar).join(' ');

/** A comparison, as in "CrCl <30 mL/min", is no tag. */
export const getStringWithoutHTMLTags = (text: string): string => text.replace(/<[a-z/!][^>]*>/gi, '');

/** The first letter in capitals, the rest as it is. */
export const startWithCapital = (text: string | null | undefined): string =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';

/** "Dana Rivera • Mar 07, 2024": what is known of some texts, in one line. */
export const dotted = (...texts: (string | null | undefined)[]): string =>
  texts.filter(Boolean).join(` ${UnicodeConstants.BULLET_POINT} `);

/** "Jan 05, 2024 by Dana Rivera"; nothing without a date. */
export const signed = (date: string, author?: string | null): string =>
  date && [date, author].filter(Boolean).join(' by ');
