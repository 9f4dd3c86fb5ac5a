/*
 * Expands a compact table into full staff records and offers lookups over them. User name, email,
 * full name and role text are derived from each row, so a person is added or changed in the table
 * alone. The records are built once, when the module loads, and the providers and all lookups read
 * that one list. The role code decides whether somebody counts as a provider or as support staff.
 */
import type { ProviderRecord } from '../../src/api/types/schedule';
import type { PractitionerRecord } from '../../src/api/types/session';

export interface StaffMember extends ProviderRecord, PractitionerRecord {
  userId: number;
  userName: string;
  firstName: string;
  middleName: string;
  lastName: string;
  fullName: string;
  schedulingName: string;
  email: string;
  isPhysician: boolean;
  speciality: string;
  role: { code: string; value: string };
  /** Where they work; the first is their own department. */
  locationIds: string[];
}

const roles = {
  MD: 'Physician',
  NP: 'Nurse Practitioner',
  PA: 'Physician Assistant',
  RN: 'Registered Nurse',
  MA: 'Medical Assistant',
  FD: 'Front Desk',
} as const;

type Row = [
  userId: number,
  first: string,
  last: string,
  role: keyof typeof roles,
  speciality: string,
  locations: string,
];

/**
 * The last column joins location ids with commas and no spaces, since the split would keep a space
 * as part of an id: '101,102' gives ['101', '102'], and 101 is the person's own department.
 */
const rows: Row[] = [
  [5001, 'Dana', 'Rivera', 'MD', 'Family Medicine', '101'],
  [5002, 'Samuel', 'Okafor', 'MD', 'Internal Medicine', '101'],
  [5003, 'Priya', 'Raman', 'MD', 'Pediatrics', '101,102'],
  [5004, 'Helen', 'Lindqvist', 'NP', 'Family Medicine', '102'],
  [5005, 'Marcus', 'Bell', 'PA', 'Family Medicine', '102'],
  [5006, 'Yuki', 'Tanaka', 'MD', 'Obstetrics and Gynecology', '103'],
  [5007, 'Owen', 'Gallagher', 'MD', 'Cardiology', '103'],
  [5008, 'Lucia', 'Ferrante', 'NP', 'Geriatrics', '104'],
  [5009, 'Mei', 'Chen', 'MA', '', '101'],
  [5010, 'Jonah', 'Weiss', 'RN', '', '101,102'],
  [5011, 'Amara', 'Diallo', 'RN', '', '103'],
  [5012, 'Nora', 'Newcomb', 'MD', 'Family Medicine', '101'],
  [5013, 'Felix', 'Ortega', 'FD', '', '101'],
  [5014, 'Ines', 'Moreno', 'MD', 'Family Medicine', '103,104'],
  [5015, 'Tomasz', 'Wolski', 'MA', '', '102,103'],
  [5016, 'Grace', 'Ndiaye', 'FD', '', '104'],
];

/**
 * Dana Rivera gets the user name drivera. Two people with the same initial and last name would
 * share one, and staffMember would find only the first of them.
 */
export const staff: StaffMember[] = rows.map(
  ([userId, firstName, lastName, role, speciality, locations]) => ({
    userId,
    userName: `${firstName[0]}${lastName}`.toLowerCase(),
    firstName,
    middleName: '',
    lastName,
    fullName: `${firstName} ${lastName}`,
    schedulingName: `${lastName}, ${firstName} ${role}`,
    email: `${firstName}.${lastName}@riverbend.example`.toLowerCase(),
    isPhysician: ['MD', 'NP', 'PA'].includes(role),
    speciality,
    role: { code: role, value: roles[role] },
    locationIds: locations.split(','),
  }),
);

/** Those who have a schedule of their own. */
export const providers = staff.filter((member) => member.isPhysician);

export const staffMember = (userName: string) =>
  staff.find((member) => member.userName === userName.toLowerCase());

/**
 * Pass only the id of a provider: for a nurse such as 5010 the result is undefined, although the
 * type doesn't show it.
 */
export const providerOf = (userId: number) => providers.find((member) => member.userId === userId)!;

/** The nurses, assistants and front desk of a department. */
export const supportStaffOf = (locationId: string) =>
  staff.filter((member) => !member.isPhysician && member.locationIds.includes(locationId));
