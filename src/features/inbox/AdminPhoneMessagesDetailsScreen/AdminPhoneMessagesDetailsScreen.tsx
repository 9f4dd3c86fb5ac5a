/*
 * Shows one admin or phone message opened from the inbox, with its attachment pages and action
 * history. The opened document gives the id for two requests, the message and its history. The
 * first record of the message's reply then gives the location and the pages from which the
 * attachments are asked for. One load trace spans all three.
 */
import { SCREENS } from '../../../foundation/screens';
import { actionHistory, documentPictures } from '../../../session/requests/documents';
import { inboxMessage } from '../../../session/requests/inbox';
import { together, useLoadTrace, useRequest } from '../../../session/use_request';
import { useResetOnLeave } from '../../../session/use_reset_on_leave';
import {
  RESET_ADMIN_PHONE_MESSAGES_DETAILS,
  RESET_DOCUMENT_ACTION_HISTORY_DATA,
} from '../../../store/core/action_types';
import { TraceNames } from '../../../telemetry/trace_names';
import { useAttachmentPages } from '../../document_parts/attachments/use_attachment_pages';
import { DetailFrame } from '../../document_parts/DetailFrame/DetailFrame';
import { useOpenedDocument } from '../../document_parts/DetailFrame/use_opened_document';
import { DocumentActionHistoryComponent } from '../../document_parts/history/DocumentActionHistoryComponent';
import { useItemSteps } from '../../document_parts/inbox_items/use_item_steps';
import { withUserPermissions, type UserPermissionProps } from '../../patient/access/with_user_permissions';
import { InboxConfig } from '../inbox_config';
import { AdminPhoneMessagesDetails } from './AdminPhoneMessagesDetails';

const { navigationSource, headerTitle, loaderText, help } = InboxConfig.general;
/**
 * Built once outside the component, so each render hands over the same action objects.
 */
const resets = [{ type: RESET_ADMIN_PHONE_MESSAGES_DETAILS }, { type: RESET_DOCUMENT_ACTION_HISTORY_DATA }];
const manners = { screen: SCREENS.ADMIN_PHONE_MESSAGES_DETAILS, asksOnce: true };

/** One message that waits in the inbox. */
const Screen = (access: UserPermissionProps) => {
  const opened = useOpenedDocument();
  const { documentId, documentClass } = opened;
  const steps = useItemSteps(navigationSource, access);
  // The message alone carries alertsOffline; the history and the attachment pages go with the
  // shared options.
  const message = useRequest(inboxMessage(documentId), { ...manners, alertsOffline: true });
  const history = useRequest(actionHistory('inbox', documentId), manners);
  // Until the reply comes, or when it is an empty list, record is undefined and the frame below
  // gets no content.
  const record = message.reply?.[0];
  // The location is known from the record alone, so it is undefined until the message has arrived.
  const scan = documentPictures('inboxMessages', { ...opened, locationId: record?.locationId });
  const pages = useAttachmentPages(scan, message, record?.pages, manners);
  useLoadTrace(TraceNames.INBOX_WORKFLOW.ADMIN_PHONE_MSGS_DETAILS_LOAD, together(message, history, pages));
  useResetOnLeave(...resets);

  return (
    <DetailFrame
      requests={[message]}
      loadingText={loaderText}
      inbox={{ title: headerTitle, help, steps, isLeaving: access.isLoadingUserPerm }}
    >
      {record && (
        <>
          <AdminPhoneMessagesDetails
            message={record}
            documentClass={documentClass}
            history={history.reply}
            pages={pages}
          />
          <DocumentActionHistoryComponent request={history} />
        </>
      )}
    </DetailFrame>
  );
};

export const AdminPhoneMessagesDetailsScreen = withUserPermissions(Screen);
