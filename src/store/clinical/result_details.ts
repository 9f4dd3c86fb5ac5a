/*
 * Keeps attachments, flowsheet tables and interpretations in three sections, each a map from an id
 * to an entry with the data and its flags. `detailsById` supplies the slice and saga, while
 * `entryWith` shapes the entries for all three. Entries of several ids can stand side by side,
 * each with its own loading state, until the section is reset.
 */
import type { Attachment, FlowsheetTable, InterpretationReply } from '../../api/types/results';
import type { Stored } from '../core/stored';
import { detailsById } from './details_by_id';

/* What the details pages show beside a result or document, by its id. */

type Entry<Field extends string, Reply> = { [field in Field]: Stored<Reply> } & {
  isLoading: boolean;
  isError: boolean;
  isApiComplete: boolean;
};

/**
 * `field` must be the name given to `Entry` in the matching type. `isApiComplete` is derived from
 * `isLoading`, so it is true after a failure too: loading false and error true give a complete
 * entry with `isError` set. Check both flags before using the data.
 */
const entryWith = (field: string) => (data: unknown, isLoading: boolean, isError: boolean) => ({
  [field]: data,
  isLoading,
  isError,
  isApiComplete: !isLoading,
});

type Attachments = { resultAttachmentData: Record<string, Entry<'attachmentData', Attachment[]>> };

/** The one of the three where a newer request cancels the earlier, whatever their ids. */
export const [attachmentsSlice, attachmentsSaga] = detailsById<Attachments>({
  name: 'documentAttachments',
  initial: () => ({ resultAttachmentData: {} }),
  entries: {
    field: 'resultAttachmentData',
    entry: entryWith('attachmentData'),
    handlers: ['getAttachments', 'getAttachmentsSuccess', 'getAttachmentsFailure'],
    worker: 'fetchAttachments',
    takes: 'latest',
  },
  reset: 'resetAttachments',
  saga: 'attachmentsSaga',
  resetWorker: 'resetAttachmentsData',
});

/**
 * The payload member is itself called `data`, so a table list is read as
 * `tabularViewData[id].data`.
 */
type TabularView = { tabularViewData: Record<string, Entry<'data', FlowsheetTable[]>> };

export const [chartTabularViewSlice, chartTabularViewSaga] = detailsById<TabularView>({
  name: 'chartTabularView',
  initial: () => ({ tabularViewData: {} }),
  entries: {
    field: 'tabularViewData',
    entry: entryWith('data'),
    handlers: ['getTabularViewData', 'getTabularViewDataSuccess', 'getTabularViewDataError'],
    worker: 'fetchTabularViewData',
  },
  reset: 'resetTabularViewData',
  saga: 'chartTabularViewSaga',
  resetWorker: 'resetTabularView',
});

type Interpretations = {
  resultInterpretationData: Record<string, Entry<'interpretations', InterpretationReply>>;
};

/**
 * The handlers are listed as request, success and failure. The request starts with `get` but the
 * outcomes with `set`, so their names can't be derived from one another.
 */
export const [interpretationsSlice, interpretationsSaga] = detailsById<Interpretations>({
  name: 'interpretations',
  initial: () => ({ resultInterpretationData: {} }),
  entries: {
    field: 'resultInterpretationData',
    entry: entryWith('interpretations'),
    handlers: ['getInterpretations', 'setInterpretationsSuccess', 'setInterpretationsError'],
    worker: 'fetchInterpretations',
  },
  reset: 'resetInterpretations',
  saga: 'interpretationsSaga',
  resetWorker: 'resetInterpretationsData',
});
