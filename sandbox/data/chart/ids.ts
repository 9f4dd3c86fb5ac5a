import { patientOf } from '../patients';
import type { Patient } from '../patients';
import { random } from '../random';
import type { Random } from '../random';

/** The record that an id names, by the digit after the patient's. */
const kinds = {
  result: 1,
  order: 2,
  prescription: 3,
  vaccine: 4,
  patientCase: 5,
  message: 6,
  document: 7,
  letter: 8,
  medication: 9,
} as const;
export type Kind = keyof typeof kinds;

/** Many requests name a record and no patient, so every id begins with the five digits of its patient. */
export const idOf = ({ patientId }: Patient, kind: Kind, index: number) =>
  `${patientId}${kinds[kind]}${String(index).padStart(3, '0')}`;

/** Visits are numbered by the minute at which they begin. */
export const visitIdOf = ({ patientId }: Patient, begin: Date) => `${patientId}${begin.getTime() / 60_000}`;

export const ownerOf = (id: string) => patientOf(id.slice(0, 5));

/** Makes a part of the chart when it is first asked for, always the same for the same patient. */
export const perPatient = <Part>(topic: string, make: (patient: Patient, source: Random) => Part) => {
  const made = new Map<string, Part>();
  return (patient: Patient): Part => {
    const known = made.get(patient.patientId);
    if (known !== undefined) return known;
    const part = make(patient, random(topic, patient.patientId));
    made.set(patient.patientId, part);
    return part;
  };
};
