/*
 * Builds three store sections from one factory, `inboxDocuments`, which derives state keys,
 * handler names and worker names from a single word. It passes them to `detailsById` with two
 * kinds of request: one fills a map with an entry for each document id, the other fills a single
 * group. Both have loading and completion flags, the entries each their own and the group one pair
 * in the section.
 */
import type { DocumentRecord } from '../../api/types/documents';
import type { DocumentGroup } from '../../api/types/inbox';
import type { Stored } from '../core/stored';
import { detailsById } from './details_by_id';

/*
 * The documents of the inbox by their ids, and beside them the group that an inbox item stands for when it holds more
 * than one. The three sections are alike but for the word that their names are built from.
 */

type DocumentEntry<Kind extends string> = { data: Stored<DocumentRecord[]> } & {
  /**
   * Spelt `ApiComplete` here but `APIComplete` for the group. The factory writes both spellings,
   * so a reader of the state must use the right one for each.
   */
  [flag in `${Kind}DetailsLoading` | `${Kind}DetailsApiComplete`]: boolean;
};

/**
 * A mapped type can't declare further members beside its own, so the three parts are joined by
 * `&`.
 */
type InboxDocuments<Kind extends string> = {
  [map in `${Kind}Details`]: Record<string, DocumentEntry<Kind>>;
} & {
  [group in `${Kind}GroupingDetails`]: Stored<DocumentGroup>;
} & {
  /**
   * `DetailsLoading` exists twice: here for the whole section and, under the same name, inside
   * each entry.
   */
  [
    flag in `${Kind}GroupingDetailsLoading` | `${Kind}DetailsLoading` | `${Kind}GroupingDetailsAPIComplete`
  ]: boolean;
};

interface Names<Kind extends string> {
  name: string;
  kind: Kind;
  saga: string;
  /** Empties the group along with the documents. */
  reset: string;
}

/**
 * For the kind `labsAndImaging` the map is `labsAndImagingDetails`, its request handler
 * `getLabsAndImagingDetails` and its worker `fetchLabsAndImaging`. Renaming a kind thus renames
 * state keys and actions together.
 */
function inboxDocuments<Kind extends string>({ name, kind, saga, reset }: Names<Kind>) {
  type State = InboxDocuments<Kind>;
  const Kind = capitalised(kind);
  const [details, grouping] = [`${kind}Details`, `${kind}GroupingDetails`] as const;

  return detailsById<State>({
    name,
    saga,
    // The cast is needed because computed keys lose their exact names in the type. A key added to
    // `InboxDocuments` must be added here by hand, as the compiler won't report it missing.
    initial: () =>
      ({
        [details]: {},
        [grouping]: {},
        [`${grouping}Loading`]: false,
        [`${details}Loading`]: false,
        [`${grouping}APIComplete`]: false,
      }) as State,
    entries: {
      field: details,
      flag: `${details}Loading` as keyof State & string,
      // The two flags are always opposites. An entry has no error flag, so a failure can be told
      // only from `data`.
      entry: (data, isLoading) => ({
        data,
        [`${details}Loading`]: isLoading,
        [`${details}ApiComplete`]: !isLoading,
      }),
      outcomeKey: 'documentId',
      handlers: requestNames(`get${Kind}Details`),
      worker: `fetch${Kind}`,
    },
    single: {
      field: grouping as keyof State & string,
      loading: `${grouping}Loading` as keyof State & string,
      complete: `${grouping}APIComplete` as keyof State & string,
      handlers: requestNames(`get${Kind}GroupingDetails`),
      worker: `fetch${Kind}GroupingDetails`,
    },
    resetEntries: `reset${Kind}Details`,
    reset,
    resetWorker: `reset${Kind}`,
  });
}

const capitalised = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);
/**
 * The order counts: request, success, failure. `as const` keeps it a tuple of three instead of an
 * array of any length.
 */
const requestNames = (request: string) => [request, `${request}Success`, `${request}Failure`] as const;

export const [labsAndImagingDetailsSlice, LabsAndImagingDetailsSaga] = inboxDocuments({
  name: 'inboxLabsAndImaging',
  kind: 'labsAndImaging',
  saga: 'LabsAndImagingDetailsSaga',
  reset: 'resetLabsAndImagingDetailsWithGrouping',
});

export const [ordersRxAuthDetailsSlice, OrderRxAuthDetailsSaga] = inboxDocuments({
  name: 'inboxOrderRxAuth',
  kind: 'orderRxAuth',
  saga: 'OrderRxAuthDetailsSaga',
  reset: 'resetOrderRxAuthDetailsWithGrouping',
});

/** No screen asks for these yet. */
export const [inboxDetailsSlice, inboxDetailsSaga] = inboxDocuments({
  name: 'inboxDetails',
  kind: 'inbox',
  saga: 'inboxDetailsSaga',
  reset: 'resetInboxGroupingDetails',
});
