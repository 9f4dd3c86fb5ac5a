import { getDateWithFormat } from '../../../foundation/dates';
import { signed } from '../../../foundation/formatting';
import { LabelConstants } from '../../../foundation/labels';
import type { PROBLEM_DETAILS } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { DetailsPage } from '../DetailsPage/DetailsPage';
import { FieldRow } from '../FieldRow/FieldRow';
import type { ListedProblem } from '../ProblemListScreen/problem_categories';
import {
  getDiagnosisDisplay,
  getProblemNote,
  getProblemType,
  LateralityCodeToName,
  textOfDiagnosis,
} from '../problem_texts';

const LABELS = LabelConstants.PROBLEM_DETAILS;

export interface ProblemDetailsRouteParams {
  item: ListedProblem;
  /** 0 when opened from the active problems, 1 from the historical. */
  selectedValue: number;
  showCodes: boolean;
}

const PregnancyProblem = ({ item }: { item: ListedProblem }) => {
  const { onsetDateTime, endEffectiveDateTime, resolution, note, timeZone } = item;
  const fields = [
    [LABELS.ON_SET_DATE, getDateWithFormat(onsetDateTime, timeZone)],
    [LABELS.END_DATE, getDateWithFormat(endEffectiveDateTime, timeZone)],
    [LABELS.RESOLUTION_PLAN, resolution],
  ] as const;
  return (
    <>
      {fields.map(([label, value]) => (
        <FieldRow key={label} label={label} value={value} labelWidth={113} />
      ))}
      <FieldRow label={LABELS.NOTES} value={note} isBelow />
    </>
  );
};

const Problem = ({ item, selectedValue, showCodes }: ProblemDetailsRouteParams) => {
  const { timeZone, laterality, cancelReason } = item;
  const isHistorical = selectedValue === 1;
  const codes = showCodes ? getDiagnosisDisplay(item).map(textOfDiagnosis) : [];
  const date = (value?: string) => getDateWithFormat(value, timeZone);
  return (
    <>
      <FieldRow label={LABELS.STATUS} value={item.lifeCycleStatus?.value} />
      <FieldRow label={LABELS.TYPE} value={getProblemType(item)} />
      <FieldRow label={LABELS.ON_SET_DATE} value={date(item.onsetDateTime)} />
      {laterality && <FieldRow label={LABELS.LATERALITY} value={LateralityCodeToName[laterality]} />}
      {isHistorical && <FieldRow label={LABELS.LAST_OCCURENCE} value={date(item.endEffectiveDateTime)} />}
      {isHistorical && cancelReason && <FieldRow label={LABELS.REMOVAL_REASON} value={cancelReason.value} />}
      <FieldRow label={LABELS.ENTERED_BY} value={signed(date(item.createdDate), item.createdByUserName)} />
      <FieldRow
        label={LABELS.LAST_MODIFIED}
        value={signed(date(item.lastModifiedDateTime), item.lastModifiedBy)}
      />
      {codes.length > 0 && <FieldRow label={LABELS.ICD_10} value={codes} isBelow />}
      <FieldRow label={LABELS.NOTES} value={getProblemNote(item)} isBelow />
    </>
  );
};

export const ProblemDetailsScreen = ({ route }: ScreenProps<typeof PROBLEM_DETAILS>) => {
  const { item } = route.params;
  return (
    <DetailsPage title={item.annotatedDisplay}>
      {item.isPregnancyProblem ? <PregnancyProblem item={item} /> : <Problem {...route.params} />}
    </DetailsPage>
  );
};
