/*
 * Shows the main part of a patient case: head and pinned note, then a section with the subject,
 * the description and the details of the call. Head and note appear once the record is ready,
 * while the section is there from the start and leaves loading and failure to its frame. Some
 * values are not fields of the record but are picked out of additionalFields by their starting
 * text. Pressing the callback number hands it, with its type, to the call-back hook.
 */
import type { DocumentActionHistoryEntry, DocumentRecord } from '../../../api/types/documents';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { Separator } from '../../../components/Separator/Separator';
import { LabelConstants } from '../../../foundation/labels';
import type { RequestView } from '../../../session/use_request';
import { DetailFields } from '../../document_parts/fields/DetailFields';
import type { DetailFieldItem } from '../../document_parts/fields/field_parsing';
import { DocumentAccordionDetails } from '../../document_parts/header/DocumentAccordionDetails';
import { getValueWithStartingText } from '../../document_parts/header/document_header';
import { DocumentPinnedNote } from '../../document_parts/notes/DocumentPinnedNote';
import { Section } from '../../document_parts/Section';
import { SCREENS } from '../../../foundation/screens';
import { NoneRecorded } from '../../patient/LabelledValue/LabelledValue';
import { useCallBack } from '../use_call_back';

const { PATIENT_CASE_DETAILS: LABELS } = LabelConstants;

/** What is to be done about a call, as far as it is known. */
const getCallFields = (
  { callType, isOutboundOnly, callbackNumber, additionalFields }: DocumentRecord,
  onPressNumber: () => void,
): DetailFieldItem[] =>
  [
    { key: LABELS.CALL_TYPE, value: callType },
    { key: LABELS.OUT_BOUND_ONLY, value: isOutboundOnly === true ? LABELS.YES : '' },
    {
      key: LABELS.PERSON_TO_CALL,
      value: getValueWithStartingText(LABELS.PERSON_TO_CALL_OTHER_THAN_PATIENT, additionalFields),
    },
    {
      key: LABELS.DESIRED_CALL_BACK_NUMBER,
      value: callbackNumber,
      isStacked: true,
      onValueClick: onPressNumber,
    },
    {
      key: LABELS.OUTSIDE_PROVIDER_LAB_PHARMACY,
      value: getValueWithStartingText(LABELS.OUTSIDE_PROVIDER_LAB_PHARMACY, additionalFields),
      isStacked: true,
    },
  ].filter(({ value }) => value);

/**
 * Separate from its parent so that the call-back hook runs only where there is a record to show.
 */
const CaseFields = ({ record }: { record: DocumentRecord }) => {
  const callBack = useCallBack(SCREENS.PATIENT_CASES);
  // The empty default only satisfies the call below: without a number getCallFields drops its row,
  // so there is nothing to press.
  const { subject, additionalFields, callbackNumber = '', callbackNumberType } = record;
  // Rows without a value are already gone from this list. A case with just a call type gives one
  // row; one with none of the five values gives an empty list, and the separator is then left out
  // too.
  const callFields = getCallFields(record, () => callBack(callbackNumber, callbackNumberType));
  return (
    <>
      <DetailFields
        fields={[
          { key: LABELS.SUBJECT, value: subject, isStacked: true },
          {
            key: LABELS.CASE_DESCRIPTION,
            value: getValueWithStartingText(LABELS.CASE_DESCRIPTION, additionalFields),
            isStacked: true,
          },
        ]}
      />
      {callFields.length > 0 && (
        <>
          <Separator />
          <DetailFields fields={callFields} />
        </>
      )}
    </>
  );
};

interface PatientCaseDetailsProps {
  request: RequestView<DocumentRecord[]>;
  /**
   * Only the reply, without its state: the pinned note does not show whether the history is
   * loading or has failed.
   */
  history?: readonly DocumentActionHistoryEntry[];
}

/** The case itself: its head, the pinned note, what it is about and whom to call. */
export const PatientCaseDetails = ({ request, history }: PatientCaseDetailsProps) => {
  // A reply is used only in the ready state, so one that is still held during a reload or after a
  // failure does not show as current. Ready with an empty list leaves this undefined, and the
  // section then says that nothing is recorded.
  const record = request.status === 'ready' ? request.reply?.[0] : undefined;
  return (
    <>
      {record && (
        <>
          <DocumentAccordionDetails
            documentDetailsData={record}
            documentId={record.patientCaseId}
            documentName={record.messageDescription}
            isBrief
          />
          <DocumentPinnedNote history={history} timeZone={record.timeZone} />
        </>
      )}
      <Section title={LABELS.DETAILS}>
        <DataFrame variant="section" request={request}>
          {() => (record ? <CaseFields record={record} /> : <NoneRecorded />)}
        </DataFrame>
      </Section>
    </>
  );
};
