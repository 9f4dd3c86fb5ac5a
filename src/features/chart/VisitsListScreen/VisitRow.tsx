/*
 * Draws a visit, a patient case or an order group as one row with a title, a line for the date and
 * a line below it. linesOf picks the texts by the type of the encounter, using the helpers above
 * it, and VisitRow adds the date.
 */
import type { VisitEncounter } from '../../../api/types/chart';
import { getDateWithFormat } from '../../../foundation/dates';
import { capitalize } from '../../../foundation/formatting';
import { LabelConstants } from '../../../foundation/labels';
import { isCode } from '../../../foundation/service_codes';
import { ChartRow, RowLine } from '../../patient/ChartRow/ChartRow';

const TYPES = LabelConstants.VISITS_LIST;

/** "Follow up (OPEN)" */
const getReasonForVisit = (visit: VisitEncounter) => {
  const { reasonForVisit, encounterTypeString, encounterCurrentStatus } = visit;
  // Without a reason the type stands in: 'PATIENTCASE' with the status 'OPEN' gives "Patientcase
  // (OPEN)", and a record with neither reason, type nor status gives "Visit".
  const reason = reasonForVisit || capitalize(encounterTypeString || TYPES.VISIT_TYPE_VISIT);
  return encounterCurrentStatus ? `${reason} (${encounterCurrentStatus})` : reason;
};

const getProviderName = ({ attendingPhysician, userFirstName, userLastName }: VisitEncounter) =>
  attendingPhysician || [userFirstName, userLastName].filter(Boolean).join(' ');

const providerOf = (visit: VisitEncounter) => {
  const provider = getProviderName(visit);
  // Without a provider the result is empty, so a specialty never stands alone. "Bell" with
  // "Cardiology" gives "Bell, Cardiology".
  return provider && [provider, visit.specialty].filter(Boolean).join(', ');
};

type Lines = readonly [title?: string, kind?: string, text?: string];

/** The name of the encounter, what stands before its date, and the line below that. */
const linesOf = (visit: VisitEncounter): Lines => {
  if (isCode(visit.encounterTypeString, TYPES.VISIT_TYPE_PATIENT_CASE)) {
    const kind = [TYPES.PATIENT_CASE, visit.documentSubClass].filter(Boolean).join(' - ');
    return [getReasonForVisit(visit), kind, visit.stage];
  }
  // An order group shows its bare reason, with no status added and no type standing in when the
  // reason is absent.
  const isOrderGroup = isCode(visit.encounterTypeString, TYPES.VISIT_TYPE_ORDER_ONLY);
  return [isOrderGroup ? visit.reasonForVisit : getReasonForVisit(visit), undefined, providerOf(visit)];
};

export const VisitRow = ({ visit, onPress }: { visit: VisitEncounter; onPress: () => void }) => {
  const [title, kind, text] = linesOf(visit);
  // With a date, the kind goes before it, as in "Patient Case - Referral • Mar 05, 2024"; without
  // one, the kind itself becomes the text of the line.
  const date = getDateWithFormat(visit.registrationDateTime);
  return (
    <ChartRow title={title} onPress={onPress}>
      <RowLine heading={date && kind && `${kind} • `} text={date || kind} />
      <RowLine text={text} />
    </ChartRow>
  );
};
