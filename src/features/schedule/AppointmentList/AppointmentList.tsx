/*
 * Shows appointments in sections by provider or department, and opens the patient's chart when a
 * card is tapped. The list itself is memoized apart from the outer component, which holds what
 * changes while a chart is being opened. A tap travels from the card to the outer component, is
 * reported, and then waits for the permission check; navigation follows only if that check gives
 * details. The check and its loading flag come from the wrapper around the exported component.
 */
import { useNavigation } from '@react-navigation/native';
import { memo, useMemo } from 'react';
import { SectionList, StyleSheet } from 'react-native';

import type { AppointmentRecord } from '../../../api/types/schedule';
import { Covered } from '../../../components/Covered/Covered';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { useStable } from '../../../components/hooks/use_stable';
import { rowKey } from '../../../components/row_key';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { underField } from '../../../components/under_field';
import { LabelConstants } from '../../../foundation/labels';
import { PATIENT_CHART } from '../../../foundation/routes';
import { useAppSelector } from '../../../session/dispatch';
import { useChartAhead } from '../../patient/access/use_chart_ahead';
import { withUserPermissions, type UserPermissionProps } from '../../patient/access/with_user_permissions';
import { AppointmentCard } from './AppointmentCard';
import { reportAppointmentTap } from './appointment_event';
import { getAppointmentSections, type AppointmentSection, type Grouping } from './sections';

interface AppointmentListProps {
  appointmentsData: readonly AppointmentRecord[];
  filterPreference: Grouping;
  refreshing: boolean;
  onRefresh: () => void;
}

interface DayProps extends AppointmentListProps {
  /**
   * Has to keep its identity between renders, or neither the memo on the day nor that on its cards
   * holds back a redraw.
   */
  onOpen: (appointment: AppointmentRecord) => void;
}

const SectionHeader = ({ section: { sectionName } }: { section: AppointmentSection }) => (
  <CustomLabel
    accessibilityRole="header"
    type={LabelTypes.HEADER3_BOLD}
    text={sectionName}
    testId={sectionName}
    style={styles.header}
  />
);

/**
 * The three fields are optional in a record, so the index goes along with them. It counts within a
 * section, not through the whole list.
 */
const keyOf = ({ scheduleEventId, patientId, beginDateTime }: AppointmentRecord, index: number) =>
  rowKey(index, scheduleEventId, patientId, beginDateTime);

/** Drawn anew only with other appointments: to open one would otherwise draw the whole day twice. */
const Day = memo(({ appointmentsData, filterPreference, refreshing, onRefresh, onOpen }: DayProps) => {
  // Read from the store here, so a changed filter redraws the day even while its props stay equal:
  // memo holds back only renders that come from the parent.
  const { selectedProviders, selectedDepartments } = useAppSelector(
    (state) => state.scheduleFilterState.data,
  );
  // Must be of the same kind as the grouping, because these ids are compared with the ids of the
  // sections.
  const selected =
    filterPreference === LabelConstants.SCHEDULE_PREFERENCES.PROVIDER
      ? selectedProviders
      : selectedDepartments;
  // Grouping and sorting run again only when one of the three inputs is replaced, not when the
  // refreshing flag flips.
  const sections = useMemo(
    () => getAppointmentSections(appointmentsData, filterPreference, selected),
    [appointmentsData, filterPreference, selected],
  );
  // The function for a row is new on each render, which costs little because each card compares
  // its own props.
  return (
    <SectionList
      {...TestID('APPOINTMENT_LIST_CONTAINER')}
      sections={sections}
      keyExtractor={keyOf}
      renderItem={({ item }) => (
        <AppointmentCard
          cardData={item}
          filterPreference={filterPreference}
          onAppointmentCardClick={onOpen}
        />
      )}
      renderSectionHeader={SectionHeader}
      stickySectionHeadersEnabled
      {...underField}
      refreshing={refreshing}
      onRefresh={onRefresh}
    />
  );
});
Day.displayName = 'Day';

const List = ({
  appointmentsData,
  filterPreference,
  refreshing,
  onRefresh,
  isLoadingUserPerm,
  checkUserPermissionsForCurrentPatient,
}: AppointmentListProps & UserPermissionProps) => {
  const navigation = useNavigation();
  const departments = useAppSelector((state) => state.scheduleFilterState.data.selectedDepartments);
  useChartAhead();

  // The report comes before the permission check, so a tap counts even when no chart opens. The
  // check takes the sex as patientGender, hence the extra field in the copy. The screen's title
  // carries the telehealth flag as text, "true" or "false", with "false" for an undefined field.
  const openChart = async (appointment: AppointmentRecord) => {
    reportAppointmentTap(appointment, departments);
    const { assignedSexAtBirth: patientGender, isTelehealth = false } = appointment;
    const details = await checkUserPermissionsForCurrentPatient({ ...appointment, patientGender });
    if (details) navigation.navigate(PATIENT_CHART, { title: String(isTelehealth) });
  };
  // openChart is made anew on each render and would undo the memo on the day if it were passed as
  // it is. The void drops its promise, since a card waits for no answer.
  const open = useStable((appointment: AppointmentRecord) => void openChart(appointment));
  const refresh = useStable(onRefresh);

  // The loading flag goes to the cover alone, so its change brings the day no new props.
  return (
    <Covered isCovered={isLoadingUserPerm} loadingText={LabelConstants.LOADING_CHART}>
      <Day
        appointmentsData={appointmentsData}
        filterPreference={filterPreference}
        refreshing={refreshing}
        onRefresh={refresh}
        onOpen={open}
      />
    </Covered>
  );
};

export const AppointmentList = withUserPermissions<AppointmentListProps>(List);

/**
 * The header sticks while rows scroll beneath it, so it needs a background of its own to keep them
 * from showing through.
 */
const styles = StyleSheet.create({
  header: {
    paddingHorizontal: moderateScale(16),
    paddingVertical: moderateScale(10),
    backgroundColor: Colors.corviaMist04,
  },
});
