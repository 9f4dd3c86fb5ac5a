/*
 * Shows the document classes of a chart, or search results in their place, below one search bar.
 * The request for the classes belongs to the screen itself, so it outlives the switch to a search
 * and back. `useDocumentSearch` holds the typed text and decides which of the two is drawn. Either
 * reply passes through a `DataFrame`, which gets the loading text and the empty state and hands
 * the reply to the list.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { RESET_DOCUMENTS } from '../../../chart_store/action_types';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { EmptyStateComponent } from '../../../components/EmptyStateComponent/EmptyStateComponent';
import { AppImages } from '../../../components/images/AppImages';
import { SearchBar } from '../../../components/SearchBar/SearchBar';
import { moderateScale } from '../../../components/theme/scaling';
import { HELP_CENTER_URL_KEYS } from '../../../foundation/config_flags';
import { SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { SCREENS } from '../../../foundation/screens';
import { documentClasses } from '../../../session/requests/document_browser';
import { useLoadTrace, useRequest } from '../../../session/use_request';
import { useResetOnLeave } from '../../../session/use_reset_on_leave';
import { TraceNames } from '../../../telemetry/trace_names';
import { EmptySection } from '../../patient/ChartList/ChartList';
import { ChartPage } from '../../patient/ChartPage/ChartPage';
import { DocumentsList } from './DocumentsList';
import { DocumentsSearchList } from './DocumentsSearchList';
import { useDocumentSearch } from './use_document_search';

const { DOCUMENTS_NAME, LOADING_DOCUMENTS, SEARCH_DOCUMENTS } = LabelConstants;

/**
 * Serves both frames, since the classes and the results are both arrays.
 */
const isEmpty = ({ length }: readonly unknown[]) => length === 0;

/** All documents of the chart, to be browsed by class or searched. */
export const DocumentsListScreen = () => {
  // Not lazy, unlike the requests for the search and for the levels below a class: the classes are
  // wanted as soon as the screen opens.
  const classes = useRequest(documentClasses, { screen: SCREENS.DOCUMENTS_LIST });
  useLoadTrace(TraceNames.CHARTS_WORKFLOW.DOCUMENTS_SECTION.DOCUMENTS_SECTION_LOAD, classes);
  useResetOnLeave({ type: RESET_DOCUMENTS });
  const { text, type, isSearching, results } = useDocumentSearch();
  // True while the field has the focus, whether or not it holds text; it changes nothing but the
  // placeholder.
  const [isTyping, setTyping] = useState(false);

  // An empty text turns `isSearching` off, which brings the classes back, and they are then
  // updated. The pull on the results goes back too, but by `type('')` alone, without this update.
  const leaveSearch = () => {
    type('');
    classes.update();
  };

  // With 'f' the classes stay, with 'fe' the results take their place. The empty state and the
  // highlighting use the text in the field, which suits the reply because `results` counts as
  // loading from such a change until its search is sent.
  return (
    <ChartPage
      title={DOCUMENTS_NAME}
      help={[SECTIONS.HELP_CENTER.DOCUMENTS, HELP_CENTER_URL_KEYS.CHART_DOCUMENTS]}
    >
      <SearchBar
        value={text}
        placeholderValue={
          isTyping ? LabelConstants.MINIMUM_DOCUMENTS_SEARCH_CRITERIA_MESSAGE : SEARCH_DOCUMENTS
        }
        accessibilityLabel={SEARCH_DOCUMENTS}
        testId={SEARCH_DOCUMENTS}
        changeText={type}
        resetValue={leaveSearch}
        onFocus={() => setTyping(true)}
        onBlur={() => setTyping(false)}
        style={styles.search}
      />
      {isSearching ? (
        <DataFrame
          request={results}
          loadingText={LOADING_DOCUMENTS}
          isEmpty={isEmpty}
          empty={
            <EmptyStateComponent
              image={<AppImages.NoneDocuments width={moderateScale(120)} height={moderateScale(121)} />}
              title={`No results found for '${text}'`}
            />
          }
        >
          {(reply) => <DocumentsSearchList results={reply} searchText={text} onLeave={() => type('')} />}
        </DataFrame>
      ) : (
        <DataFrame
          request={classes}
          loadingText={LOADING_DOCUMENTS}
          isEmpty={isEmpty}
          empty={<EmptySection Illustration={AppImages.NoneDocuments} onRefresh={classes.load} />}
        >
          {(reply) => <DocumentsList classes={reply} request={classes} />}
        </DataFrame>
      )}
    </ChartPage>
  );
};

const styles = StyleSheet.create({
  search: { marginHorizontal: moderateScale(16), marginVertical: moderateScale(8) },
});
