/*
 * Turns the reply about a prescription into rows and removes what a document repeats of them. Only
 * the first order of the first diagnosis is read. Each value is reduced to a text or left empty,
 * and empty ones give no row, so a partly filled reply shows just what it knows. These labels also
 * serve `removeCounterFields`, which compares them with those of the document.
 */
import type { OrganizationAddress, PrescriptionReply } from '../../../api/types/documents';
import { getDateWithFormat } from '../../../foundation/dates';
import type { Scalar } from '../../../foundation/session_store';
import { DIAGNOSIS, type DetailFieldItem } from './field_parsing';

/**
 * The rows and the table of repeated labels both use these names; a label changed in just one of
 * them would let the repeated row through again.
 */
const LABELS = { PRESCRIBED_QTY: 'Prescribed Qty', REFILLS: 'Refills', DAW: 'DAW' } as const;

/** Labels under which a document repeats rows of its prescription. */
const repeated: Partial<Record<string, string>> = {
  'No. of Refills': LABELS.REFILLS,
  'Prescribed Quantity': LABELS.PRESCRIBED_QTY,
  'Dispense as Written': LABELS.DAW,
};

/**
 * Where two fields hold the same part, the first one filled wins; for the zip code that is
 * `zipcodeName`, the other way round from city and state.
 */
const getAddress = (address: OrganizationAddress): string => {
  const phone = address.primaryNumber || address.phoneNumber;
  return [
    address.street,
    address.area,
    address.city || address.cityName,
    address.state || address.stateName,
    address.zipcodeName || address.zipcode,
    address.country,
    phone && `Ph. ${phone}`,
  ]
    .filter(Boolean)
    .join(', ');
};

/**
 * The name gets a line of its own above the address; if either is missing, no blank line is left.
 */
const place = (name?: string, address?: OrganizationAddress) =>
  [name, address && getAddress(address)].filter(Boolean).join('\n');

/**
 * The date decides whether there is a row: a user alone gives none, a date alone gives just the
 * date. One that cannot be formatted is shown as it came.
 */
const decision = (user?: string, dateTime?: string) =>
  dateTime && [user, getDateWithFormat(dateTime) || dateTime].filter(Boolean).join(' ');

/** The diagnosis stands first whenever there is one, named or not, and "DAW" always has a value. */
export const getPrescriptionDocumentSpecificFields = (
  prescription: PrescriptionReply | undefined,
): DetailFieldItem[] => {
  const diagnosis = prescription?.diagnosisOrders?.[0];
  // The empty order lets everything below run without a prescription; "DAW" then reads "Not
  // entered".
  const order = diagnosis?.orders?.[0] ?? {};
  const { quantityValue, quantityUnit, lastModifiedBy } = order;
  // Rows are kept by truthiness, so the refills are turned into text first: 0 becomes "0" and
  // stays. The quantity needs both number and unit, as in "30 tablet". `lastModifiedBy` names the
  // user for approval and denial alike.
  const rows: [string, Scalar | undefined][] = [
    ['Drug Name(Standard)', order.catalog?.value],
    ['Sig', order.structuredDosage?.structuredSigDescription || order.unstructuredDosage],
    [LABELS.PRESCRIBED_QTY, quantityValue && quantityUnit && `${quantityValue} ${quantityUnit}`],
    [LABELS.REFILLS, String(order.numberOfRefills ?? '')],
    ['Days supply', order.daysSupply],
    [LABELS.DAW, order.dispenseAsWritten ? 'Yes' : 'Not entered'],
    ['Pharmacy', place(order.receivingOrganization, order.receivingOrganizationDetails)],
    ['Prescriber', place(order.originalOrderingProviderName, order.submittingOrganizationDetails)],
    ['Approved By', decision(lastModifiedBy, order.appovedDateTime)],
    ['Denied By', decision(lastModifiedBy, order.deniedDateTime)],
  ];
  // The diagnosis skips the filter on values, so an order shows it even without a name; for a
  // document, the later merge drops it if it is empty.
  return [
    ...(diagnosis ? [{ key: DIAGNOSIS, value: diagnosis.diagnosisDisplay }] : []),
    ...rows.flatMap(([key, value]) => (value ? { key, value } : [])),
  ];
};

/** Leaves out what the list tells again in a row of the prescription. */
export const removeCounterFields = (rows: readonly DetailFieldItem[] = []): DetailFieldItem[] => {
  // All labels are gathered before any row goes, so the order of the rows does not matter. "No. of
  // Refills" goes if "Refills" is in the list and stays if it is not.
  const shown = new Set(rows.map(({ key }) => key));
  return rows.filter(({ key }) => !shown.has(repeated[key] ?? ''));
};
