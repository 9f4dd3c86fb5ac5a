/*
 * Connects a chart result to the attachments section and decides where a press on the thumbnail
 * leads. A result without the attachment flag gets the same heading with a placeholder, and its
 * `pages` request is not looked at.
 */
import { useNavigation } from '@react-navigation/native';

import type { ChartResultItem } from '../../../api/types/results';
import { SECTIONS } from '../../../foundation/event_names';
import { DocumentClass, LabelConstants } from '../../../foundation/labels';
import { CHART_ATTACHMENT_GRID_SCREEN, CHART_IMAGE_LIST_SCREEN } from '../../../foundation/routes';
import { isCode } from '../../../foundation/service_codes';
import { NoneRecorded } from '../../patient/LabelledValue/LabelledValue';
import type { AttachmentPage } from '../routes';
import { Section } from '../Section';
import { Attachments } from './Attachments';
import { reportAttachment } from './report_attachment';
import type { AttachmentPages } from './use_attachment_pages';

interface ChartResultAttachmentsProps {
  resultData: ChartResultItem;
  /** Asked for only where the result has some. */
  pages: AttachmentPages;
}

export const ChartResultAttachments = ({ resultData, pages }: ChartResultAttachmentsProps) => {
  const navigation = useNavigation();
  const { displayName = '', documentClass, hasAttachment } = resultData;

  // Runs from the thumbnail, which exists only if there is a first page, so `pictures` is not
  // empty here. The report goes out before the navigation.
  const showPages = (pictures: AttachmentPage[]) => {
    const isImaging = isCode(documentClass, DocumentClass.IMAGINGRESULT);
    reportAttachment({
      name: displayName,
      documentClass,
      parentSection: SECTIONS.CHART,
      section: isImaging ? SECTIONS.IMAGING : SECTIONS.CHART_LAB_RESULTS,
    });
    // With `hideCustomHeader` set, `AttachmentFrame` puts the back button in the patient banner
    // and the title below it.
    const params = { pages: pictures, title: displayName, hideCustomHeader: true };
    // Three pages open the grid; a single one skips it and opens at index 0.
    if (pictures.length > 1) navigation.navigate(CHART_ATTACHMENT_GRID_SCREEN, params);
    else navigation.navigate(CHART_IMAGE_LIST_SCREEN, { ...params, selected: 0 });
  };

  if (hasAttachment) return <Attachments pages={pages} onPressPages={showPages} />;
  return (
    <Section title={LabelConstants.LABS_AND_IMAGING_DETAILS.ATTACHMENTS}>
      <NoneRecorded />
    </Section>
  );
};
