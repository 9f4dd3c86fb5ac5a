import type { ReplyEnvelope } from './types/envelope';

declare const of: unique symbol;

/** What a reply consists of. The service now and then sends a text or a record where a list belongs. */
export interface ReplyForm<Reply> {
  readonly [of]?: Reply;
  isList: boolean;
  /** Members of the record, or of each record in the list, that are lists wherever they are present. */
  lists: readonly string[];
}

type ListsOf<Item> = {
  [Name in keyof Item]-?: NonNullable<Item[Name]> extends readonly unknown[] ? Name : never;
}[keyof Item] &
  string;

export const aRecord = <Reply>(...lists: ListsOf<Reply>[]): ReplyForm<Reply> => ({ isList: false, lists });

export const aList = <Item>(...lists: ListsOf<Item>[]): ReplyForm<Item[]> => ({ isList: true, lists });

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isEmptyRecord = (value: unknown): boolean => isRecord(value) && Object.keys(value).length === 0;

/** Whether a member is a list, or unknown. An empty record, which now and then comes instead, becomes an empty list. */
const holdsList = (record: Record<string, unknown>, name: string): boolean => {
  if (isEmptyRecord(record[name])) record[name] = [];
  return Array.isArray(record[name] ?? []);
};

/** Whether a body holds a reply of this form, or none at all: what that means, its section knows. */
export function isInForm(body: unknown, { isList, lists }: ReplyForm<unknown>): boolean {
  if (!body) return true;
  if (!isRecord(body)) return false;
  const { reply, errorDetails } = body as Partial<ReplyEnvelope>;
  if (!reply) return true;
  if (!isList) return isRecord(reply) && lists.every((name) => holdsList(reply, name));
  if (errorDetails?.message && isEmptyRecord(reply)) return false;
  const isItem = (item: unknown) =>
    !item || (isRecord(item) && lists.every((name) => item[name] === '' || holdsList(item, name)));
  return holdsList(body, 'reply') && (!lists.length || (body.reply as unknown[]).every(isItem));
}

/**
 * The service leaves out what it does not know or writes null, as it happens; the app knows the first form alone. In
 * the items of a list, an empty text or record says the same. In lists nulls stay, since places may count there. A
 * member is emptied, as deleting it makes all reading slower.
 */
export function emptyUnknown(value: unknown, form?: ReplyForm<unknown>, isInItem = false): void {
  if (Array.isArray(value)) {
    // The user's settings, which the app sends back, are no such list.
    const holdsItems = form !== undefined && (form.isList || form.lists.length > 0);
    return value.forEach((one) => emptyUnknown(one, form, holdsItems));
  }
  if (!isRecord(value)) return;
  for (const name of Object.keys(value)) {
    const member = value[name];
    if (member === null || (isInItem && (member === '' || isEmptyRecord(member)))) value[name] = undefined;
    else emptyUnknown(member, form, isInItem);
  }
}
