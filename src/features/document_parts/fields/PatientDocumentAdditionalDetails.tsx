import { LabelConstants } from '../../../foundation/labels';
import { Section } from '../Section';
import { DetailFields } from './DetailFields';
import type { DetailFieldItem } from './field_parsing';

interface PatientDocumentAdditionalDetailsProps {
  fieldsToBeRendered: readonly DetailFieldItem[];
  /** "Details" unless given. */
  header?: string;
}

/** A titled list of details; without any of them it takes no room. */
export const PatientDocumentAdditionalDetails = ({
  fieldsToBeRendered,
  header = LabelConstants.DETAILS,
}: PatientDocumentAdditionalDetailsProps) =>
  fieldsToBeRendered.length > 0 && (
    <Section title={header}>
      <DetailFields fields={fieldsToBeRendered} />
    </Section>
  );
