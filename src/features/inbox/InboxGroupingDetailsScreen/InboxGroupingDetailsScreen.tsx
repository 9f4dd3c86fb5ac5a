/*
 * Shows the documents behind one inbox item that groups several results or orders, and opens the
 * one pressed. The name of the route chooses the category, and with it the texts, the request, the
 * trace and the reset, so one screen serves both kinds. Opening a document first writes its
 * details to the common data store, then notes the event and navigates; the page that opens can
 * rely on data already in place.
 */
import { useNavigation } from '@react-navigation/native';

import type { GroupedDocument } from '../../../api/types/inbox';
import { useNetworkStatus } from '../../../foundation/device';
import { storeDocumentDetailsInCommonData } from '../../../foundation/patient_context';
import {
  INBOX_LABS_AND_IMAGING_GROUPING_DETAILS,
  INBOX_ORDERS_GROUPING_DETAILS,
} from '../../../foundation/routes';
import { SCREENS } from '../../../foundation/screens';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { triggerOfflineAlert } from '../../../session/alerts';
import { inboxGroup } from '../../../session/requests/inbox';
import { useLoadTrace, useRequest } from '../../../session/use_request';
import { useResetOnLeave } from '../../../session/use_reset_on_leave';
import {
  RESET_LABS_AND_IMAGING_DETAILS_WITH_GROUPING,
  RESET_ORDER_RX_AUTH_DETAILS_WITH_GROUPING,
} from '../../../store/core/action_types';
import { TraceNames } from '../../../telemetry/trace_names';
import { DetailFrame } from '../../document_parts/DetailFrame/DetailFrame';
import { useOpenedDocument } from '../../document_parts/DetailFrame/use_opened_document';
import { noteInboxItemOpened } from '../../document_parts/inbox_items/item_event';
import { documentPageOf, headingOf } from '../../document_parts/inbox_items/item_pages';
import { useItemSteps } from '../../document_parts/inbox_items/use_item_steps';
import { withUserPermissions, type UserPermissionProps } from '../../patient/access/with_user_permissions';
import type { InboxDetailsRouteParams } from '../../patient/routes';
import { InboxConfig } from '../inbox_config';
import { InboxLabsAndImagingGroupingList } from './InboxLabsAndImagingGroupingList';

const TRACES = TraceNames.INBOX_WORKFLOW;

const GROUPS = {
  [INBOX_LABS_AND_IMAGING_GROUPING_DETAILS]: {
    category: 'result',
    screen: SCREENS.LABS_AND_IMAGING_DETAILS,
    trace: TRACES.LABS_AND_IMAGING_GROUPING_DETAILS_LOAD,
    reset: { type: RESET_LABS_AND_IMAGING_DETAILS_WITH_GROUPING },
  },
  [INBOX_ORDERS_GROUPING_DETAILS]: {
    category: 'order',
    screen: SCREENS.ORDERS_RX_AUTH_GROUPING_DETAILS,
    trace: TRACES.ORDERS_RX_AUTH_GROUPING_DETAILS_LOAD,
    reset: { type: RESET_ORDER_RX_AUTH_DETAILS_WITH_GROUPING },
  },
} as const;

interface InboxGroupingScreenProps {
  /**
   * The name is limited to the keys of GROUPS, so the lookup in Screen cannot miss. A further kind
   * of group needs an entry there.
   */
  route: { name: keyof typeof GROUPS; params: InboxDetailsRouteParams };
}

/** An item of the inbox that stands for several results or orders of one patient. */
const Screen = ({ route, ...access }: InboxGroupingScreenProps & UserPermissionProps) => {
  const navigation = useNavigation();
  const isConnected = useNetworkStatus();
  // The category is also the key into InboxConfig and inboxGroup; all three tables must use the
  // same word for a kind.
  const { category, screen, trace, reset } = GROUPS[route.name];
  const { navigationSource: list, headerTitle, loaderText, help } = InboxConfig[category];
  useOpenedDocument();
  const steps = useItemSteps(list, access);
  const group = useRequest(inboxGroup[category], { screen, asksOnce: true, alertsOffline: true });
  useLoadTrace(trace, group);
  useResetOnLeave(reset);

  // Without these params the index is 0 and the list empty, so the item looked up further down is
  // undefined and an empty object takes its place.
  const { itemIndex = 0, inboxListItems = [] } = route.params;
  const openDocument = (document: GroupedDocument) => {
    // Leaves before anything is stored, so a press without a connection does not alter the shared
    // data.
    if (!isConnected) return triggerOfflineAlert();
    const { documentId } = document;
    const heading = headingOf(list);
    // The present values are spread first and then documentTypeId is replaced; without the spread
    // the other patient details would be missing from what is written.
    setValuesInCommonDataStore(KEYS.PATIENT_COMMON_DETAILS, {
      ...getValuesFromCommonDataStore(KEYS.PATIENT_COMMON_DETAILS),
      documentTypeId: documentId,
    });
    // Brings together the pressed document, the inbox item it belongs to and the reply for the
    // group. It has to run before navigating.
    storeDocumentDetailsInCommonData(document, inboxListItems[itemIndex] ?? {}, group.reply, heading);
    noteInboxItemOpened(heading);
    // The later keys win over those in route.params: the next page gets this grouping route as its
    // source and the id of the pressed document instead of that of the group.
    navigation.navigate(documentPageOf(list), {
      ...route.params,
      navigationSource: route.name,
      documentTypeId: documentId,
    });
  };

  // The list appears once the reply holds at least one document id. Boolean matters here: a bare
  // length of 0 would be rendered as text outside a Text element, which React Native does not
  // allow.
  return (
    <DetailFrame
      isFixed
      requests={[group]}
      loadingText={loaderText}
      inbox={{ title: headerTitle, help, steps, isLeaving: access.isLoadingUserPerm }}
    >
      {Boolean(group.reply?.documentIds?.length) && (
        <InboxLabsAndImagingGroupingList labsGroupingData={group.reply} onResultClick={openDocument} />
      )}
    </DetailFrame>
  );
};

/**
 * The type argument keeps the route among the props of the wrapped screen, beside the permissions
 * that the wrapper adds.
 */
export const InboxGroupingDetailsScreen = withUserPermissions<InboxGroupingScreenProps>(Screen);
