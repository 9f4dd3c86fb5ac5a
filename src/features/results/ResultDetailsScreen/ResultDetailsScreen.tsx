/*
 * Shows one laboratory or imaging result, asking for its parts side by side. ResultDetailsScreen
 * settles the kind and the location, then ResultDetails starts the requests and hands each to the
 * component that draws it. For a laboratory result useView picks the table or the document once
 * the flowsheet is known, and from then on the toggle decides. The frame as a whole waits just for
 * a history that is out of reach or a view that is not yet known.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getValidLocationId } from '../../../api/request';
import type { ChartResultItem, FlowsheetTable } from '../../../api/types/results';
import { CustomToggle } from '../../../components/CustomToggle/CustomToggle';
import { moderateScale } from '../../../components/theme/scaling';
import { EVENT_TYPES } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import type {
  CHART_IMAGING_RESULTS_DETAILS_SCREEN,
  CHART_LAB_RESULTS_DETAILS_SCREEN,
} from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../../foundation/session_store';
import { actionHistory, interpretations } from '../../../session/requests/documents';
import { flowsheet, resultPages, resultPictures, type ResultKind } from '../../../session/requests/results';
import { together, useLoadTrace, useRequest, type RequestView } from '../../../session/use_request';
import { useResetOnLeave } from '../../../session/use_reset_on_leave';
import { EventService } from '../../../telemetry/event_service';
import { LabsAndImagingTable } from '../../document_parts/analytes/LabsAndImagingTable';
import { ChartResultAttachments } from '../../document_parts/attachments/ChartResultAttachments';
import { useAttachmentPages } from '../../document_parts/attachments/use_attachment_pages';
import { DetailFrame } from '../../document_parts/DetailFrame/DetailFrame';
import { useOpenedDocument } from '../../document_parts/DetailFrame/use_opened_document';
import { ChartLabResultsOtherDetails } from '../../document_parts/fields/ChartLabResultsOtherDetails';
import { ChartLabResultsDetails } from '../../document_parts/header/ChartLabResultsDetails';
import { DocumentActionHistoryComponent } from '../../document_parts/history/DocumentActionHistoryComponent';
import { InterpretationContainer } from '../../document_parts/interpretations/InterpretationContainer';
import { DocumentPinnedNote } from '../../document_parts/notes/DocumentPinnedNote';
import { ChartResultNotes } from '../../document_parts/notes/Notes';
import { kinds } from '../kinds';
import { hasAnalytes, LabTable } from './LabTable';

/**
 * The result arrives with its location already settled by ResultDetailsScreen.
 */
interface ResultDetailsProps {
  kind: ResultKind;
  result: ChartResultItem;
}

/** The two views of a laboratory result, in the order of their toggle. */
const views = [{ value: LabelConstants.TABLE }, { value: LabelConstants.DOCUMENT }];
/**
 * Positions in views. The toggle and the state work with these indices, so reordering views means
 * changing them too.
 */
const [TABLE, DOCUMENT] = [0, 1];

/** The view of a laboratory result: at first its table, unless there is none. Absent until that is known. */
const useView = (table: RequestView<FlowsheetTable[]>, hasTable: boolean) => {
  // The initial value is taken at mount only, so a later change of hasTable would go unnoticed;
  // the key on ResultDetails gives another result a fresh start.
  const [view, setView] = useState(hasTable ? undefined : DOCUMENT);
  // A failure for want of a connection settles nothing: the view stays open until the flowsheet
  // loads or fails for another reason.
  const isKnown = table.status === 'ready' || (table.status === 'failed' && !table.isOffline);
  // Setting state while rendering makes React render again at once. The check for undefined ends
  // that after one round and keeps a later reply from overriding the reader's choice.
  if (view === undefined && isKnown) {
    // A failed flowsheet opens the table view, where its error is shown. A reply of [] opens the
    // document, and [{ analyteList: ['HDL'] }] the table.
    setView(table.status === 'failed' || hasAnalytes(table.reply) ? TABLE : DOCUMENT);
  }

  // Runs for the toggle; the automatic first choice calls setView directly and is neither stored
  // nor reported. The store receives the view's label, the state its index.
  const choose = (index: number) => {
    setValuesInCommonDataStore(AllowedCommonDataStoreKeys.CHART_LIST_VIEW_TYPE, views[index]?.value);
    EventService.getInstance().triggerAmplitude(
      EVENT_TYPES.CHART_DETAILS_TOGGLE_TAP_EVENT,
      '',
      kinds.lab.section,
    );
    setView(index);
  };
  return [view, choose] as const;
};

