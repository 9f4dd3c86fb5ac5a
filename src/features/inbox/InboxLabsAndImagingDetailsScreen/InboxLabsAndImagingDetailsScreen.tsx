/*
 * Shows one lab or imaging result opened from the inbox, along with its action history and
 * interpretations. The id of the opened document drives three requests, and the first entry of the
 * result's reply then supplies the location and pages for the scanned attachment. The frame is
 * given the result request alone, so the history and interpretations are handed to the parts that
 * draw them. The wrapper in the export supplies the permission props that the item steps and the
 * frame read.
 */
import { SCREENS } from '../../../foundation/screens';
import { actionHistory, documentPictures, interpretations } from '../../../session/requests/documents';
import { inboxDocument } from '../../../session/requests/inbox';
import { together, useLoadTrace, useRequest } from '../../../session/use_request';
import { useResetOnLeave } from '../../../session/use_reset_on_leave';
import {
  RESET_DOCUMENT_ACTION_HISTORY_DATA,
  RESET_INTERPRETATIONS,
  RESET_LABS_AND_IMAGING_DETAILS,
} from '../../../store/core/action_types';
import { TraceNames } from '../../../telemetry/trace_names';
import { useAttachmentPages } from '../../document_parts/attachments/use_attachment_pages';
import { DetailFrame } from '../../document_parts/DetailFrame/DetailFrame';
import { useOpenedDocument } from '../../document_parts/DetailFrame/use_opened_document';
import { DocumentActionHistoryComponent } from '../../document_parts/history/DocumentActionHistoryComponent';
import { useItemSteps } from '../../document_parts/inbox_items/use_item_steps';
import { withUserPermissions, type UserPermissionProps } from '../../patient/access/with_user_permissions';
import { InboxConfig } from '../inbox_config';
import { InboxLabsAndImagingDetails } from './InboxLabsAndImagingDetails';

const { navigationSource, headerTitle, loaderText, help } = InboxConfig.result;
/**
 * One action for each of the three loaded replies: the result, its interpretations and its action
 * history. A further request kept in the store would need its own entry here.
 */
const resets = [
  { type: RESET_LABS_AND_IMAGING_DETAILS },
  { type: RESET_INTERPRETATIONS },
  { type: RESET_DOCUMENT_ACTION_HISTORY_DATA },
];
const manners = { screen: SCREENS.LABS_AND_IMAGING_DETAILS, asksOnce: true };

/** One result that waits in the inbox. */
const Screen = (access: UserPermissionProps) => {
  const opened = useOpenedDocument();
  const { documentId, documentClass } = opened;
  const steps = useItemSteps(navigationSource, access);
  const result = useRequest(inboxDocument('result', documentId), { ...manners, alertsOffline: true });
  const history = useRequest(actionHistory('inbox', documentId), manners);
  const findings = useRequest(interpretations('inbox', documentId), manners);
  // The reply is a list of which only the first entry is used. With no reply yet, or an empty
  // list, record is undefined and the frame gets no content.
  const record = result.reply?.[0];
  // Built after the result request because it needs the record's location, which is undefined
  // until that reply is there.
  const scan = documentPictures('inboxResults', { ...opened, locationId: record?.locationId });
  const pages = useAttachmentPages(scan, result, record?.pages, manners);
  // The trace covers these three requests as one load; the attachment pages are not part of it.
  useLoadTrace(TraceNames.INBOX_WORKFLOW.LABS_AND_IMAGING_DETAILS_LOAD, together(result, history, findings));
  useResetOnLeave(...resets);

  return (
    <DetailFrame
      requests={[result]}
      loadingText={loaderText}
      inbox={{ title: headerTitle, help, steps, isLeaving: access.isLoadingUserPerm }}
    >
      {record && (
        <>
          <InboxLabsAndImagingDetails
            result={record}
            documentClass={documentClass}
            history={history.reply}
            interpretations={findings}
            pages={pages}
          />
          <DocumentActionHistoryComponent request={history} />
        </>
      )}
    </DetailFrame>
  );
};

export const InboxLabsAndImagingDetailsScreen = withUserPermissions(Screen);
