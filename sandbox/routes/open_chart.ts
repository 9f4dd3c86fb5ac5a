import { departments } from '../data/departments';
import { fileNamed } from '../data/chart/documents';
import { ownerOf } from '../data/chart/ids';
import { encountersOf } from '../data/chart/visits';
import { patientOf } from '../data/patients';
import type { Patient } from '../data/patients';
import { Refusal } from '../service/router';
import type { Handler } from '../service/router';

export const patientNamed = (patientId: string | null | undefined) => {
  const patient = patientOf(patientId ?? '');
  if (!patient) throw new Refusal(404, 'No such patient.');
  return patient;
};

/** Nobody sees the records of a blocked patient, whatever the app asks for. */
const unblocked = (patient: Patient) => {
  if (patient.access === 'blocked') throw new Refusal(403, 'You may not see this patient.');
  return patient;
};

export const openPatient = (patientId: string | null | undefined) => unblocked(patientNamed(patientId));

/** The patient whose records a request asks for; refuses one that names an unknown patient or location. */
export const openChart = (query: URLSearchParams) => {
  const location = query.get('locationId');
  if (location !== null && !departments.some(({ locationId }) => locationId === location))
    throw new Refusal(400, 'The request names no known location.');
  return openPatient(query.get('personId'));
};

export const openFile = (id: string | null | undefined) => {
  const found = fileNamed(id ?? '');
  if (!found) throw new Refusal(404, 'No such document.');
  unblocked(found.patient);
  return found;
};

export const openVisit = (id: string | null | undefined) => {
  const patient = ownerOf(id ?? '');
  const visit = patient && encountersOf(patient).find((one) => one.id === id);
  if (!visit) throw new Refusal(404, 'No such encounter.');
  return { patient: unblocked(patient), visit };
};

/** A route that answers with one record of the patient whom the request names. */
export const ofPatient =
  (record: (patient: Patient) => unknown): Handler =>
  ({ query }) =>
    record(openChart(query));
