/*
 * Lists the sections of a patient's chart and leads to the one that is tapped. PatientChartScreen
 * counts its first focus and passes the telehealth flag from the route to Sections, which requests
 * the chart options and merges that request with the reply the store held at the start. DataFrame
 * receives the merged result, and SectionList draws a row for each section that getOfferedSections
 * lets through. A tap runs back through open, which checks the connection, then records the
 * choice, then navigates.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { memo, useCallback, useRef, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { ChartSectionTab } from '../../../api/types/patient';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { useStable } from '../../../components/hooks/use_stable';
import { AppImages } from '../../../components/images/AppImages';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { MESSAGE_CONSTANTS_KEYS } from '../../../foundation/config_flags';
import { useNetworkStatus } from '../../../foundation/device';
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { getMessageFromLD } from '../../../foundation/messages';
import type { PATIENT_CHART } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { SCREENS } from '../../../foundation/screens';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../../foundation/session_store';
import { triggerOfflineAlert } from '../../../session/alerts';
import { useAppSelector } from '../../../session/dispatch';
import { chartOptions } from '../../../session/requests/chart';
import { useLoadTrace, useRequest } from '../../../session/use_request';
import { EventService } from '../../../telemetry/event_service';
import { TraceNames } from '../../../telemetry/trace_names';
import { PatientPage } from '../../patient/ChartPage/ChartPage';
import { getOfferedSections, type OfferedSection } from './sections';

const { TELEHEALTH_APPOINTMENT_NOT_ENABLED } = LabelConstants;

/** Two sections go by another name among those that a tap is counted for. */
const subSections: Partial<Record<string, string>> = { labresult: 'results', chartvitals: 'vitals' };

/**
 * Records a tap in two places, under names that can differ. The store gets the name by way of
 * subSections: 'labresult' is kept as 'results', 'chartvitals' as 'vitals', and a name without an
 * entry, such as 'allergies', as it stands. Analytics renames 'chartvitals' alone, so a tap on the
 * lab results is sent as 'labresult'.
 */
const reportChoice = (name: string) => {
  setValuesInCommonDataStore(
    AllowedCommonDataStoreKeys.PATIENT_CHART_SELECTED_SUBSECTION,
    subSections[name] ?? name,
  );
  EventService.getInstance().triggerAmplitude(
    EVENT_TYPES.NAVIGATION_EVENT_SIDE_BAR,
    SECTIONS.HEALTH_PROFILE,
    name === 'chartvitals' ? 'vitals' : name,
  );
};

const TelehealthNotice = () => (
  <View style={styles.notice}>
    <View style={styles.noticeTitle}>
      <AppImages.TelehealthIcon width={moderateScale(16)} height={moderateScale(16)} />
      <CustomLabel
        type={LabelTypes.BODY_SMALL_SEMIBOLD}
        text={TELEHEALTH_APPOINTMENT_NOT_ENABLED}
        testId={TELEHEALTH_APPOINTMENT_NOT_ENABLED}
      />
    </View>
    <CustomLabel
      type={LabelTypes.CAPTION}
      text={getMessageFromLD(MESSAGE_CONSTANTS_KEYS.TELEHEALTH_NOT_ENABLED_FOR_ANDROID_MSG)}
    />
  </View>
);

interface SectionListProps {
  tabs: readonly ChartSectionTab[];
  isTelehealth: boolean;
  /**
   * Takes part in memo's shallow comparison of props, so a function made anew on each render would
   * redraw the list each time.
   */
  onOpen: (section: OfferedSection) => void;
}

/** Drawn anew only with other sections, not with each step of the request that the chart opens with. */
const SectionList = memo(({ tabs, isTelehealth, onOpen }: SectionListProps) => (
  <ScrollView>
    {isTelehealth && <TelehealthNotice />}
    {getOfferedSections(tabs).map((section) => (
      <TouchableOpacity
        key={section.name}
        accessibilityRole="button"
        {...TestID(`clickable_${section.title}`)}
        onPress={() => onOpen(section)}
        style={styles.row}
      >
        <section.Icon width={moderateScale(32)} height={moderateScale(32)} />
        <CustomLabel type={LabelTypes.HEADER3_SEMIBOLD} text={section.title} />
      </TouchableOpacity>
    ))}
  </ScrollView>
));
SectionList.displayName = 'SectionList';

/**
 * useState takes the store's reply from the first render only, so heldAtOpening does not move when
 * the store changes later. It is undefined if the store held no reply by then.
 */
const Sections = ({ isTelehealth }: Pick<SectionListProps, 'isTelehealth'>) => {
  const navigation = useNavigation();
  const isConnected = useNetworkStatus();
  // The sections are the practice's, not the patient's: those of the last chart show at once.
  const [heldAtOpening] = useState(useAppSelector(chartOptions.select).reply);
  const request = useRequest(chartOptions, {
    screen: SCREENS.PATIENT_CHART,
    givesWay: heldAtOpening !== undefined,
  });
  useLoadTrace(TraceNames.CHARTS_WORKFLOW.CHART_SECTION, request);

  const open = useStable((section: OfferedSection) => {
    // Only a definite false stops the tap; while the state of the network is unknown the tap goes
    // through. The check comes before reportChoice so that a tap that opens nothing is neither
    // stored nor counted.
    if (isConnected === false) return triggerOfflineAlert();
    reportChoice(section.name);
    navigation.navigate(section.route, { title: '' });
  });

  const reply = request.reply ?? heldAtOpening;
  // A reply from either source counts as ready, even while the new request is still under way. A
  // failure is the exception: with a held reply and a 'failed' request the status stays 'failed',
  // so old sections do not hide the error. With no reply at all the request's own status passes
  // through.
  const status = request.status !== 'failed' && reply ? 'ready' : request.status;
  // The child reads the first entry of the reply, whose subSectionTabs are the sections. A reply
  // without entries gives an empty list of tabs.
  return (
    <DataFrame request={{ ...request, status, reply }} loadingText={LabelConstants.LOADING_CHART}>
      {([parent]) => (
        <SectionList tabs={parent?.subSectionTabs ?? []} isTelehealth={isTelehealth} onOpen={open} />
      )}
    </DataFrame>
  );
};

export const PatientChartScreen = ({ route }: ScreenProps<typeof PATIENT_CHART>) => {
  // A ref, since setting it must not cause another render and it has to outlast each loss of
  // focus.
  const isReported = useRef(false);
  // The page may have been drawn before anyone opened it.
  const report = useCallback(() => {
    // Coming back from a section focuses the screen again; the flag keeps that from counting as
    // another opening while the screen stays mounted.
    if (isReported.current) return;
    isReported.current = true;
    EventService.getInstance().triggerAmplitude(EVENT_TYPES.NAVIGATION_CHART_SCREEN, SECTIONS.CHART, '');
  }, []);
  // The effect runs again if its callback changes while the screen has focus, which is why report
  // is wrapped in useCallback without dependencies.
  useFocusEffect(report);
  // The telehealth flag travels as text in the title parameter: exactly 'true' shows the notice,
  // and any other value leaves it out.
  return (
    <PatientPage>
      <Sections isTelehealth={route.params.title === 'true'} />
    </PatientPage>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    height: moderateScale(59),
    paddingHorizontal: moderateScale(16),
    borderBottomWidth: moderateScale(1),
    borderColor: Colors.corviaMist01,
  },
  notice: {
    margin: moderateScale(16),
    padding: moderateScale(12),
    gap: moderateScale(4),
    borderRadius: moderateScale(8),
    backgroundColor: Colors.corviaMist03,
  },
  noticeTitle: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(6) },
});
