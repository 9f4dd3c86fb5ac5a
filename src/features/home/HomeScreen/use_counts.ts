/*
 * Counts today's appointments and the inbox items for the home tiles. The user's filters come from
 * the store and shape two requests, whose states countOf boils down to a number, "loading" or
 * nothing. Once neither is loading, the counts go to the session store and the first such moment
 * is reported.
 */
import { useEffect } from 'react';

import type { InboxCountReply } from '../../../api/types/inbox';
import { getDefaultDateObj } from '../../../foundation/dates';
import { EVENT_TYPES } from '../../../foundation/event_names';
import { SCREENS } from '../../../foundation/screens';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { useAppSelector } from '../../../session/dispatch';
import { inboxCounts } from '../../../session/requests/inbox';
import { appointments } from '../../../session/requests/schedule';
import { useRequest, type RequestView } from '../../../session/use_request';
import { EventService } from '../../../telemetry/event_service';
import { useSavedFilters } from '../../filters/saved_filters';
import {
  dropDefaultValueFromSelectedStatusFilter,
  getFilterParams,
  getInboxFilterParams,
} from '../../filters/selection';
import { getCountedCategories } from '../../inbox/categories';

/** Absent where nothing was counted: a request has failed, the user has chosen no filter, or every category is off. */
export type Count = number | 'loading' | undefined;

/**
 * Totals of "3", 4 and "x" give 7, as what can't be read as a number adds 0. With no category to
 * count the result is undefined and not 0, so the tile shows no number instead of a false zero.
 */
const sumOf = (counts: InboxCountReply): Count => {
  const categories = getCountedCategories(counts);
  if (!categories.length) return undefined;
  return categories.reduce((sum, { totalCount }) => sum + (parseInt(String(totalCount), 10) || 0), 0);
};

/**
 * Failed or not asked for gives undefined. Anything else that has no reply yet gives "loading",
 * even a request that hasn't started.
 */
function countOf<Reply>(
  { status, reply }: RequestView<Reply>,
  isAsked: boolean,
  count: (reply: Reply) => Count,
): Count {
  if (!isAsked || status === 'failed') return undefined;
  return status === 'ready' && reply !== undefined ? count(reply) : 'loading';
}

/** Reports once a session how much there is to do. The event reads the counts back from the session store. */
const useFirstCounts = (appointmentCount: Count, inboxCount: Count) =>
  useEffect(() => {
    // Undefined counts as settled here, so a failed request doesn't hold the report back for good.
    if (appointmentCount === 'loading' || inboxCount === 'loading') return;
    // The counts are stored ahead of the event that reads them, and again whenever they change.
    // Only the event is limited to once a session.
    if (appointmentCount !== undefined)
      setValuesInCommonDataStore(KEYS.APPOINTMENTS_COUNT, String(appointmentCount));
    if (inboxCount !== undefined) setValuesInCommonDataStore(KEYS.INBOX_COUNT, String(inboxCount));
    if (getValuesFromCommonDataStore(KEYS.IS_ONBOARDING_HOMESCREEN_EVENT_TRIGGERRED)) return;
    setValuesInCommonDataStore(KEYS.IS_ONBOARDING_HOMESCREEN_EVENT_TRIGGERRED, true);
    EventService.getInstance().triggerAmplitude(EVENT_TYPES.ONBOARDING_HOMESCREEN_LOAD, '', '');
  }, [appointmentCount, inboxCount]);

/** Today's appointments and the items of the inbox, as the user's filters select them. */
export function useCounts() {
  const schedule = useAppSelector((state) => state.scheduleFilterState.data);
  const inbox = useAppSelector((state) => state.inboxFilterState.data);
  const { isAwaited } = useSavedFilters(SCREENS.HOME_SCREEN);
  // One department or one provider is enough for the schedule, whereas the inbox below needs a
  // department as well as a user or role.
  const hasScheduleFilter = Boolean(
    schedule.selectedDepartments?.length || schedule.selectedProviders?.length,
  );
  const hasInboxFilter = Boolean(inbox.selectedDepartments?.length && inbox.selectedUsersAndRoles?.length);

  const statuses = dropDefaultValueFromSelectedStatusFilter(schedule.selectedStatus);
  // Without a filter the request is marked lazy.
  const today = useRequest(
    appointments(
      false,
      getDefaultDateObj(),
      getFilterParams(schedule.selectedDepartments, schedule.selectedProviders, statuses),
    ),
    { screen: SCREENS.HOME_SCREEN, isLazy: !hasScheduleFilter },
  );
  const items = useRequest(
    inboxCounts(getInboxFilterParams(inbox.selectedDepartments, inbox.selectedUsersAndRoles)),
    { screen: SCREENS.HOME_SCREEN, isLazy: !hasInboxFilter },
  );

  // While the saved filters are awaited the count passes as asked for. The tile then starts as
  // loading and doesn't flash empty before the filters arrive.
  const appointmentCount = countOf(today, isAwaited || hasScheduleFilter, ({ length }) => length);
  const inboxCount = countOf(items, isAwaited || hasInboxFilter, sumOf);
  useFirstCounts(appointmentCount, inboxCount);

  // One reply is enough to keep the tiles on the screen, even when the connection is gone.
  return {
    appointmentCount,
    inboxCount,
    isLoading: appointmentCount === 'loading' || inboxCount === 'loading',
    /** Nothing was counted before the connection went. */
    isCutOff: today.isOffline && !today.reply && !items.reply,
  };
}
