/*
 * Shows a letter as HTML with its scanned pages set into the text. The letter is asked for first,
 * and its reply names the pages to download. The images then go into a map by page id, from which
 * the text takes them. Both the letter and the enclosed chart text have their fixed paper width
 * replaced by the full width of the screen.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { RESET_DOCUMENT_LETTER_ATTACHMENT_DETAILS } from '../../../chart_store/action_types';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { Colors } from '../../../components/theme/palette';
import { LabelConstants } from '../../../foundation/labels';
import type { LETTER_ATTACHMENT_DETAILS } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { SCREENS } from '../../../foundation/screens';
import { letter, letterPictures } from '../../../session/requests/documents';
import { useLoadTrace, useRequest } from '../../../session/use_request';
import { useResetOnLeave } from '../../../session/use_reset_on_leave';
import { TraceNames } from '../../../telemetry/trace_names';
import { useAttachmentPages } from '../../document_parts/attachments/use_attachment_pages';
import { LetterAttachmentStyleSheet } from '../html_styles';
import { WrittenText } from '../WrittenText';

const manners = { screen: SCREENS.LETTER_ATTACHMENT_DETAILS };

/** Paper is wider than a phone. */
const fitted = (html?: string | null) => html?.replaceAll('width: 7.7in;', 'width: 100%;');

/** A letter to or about a patient, with its scanned pages in their places. */
export const LetterAttachmentDetailsScreen = ({
  route,
}: Pick<ScreenProps<typeof LETTER_ATTACHMENT_DETAILS>, 'route'>) => {
  const { documentTypeId, documentType, title } = route.params;
  const written = useRequest(letter(documentTypeId, documentType), { ...manners, alertsOffline: true });
  // Measures the letter alone; the download of its pages is not counted.
  useLoadTrace(TraceNames.CHARTS_WORKFLOW.DOCUMENTS_SECTION.DOCUMENT_LETTER_ATTACHMENT_SCREEN_LOAD, written);
  useResetOnLeave({ type: RESET_DOCUMENT_LETTER_ATTACHMENT_DETAILS, payload: {} });
  // A page without an id can be neither fetched nor matched to a place in the text, so it is
  // dropped here.
  const pages = written.reply?.pages?.filter(({ pageId }) => pageId);
  const scans = useAttachmentPages(letterPictures(documentTypeId), written, pages, manners);
  // Ids are made strings because the HTML names them as text: page 100 is found under "100". The
  // map is empty without a reply and keeps its identity until the reply changes.
  const pictures = useMemo(
    () => new Map(scans.reply?.map(({ pageId, image }) => [String(pageId), image])),
    [scans.reply],
  );

  // The frame follows the scans and not the letter, so a page that fails to download holds back
  // the whole text and offers to try again. An empty title, like a missing one, falls back to the
  // general label.
  return (
    <View style={styles.screen}>
      <DataFrame request={scans} loadingText={LabelConstants.LOADING_ATTACHMENTS}>
        {() => (
          <WrittenText
            html={fitted(written.reply?.letterText)}
            enclosure={fitted(written.reply?.chartExportBody)}
            pictures={pictures}
            styleSheet={LetterAttachmentStyleSheet}
            accessibilityLabel={title || LabelConstants.ATTACHMENTS}
          />
        )}
      </DataFrame>
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.corviaMist04 } });