const ResultDetails = ({ kind, result }: ResultDetailsProps) => {
  const { loadingText, details } = kinds[kind];
  const { resultId = '', locationId, hasAttachment, observations, displayName } = result;
  const isLab = kind === 'lab';
  // An id of 0 or an empty text counts as no order type.
  const hasTable = isLab && Boolean(result.clinicalOrderType?.clinicalOrderTypeId);
  const manners = { screen: details.screen };

  useOpenedDocument();
  // Hooks must run in the same order on each render, so a request that does not apply is made lazy
  // instead of being skipped by a condition.
  const pageList = useRequest(resultPages(kind, result), { ...manners, isLazy: !hasAttachment });
  const pages = useAttachmentPages(resultPictures(kind, result), pageList, pageList.reply, manners);
  const table = useRequest(flowsheet(result), { ...manners, isLazy: !hasTable });
  const history = useRequest(actionHistory(kind, resultId), { ...manners, alertsOffline: true });
  const interpretation = useRequest(interpretations(kind, resultId, locationId), manners);
  // The trace covers these four requests together; the pictures of the attachment pages are not
  // among them.
  useLoadTrace(details.trace, together(pageList, table, history, interpretation));
  useResetOnLeave(...details.resets);
  const [view, choose] = useView(table, hasTable);

  // The history stands for the connection of the whole screen: it is the request told to alert
  // when offline, and its offline failure replaces the content, whichever view is open.
  const isOutOfReach = history.status === 'failed' && history.isOffline;
  // An unreachable history takes precedence over an unknown view. Once a view is known and the
  // history is within reach, the list is empty and the other requests show their state in their
  // own parts.
  const awaited = isOutOfReach ? [history] : view === undefined ? [table] : [];
  // Shared by both views but placed under different parents, so switching views mounts it anew and
  // loses any state kept inside it.
  const head = (
    <>
      <ChartLabResultsDetails resultData={result} />
      {isLab && <CustomToggle data={views} selectedMode={view} onToggle={choose} style={styles.toggle} />}
    </>
  );
  // Made once because its place depends on the kind: before the interpretations for imaging, after
  // the analytes for a laboratory result.
  const attachments = <ChartResultAttachments resultData={result} pages={pages} />;

  return (
    <DetailFrame requests={awaited} loadingText={loadingText} isFixed={view === TABLE}>
      {view === TABLE ? (
        <View style={styles.table}>
          {head}
          <LabTable request={table} hasTable={hasTable} />
        </View>
      ) : (
        <>
          {head}
          <DocumentPinnedNote history={history.reply} />
          <ChartLabResultsOtherDetails resultData={result} />
          {!isLab && attachments}
          <InterpretationContainer request={interpretation} />
          <ChartResultNotes resultData={result} />
          {isLab && <LabsAndImagingTable observations={observations} resultName={displayName} />}
          {isLab && attachments}
          <DocumentActionHistoryComponent request={history} />
        </>
      )}
    </DetailFrame>
  );
};

type ResultDetailsScreenProps = Pick<
  ScreenProps<typeof CHART_LAB_RESULTS_DETAILS_SCREEN | typeof CHART_IMAGING_RESULTS_DETAILS_SCREEN>,
  'route'
>;

/** One laboratory or imaging result of the open patient. */
export const ResultDetailsScreen = ({ route }: ResultDetailsScreenProps) => {
  const { selectedResult } = route.params;
  // Without one, its requests would name the location of whatever document was opened last.
  const locationId = selectedResult.locationId || (getValidLocationId() ?? undefined);
  // The key starts another result with new state, so a view chosen for one does not carry over to
  // the next. The settled location comes after the spread, or an empty one in the result would
  // win.
  return (
    <ResultDetails
      key={selectedResult.resultId}
      kind={route.name === kinds.lab.details.route ? 'lab' : 'imaging'}
      result={{ ...selectedResult, locationId }}
    />
  );
};

const styles = StyleSheet.create({
  toggle: { alignSelf: 'center', margin: moderateScale(16) },
  table: { flex: 1 },
});
