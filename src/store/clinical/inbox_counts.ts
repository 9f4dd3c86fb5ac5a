import type { InboxCountReply } from '../../api/types/inbox';
import { GET_INBOX, GET_INBOX_COUNT } from '../core/action_types';
import { record } from '../core/record';

/** How many items each category of the inbox holds for the users, roles and department chosen. */
export const [inboxCountSlice, inboxCountSaga] = record<InboxCountReply, 'countDetails'>({
  name: 'inboxCount',
  field: 'countDetails',
  set: 'setInboxCountDetails',
  error: 'setInboxCountError',
  reset: 'resetInboxCountDetails',
  resetTo: {},
  saga: 'inboxCountSaga',
  on: GET_INBOX_COUNT,
  worker: 'fetchInboxCount',
  resetWorker: 'resetInboxCount',
});

/** The notifications, which no screen shows yet. Its section shares the name of the counts. */
export const [inboxSlice, inboxSaga] = record<unknown, 'inboxDetails'>({
  name: 'inboxCount',
  field: 'inboxDetails',
  initial: { inboxDetails: [], isError: true },
  set: 'setInboxCount',
  reset: 'resetInboxCount',
  resetTo: [],
  hidesLoading: false,
  saga: 'inboxSaga',
  on: GET_INBOX,
  worker: 'fetchInboxMessages',
  request: 'inboxPayload',
  guard: 'none',
  resetWorker: 'resetInbox',
});
