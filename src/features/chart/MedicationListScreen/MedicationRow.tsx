/*
 * Draws one medication of the list in one of two forms. An ordinary one can be opened and shows
 * its alert, directions, dates and notes; a denied one cannot be opened and shows its directions,
 * who denied it and the note. The status code decides the form, and the tab adds the lines that
 * belong to the history.
 */
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { LabelTypes } from '../../../components/theme/typography';
import { getDateWithFormat } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import { isCode } from '../../../foundation/service_codes';
import { ChartRow, RowAlert, RowLine } from '../../patient/ChartRow/ChartRow';
import { hasAlert, type CombinedMedication } from '../medication_warnings';

const LABELS = LabelConstants.MEDICATION_LIST;

interface MedicationRowProps {
  medication: CombinedMedication;
  isHistorical: boolean;
  timeZone?: string;
  onPress: () => void;
}

/**
 * The lines of an ordinary row. Stop date and reason are left out on the active tab even if the
 * record has them.
 */
const Facts = ({ medication, isHistorical, timeZone }: Omit<MedicationRowProps, 'onPress'>) => {
  const { startDate, stopDate, stopReason, providerNote, patientNote } = medication;
  return (
    <>
      <RowLine heading={`${LABELS.START_DATE}: `} text={getDateWithFormat(startDate, timeZone)} />
      {isHistorical && (
        <RowLine heading={`${LABELS.STOP_DATE}: `} text={getDateWithFormat(stopDate, timeZone)} />
      )}
      {isHistorical && <RowLine heading={`${LABELS.STOP_REASON}: `} text={stopReason} />}
      <RowLine heading={`${LABELS.INTERNAL_NOTE}: `} text={providerNote} />
      <RowLine heading={`${LABELS.NOTE_TO_PATIENT}: `} text={patientNote} />
    </>
  );
};

export const MedicationRow = ({ medication, isHistorical, timeZone, onPress }: MedicationRowProps) => {
  const { medicationName, unstructuredSig, providerNote, deniedDateTime, deniedProviderName } = medication;
  // A denied row gets no press handler, alert or facts. Its provider note would be lost with the
  // facts, so it is shown separately at the end.
  const isDenied = isCode(medication.status, LABELS.DENIED);

  // The denial line depends on the tab and on deniedDateTime, not on the status, so an ordinary
  // historical row with such a time has it too. Without a provider name the filter drops the gap,
  // leaving the word and the date.
  return (
    <ChartRow title={medicationName} onPress={isDenied ? undefined : onPress}>
      {!isDenied && hasAlert(medication) && <RowAlert text={LABELS.ALERT} />}
      {unstructuredSig ? (
        <CustomLabel type={LabelTypes.BODY_SMALL} text={unstructuredSig} testId={unstructuredSig} />
      ) : null}
      {!isDenied && <Facts medication={medication} isHistorical={isHistorical} timeZone={timeZone} />}
      {isHistorical && deniedDateTime && (
        <RowLine
          heading={`${LABELS.DENIED_BY} `}
          text={[deniedProviderName, LABELS.ON, getDateWithFormat(deniedDateTime, timeZone)]
            .filter(Boolean)
            .join(' ')}
        />
      )}
      {isDenied && <RowLine heading={LABELS.NOTE} text={providerNote} />}
    </ChartRow>
  );
};
