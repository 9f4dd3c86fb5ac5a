/*
 * Shows the interpretations of a result once they have arrived, and the state of their request
 * until then. The request is handed to `DataFrame` in every case but a ready reply with entries.
 */
import type { InterpretationReply } from '../../../api/types/results';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { LabelConstants } from '../../../foundation/labels';
import type { RequestView } from '../../../session/use_request';
import { NoneRecorded } from '../../patient/LabelledValue/LabelledValue';
import { Section } from '../Section';
import { InterpretationDisplaySection } from './InterpretationDisplaySection';

const { LABS_AND_IMAGING_DETAILS, LOADING_INTERPRETATIONS } = LabelConstants;

/** What clinicians have made of a result, each interpretation in a section of its own. */
export const InterpretationContainer = ({ request }: { request: RequestView<InterpretationReply> }) => {
  // A reply that is missing or has no list counts as empty.
  const interpretations = request.reply?.interpretations ?? [];
  if (request.status === 'ready' && interpretations.length) {
    return interpretations.map((interpretation, index) => (
      <Section key={index} title={LABS_AND_IMAGING_DETAILS.INTERPRETATION}>
        <InterpretationDisplaySection interpretation={interpretation} />
      </Section>
    ));
  }
  // A ready but empty reply ends here too, and `NoneRecorded` is then the content, under a single
  // heading.
  return (
    <Section title={LABS_AND_IMAGING_DETAILS.INTERPRETATION}>
      <DataFrame variant="section" request={request} loadingText={LOADING_INTERPRETATIONS}>
        {() => <NoneRecorded />}
      </DataFrame>
    </Section>
  );
};
