/*
 * Returns a function that opens the call sheet for a single number on the page's sheet. The number
 * serves as both the id and the text of the one contact, and its type is empty unless given. The
 * hook itself must be called while rendering; the returned function belongs in a press handler.
 */
import { SECTIONS } from '../../foundation/event_names';
import { LabelConstants } from '../../foundation/labels';
import { usePageSheet } from '../document_parts/DetailFrame/page_sheet';
import { CallPatientBottomSheet } from '../patient/calls/CallPatientBottomSheet';

/** Offers to call the number that a document names. */
export const useCallBack = (screenName: string) => {
  const showSheet = usePageSheet();
  return (number: string, contactType = '') =>
    showSheet(({ parentViewHeight, dismiss }) => (
      <CallPatientBottomSheet
        contactsData={[{ id: number, contactType, contactString: number }]}
        callInvocationSource={LabelConstants.PATIENT_CASE}
        screenName={screenName}
        parentSectionName={SECTIONS.INBOX_CATEGORIES.PATIENT_CASES}
        parentScreenHeight={parentViewHeight}
        dismissBottomSheet={dismiss}
      />
    ));
};
