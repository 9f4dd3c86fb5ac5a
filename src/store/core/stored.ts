import type { ApiErrorObject } from '../../api/types/envelope';

/**
 * What a request leaves in its section: the whole reply body, the failure, or an empty record. Readers test `reply`
 * first, then a numeric `statusCode`, as `useHeld` does.
 */
export type Stored<Reply = unknown> = {
  reply?: Reply;
  /** "SCS" and its like in a reply, the HTTP status (0 without a connection) in a failure. */
  statusCode?: string | number;
  statusMessage?: string;
  errorDetails?: { errorType?: string; message?: string } | null;
  message?: string;
  data?: unknown;
  requestId?: string;
  requestType?: string;
};

/** Neither absent nor null, false, zero or the empty text: an empty list or record is present. */
export const isPresent = (value: unknown): boolean => Boolean(value);

/** A time-out, an unreadable reply or an error of our own has no status: it is kept as a lost connection. */
export function asStoredFailure(caught: unknown): ApiErrorObject {
  if (typeof (caught as ApiErrorObject | undefined)?.statusCode === 'number') return caught as ApiErrorObject;
  return { statusCode: 0, message: 'Network Error', data: {}, requestId: '' };
}
