/*
 * Shows one medication in full: its status, directions, dates, notes and alerts. The route params
 * carry the medication as the list had it, along with the warnings known at that moment. Those
 * warnings seed useDrugWarnings, whose result goes to Alerts, while useTimeline supplies the
 * history button and the sheet that DetailsPage places. The selected tab number decides both the
 * status text and whether the stop fields appear.
 */
import { getDateWithFormat } from '../../../foundation/dates';
import { signed } from '../../../foundation/formatting';
import { LabelConstants, OrderEventType } from '../../../foundation/labels';
import type { MEDICATION_DETAILS } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { SCREENS } from '../../../foundation/screens';
import { isCode } from '../../../foundation/service_codes';
import { LabelledValue } from '../../patient/LabelledValue/LabelledValue';
import { DetailsPage } from '../DetailsPage/DetailsPage';
import { lifeCycleOf } from '../life_cycle';
import type { CombinedMedication, WarningLists } from '../medication_warnings';
import { useDrugWarnings } from '../use_drug_warnings';
import { Alerts } from './Alerts';
import { useTimeline } from './use_timeline';

const LABELS = LabelConstants.MEDICATION_DETAILS;

export interface MedicationDetailsRouteParams {
  title: string;
  combinedMedicationDetails: CombinedMedication;
  /** What the list knew when the medication was opened; the rest is asked for here. */
  warnings: { lists: WarningLists; isComplete: boolean };
  /** 0 when opened from the active medications, 1 from the historical. */
  selectedValue: number;
  defaultTimeZone?: string;
}

export const MedicationDetailsScreen = ({ route }: ScreenProps<typeof MEDICATION_DETAILS>) => {
  const { combinedMedicationDetails: medication, selectedValue, defaultTimeZone } = route.params;
  const { lists, isComplete } = route.params.warnings;
  // With complete lists the request is lazy and nothing is fetched again. With incomplete ones the
  // page starts from what is known and takes up the rest as it arrives.
  const warnings = useDrugWarnings({
    screen: SCREENS.MEDICATIONS_DETAIL,
    known: lists,
    isLazy: isComplete,
  });
  const { button, sheet } = useTimeline(medication);

  const date = (value?: string) => getDateWithFormat(value, defaultTimeZone);
  // The first ENTER event supplies both the date and the name beside it. Without order events, or
  // without one of that type, this is undefined and both parts of the entered line are passed on
  // as undefined.
  const entered = medication.orderEvents?.find(({ type }) => isCode(type, OrderEventType.ENTER));
  // The stop date and reason are tied to the tab the medication was opened from, not to whether
  // the record holds them.
  return (
    <DetailsPage title={medication.medicationName} control={button} sheet={sheet}>
      <LabelledValue label={LabelConstants.ALLERGY_LIST.STATUS} value={lifeCycleOf(selectedValue)} />
      <LabelledValue label={LABELS.SIG} value={medication.unstructuredSig} isStacked />
      <LabelledValue label={LABELS.ENTERED_DATE} value={signed(date(entered?.date), entered?.eventBy)} />
      <LabelledValue label={LABELS.START_DATE} value={date(medication.startDate)} />
      {selectedValue === 1 && (
        <>
          <LabelledValue label={LABELS.STOP_DATE} value={date(medication.stopDate)} />
          <LabelledValue label={LABELS.STOP_REASON} value={medication.stopReason} />
        </>
      )}
      <LabelledValue label={LABELS.REFILL} value={medication.numberOfRefills} />
      <LabelledValue label={LABELS.LAST_MODIFIED} value={date(medication.lastmodifieddate)} />
      <LabelledValue label={LABELS.INTERNAL_NOTE} value={medication.providerNote} isStacked />
      <LabelledValue label={LABELS.NOTE_TO_PATIENT} value={medication.patientNote} isStacked />
      <Alerts medication={medication} warnings={warnings} />
    </DetailsPage>
  );
};
