/*
 * Loads the vitals of the chart and shows them either as a list of latest readings or as a table
 * over time. The screen owns the request and the chosen view; once there is a reply, Vitals
 * formats it and picks the list or the table. From the list, a press opens the history of one
 * vital, with all its readings passed along in the route. The chosen view is also written to the
 * common data store, and removed from there on leaving.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VitalsReply } from '../../../api/types/chart';
import { RESET_VITALS } from '../../../chart_store/action_types';
import { CustomToggle } from '../../../components/CustomToggle/CustomToggle';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { AppImages } from '../../../components/images/AppImages';
import { TableView } from '../../../components/TableView/TableView';
import { moderateScale } from '../../../components/theme/scaling';
import { HELP_CENTER_URL_KEYS } from '../../../foundation/config_flags';
import { EVENT_TYPES, EVENTS_VITALS_VIEW_CVARS, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { CHART_VITALS_DETAILS_LIST_SCREEN } from '../../../foundation/routes';
import { SCREENS } from '../../../foundation/screens';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { vitals } from '../../../session/requests/chart';
import { useLoadTrace, useRequest, type RequestView } from '../../../session/use_request';
import { useResetOnLeave } from '../../../session/use_reset_on_leave';
import { EventService } from '../../../telemetry/event_service';
import { TraceNames } from '../../../telemetry/trace_names';
import { ChartList } from '../../patient/ChartList/ChartList';
import { ChartPage } from '../../patient/ChartPage/ChartPage';
import { noteItemOpened } from '../../patient/list_events';
import { getVitalsFormattedData } from '../vitals/readings';
import { getTableData } from './vitals_table';
import { VitalRow } from './VitalRow';

const LABELS = LabelConstants.VITALS_LIST;
/**
 * The order matters: the toggle reports an index into this array, and index 1 is what Vitals takes
 * for the table.
 */
const views = [{ value: LABELS.RECENT }, { value: LABELS.FLOWSHEET }];
const { RECENT, GRID } = EVENTS_VITALS_VIEW_CVARS;

interface VitalsProps {
  reply: VitalsReply;
  view: number;
  request: RequestView;
}

const Vitals = ({ reply, view, request }: VitalsProps) => {
  const navigation = useNavigation();
  // The first entry holds all readings. One that can't be read must not pass for none.
  const [formatted] = useMemo(() => reply.slice(0, 1).map(getVitalsFormattedData), [reply]);
  // An empty reply leaves formatted undefined, which gives an empty list and so the text for no
  // vitals.
  const latest = [...(formatted?.listData ?? [])];

  // The view is reported as RECENT without a check, since only the rows of the list lead here. The
  // history gets all readings of the vital and not just the latest; a name without any gives an
  // empty array, for which that screen has its own empty state.
  const open = (name: string) => {
    noteItemOpened(SECTIONS.VITALS, name, { view: RECENT, parentSection: SECTIONS.CHART });
    navigation.navigate(CHART_VITALS_DETAILS_LIST_SCREEN, {
      title: name,
      vitalsList: formatted?.chartData.get(name) ?? [],
    });
  };

  // Without vitals the list is used even if the table is chosen, because it is the list that shows
  // the empty text.
  if (formatted && latest.length && view === 1) {
    return (
      <View style={styles.table}>
        <TableView {...getTableData(formatted)} />
      </View>
    );
  }
  return (
    <ChartList
      groups={[{ sections: [{ items: latest }] }]}
      keyOf={([name]) => name}
      renderItem={([name, readings]) => (
        <VitalRow name={name} readings={readings} onPress={() => open(name)} />
      )}
      request={request}
      Illustration={AppImages.VitalsNoneRecorded}
      emptyText={LabelConstants.NO_VITALS}
    />
  );
};

export const VitalsListScreen = () => {
  const request = useRequest(vitals, {
    screen: SCREENS.CHART_VITALS_LIST_SCREEN,
    asksOnce: true,
    alertsOffline: true,
  });
  useLoadTrace(TraceNames.CHARTS_WORKFLOW.VITALS_SECTION.VITALS_LIST_SCREEN_LOAD, request);
  useResetOnLeave({ type: RESET_VITALS, payload: {} });
  // Held here and not in Vitals, so the toggle in the page's control can show it and the choice
  // does not hang on Vitals staying mounted.
  const [view, setView] = useState(0);

  // With no dependencies, the returned function runs when the screen unmounts and not between
  // renders. Otherwise the stored view would outlive the screen.
  useEffect(
    () => () => {
      setValuesInCommonDataStore(KEYS.INDIVIDUAL_SELECTED_ITEM_NAME, undefined);
      setValuesInCommonDataStore(KEYS.CHART_LIST_VIEW_TYPE, undefined);
    },
    [],
  );

  const choose = (index: number) => {
    // Index 0 stores RECENT and any other GRID. This runs on a tap, so nothing is stored for the
    // view with which the screen opens.
    setValuesInCommonDataStore(KEYS.CHART_LIST_VIEW_TYPE, index ? GRID : RECENT);
    EventService.getInstance().triggerAmplitude(
      EVENT_TYPES.SPECIAL_EVENT_VS_VIEW_TAP,
      SECTIONS.CHART,
      SECTIONS.VITALS,
    );
    // This state is what changes the display; the stored value is not read here.
    setView(index);
  };

  return (
    <ChartPage
      title={LABELS.VITALS_LIST}
      help={[SECTIONS.HELP_CENTER.VITALS, HELP_CENTER_URL_KEYS.CHART_VITALS]}
      control={<CustomToggle data={views} selectedMode={view} onToggle={choose} />}
    >
      <DataFrame request={request} loadingText={LabelConstants.LOADING_VITALS}>
        {(reply) => <Vitals reply={reply} view={view} request={request} />}
      </DataFrame>
    </ChartPage>
  );
};

const styles = StyleSheet.create({ table: { flex: 1, margin: moderateScale(16) } });
