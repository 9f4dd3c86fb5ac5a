/*
 * Draws one problem as a row of the list: its title, the facts of an ordinary problem and a note,
 * if there is one. Pregnancy problems skip ProblemFacts and show only title and note. The row
 * keeps no state; the press handler and the code switch come from ProblemList.
 */
import { SectionNote } from '../../../components/SectionNote/SectionNote';
import { getDateWithFormat } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import { ChartRow, RowLine } from '../../patient/ChartRow/ChartRow';
import { getDiagnosisDisplay, getProblemNote, textOfDiagnosis, textOfLaterality } from '../problem_texts';
import type { ListedProblem } from './problem_categories';

interface ProblemRowProps {
  problem: ListedProblem;
  showCodes: boolean;
  onPress: () => void;
}

const { LATERALITY_CONSTANTS, ONSET_DATE, LAST_OCCURRENCE, REMOVAL_REASON } = LabelConstants;

/**
 * Codes come first and only when switched on, one line for each diagnosis that getDiagnosisDisplay
 * returns. Their key is the position, so two diagnoses with the same text do not clash. Dates use
 * the problem's own time zone.
 */
const ProblemFacts = ({ problem, showCodes }: Omit<ProblemRowProps, 'onPress'>) => {
  const { onsetDateTime, deactivateDate, cancelReason, timeZone } = problem;
  return (
    <>
      {showCodes &&
        getDiagnosisDisplay(problem).map((diagnosis, index) => (
          <RowLine key={index} text={textOfDiagnosis(diagnosis)} numberOfLines={1} />
        ))}
      <RowLine heading={LATERALITY_CONSTANTS.LATERALITY} text={textOfLaterality(problem)} />
      <RowLine heading={ONSET_DATE} text={getDateWithFormat(onsetDateTime, timeZone)} />
      <RowLine heading={LAST_OCCURRENCE} text={getDateWithFormat(deactivateDate, timeZone)} />
      <RowLine heading={REMOVAL_REASON} text={cancelReason?.value} />
    </>
  );
};

export const ProblemRow = ({ problem, showCodes, onPress }: ProblemRowProps) => {
  const { annotatedDisplay, isPregnancyProblem } = problem;
  // A pregnancy problem carries its note directly on the record, while for the others
  // getProblemNote finds it. An absent or empty note adds nothing to the row.
  const note = isPregnancyProblem ? problem.note : getProblemNote(problem);
  return (
    <ChartRow title={annotatedDisplay} onPress={onPress}>
      {!isPregnancyProblem && <ProblemFacts problem={problem} showCodes={showCodes} />}
      {note ? <SectionNote note={note} /> : null}
    </ChartRow>
  );
};
