import { useNavigation } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { SectionList, StyleSheet } from 'react-native';

import type { AppointmentRecord } from '../../../api/types/schedule';
import { Covered } from '../../../components/Covered/Covered';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { underField } from '../../../components/under_field';
import { LabelConstants } from '../../../foundation/labels';
import { PATIENT_CHART } from '../../../foundation/routes';
import { useAppSelector } from '../../../session/dispatch';
import { withUserPermissions, type UserPermissionProps } from '../../patient/access/with_user_permissions';
import { AppointmentCard } from './AppointmentCard';
import { reportAppointmentTap } from './appointment_event';
import { getAppointmentSections, type Grouping } from './sections';

interface AppointmentListProps {
  appointmentsData: readonly AppointmentRecord[];
  filterPreference: Grouping;
  refreshing: boolean;
  onRefresh: () => void;
}

const List = ({
  appointmentsData,
  filterPreference,
  refreshing,
  onRefresh,
  isLoadingUserPerm,
  checkUserPermissionsForCurrentPatient,
}: AppointmentListProps & UserPermissionProps) => {
  const navigation = useNavigation();
  const { selectedProviders, selectedDepartments } = useAppSelector(
    (state) => state.scheduleFilterState.data,
  );
  const selected =
    filterPreference === LabelConstants.SCHEDULE_PREFERENCES.PROVIDER
      ? selectedProviders
      : selectedDepartments;
  const sections = useMemo(
    () => getAppointmentSections(appointmentsData, filterPreference, selected),
    [appointmentsData, filterPreference, selected],
  );

  const open = useCallback(
    async (appointment: AppointmentRecord) => {
      reportAppointmentTap(appointment, selectedDepartments);
      const { assignedSexAtBirth: patientGender, isTelehealth = false } = appointment;
      const details = await checkUserPermissionsForCurrentPatient({ ...appointment, patientGender });
      if (details) navigation.navigate(PATIENT_CHART, { title: String(isTelehealth) });
    },
    [checkUserPermissionsForCurrentPatient, navigation, selectedDepartments],
  );
  const renderItem = useCallback(
    ({ item }: { item: AppointmentRecord }) => (
      <AppointmentCard
        cardData={item}
        filterPreference={filterPreference}
        onAppointmentCardClick={(appointment) => void open(appointment)}
      />
    ),
    [filterPreference, open],
  );

  return (
    <Covered isCovered={isLoadingUserPerm} loadingText={LabelConstants.LOADING_CHART}>
      <SectionList
        {...TestID('APPOINTMENT_LIST_CONTAINER')}
        sections={sections}
        keyExtractor={({ scheduleEventId }, index) => String(scheduleEventId ?? index)}
        renderItem={renderItem}
        renderSectionHeader={({ section: { sectionName } }) => (
          <CustomLabel
            accessibilityRole="header"
            type={LabelTypes.HEADER3_BOLD}
            text={sectionName}
            testId={sectionName}
            style={styles.header}
          />
        )}
        stickySectionHeadersEnabled
        {...underField}
        refreshing={refreshing}
        onRefresh={onRefresh}
      />
    </Covered>
  );
};

export const AppointmentList = withUserPermissions<AppointmentListProps>(List);

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: moderateScale(16),
    paddingVertical: moderateScale(10),
    backgroundColor: Colors.corviaMist04,
  },
});
