/*
 * Shows the appointments of a chosen day and holds what decides them: the day, the grouping and
 * which sheet is open. Day and filters go into the request, whose reply passes through `DataFrame`
 * to `DayAppointments`; the grouping is applied further down and needs no request. The filters
 * come from the store, where saved ones may turn up after the first render, and then the list may
 * have to be loaded once more. The week view and the calendar sheet both change the day through
 * `showDay`.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { isPlayStoreTestUserCredentials } from '../../../api/demo_account';
import type { AppointmentRecord } from '../../../api/types/schedule';
import { ChoiceSheet } from '../../../components/ChoiceSheet/ChoiceSheet';
import { CustomHeader } from '../../../components/CustomHeader/CustomHeader';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { useHelpCenter } from '../../../components/HelpCenterBottomSheet/use_help_center';
import { AppImages } from '../../../components/images/AppImages';
import { Separator } from '../../../components/Separator/Separator';
import { Touchable } from '../../../components/Touchable/Touchable';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { HELP_CENTER_URL_KEYS } from '../../../foundation/config_flags';
import {
  getContextDepartmentTimezone,
  getDefaultDateObj,
  getFormatedDateForRNCalendar,
} from '../../../foundation/dates';
import { SECTIONS } from '../../../foundation/event_names';
import { featureTogglesInUse, isSubFeatureEnabled } from '../../../foundation/feature_toggles';
import { LabelConstants } from '../../../foundation/labels';
import { PATIENT_SEARCH, SCHEDULE_FILTERS } from '../../../foundation/routes';
import { SCREENS } from '../../../foundation/screens';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../../foundation/session_store';
import { useAppSelector } from '../../../session/dispatch';
import { appointments } from '../../../session/requests/schedule';
import { useLoadTrace, useRequest } from '../../../session/use_request';
import { TraceNames } from '../../../telemetry/trace_names';
import { useSavedFilters } from '../../filters/saved_filters';
import { dropDefaultValueFromSelectedStatusFilter, getFilterParams } from '../../filters/selection';
import { getScheduleFilterLabel } from '../../filters/summary';
import type { Grouping } from '../AppointmentList/sections';
import { WeekView } from '../Calendar/WeekView';
import { CalendarSheet } from './CalendarSheet';
import { DateRow } from './DateRow';
import { DayAppointments } from './DayAppointments';

const {
  APPOINTMENTS,
  APPOINTMENTS_PATIENT_SEARCH,
  APPOINTMENTS_SHOW_CALENDAR,
  APPOINTMENTS_SHOW_WEEKVIEW_SELECTION,
} = featureTogglesInUse;
/**
 * `Boolean` matters because the result stands before `&&` in the markup, where a value such as 0
 * would be rendered rather than skipped.
 */
const isOn = (toggle: string) => Boolean(isSubFeatureEnabled(APPOINTMENTS, toggle));

