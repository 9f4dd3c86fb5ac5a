/*
 * Loads one order and hands it to OrderRxAuthDetails for display. The order comes first in effect:
 * its record helps to tell whether a prescription must be fetched, and it supplies the location
 * and the list of pages for the scans. The action history needs only the document id and is asked
 * for independently. The frame watches the order alone, so the other three requests go down to the
 * body, where the parts that use them receive their state. The exported screen is wrapped so that
 * the permission props arrive along with the route.
 */
import { HELP_CENTER_URL_KEYS } from '../../../foundation/config_flags';
import { SECTIONS } from '../../../foundation/event_names';
import { DocumentClass, LabelConstants } from '../../../foundation/labels';
import { INBOX_ORDERS_LIST_SCREEN } from '../../../foundation/routes';
import { SCREENS } from '../../../foundation/screens';
import { isCode } from '../../../foundation/service_codes';
import {
  actionHistory,
  documentPictures,
  prescription as prescriptionOf,
} from '../../../session/requests/documents';
import { inboxDocument } from '../../../session/requests/inbox';
import { together, useLoadTrace, useRequest } from '../../../session/use_request';
import { useResetOnLeave } from '../../../session/use_reset_on_leave';
import { PrescriptionSlice } from '../../../store/clinical/inbox_items';
import {
  RESET_DOCUMENT_ACTION_HISTORY_DATA,
  RESET_ORDER_RX_AUTH_DETAILS,
} from '../../../store/core/action_types';
import { TraceNames } from '../../../telemetry/trace_names';
import { useAttachmentPages } from '../../document_parts/attachments/use_attachment_pages';
import { DetailFrame } from '../../document_parts/DetailFrame/DetailFrame';
import { useOpenedDocument } from '../../document_parts/DetailFrame/use_opened_document';
import { getOrderType, PRESCRIPTION_NEW } from '../../document_parts/fields/order_fields';
import { useItemSteps } from '../../document_parts/inbox_items/use_item_steps';
import { withUserPermissions, type UserPermissionProps } from '../../patient/access/with_user_permissions';
import type { InboxDetailsProps } from '../../patient/routes';
import { OrderRxAuthDetails } from './OrderRxAuthDetails';

/**
 * Built once for the module, so each render passes the same actions to useResetOnLeave.
 */
const resets = [
  { type: RESET_ORDER_RX_AUTH_DETAILS },
  { type: RESET_DOCUMENT_ACTION_HISTORY_DATA },
  PrescriptionSlice.reset({}),
];
/**
 * Shared by all four requests of this screen; the order adds its own offline alert on top.
 */
const manners = { screen: SCREENS.ORDERS_RX_AUTH_DETAILS, asksOnce: true };

/** An order, a prescription, an authorisation or the like, of the inbox or the chart. */
const Screen = ({ route, ...access }: InboxDetailsProps & UserPermissionProps) => {
  // The id and class of the document come from here and not from the route, which is read only for
  // whether the chart opened the page.
  const opened = useOpenedDocument();
  const { documentId, documentClass } = opened;
  const steps = useItemSteps(INBOX_ORDERS_LIST_SCREEN, access);
  const order = useRequest(inboxDocument('order', documentId), { ...manners, alertsOffline: true });
  // Undefined until the order has come, and also when the reply is an empty list; the body is then
  // left out.
  const record = order.reply?.[0];
  // Either sign is enough. The class is known before the order has loaded, so a prescription can
  // be asked for at once; the order type can add its answer only when the record is there.
  const isPrescription =
    isCode(documentClass, DocumentClass.PRESCRIPTION) || isCode(getOrderType(record), PRESCRIPTION_NEW);
  // The hook must run at every render, so an order of another kind makes the request lazy instead
  // of skipping the call.
  const prescription = useRequest(prescriptionOf('inbox', documentId), {
    ...manners,
    isLazy: !isPrescription,
  });
  const history = useRequest(actionHistory('inbox', documentId), manners);
  // The location is written after the spread, so the one of the record replaces any that the
  // opened document brings, and it is undefined until the order has come.
  const scan = documentPictures('inboxOrders', { ...opened, locationId: record?.locationId });
  const pages = useAttachmentPages(scan, order, record?.pages, manners);
  // The scans are not part of the measured load.
  useLoadTrace(TraceNames.INBOX_WORKFLOW.ORDERS_RX_AUTH_DETAILS_LOAD, together(order, prescription, history));
  useResetOnLeave(...resets);

  const isOfChart = route.params.isInvokedFromPatientChart;
  // Paging through the list, help and the leaving state belong to the inbox; from the chart none
  // of them is passed.
  return (
    <DetailFrame
      requests={[order]}
      loadingText={
        isOfChart ? LabelConstants.LOADING_DOCUMENT_DETAILS : LabelConstants.LOADING_ORDERS_RX_AUTH
      }
      inbox={
        isOfChart
          ? undefined
          : {
              title: LabelConstants.INBOX_COUNT.ORDERS_RXS_AUTHS,
              help: [SECTIONS.HELP_CENTER.INBOX_ORDERS_RXS_AUTHS, HELP_CENTER_URL_KEYS.INBOX_ORDERS_RX_AUTH],
              steps,
              isLeaving: access.isLoadingUserPerm,
            }
      }
    >
      {record && (
        <OrderRxAuthDetails
          order={record}
          documentClass={documentClass}
          prescription={prescription}
          history={history}
          pages={pages}
        />
      )}
    </DetailFrame>
  );
};

export const InboxOrderDetailsScreen = withUserPermissions<InboxDetailsProps>(Screen);
