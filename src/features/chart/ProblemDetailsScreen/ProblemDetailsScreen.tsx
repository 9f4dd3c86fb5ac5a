/*
 * Shows the details of one problem that was picked in the problem list. The whole record arrives
 * in the route parameters, and nothing is requested here. ProblemDetailsScreen looks at
 * isPregnancyProblem, which the list set on its copy of the record, and draws either
 * PregnancyProblem or Problem, since the two kinds fill different fields. The list's tab and code
 * switch come along, because Problem takes its status and its diagnosis codes from them.
 */
import { getDateWithFormat } from '../../../foundation/dates';
import { signed } from '../../../foundation/formatting';
import { LabelConstants } from '../../../foundation/labels';
import type { PROBLEM_DETAILS } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { LabelledValue } from '../../patient/LabelledValue/LabelledValue';
import { DetailsPage } from '../DetailsPage/DetailsPage';
import { lifeCycleOf } from '../life_cycle';
import type { ListedProblem } from '../ProblemListScreen/problem_categories';
import {
  getDiagnosisDisplay,
  getProblemNote,
  getProblemType,
  textOfDiagnosis,
  textOfLaterality,
} from '../problem_texts';

const LABELS = LabelConstants.PROBLEM_DETAILS;

export interface ProblemDetailsRouteParams {
  item: ListedProblem;
  /** 0 when opened from the active problems, 1 from the historical. */
  selectedValue: number;
  /**
   * Carries over the switch as it was applied in the list; it has no effect on a pregnancy
   * problem.
   */
  showCodes: boolean;
}

const PregnancyProblem = ({ item }: { item: ListedProblem }) => {
  const { onsetDateTime, endEffectiveDateTime, resolution, note, timeZone } = item;
  // The dates are formatted in the record's own time zone. With as const each pair stays a tuple,
  // so label and value keep separate types when they are taken apart below.
  const fields = [
    [LABELS.ON_SET_DATE, getDateWithFormat(onsetDateTime, timeZone)],
    [LABELS.END_DATE, getDateWithFormat(endEffectiveDateTime, timeZone)],
    [LABELS.RESOLUTION_PLAN, resolution],
  ] as const;
  return (
    <>
      {fields.map(([label, value]) => (
        <LabelledValue key={label} label={label} value={value} />
      ))}
      <LabelledValue label={LABELS.NOTES} value={note} isStacked />
    </>
  );
};

/**
 * The status comes from the tab the problem was opened from, not from its lifeCycleStatus. A
 * record without a status, which the list shows as active, therefore reads as active here too.
 */
const Problem = ({ item, selectedValue, showCodes }: ProblemDetailsRouteParams) => {
  const { timeZone, laterality, cancelReason } = item;
  // The last occurrence and the removal reason are shown for historical problems only, and the
  // reason only if the record has a cancelReason.
  const isHistorical = selectedValue === 1;
  // Stays empty both when codes are switched off and when the problem has none to display; either
  // way the ICD-10 field is left out rather than shown blank.
  const codes = showCodes ? getDiagnosisDisplay(item).map(textOfDiagnosis) : [];
  const date = (value?: string) => getDateWithFormat(value, timeZone);
  return (
    <>
      <LabelledValue label={LABELS.STATUS} value={lifeCycleOf(selectedValue)} />
      <LabelledValue label={LABELS.TYPE} value={getProblemType(item)} />
      <LabelledValue label={LABELS.ON_SET_DATE} value={date(item.onsetDateTime)} />
      {laterality && <LabelledValue label={LABELS.LATERALITY} value={textOfLaterality(item)} />}
      {isHistorical && (
        <LabelledValue label={LABELS.LAST_OCCURENCE} value={date(item.endEffectiveDateTime)} />
      )}
      {isHistorical && cancelReason && (
        <LabelledValue label={LABELS.REMOVAL_REASON} value={cancelReason.value} />
      )}
      <LabelledValue
        label={LABELS.ENTERED_BY}
        value={signed(date(item.createdDate), item.createdByUserName)}
      />
      <LabelledValue
        label={LABELS.LAST_MODIFIED}
        value={signed(date(item.lastModifiedDateTime), item.lastModifiedBy)}
      />
      {codes.length > 0 && <LabelledValue label={LABELS.ICD_10} value={codes} isStacked />}
      <LabelledValue label={LABELS.NOTES} value={getProblemNote(item)} isStacked />
    </>
  );
};

export const ProblemDetailsScreen = ({ route }: ScreenProps<typeof PROBLEM_DETAILS>) => {
  const { item } = route.params;
  // Problem needs the tab and the switch as well as the item, so it gets all the route parameters.
  return (
    <DetailsPage title={item.annotatedDisplay}>
      {item.isPregnancyProblem ? <PregnancyProblem item={item} /> : <Problem {...route.params} />}
    </DetailsPage>
  );
};
