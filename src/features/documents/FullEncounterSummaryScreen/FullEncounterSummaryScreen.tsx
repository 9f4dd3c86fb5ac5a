/*
 * Shows the written summary of one encounter, with its drawings set into the text and its scanned
 * documents above it. The summary and the list of drawings are asked for by encounter id. The
 * reply with the list yields the references from which the pictures are fetched, and these reach
 * the text as a map from file path to image. The frame is given the summary and the pictures to
 * watch, while the scanned documents come from a hook of their own and carry their own request.
 * The same screen serves order groups, which differ here only in their labels.
 */
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Id } from '../../../api/types/common';
import type { JotterImagesReply } from '../../../api/types/documents';
import { CustomButton } from '../../../components/CustomButton/CustomButton';
import { HELP_CENTER_URL_KEYS } from '../../../foundation/config_flags';
import { SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import type { CHART_FULL_ENCOUNTER_SUMMARY, FULL_ENCOUNTER_SUMMARY } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { SCREENS } from '../../../foundation/screens';
import { drawingPictures, drawings, encounterSummary } from '../../../session/requests/encounters';
import { useRequest, type RequestView } from '../../../session/use_request';
import { useResetOnLeave } from '../../../session/use_reset_on_leave';
import {
  RESET_ENCOUNTER_DOCUMENTS,
  RESET_FULL_ENCOUNTER_SUMMARY,
  RESET_JOTTER_IMAGES_FULL_ENCOUNTER_SUMMARY,
} from '../../../store/core/action_types';
import { TraceNames } from '../../../telemetry/trace_names';
import { stopTrace } from '../../../telemetry/traces';
import { useAttachmentPages } from '../../document_parts/attachments/use_attachment_pages';
import { DetailFrame } from '../../document_parts/DetailFrame/DetailFrame';
import { usePageSheet } from '../../document_parts/DetailFrame/page_sheet';
import { PageTitle } from '../../patient/ChartPage/PageTitle';
import { encounterSummaryStyleSheet } from '../html_styles';
import { WrittenText } from '../WrittenText';
import { AuditHistoryBottomSheet } from './AuditHistoryBottomSheet';
import { EncounterAttachments } from './EncounterAttachments';
import { useEncounterFiles } from './use_encounter_files';

type SummaryScreenProps = Pick<
  ScreenProps<typeof FULL_ENCOUNTER_SUMMARY | typeof CHART_FULL_ENCOUNTER_SUMMARY>,
  'route'
>;

const manners = { screen: SCREENS.FULL_ENCOUNTER_SUMMARY };

/**
 * Kept outside the component, so the same action objects are handed over at every render.
 */
const resets = [
  { type: RESET_FULL_ENCOUNTER_SUMMARY },
  { type: RESET_JOTTER_IMAGES_FULL_ENCOUNTER_SUMMARY },
  { type: RESET_ENCOUNTER_DOCUMENTS },
];

/**
 * Flattens the lists of the reply into one, whatever their keys: { a: [x, y], b: null } gives [x,
 * y]. A value that is no array adds nothing, and a reply that has not come yet gives an empty
 * list. The default covers undefined only; null would make Object.values throw.
 */
const referencesIn = (reply: JotterImagesReply = {}) =>
  Object.values(reply).flatMap((list) => (Array.isArray(list) ? list : []));

/** A drawing that can't be had is told by an alert; the text is shown without it. */
const onceSettled = (request: RequestView): RequestView =>
  request.status === 'failed' ? { ...request, status: 'ready' } : request;

/**
 * A component of its own, so that usePageSheet runs inside the tree of DetailFrame and not in the
 * screen that renders the frame. The builder given to showSheet passes what the frame hands it on
 * to the sheet and adds the encounter.
 */
const AuditHistoryButton = ({ encounterId }: { encounterId: Id }) => {
  const showSheet = usePageSheet();
  return (
    <CustomButton
      colorScheme="secondary"
      title={LabelConstants.VIEW_AUDIT_HISTORY}
      testId={LabelConstants.VIEW_AUDIT_HISTORY}
      onSubmit={() => showSheet((frame) => <AuditHistoryBottomSheet {...frame} encounterId={encounterId} />)}
    />
  );
};

/** All that was written at one encounter, or the orders that were given without seeing the patient. */
export const FullEncounterSummaryScreen = ({ route }: SummaryScreenProps) => {
  // Missing ids become empty strings because the hooks below run at every render and take an id
  // each time.
  const { encounterId = '', personId = '', isInvokedFromPatientChart, ...encounter } = route.params;
  const { isClosedEncounter, isOrderGroupSummary } = encounter;
  const summary = useRequest(encounterSummary(encounterId), { ...manners, alertsOffline: true });
  const drawn = useRequest(drawings(encounterId), manners);
  // Second link of the chain: it takes the request for the list as well as the references found in
  // its reply, and there are no references until that reply is there.
  const pictures = useAttachmentPages(drawingPictures, drawn, referencesIn(drawn.reply), manners);
  const files = useEncounterFiles(encounterId, personId);
  // Pictures are looked up by file path. One without a path is filed under the empty string, and
  // of two with the same path the later wins. Without a reply the map is empty, and it stays the
  // same object until the reply changes.
  const placed = useMemo(
    () => new Map(pictures.reply?.map(({ filePath = '', image }) => [filePath, image])),
    [pictures.reply],
  );
  // A failure ends the load too, so the trace is also stopped when no summary comes.
  const hasEnded = summary.status === 'ready' || summary.status === 'failed';
  const title = isOrderGroupSummary
    ? LabelConstants.FULL_ORDER_GROUP_SUMMARY
    : LabelConstants.ENCOUNTER_SUMMARY;

  // The list of the inbox has started it.
  useEffect(() => {
    // The effect hangs on the boolean and not on the status, so a change straight from ready to
    // failed does not stop the trace a second time.
    if (hasEnded) stopTrace(TraceNames.INBOX_WORKFLOW.ENCOUNTER_SUMMARY_LOAD);
  }, [hasEnded]);

  useResetOnLeave(...resets);

  // Only the pictures go through onceSettled; a failed summary reaches the frame as failed. Opened
  // from the chart, the page gets no inbox settings and shows its title in the body instead, with
  // the audit history offered for closed encounters alone.
  return (
    <DetailFrame
      requests={[summary, onceSettled(pictures)]}
      loadingText={
        isOrderGroupSummary
          ? LabelConstants.LOADING_FULL_ORDER_GROUP_SUMMARY
          : LabelConstants.LOADING_ENCOUNTER_SUMMARY
      }
      inbox={
        isInvokedFromPatientChart
          ? undefined
          : {
              title: LabelConstants.FULL_ENCOUNTER_SUMMARY,
              help: [SECTIONS.HELP_CENTER.INBOX_ENCOUNTERS, HELP_CENTER_URL_KEYS.INBOX_ENCOUNTERS],
            }
      }
      isFixed
    >
      {isInvokedFromPatientChart && (
        <PageTitle
          text={title}
          control={isClosedEncounter && <AuditHistoryButton encounterId={encounterId} />}
        />
      )}
      <EncounterAttachments {...files} />
      <View style={styles.summary}>
        <WrittenText
          html={summary.reply?.summary}
          pictures={placed}
          styleSheet={encounterSummaryStyleSheet}
          accessibilityLabel={title}
        />
      </View>
    </DetailFrame>
  );
};

const styles = StyleSheet.create({ summary: { flex: 1 } });
