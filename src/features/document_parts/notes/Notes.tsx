/*
 * Lists labelled notes in one section, for documents and for chart results. `DocumentNotes` and
 * `ChartResultNotes` each map their record's fields to labels and pass them to `Notes`, which
 * decides whether empty ones are dropped or kept.
 */
import type { DocumentRecord } from '../../../api/types/documents';
import type { ChartResultItem } from '../../../api/types/results';
import { LabelTypes } from '../../../components/theme/typography';
import { MESSAGE_CONSTANTS_KEYS } from '../../../foundation/config_flags';
import { LabelConstants } from '../../../foundation/labels';
import { getMessageFromLD } from '../../../foundation/messages';
import { LabelledValue } from '../../patient/LabelledValue/LabelledValue';
import { Section } from '../Section';

const { DOCUMENT_NOTES: LABELS, LABS_AND_IMAGING_DETAILS } = LabelConstants;

export interface NoteItem {
  /**
   * Serves as the React key too, so it has to be unique within one list.
   */
  label: string;
  value?: string;
}

interface NotesProps {
  notesData: readonly NoteItem[];
  /** Tells of the missing ones, too. */
  areAllShown?: boolean;
}

/** Takes no room without a note to show. */
export const Notes = ({ notesData, areAllShown = false }: NotesProps) => {
  // An empty string is dropped just like a missing value.
  const notes = areAllShown ? notesData : notesData.filter(({ value }) => value);
  // Without notes this yields `false`, which React draws as nothing, so no lone heading remains.
  return (
    notes.length > 0 && (
      <Section title={LABS_AND_IMAGING_DETAILS.NOTES}>
        {notes.map(({ label, value }) => (
          <LabelledValue type={LabelTypes.BODY_SMALL} key={label} label={label} value={value} isStacked />
        ))}
      </Section>
    )
  );
};

/**
 * The last row is no note of the record: its text is a configured message, given for a
 * confidential document. Otherwise its value is '' and `Notes` filters the row out.
 */
export const DocumentNotes = ({ documentDetailsData: record }: { documentDetailsData: DocumentRecord }) => (
  <Notes
    notesData={[
      { label: LABELS.INTERNAL_NOTE, value: record.internalNote },
      { label: LABELS.NOTE_TO_PATIENT, value: record.patientNote },
      { label: LABELS.RESULT_NOTES, value: record.documentData },
      { label: LABELS.NOTE_TO_PHARMACY, value: record.noteToPharmacy },
      { label: LABELS.NOTE_TO_LAB, value: record.receiverNote },
      {
        label: LABELS.PATIENT_ACCESS_TO_RESULTS,
        value: record.isConfidential
          ? getMessageFromLD(MESSAGE_CONSTANTS_KEYS.PATIENT_ACCESS_TO_RESULTS_TEXT)
          : '',
      },
    ]}
  />
);

/**
 * With `areAllShown` the three rows and their heading stay even if the result has no note at all.
 */
export const ChartResultNotes = ({ resultData: result }: { resultData: ChartResultItem }) => (
  <Notes
    areAllShown
    notesData={[
      { label: LABELS.RESULT_NOTES, value: result.resultNotes },
      { label: LABELS.NOTE_TO_PATIENT, value: result.externalNote },
      { label: LABELS.INTERNAL_NOTE, value: result.providerNote },
    ]}
  />
);
