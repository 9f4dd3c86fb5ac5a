/*
 * Lists a patient's results, newest first, and unfolds earlier results beneath a row. ResultList
 * gives the sorted rows to ChartList, while useHistories keeps the histories: a row counts as
 * expanded when historyOf returns one for it. Listed and earlier results open through the same
 * function, which notes the event and then navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChartResultItem } from '../../../api/types/results';
import { CustomButton } from '../../../components/CustomButton/CustomButton';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { AppImages } from '../../../components/images/AppImages';
import { Separator } from '../../../components/Separator/Separator';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelConstants } from '../../../foundation/labels';
import { sortListOfObjectsByDateTimeDescendingUsingKeys } from '../../../foundation/sorting';
import type { ResultKind } from '../../../session/requests/results';
import type { RequestView } from '../../../session/use_request';
import { ChartList } from '../../patient/ChartList/ChartList';
import { noteItemOpened } from '../../patient/list_events';
import { kinds } from '../kinds';
import { ResultRow } from './ResultRow';
import { useHistories, type History } from './use_histories';

/**
 * The results are the reply of this request; the request itself goes on to ChartList.
 */
interface ResultListProps {
  kind: ResultKind;
  results: readonly ChartResultItem[];
  request: RequestView;
}

/**
 * The sort works in place, so it is given a copy and the reply keeps its order. A result whose
 * observation date is missing or unreadable is placed by its createdDate.
 */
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

/**
 * A count of 2 gives "1 Historical". A count of 1 or none at all gives 0 or -1, and no button. The
 * comparison yields false and not the number 0, which React Native cannot draw outside a text.
 */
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

interface EarlierResultsProps {
  history: History;
  onOpen: (result: ChartResultItem) => void;
}

/**
 * Rows are keyed by position because a result may come without an id. The extra padding is for the
 * states before the rows are there, and goes once the history is ready.
 */
const EarlierResults = ({ history, onOpen }: EarlierResultsProps) => (
  <View style={styles.below}>
    <Separator />
    <View style={history.status !== 'ready' && styles.state}>
      <DataFrame variant="section" request={history}>
        {(earlier) =>
          newestFirst(earlier).map((result, index) => (
            <Fragment key={index}>
              {index > 0 && <Separator />}
              <ResultRow result={result} onPress={() => onOpen(result)} />
            </Fragment>
          ))
        }
      </DataFrame>
    </View>
  </View>
);

export const ResultList = ({ kind, results, request }: ResultListProps) => {
  const navigation = useNavigation();
  const { historyOf, toggle } = useHistories(kind);
  const { section, emptyText, details } = kinds[kind];

  // The whole result travels in the route's parameters, and the details screen reads it from there
  // instead of looking it up by an id.
  const open = (result: ChartResultItem) => {
    noteItemOpened(section, result.displayName, { document: result });
    navigation.navigate(details.route, { title: '', selectedResult: result });
  };
  // Both calls take the result itself and not its id, since results without an id must unfold
  // separately.
  const renderItem = (result: ChartResultItem) => {
    const history = historyOf(result);
    return (
      <>
        <ResultRow result={result} onPress={() => open(result)} />
        <HistoryButton result={result} isExpanded={Boolean(history)} onPress={() => toggle(result)} />
        {history && <EarlierResults history={history} onOpen={open} />}
      </>
    );
  };

  // One group with one section, so the order by date runs through the whole list.
  return (
    <ChartList
      groups={[{ sections: [{ items: newestFirst(results) }] }]}
      keyOf={({ clinicalResultId }) => clinicalResultId}
      renderItem={renderItem}
      request={request}
      Illustration={AppImages.NoResultFound}
      emptyText={emptyText}
    />
  );
};

/**
 * The button and the earlier results share one indent, which lines them up beneath their row.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', marginLeft: moderateScale(16), marginBottom: moderateScale(16) },
  below: { marginLeft: moderateScale(16) },
  state: { padding: moderateScale(16) },
});
