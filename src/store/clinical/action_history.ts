/*
 * Fetches the action history of a document or result and keeps it under the id that the request
 * carried. One request action has two effects: the stored entries are emptied, and the request is
 * sent. Reply and failure both end as the entry of that id, so a reader has to tell an error
 * object from a list. The flags belong to the whole section, not to one id.
 */
import type { ApiObject } from '../../api/request';
import type { DocumentActionHistoryEntry } from '../../api/types/documents';
import {
  GET_DOCUMENT_ACTION_HISTORY,
  LOGOUT,
  PARTIAL_LOGOUT,
  RESET_DOCUMENT_ACTION_HISTORY_DATA,
} from '../core/action_types';
import { onRequest } from '../core/request';
import { section, type AppAction } from '../core/section';
import type { Stored } from '../core/stored';
import { onOwnRequest, onReset, workflow } from '../core/workflow';

type ActionHistory = Stored<DocumentActionHistoryEntry[]>;

interface ActionHistoryState {
  isLoading: boolean;
  /** By document or result; an id is absent until its answer has come. */
  documentActionHistoryDetails: Record<string, ActionHistory>;
  /**
   * Tells of the entry written last: a success for one id clears the failure of another.
   */
  isError: boolean;
}

const noHistory = (): ActionHistoryState => ({
  isLoading: false,
  documentActionHistoryDetails: {},
  isError: false,
});

/**
 * Makes a handler that replaces one entry, copies the others and sets both flags. With an entry
 * for a stored, writing id 0 leaves the keys 0 and a.
 */
const withEntry =
  (isLoading: boolean, isError: boolean) =>
  (
    { documentActionHistoryDetails }: ActionHistoryState,
    { id, data }: { id: string | number; data: unknown },
  ): ActionHistoryState => ({
    isLoading,
    documentActionHistoryDetails: { ...documentActionHistoryDetails, [id]: data as ActionHistory },
    isError,
  });

/**
 * The section name is the first part of the action types, and `outdatedBy` below spells one of
 * them out, so both must change together.
 */
export const DocumentActionHistorySlice = section('documentActionHistoryDetails', noHistory(), {
  setDocumentActionHistoryDetails: withEntry(false, false),
  resetDocumentActionHistoryDetails: noHistory,
  showLoading: withEntry(true, false),
  hideLoading: withEntry(false, false),
  setError: withEntry(false, true),
});

const { setDocumentActionHistoryDetails, resetDocumentActionHistoryDetails, setError } =
  DocumentActionHistorySlice.actions;

type HistoryRequest = AppAction<{ id: string | number; data: ApiObject }>;
/**
 * An id of 0 is kept, since ?? replaces only null and undefined.
 */
const idOf = ({ payload }: HistoryRequest) => payload?.id ?? '';

export const DocumentActionHistorySaga = workflow(
  'DocumentActionHistorySaga',
  onRequest<HistoryRequest>({
    on: GET_DOCUMENT_ACTION_HISTORY,
    worker: 'fetchDocumentActionHistory',
    takes: 'every',
    request: ({ payload }) => payload?.data,
    entry: idOf,
    // Pages opened from a list of cases all ask under one id, each about another case.
    newestOnly: true,
    // The id comes from the request's action, not from the reply, so answers may arrive in any
    // order.
    done: (data, action) => setDocumentActionHistoryDetails({ id: idOf(action), data }),
    failed: (data, action) => setError({ id: idOf(action), data }),
    outdatedBy: [
      RESET_DOCUMENT_ACTION_HISTORY_DATA,
      'documentActionHistoryDetails/resetDocumentActionHistoryDetails',
    ],
  }),
  // Each request empties the entries of all ids; requests under way for other ids still count.
  onOwnRequest('resetDocumentActionHistory', GET_DOCUMENT_ACTION_HISTORY, resetDocumentActionHistoryDetails),
  onReset(
    'resetDocumentActionHistory',
    [LOGOUT, RESET_DOCUMENT_ACTION_HISTORY_DATA, PARTIAL_LOGOUT],
    resetDocumentActionHistoryDetails,
  ),
);
