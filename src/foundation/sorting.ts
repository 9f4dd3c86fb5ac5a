import { readInstant, type DateInput } from './dates';

type Rank = string | number;

/** 1 when a is greater than b, -1 when smaller, 0 otherwise. */
export const compareStrings = (a: Rank, b: Rank): -1 | 0 | 1 => {
  if (a > b) return 1;
  return a < b ? -1 : 0;
};

const timeAt = <Item>(item: Item, key: keyof Item) => readInstant(item[key] as DateInput) || 0;
const lowerCaseAt = <Item>(item: Item, key: keyof Item) => String(item[key] ?? '').toLowerCase();
const numberAt = <Item>(item: Item, key: keyof Item) => Number(item[key]) || 0;

/** In place, as the functions below but the last three; an absent list is left alone. */
export const sortListOfObjectsAlphabetically = <Item>(
  list: Item[] | null | undefined,
  key: keyof Item,
): void => {
  list?.sort((a, b) => compareStrings(lowerCaseAt(a, key), lowerCaseAt(b, key)));
};

export const sortListOfObjectsByDateTimeDescending = <Item>(
  list: Item[] | null | undefined,
  key: keyof Item,
): void => {
  list?.sort((a, b) => timeAt(b, key) - timeAt(a, key));
};

/** Items without a readable time under the key count by the fallback's. */
export const sortListOfObjectsByDateTimeDescendingUsingKeys = <Item>(
  list: Item[] | null | undefined,
  key: keyof Item,
  fallbackKey: keyof Item,
): void => {
  const time = (item: Item) => timeAt(item, key) || timeAt(item, fallbackKey);
  list?.sort((a, b) => time(b) - time(a));
};

/** Equal times are ordered by the second key, greater first. */
export const sortObjectsByDateTimeAndKeyDescending = <Item>(
  list: Item[] | null | undefined,
  dateKey: keyof Item,
  secondKey: keyof Item,
): void => {
  list?.sort(
    (a, b) =>
      timeAt(b, dateKey) - timeAt(a, dateKey) || compareStrings(b[secondKey] as Rank, a[secondKey] as Rank),
  );
};

/** A sorted copy, by number. */
export const sortByKey = <Item>(list: readonly Item[], key: keyof Item): Item[] =>
  [...list].sort((a, b) => numberAt(a, key) - numberAt(b, key));

export const sortByKeyDesc = <Item>(list: readonly Item[], key: keyof Item): Item[] =>
  [...list].sort((a, b) => numberAt(b, key) - numberAt(a, key));
