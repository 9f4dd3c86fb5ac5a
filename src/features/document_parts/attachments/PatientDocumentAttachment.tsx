/*
 * Turns a press on a document's attachments into navigation: pictures go to the grid or the image
 * list, the letter to a screen of its own. Both kinds of press pass through `open`, which checks
 * the connection, reports the opening and only then navigates. Titles are worked out here from the
 * record's header fields, so the next screen receives them ready for display.
 */
import { useNavigation } from '@react-navigation/native';

import type { DocumentRecord } from '../../../api/types/documents';
import { useNetworkStatus } from '../../../foundation/device';
import { SECTIONS } from '../../../foundation/event_names';
import { startWithCapital } from '../../../foundation/formatting';
import {
  INBOX_ATTACHMENT_GRID_SCREEN,
  INBOX_IMAGE_LIST_SCREEN,
  LETTER_ATTACHMENT_DETAILS,
} from '../../../foundation/routes';
import { triggerOfflineAlert } from '../../../session/alerts';
import { getDocumentHeaderValue, getLetterAttachmentHeaderValue } from '../header/document_header';
import { getHeaderObj } from '../header/header_object';
import type { AttachmentPage } from '../routes';
import { Attachments } from './Attachments';
import { reportAttachment } from './report_attachment';
import type { AttachmentPages } from './use_attachment_pages';

interface PatientDocumentAttachmentProps {
  documentDetailsData: DocumentRecord;
  pages: AttachmentPages;
  /** The class under which the chart's browser opened the document; the letters of other pages go without. */
  documentType?: string;
  /** How analytics name the page. */
  inboxCategory?: string;
  parentSectionName?: string;
}

/** The attachments of a document, of the chart or the inbox. */
export const PatientDocumentAttachment = ({
  documentDetailsData: record,
  pages,
  documentType = '',
  inboxCategory = '',
  parentSectionName = SECTIONS.INBOX2,
}: PatientDocumentAttachmentProps) => {
  const navigation = useNavigation();
  const isConnected = useNetworkStatus();
  const { documentDescription, messageDescription, additionalFields, documentClass, letterId } = record;
  const name = getDocumentHeaderValue(documentDescription, messageDescription, additionalFields);

  // Offline, the press ends in the alert: nothing is reported and no screen opens. A new kind of
  // attachment should go through here too, or it would skip both the check and the report.
  const open = (show: () => void) => {
    if (!isConnected) return triggerOfflineAlert();
    reportAttachment({ name, documentClass, parentSection: parentSectionName, section: inboxCategory });
    show();
  };
  // Letter 4711 with the field "Type: Patient Letter" opens as "Patient Letter", its id passed on
  // as the text "4711".
  const showLetter = () =>
    navigation.navigate(LETTER_ATTACHMENT_DETAILS, {
      title: getLetterAttachmentHeaderValue(additionalFields),
      documentType,
      documentTypeId: String(letterId),
    });
  const showPages = (pictures: AttachmentPage[]) => {
    // An empty `documentType`, which is also the default, gives way to the class in the record
    // itself. The header is computed from a list, hence the array of one.
    const { resultName } = getHeaderObj(documentType || documentClass, [record]);
    const params = {
      pages: pictures,
      title: startWithCapital(resultName) || name,
      hideCustomHeader: true,
    };
    // Two pictures or more need a choice, so they get the grid; a lone one goes straight to the
    // list, which must be told the index to start at.
    if (pictures.length > 1) navigation.navigate(INBOX_ATTACHMENT_GRID_SCREEN, params);
    else navigation.navigate(INBOX_IMAGE_LIST_SCREEN, { ...params, selected: 0 });
  };

  return (
    <Attachments
      pages={pages}
      onPressPages={(pictures) => open(() => showPages(pictures))}
      letterId={letterId}
      onPressLetter={() => open(showLetter)}
    />
  );
};
