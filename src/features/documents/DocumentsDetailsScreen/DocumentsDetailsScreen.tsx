/*
 * Loads one document of the chart with everything that belongs to it, and hands it to
 * `DocumentDetails`. The class in the route decides which of the requests are sent: document and
 * history for each class, interpretations for lab and imaging results, the prescription for
 * prescriptions. The frame waits for the document alone, so a late or failed side request does not
 * hold back the page. On leaving, the stored replies are reset.
 */
import { RESET_DOCUMENT_DETAILS } from '../../../chart_store/action_types';
import { DocumentClass, LabelConstants } from '../../../foundation/labels';
import type { DOCUMENTS_DETAILS } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { SCREENS } from '../../../foundation/screens';
import { isCode } from '../../../foundation/service_codes';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../../../foundation/session_store';
import {
  actionHistory,
  documentDetails,
  documentPictures,
  interpretations,
  prescription,
} from '../../../session/requests/documents';
import { together, useLoadTrace, useRequest } from '../../../session/use_request';
import { useResetOnLeave } from '../../../session/use_reset_on_leave';
import { PrescriptionSlice } from '../../../store/clinical/inbox_items';
import { RESET_DOCUMENT_ACTION_HISTORY_DATA, RESET_INTERPRETATIONS } from '../../../store/core/action_types';
import { TraceNames } from '../../../telemetry/trace_names';
import { useAttachmentPages } from '../../document_parts/attachments/use_attachment_pages';
import { DetailFrame } from '../../document_parts/DetailFrame/DetailFrame';
import { DocumentDetails } from './DocumentDetails';

const { DOCUMENTS_SECTION } = TraceNames.CHARTS_WORKFLOW;
/**
 * Shared by the requests of this page; some add options of their own.
 */
const manners = { screen: SCREENS.DOCUMENTS_DETAILS_SCREEN };

/**
 * The actions that clear what this page has loaded, so that the next document does not start with
 * the replies of this one.
 */
const resets = [
  { type: RESET_DOCUMENT_ACTION_HISTORY_DATA },
  { type: RESET_INTERPRETATIONS },
  { type: RESET_DOCUMENT_DETAILS, payload: {} },
  PrescriptionSlice.reset({}),
];

/** One document of the chart. Orders have a page of their own. */
export const DocumentsDetailsScreen = ({ route }: Pick<ScreenProps<typeof DOCUMENTS_DETAILS>, 'route'>) => {
  const { documentType, documentTypeId } = route.params;
  // Hooks have to run in the same order on each render, so the class cannot skip a `useRequest`;
  // it makes the request lazy instead.
  const isInterpreted = isCode(documentType, DocumentClass.LABRESULT, DocumentClass.IMAGINGRESULT);
  const isPrescription = isCode(documentType, DocumentClass.PRESCRIPTION);

  // The main request, and the only one here that sets `alertsOffline`.
  const document = useRequest(documentDetails(documentTypeId, documentType), {
    ...manners,
    alertsOffline: true,
  });
  const history = useRequest(actionHistory('documents', documentTypeId), manners);
  const findings = useRequest(interpretations('documents', documentTypeId), {
    ...manners,
    isLazy: !isInterpreted,
  });
  const prescribed = useRequest(prescription('documents', documentTypeId), {
    ...manners,
    isLazy: !isPrescription,
  });
  // The reply is a list, and the document is its first entry; before the reply, or with an empty
  // list, there is no record.
  const record = document.reply?.[0];
  // Identifies the pictures to load; person and location come from the common data store, not from
  // the route.
  const scan = {
    documentClass: documentType,
    documentId: documentTypeId,
    personId: getValuesFromCommonDataStore(KEYS.PATIENT_ID_KEY),
    locationId: getValuesFromCommonDataStore(KEYS.MLOVID),
  };
  // Called before the document has arrived too, when `record?.pages` is still undefined.
  const pages = useAttachmentPages(documentPictures('documents', scan), document, record?.pages, manners);
  // The load trace follows the four requests together, whereas the frame below follows just the
  // first.
  useLoadTrace(
    DOCUMENTS_SECTION.DOCUMENT_DETAILS_SCREEN_LOAD,
    together(document, history, findings, prescribed),
  );
  useResetOnLeave(...resets);

  // `interpretations` and `prescription` are passed on by class: their request objects exist even
  // when lazy, and `DocumentDetails` would draw an interpretation section for any it is given.
  return (
    <DetailFrame requests={[document]} loadingText={LabelConstants.LOADING_DOCUMENT_DETAILS}>
      {record && (
        <DocumentDetails
          record={record}
          documentId={documentTypeId}
          documentType={documentType}
          history={history}
          interpretations={isInterpreted ? findings : undefined}
          prescription={isPrescription ? prescribed : undefined}
          pages={pages}
        />
      )}
    </DetailFrame>
  );
};
