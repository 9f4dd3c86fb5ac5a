/*
 * Shows one vaccine as a column of labelled values, taken wholly from the route's parameters
 * without a request of its own. fieldsOf chooses between a short list for a vaccine that was not
 * given and the full one, using small helpers that join or look up values. The screen then draws
 * each pair in the order of that list. Values that are absent are passed on as undefined or empty,
 * not left out.
 */
import { MessageConstants } from '../../../components/theme/kit_labels';
import { getDateAndTime, getDateWithFormat } from '../../../foundation/dates';
import { signed } from '../../../foundation/formatting';
import { LabelConstants } from '../../../foundation/labels';
import type { VACCINE_DETAILS } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { LabelledValue } from '../../patient/LabelledValue/LabelledValue';
import { DetailsPage } from '../DetailsPage/DetailsPage';
import type { ListedVaccine } from '../VaccineListScreen/vaccine_classes';

const LABELS = LabelConstants.VACCINE_LIST;

export interface VaccineDetailsRouteParams {
  title: string;
  vaccineDetails: ListedVaccine;
  /** The class under which it was opened; a combined vaccine has an information statement for each. */
  vaccineClass: string;
  /** The practice's reasons for not giving one could not be loaded. */
  areReasonsMissing: boolean;
}

/**
 * The label also serves as the React key of its row, so no label may occur twice within one list.
 */
type Fields = readonly (readonly [label: string, value?: string])[];

/**
 * A dose of 2 with the unit mL gives "2 mL", and without a unit "2". A missing dose or 0 gives an
 * empty text, so a unit never stands alone.
 */
const getDoseWithUnits = ({ dose, doseUnits }: ListedVaccine) =>
  dose ? [dose, doseUnits?.value].filter(Boolean).join(' ') : '';

const getFormattedNDC = ({ formattedNDC, NDCLabelName }: ListedVaccine) =>
  formattedNDC && NDCLabelName ? `${formattedNDC} (${NDCLabelName})` : formattedNDC;

/**
 * Goes from the class name to its id and from the id to the statement. The name must match
 * exactly, case included; otherwise there is no date.
 */
const findDateOnVis = (
  { clinicalOrderClasses, vaccineInformationStatements }: ListedVaccine,
  vaccineClass: string,
) => {
  const id = clinicalOrderClasses?.find(({ name }) => name === vaccineClass)?.clinicalOrderClassId;
  // Without this check an undefined id would match a statement that has no id either, and its date
  // would be shown for the wrong class.
  if (id === undefined) return undefined;
  return vaccineInformationStatements?.find(({ clinicalOrderClassId }) => clinicalOrderClassId === id)
    ?.dateOnVis;
};

/**
 * A reason that was found comes first. The error message appears only where the record names a
 * reason and the practice's list is missing; a list that came without a match gives undefined.
 */
const getRefusedReason = (
  { refusedReason, refusedReasonDetails }: ListedVaccine,
  areReasonsMissing: boolean,
) =>
  refusedReasonDetails?.categoryDisplayText ??
  (areReasonsMissing && refusedReason ? MessageConstants.ERROR_MSG : undefined);

const fieldsOf = ({
  vaccineDetails: vaccine,
  vaccineClass,
  areReasonsMissing,
}: VaccineDetailsRouteParams): Fields => {
  const date = (value?: string) => getDateWithFormat(value, vaccine.timeZone);
  // Both lists end with this pair. "as const" keeps it a tuple, as Fields requires, instead of an
  // array of any length.
  const lastChange = [
    LABELS.LAST_MODIFIED,
    signed(getDateAndTime(vaccine.updateDateTime, vaccine.timeZone), vaccine.lastModifiedUser),
  ] as const;
  if (vaccine.isNotGiven) {
    return [
      [LABELS.NOT_GIVEN_DATE, date(vaccine.refusedDate)],
      [LABELS.REASON_FOR_NOT_GIVEN, getRefusedReason(vaccine, areReasonsMissing)],
      lastChange,
    ];
  }
  return [
    [LABELS.ADMINISTERED_ON, date(vaccine.administrationDateTime)],
    [LABELS.DOSAGE, getDoseWithUnits(vaccine)],
    // The service's names: "via" tells the route, and "Route" the place on the body.
    [LABELS.ADMINISTERED_VIA, vaccine.route?.value],
    [LABELS.ROUTE, vaccine.site?.value],
    [LABELS.ADMINISTERED_BY, vaccine.administeredBy],
    [LABELS.NDC, getFormattedNDC(vaccine)],
    [LABELS.LOT_NUMBER, vaccine.substanceLotNumber],
    [LABELS.MANUFACTURER, vaccine.administerManufacturer],
    [LABELS.EXPIRATION_DATE, date(vaccine.expirationDate)],
    [LABELS.VIS_GIVEN, date(vaccine.visGivenDate)],
    [LABELS.DATE_ON_VIS, date(findDateOnVis(vaccine, vaccineClass))],
    lastChange,
  ];
};

export const VaccineDetailsScreen = ({ route }: ScreenProps<typeof VACCINE_DETAILS>) => {
  return (
    <DetailsPage title={route.params.vaccineDetails.display}>
      {fieldsOf(route.params).map(([label, value]) => (
        <LabelledValue key={label} label={label} value={value} />
      ))}
    </DetailsPage>
  );
};
