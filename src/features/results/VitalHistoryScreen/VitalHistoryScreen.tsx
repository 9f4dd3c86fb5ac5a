/*
 * Shows the readings handed over by the route as a graph above a list, or an empty state if there
 * are none. The two halves are joined by one selected index: a tap in the graph sets it, which
 * highlights the row and scrolls the list there. If no reading can be placed in the graph, a text
 * takes its place and the list stays.
 */
import { useMemo, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { EmptyStateComponent } from '../../../components/EmptyStateComponent/EmptyStateComponent';
import { AppImages } from '../../../components/images/AppImages';
import { rowKey } from '../../../components/row_key';
import { Separator } from '../../../components/Separator/Separator';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { LabelConstants } from '../../../foundation/labels';
import type { CHART_VITALS_DETAILS_LIST_SCREEN } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { PatientPage } from '../../patient/ChartPage/ChartPage';
import { PageTitle } from '../../patient/ChartPage/PageTitle';
import { getGraphData } from '../vitals/graph_data';
import type { Reading } from '../vitals/readings';
import { Graph } from './Graph';
import { ReadingRow } from './ReadingRow';

const { NO_GRAPHICAL_REPRESENTATION_TEXT } = LabelConstants.VITALS_LIST;

/**
 * The readings must come newest first, because the row at index 0 gets the badge for the latest.
 */
const History = ({ name, readings }: { name: string; readings: readonly Reading[] }) => {
  // A tap changes the selection and renders this again, but the graph data is worked out anew only
  // for another name or another array.
  const graphData = useMemo(() => getGraphData(name, readings), [name, readings]);
  // An index into readings; -1 matches no row, so nothing is highlighted before the first tap.
  const [selectedIndex, setSelectedIndex] = useState(-1);
  const list = useRef<FlatList<Reading>>(null);

  const select = (index: number) => {
    setSelectedIndex(index);
    // The list has no getItemLayout, so it can't reach rows it has not measured. It then calls
    // approach, and without such a handler FlatList would throw.
    list.current?.scrollToIndex({ index });
  };

  /** A row that is not drawn yet has no place: go near, and on from there once it is drawn. */
  const approach = ({ index, averageItemLength }: { index: number; averageItemLength: number }) => {
    // An estimate from the rows measured so far: with an average of 90, the row at index 30 is
    // sought at 2700.
    list.current?.scrollToOffset({ offset: averageItemLength * index, animated: false });
    // The pause lets the list draw the rows around the new offset. If the row is still not
    // measured, this fails into approach again, now with a better average. The list may be gone by
    // then, hence the optional call.
    setTimeout(() => list.current?.scrollToIndex({ index }), 50);
  };

  return (
    <>
      {graphData.positions.length ? (
        <Graph graphData={graphData} selectedIndex={selectedIndex} onSelect={select} />
      ) : (
        <CustomLabel
          type={LabelTypes.BODY_SMALL_SEMIBOLD}
          style={styles.noGraph}
          text={NO_GRAPHICAL_REPRESENTATION_TEXT}
          testId={NO_GRAPHICAL_REPRESENTATION_TEXT}
        />
      )}
      <FlatList
        ref={list}
        data={readings}
        keyExtractor={({ eventId }, index) => rowKey(index, eventId)}
        renderItem={({ item, index }) => (
          <>
            <ReadingRow reading={item} isLatest={index === 0} isSelected={index === selectedIndex} />
            <Separator isInset />
          </>
        )}
        ListHeaderComponent={Separator}
        onScrollToIndexFailed={approach}
      />
    </>
  );
};

type VitalHistoryScreenProps = Pick<ScreenProps<typeof CHART_VITALS_DETAILS_LIST_SCREEN>, 'route'>;

/** All readings of one vital, as a graph and as a list. */
export const VitalHistoryScreen = ({ route }: VitalHistoryScreenProps) => {
  // The title also serves as the key of History, so another vital starts with no selection.
  const { title, vitalsList } = route.params;
  return (
    <PatientPage>
      {vitalsList.length ? (
        <>
          <PageTitle text={title} />
          <History key={title} name={title} readings={vitalsList} />
        </>
      ) : (
        <View style={styles.empty}>
          <EmptyStateComponent
            image={<AppImages.VitalsNoneRecorded width={moderateScale(138)} height={moderateScale(151)} />}
            title={LabelConstants.NO_VITALS}
          />
        </View>
      )}
    </PatientPage>
  );
};

const styles = StyleSheet.create({
  noGraph: { textAlign: 'center', padding: moderateScale(24), color: Colors.corviaCarbon02 },
  empty: { flex: 1 },
});
