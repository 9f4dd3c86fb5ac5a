/*
 * Searches the patients and answers for one patient's details, photo and access. The details go
 * through openPatient, which refuses blocked patients. The photo and the permissions use
 * patientNamed instead, which refuses only unknown ones, because the permission reply has to say
 * why a blocked patient is closed. The search doesn't look at access at all.
 */
import type { UserPermissionReply } from '../../src/api/types/patient';
import { insurancesReply } from '../data/chart/banner';
import { portrait } from '../data/images';
import { patientDetails, patientRow, patients as everyone } from '../data/patients';
import type { Access, Patient } from '../data/patients';
import { usDate } from '../data/dates';
import { Content, Refusal } from '../service/router';
import type { Routes } from '../service/router';
import { openPatient, patientNamed } from './open_chart';

const digits = (text: string) => text.replace(/\D/g, '');

/** How each search field of the app finds a patient. */
const searches: Record<string, (patient: Patient, text: string) => boolean> = {
  // Each word must occur somewhere in the names or the id, in any order: 'smith, jo' is split into
  // 'smith' and 'jo'. A comma at the end leaves an empty word, which matches everyone and so does
  // no harm.
  searchTerm: (patient, text) => {
    const { firstName, alternateFirstName, middleName, lastName, patientId } = patient;
    const name = [firstName, alternateFirstName, middleName, lastName, patientId].join(' ').toLowerCase();
    return text
      .toLowerCase()
      .split(/[\s,]+/)
      .every((word) => name.includes(word));
  },
  // The app lets a zero at the beginning of the month and the day be left out.
  dob: (patient, text) => text.replace(/\b\d\b/g, '0$&') === usDate(patient.born, '/'),
  // Only the search text is stripped to digits, so stored phones must be plain digits. Text
  // without a digit is turned away, since an empty string is part of every phone.
  phoneNumber: ({ phones }, text) =>
    Object.values(phones).some((phone) => digits(text) !== '' && phone.includes(digits(text))),
  insuredIdNumber: (patient, text) =>
    insurancesReply(patient).objects!.some(
      ({ insuranceIdNumber }) => insuranceIdNumber === text.toUpperCase(),
    ),
  // The id without its first character stands for the end of the number: for patient 71234, any
  // text whose digits end in 1234 matches.
  ssn: ({ patientId }, text) => digits(text).endsWith(patientId.slice(1)),
};

/** A search that finds more wants a better question. */
const longestList = 100;

export const patients: Routes = {
  'GET interface/Patients': ({ query }) => {
    // If several fields are sent, the first in the order of searches is used and the others are
    // ignored.
    const field = Object.keys(searches).find((name) => query.has(name));
    // Trimmed, so a search for blanks alone is refused like an empty one.
    const text = field && query.get(field)?.trim();
    if (!field || !text) throw new Refusal(400, 'The search names nothing to look for.');
    // The limit counts matches, not patients looked at; further matches are dropped without
    // notice.
    return everyone
      .filter((patient) => searches[field]!(patient, text))
      .slice(0, longestList)
      .map(patientRow);
  },

  'GET interface/Patients/:patientId': ({ params }) => [patientDetails(openPatient(params.patientId))],

  'GET interface/Patients/:patientId/getPhoto': ({ params }) => {
    const patient = patientNamed(params.patientId);
    if (!patient.hasPhoto) throw new Refusal(404, 'No photo.');
    return new Content('image/png', portrait(Number(patient.patientId)));
  },

  'GET interface/UserPermissions': ({ query }) => {
    const answers: Record<Access, UserPermissionReply> = {
      open: { isAccessible: true },
      restricted: { isAccessible: true, permissionReason: 'BLOCKED_PATIENT_HAS_APPOINTMENT' },
      blocked: { isAccessible: false, permissionReason: 'BLOCKED_PATIENT_NO_ACCESS_WINDOW' },
    };
    // A blocked patient with id 12 gets the final refusal, as 12 divides by 3; one with id 13 gets
    // the usual reason.
    const { access, patientId } = patientNamed(query.get('personId'));
    // Some are refused for good, in other words than those who may be asked for again.
    return access === 'blocked' && Number(patientId) % 3 === 0
      ? { isAccessible: false, permissionReason: 'BLOCKED_PATIENT_NO_ACCESS_WINDOW_ABILITY' }
      : answers[access];
  },

  'POST interface/AccessBlockedPatient': () => true,
};
