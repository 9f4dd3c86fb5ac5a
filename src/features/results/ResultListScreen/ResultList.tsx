import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import type { ChartResultItem } from '../../../api/types/results';
import { CustomButton } from '../../../components/CustomButton/CustomButton';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { EmptyStateComponent } from '../../../components/EmptyStateComponent/EmptyStateComponent';
import { AppImages } from '../../../components/images/AppImages';
import { Separator } from '../../../components/Separator/Separator';
import { moderateScale } from '../../../components/theme/scaling';
import { EVENT_TYPES } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { storeChartDocumentDetailsInCommonData } from '../../../foundation/patient_context';
import { sortListOfObjectsByDateTimeDescendingUsingKeys } from '../../../foundation/sorting';
import type { ResultKind } from '../../../session/requests/results';
import type { RequestView } from '../../../session/use_request';
import { EventService } from '../../../telemetry/event_service';
import { kinds } from '../kinds';
import { ResultRow } from './ResultRow';
import { useHistories, type History } from './use_histories';

interface ResultListProps {
  kind: ResultKind;
  results: readonly ChartResultItem[];
  request: RequestView;
}

/** A row, or a part of what a row expands to; drawn only when it comes into view. */
interface Line {
  key: string;
  draw: () => ReactElement;
}

const newestFirst = (results: readonly ChartResultItem[]) => {
  const sorted = [...results];
  sortListOfObjectsByDateTimeDescendingUsingKeys(sorted, 'observationDateTime', 'createdDate');
  return sorted;
};

interface HistoryButtonProps {
  result: ChartResultItem;
  isExpanded: boolean;
  onPress: () => void;
}

const HistoryButton = ({ result, isExpanded, onPress }: HistoryButtonProps) => {
  // The service counts the result itself, too.
  const count = Number(result.clinicalResults?.[0]?.clinicalOrderTypeCount ?? 0) - 1;
  const title = isExpanded ? LabelConstants.HIDE_HISTORICAL : `${count} ${LabelConstants.HISTORICAL}`;
  return (
    count > 0 && (
      <CustomButton
        size="small"
        colorScheme="secondary"
        variant="outlined"
        title={title}
        testId={title}
        style={styles.button}
        onSubmit={onPress}
      />
    )
  );
};

const HistoryState = ({ history }: { history: History }) => (
  <View style={styles.below}>
    <Separator />
    <View style={styles.state}>
      <DataFrame variant="section" request={history}>
        {() => null}
      </DataFrame>
    </View>
  </View>
);

export const ResultList = ({ kind, results, request }: ResultListProps) => {
  const navigation = useNavigation();
  const { historyOf, toggle } = useHistories(kind);
  const { section, emptyText, details } = kinds[kind];
  const sorted = newestFirst(results);

  const open = (result: ChartResultItem) => {
    storeChartDocumentDetailsInCommonData(result);
    EventService.getInstance().triggerAmplitude(EVENT_TYPES.INDIVIDUAL_ITEM_DETAIL_TAP_EVENT, '', section);
    navigation.navigate(details.route, { title: '', selectedResult: result });
  };

  const linesBelow = (result: ChartResultItem, rowKey: string): Line[] => {
    const history = historyOf(result);
    if (!history) return [];
    if (history.status !== 'ready') {
      return [{ key: `${rowKey}/state`, draw: () => <HistoryState history={history} /> }];
    }
    return newestFirst(history.reply ?? []).map((earlier, index) => ({
      key: `${rowKey}/${index}`,
      draw: () => (
        <View style={styles.below}>
          <Separator />
          <ResultRow result={earlier} onPress={() => open(earlier)} />
        </View>
      ),
    }));
  };

  const linesOf = (result: ChartResultItem, index: number): Line[] => {
    const key = `${result.clinicalResultId}/${index}`;
    const draw = () => (
      <>
        {index > 0 && <Separator isInset />}
        <ResultRow result={result} onPress={() => open(result)} />
        <HistoryButton
          result={result}
          isExpanded={Boolean(historyOf(result))}
          onPress={() => toggle(result)}
        />
      </>
    );
    return [{ key, draw }, ...linesBelow(result, key)];
  };

  if (!sorted.length) {
    return (
      <>
        <Separator />
        <EmptyStateComponent
          image={<AppImages.NoResultFound width={moderateScale(138)} height={moderateScale(151)} />}
          title={emptyText}
          isButtonAvailable
          buttonText={LabelConstants.REFRESH}
          onRefresh={request.load}
        />
      </>
    );
  }
  return (
    <FlatList
      data={sorted.flatMap(linesOf)}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => item.draw()}
      refreshing={request.isRefreshing}
      onRefresh={request.refresh}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={Separator}
    />
  );
};

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', marginLeft: moderateScale(16), marginBottom: moderateScale(16) },
  below: { marginLeft: moderateScale(16) },
  state: { padding: moderateScale(16) },
});
