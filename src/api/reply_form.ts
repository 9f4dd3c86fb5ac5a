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

/** Whether a body holds a reply of this form, or none at all: what that means, its section knows. */
export function isInForm(body: unknown, { isList, lists }: ReplyForm<unknown>): boolean {
  if (!body) return true;
  if (!isRecord(body)) return false;
  const { reply } = body as Partial<ReplyEnvelope>;
  if (!reply) return true;
  const holdsLists = (record: unknown) =>
    isRecord(record) && lists.every((name) => Array.isArray(record[name] ?? []));
  if (!isList) return holdsLists(reply);
  return Array.isArray(reply) && (!lists.length || reply.every((item) => !item || holdsLists(item)));
}
