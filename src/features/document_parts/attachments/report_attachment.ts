/*
 * Records that an attachment was opened, in two synchronous steps: the document's name and class
 * go into the common data store, then the event is triggered with the two section names.
 */
import { EVENT_TYPES } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../../foundation/session_store';
import { EventService } from '../../../telemetry/event_service';

const { DOCUMENT_ATTACHMENT_DETAILS: FIELDS } = LabelConstants;

interface OpenedAttachment {
  name?: string;
  documentClass?: string;
  parentSection: string;
  section: string;
}

/** The event reads back which document it was, so that is stored first. */
export const reportAttachment = ({ name, documentClass, parentSection, section }: OpenedAttachment): void => {
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.DOCUMENT_ATTACHMENT_DETAILS, {
    [FIELDS.DOCUMENT_NAME]: name,
    [FIELDS.SUB_SECTION_NAME]: documentClass,
  });
  // Only the sections travel as arguments; swapping this call with the one above would send the
  // event while the store still holds the previous document's details.
  EventService.getInstance().triggerAmplitude(
    EVENT_TYPES.DOCUMENT_ATTACHMENT_OPEN_EVENT,
    parentSection,
    section,
  );
};
