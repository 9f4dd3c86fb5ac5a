/*
 * Works out from the shape of a typed text which fields it may be matched against, and whether a
 * chosen field can take the text yet. The options are module constants, so repeated calls give the
 * same objects and callers can compare them by identity.
 */
import { validateDateFormat } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import { validatePhoneNumber } from '../../../foundation/phone';

/** What a text can be compared with. */
export interface SearchOption {
  label: string;
  /** Its name in the query. */
  field: 'searchTerm' | 'dob' | 'phoneNumber' | 'insuredIdNumber';
}

const { PATIENT_ID, DOB_NAME, PHONE_NO, INSURANCE_NO, PATIENT_NAME } = LabelConstants;

/**
 * Shares its query field with byName; only the label tells the two apart.
 */
const byId: SearchOption = { label: PATIENT_ID, field: 'searchTerm' };
export const byName: SearchOption = { label: PATIENT_NAME, field: 'searchTerm' };
const byBirthDate: SearchOption = { label: DOB_NAME, field: 'dob' };
const byPhone: SearchOption = { label: PHONE_NO, field: 'phoneNumber' };
const byInsurance: SearchOption = { label: INSURANCE_NO, field: 'insuredIdNumber' };

const SHORTEST_NAME = 3;

/** What a text may be, the likeliest first; none while it is too short. */
export function getSearchOptions(text: string): readonly SearchOption[] {
  if (!text) return [];
  if (validatePhoneNumber(text)) return [byPhone];
  // Must come before the number test: Number('12/') is NaN, so '12/' would otherwise be offered as
  // a name.
  if (validateDateFormat(text)) return [byBirthDate];
  if (!Number.isNaN(Number(text))) return [byId, byBirthDate, byPhone, byInsurance];
  // The minimum length holds for names only; a number has already returned above.
  return text.length < SHORTEST_NAME ? [] : [byName, byInsurance];
}

const DATE_OF_BIRTH = /^(0?[1-9]|1[0-2])\/(0?[1-9]|[12]\d|3[01])\/\d{4}$/;

/**
 * A date must be complete before it is sent: '12/' is offered as a date of birth but isn't
 * searchable yet.
 */
export const isSearchable = (text: string, { field }: SearchOption): boolean =>
  field !== 'dob' || DATE_OF_BIRTH.test(text);