/** The appointments of one day. */
export const ScheduleScreen = () => {
  const navigation = useNavigation();
  const { selectedDepartments, selectedProviders, selectedStatus } = useAppSelector(
    (state) => state.scheduleFilterState.data,
  );
  // The function is passed, not called, so React runs it for the first render only. The state
  // holds the day as a string, which is what `showDay` sets.
  const [day, setDay] = useState(getDefaultDateObj);
  // Kept here rather than in `DayAppointments` because the sort sheet sets it while the list and
  // the sort button read it. It stays as it is when the day changes.
  const [grouping, setGrouping] = useState<Grouping>(LabelConstants.SCHEDULE_PREFERENCES.PROVIDER);
  // One value for both sheets, so the two can't be open together; undefined means that neither is.
  const [sheet, setSheet] = useState<'calendar' | 'sort'>();
  const { height, onLayout, openHelp, helpSheet } = useHelpCenter(
    SECTIONS.HELP_CENTER.APPOINTMENTS,
    HELP_CENTER_URL_KEYS.APPOINTMENTS,
  );

  // Worked out once for both the request and the header's filter text, so that the two agree on
  // which statuses count as chosen.
  const statuses = dropDefaultValueFromSelectedStatusFilter(selectedStatus);
  const savedFilters = useSavedFilters(SCREENS.SCHEDULE_SCREEN);
  // Built anew in each render from the current day and filters. While the saved filters are
  // awaited the request is lazy, as a list asked for before they are there would be asked for with
  // the wrong ones.
  const list = useRequest(
    appointments(true, day, getFilterParams(selectedDepartments, selectedProviders, statuses)),
    {
      screen: SCREENS.SCHEDULE_SCREEN,
      isLazy: savedFilters.isAwaited,
      asksOnce: true,
      followsOthers: true,
      alertsOffline: true,
    },
  );
  useLoadTrace(TraceNames.APPOINTMENTS_WORKFLOW.APPOINTMENTS_LIST_LOAD, list);

  // The list has been fetched without the saved filters where these could not be read at first.
  const [isFiltered, setFiltered] = useState(savedFilters.isKnown);
  // Setting state during a render makes React render again at once. `isFiltered` goes from false
  // to true and never back, so this block runs at most once for a mounted screen. With the filters
  // known from the start it begins as true and the block is skipped.
  if (savedFilters.isKnown && !isFiltered) {
    setFiltered(true);
    // A list that is still waiting is left alone; one that has got further is loaded again, now
    // with the saved filters.
    if (list.status !== 'waiting') list.load();
  }

  const isDemo = isPlayStoreTestUserCredentials();
  const zone = getContextDepartmentTimezone();

  // Shared by the week view and the calendar sheet. Closing the sheet changes nothing when the day
  // was tapped in the week view.
  const showDay = (next: string) => {
    Keyboard.dismiss();
    setSheet(undefined);
    setDay(next);
    // `setDay` shows in `day` only from the next render, so the new date reaches the request
    // through that render and not through this call, which passes nothing.
    list.load();
  };
  const openFilters = () => {
    // The filter screen asks for the day that is shown.
    setValuesInCommonDataStore(AllowedCommonDataStoreKeys.SCHEDULE_FILTERS_SELECTED_DATE, day);
    // The route takes no parameters, so the day has to be in the store before this call.
    navigation.navigate(SCHEDULE_FILTERS);
  };

  // Used in two ways: as the function that `DataFrame` calls with a reply, and directly with an
  // empty array when the demo account's request has failed. That empty array leads to `NoMatches`,
  // so the demo account sees an empty day instead of an error.
  const showList = (reply: readonly AppointmentRecord[]) => (
    <DayAppointments
      appointments={reply}
      grouping={grouping}
      request={list}
      openSort={() => setSheet('sort')}
      openFilters={openFilters}
    />
  );

  // The root view's `onLayout` goes to the help center hook, and the height it gives back also
  // sizes the calendar and sort sheets. These are mounted only while open, so each opening starts
  // from the current day or grouping and not from a choice that was dropped.
  return (
    <View style={styles.screen} onLayout={onLayout}>
      <CustomHeader
        title={LabelConstants.APPOINTMENTS}
        isHelpCenterEnabled
        onPressHelpCenter={openHelp}
        hideBottomSeparator
        filterText={getScheduleFilterLabel(selectedDepartments, selectedProviders, statuses)}
        filterNavigationHelper={openFilters}
        rightHeader={
          isOn(APPOINTMENTS_PATIENT_SEARCH) && (
            <Touchable
              accessibilityRole="button"
              accessibilityLabel={LabelConstants.SEARCH_PATIENTS}
              onPress={() => navigation.navigate(PATIENT_SEARCH, { title: LabelConstants.SEARCH_PATIENTS })}
              style={styles.searchPatients}
            >
              <AppImages.MagnifyingPurple width={moderateScale(24)} height={moderateScale(24)} />
            </Touchable>
          )
        }
      />
      {isOn(APPOINTMENTS_SHOW_WEEKVIEW_SELECTION) && (
        <WeekView
          selectedDate={day}
          timezone={zone}
          onDaySelect={(tapped) => showDay(getFormatedDateForRNCalendar(tapped))}
        />
      )}
      {isOn(APPOINTMENTS_SHOW_CALENDAR) && <DateRow day={day} onPress={() => setSheet('calendar')} />}
      <Separator />
      {isDemo && list.status === 'failed' ? (
        showList([])
      ) : (
        <DataFrame request={list} loadingText={LabelConstants.LOADING_SCHEDULE}>
          {showList}
        </DataFrame>
      )}
      {sheet === 'calendar' && (
        <CalendarSheet
          day={day}
          timezone={zone}
          parentViewHeight={height}
          dismiss={() => setSheet(undefined)}
          onApply={showDay}
        />
      )}
      {sheet === 'sort' && (
        <ChoiceSheet
          title={LabelConstants.SORT}
          caption={LabelConstants.SORT_BY}
          options={Object.values(LabelConstants.SCHEDULE_PREFERENCES)}
          selected={grouping}
          parentViewHeight={height}
          dismiss={() => setSheet(undefined)}
          onApply={(chosen) => {
            // Only the arrangement changes: the appointments already there are passed down again
            // with the new grouping, without a load.
            setGrouping(chosen);
            setSheet(undefined);
          }}
        />
      )}
      {helpSheet}
    </View>
  );
};

/**
 * The search button is a circle because its radius is half its side: 18 of 36. Change one and the
 * other has to follow.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.corviaMist04 },
  searchPatients: {
    width: moderateScale(36),
    height: moderateScale(36),
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: moderateScale(6),
    borderRadius: moderateScale(18),
    backgroundColor: Colors.corviaPurple10,
  },
});
