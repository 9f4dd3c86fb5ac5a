import type { PrescriptionReply } from '../../../api/types/documents';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { LabelConstants } from '../../../foundation/labels';
import type { RequestView } from '../../../session/use_request';
import { Section } from '../Section';
import { DetailFields } from './DetailFields';
import type { DetailFieldItem } from './field_parsing';

interface PrescriptionDetailsProps {
  request: RequestView<PrescriptionReply>;
  fieldsWith: (prescription: PrescriptionReply) => readonly DetailFieldItem[];
}

/** What is prescribed stands in a record of its own; the rest of the document can be read without it. */
export const PrescriptionDetails = ({ request, fieldsWith }: PrescriptionDetailsProps) => (
  <Section title={LabelConstants.DETAILS}>
    <DataFrame variant="section" request={request}>
      {(prescription) => <DetailFields fields={fieldsWith(prescription)} />}
    </DataFrame>
  </Section>
);
