/*
 * Invents 600 patients when the module loads and makes the records about them. invent draws one
 * person from sources keyed by index or id, so the order of its draws matters: one added in the
 * middle shifts those after it. patientRow gives the row for lists, with the last name masked
 * where access isn't open; patientDetails starts from that row and puts the real last name back.
 * Ages are reckoned from the date of birth up to today unless another day is given.
 */
import type { PatientDetailsRecord, PatientSearchResult } from '../../src/api/types/patient';
import { addDays, today, usDate, yearsBetween } from './dates';
import { departments } from './departments';
import { cities, firstNames, lastNames, longNames, streets } from './names';
import { random } from './random';
import { providers } from './staff';
import type { StaffMember } from './staff';

/** What a patient is there to show, beside an ordinary record. */
export type Access = 'open' | 'restricted' | 'blocked';

/** One invented person, from which every reply about a patient is made. */
export interface Patient {
  patientId: string;
  sex: 'F' | 'M';
  firstName: string;
  alternateFirstName: string;
  middleName: string;
  lastName: string;
  suffix: string;
  /** As 1980-03-05. */
  born: string;
  /** What the patient says; the sex assigned at birth decides what their chart holds. */
  identity: { marker: string; description: string; pronoun: string };
  locationId: string;
  /**
   * The userId of a provider who works at the patient's location.
   */
  providerId: number;
  hasPhoto: boolean;
  /** The record speaks of a photo that the service no longer has. */
  isPhotoLost: boolean;
  /** Moved over from an older system without address, contacts and the like. */
  isSparse: boolean;
  /**
   * Both restricted and blocked mask the last name in lists.
   */
  access: Access;
  /**
   * An empty string stands for a number the patient doesn't have.
   */
  phones: { cell: string; home: string; work: string };
  email: string;
  street: string;
  city: (typeof cities)[number];
  contact: { name: string; relationship: string; phone: string };
}

/** The text with which the service replaces a name that the user may not see. */
export const maskingText = '********';

/** The larger departments have more patients. */
const [main, north, prairie, desert] = departments;
/**
 * Repeated entries serve as weights: an even pick gives the first department three patients in
 * eight and the last one in eight.
 */
const homes = [main!, main!, main!, north!, north!, prairie!, prairie!, desert!];

/** Whether a provider's speciality looks after patients of this kind. */
const lookAfter: Record<string, (years: number, sex: Patient['sex']) => boolean> = {
  Pediatrics: (years) => years < 18,
  'Internal Medicine': (years) => years >= 18,
  'Obstetrics and Gynecology': (years, sex) => years >= 16 && years < 60 && sex === 'F',
  Cardiology: (years) => years >= 40,
  Geriatrics: (years) => years >= 65,
};
/**
 * A speciality without a rule above takes everyone.
 */
export const looksAfter = ({ speciality }: StaffMember, years: number, sex: Patient['sex']) =>
  lookAfter[speciality]?.(years, sex) ?? true;

/** Who is called when something happens. */
const relationships = (years: number) => {
  // Repeated entries make a relationship likelier; here three in four are Parent.
  if (years < 18) return ['Parent', 'Parent', 'Parent', 'Grandparent'];
  return years < 60
    ? ['Spouse', 'Parent', 'Sibling', 'Friend']
    : ['Spouse', 'Child', 'Child', 'Sibling', 'Friend'];
};

/** Drawn from a source of its own, like all that came later. */
const nameFor = (index: number, sex: Patient['sex'], firstName: string, lastName: string) => {
  // Having its own source, this can draw more or less without moving the draws in invent.
  const source = random('name', index);
  const suffix = sex === 'M' && source.chance(0.08) ? source.pick(['Jr.', 'Sr.', 'III']) : '';
  // Indexes 11, 36, 61 and so on get the long names.
  return index % 25 === 11
    ? { firstName: source.pick(longNames[sex]), lastName: source.pick(longNames.last), suffix }
    : { firstName, lastName, suffix };
};

const identityFor = (index: number, sex: Patient['sex']): Patient['identity'] => {
  // This case and the next can't meet, as one needs an index ending in 7 and the other an index
  // ending in 3. Index 7 gets the marker X, while index 3 has an empty identity.
  if (index % 30 === 7) return { marker: 'X', description: 'Identifies as Non-binary', pronoun: 'they/them' };
  if (index % 10 === 3) return { marker: '', description: '', pronoun: '' };
  return sex === 'F'
    ? { marker: 'F', description: 'Identifies as Female', pronoun: 'she/her' }
    : { marker: 'M', description: 'Identifies as Male', pronoun: 'he/him' };
};

const phone = ({ digits }: ReturnType<typeof random>) => `555${digits(7)}`;

const invent = (index: number): Patient => {
  const patientId = String(40001 + index);
  const source = random('patient', patientId);
  const sex = source.chance(0.54) ? 'F' : 'M';
  const usualName = source.pick(firstNames[sex]);
  // The usual last name is drawn even when a long name replaces it, so the later draws stay the
  // same either way.
  const { firstName, lastName, suffix } = nameFor(index, sex, usualName, source.pick(lastNames));
  const department = source.pick(homes);
  // Counted back from a fixed day and not from today, so that birth dates stay put whenever the
  // service starts. The range runs from 30 days to about 92 years.
  const born = addDays('2025-06-30', -source.int(30, 92 * 365));
  const years = yearsBetween(born, today);
  // There must be at least one match, as the first is used below without a check. A provider at
  // each location whose speciality has no rule ensures that.
  const own = providers.filter(
    (provider) => provider.locationIds.includes(department.locationId) && looksAfter(provider, years, sex),
  );
  // Those whose speciality has a rule. Where there are any, half of the patients go to the first
  // provider, 35% (0.5 × 0.7) are drawn from the specialists and 15% from all who fit.
  const specialists = own.filter(({ speciality }) => speciality in lookAfter);
  // Half of a department's patients are with its senior provider.
  const provider = source.chance(0.5)
    ? own[0]!
    : source.pick(specialists.length && source.chance(0.7) ? specialists : own);
  // Special cases are dealt out by index and not by chance, so they sit at known ids: index 17 is
  // patient 40018 and blocked, 31 is 40032 and restricted, 22 is 40023 and sparse, and 5 is 40006
  // with a lost photo. Spaces are taken out of the email because some long names contain them.
  return {
    patientId,
    sex,
    firstName,
    alternateFirstName: source.chance(0.1) ? usualName.slice(0, 3) : '',
    middleName: source.chance(0.4) ? source.pick(firstNames[sex]) : '',
    lastName,
    suffix,
    born,
    identity: identityFor(index, sex),
    locationId: department.locationId,
    providerId: provider.userId,
    hasPhoto: source.chance(0.7) && index % 12 !== 5,
    isPhotoLost: index % 12 === 5,
    isSparse: index % 50 === 22,
    access: index % 40 === 17 ? 'blocked' : index % 40 === 31 ? 'restricted' : 'open',
    phones: {
      cell: index % 20 === 9 ? '' : phone(source),
      home: source.chance(0.5) ? phone(source) : '',
      work: years >= 18 && source.chance(0.3) ? phone(source) : '',
    },
    email: `${years < 18 ? 'family' : firstName}.${lastName}@mail.example`.toLowerCase().replace(/ /g, ''),
    street: `${source.int(2, 980)} ${source.pick(streets)} Street`,
    city: source.pick(cities),
    contact: {
      name: [
        source.pick(firstNames[source.chance(0.5) ? 'F' : 'M'].filter((name) => name !== firstName)),
        lastName,
      ].join(' '),
      relationship: source.pick(relationships(years)),
      phone: phone(source),
    },
  };
};

/**
 * Runs at load, so it has to stay below the constants and functions that invent uses.
 */
export const patients = Array.from({ length: 600 }, (_, index) => invent(index));

const byId = new Map(patients.map((patient) => [patient.patientId, patient]));
/**
 * Gives undefined for an unknown id.
 */
export const patientOf = (patientId: string) => byId.get(patientId);

export const yearsOf = ({ born }: Patient, at = today) => yearsBetween(born, at);

export const isMinor = (patient: Patient) => yearsOf(patient) < 18;

/**
 * From the second birthday on the age is in years, before that in whole average months of about
 * 30.4 days. 60 days come to 1.97 and read 1mo, and a newborn also reads 1mo, since the count
 * never falls below one.
 */
export const ageOf = (patient: Patient, at = today) => {
  const years = yearsOf(patient, at);
  return years >= 2
    ? `${years}yo`
    : `${Math.max(1, Math.floor((Date.parse(at) - Date.parse(patient.born)) / 2_629_800_000))}mo`;
};

/** Whether the service hides the patient's last name in lists. */
const isMasked = ({ access }: Patient) => access !== 'open';
const shownLastName = (patient: Patient) => (isMasked(patient) ? maskingText : patient.lastName);

/**
 * For lists such as the inbox, where a masked last name has to stay masked.
 */
export const nameOf = (patient: Patient) => `${patient.firstName} ${shownLastName(patient)}`;

/** The patient as a row of the search lists. */
export const patientRow = (patient: Patient): PatientSearchResult => ({
  patientId: patient.patientId,
  firstName: patient.firstName,
  alternateFirstName: patient.alternateFirstName,
  middleName: patient.middleName,
  lastName: shownLastName(patient),
  suffix: patient.suffix,
  age: ageOf(patient),
  gender: { value: patient.sex },
  dateOfBirth: usDate(patient.born, '/'),
  isPhotoAvailable: patient.hasPhoto || patient.isPhotoLost,
  patientPhotoId: patient.hasPhoto || patient.isPhotoLost ? `photo-${patient.patientId}` : '',
  cellPhoneNumber: patient.phones.cell,
  homePhoneNumber: patient.phones.home,
  workPhoneNumber: patient.phones.work,
});

/**
 * A minor's contact is the guarantor, while an adult is their own. The last name can be the
 * patient's in both cases because invent gives the contact the same one, and the contact's first
 * name has no space, so splitting at the space gets it whole.
 */
const addressAndContacts = (patient: Patient): PatientDetailsRecord => ({
  primaryProviderId: patient.providerId,
  email: patient.email,
  street: patient.street,
  area: '',
  cityName: patient.city[0],
  stateName: patient.city[1],
  zipcodeName: patient.city[2],
  country: 'USA',
  contactName: patient.contact.name,
  contactRelationship: patient.contact.relationship,
  contactMobilePhone: patient.contact.phone,
  contactHomePhone: '',
  ...(isMinor(patient)
    ? {
        guarantorFirstName: patient.contact.name.split(' ')[0],
        guarantorMiddleName: '',
        guarantorPhone: patient.contact.phone,
      }
    : {
        guarantorFirstName: patient.firstName,
        guarantorMiddleName: patient.middleName,
        guarantorPhone: patient.phones.cell,
      }),
  guarantorLastName: patient.lastName,
});

/** The whole record, as the banner shows it. */
export const patientDetails = (patient: Patient): PatientDetailsRecord => ({
  ...patientRow(patient),
  lastName: patient.lastName,
  mrn: patient.patientId,
  dateOfBirthUTC: `${patient.born}T00:00:00.000Z`,
  timeZone: 'UTC',
  genderMarker: patient.identity.marker,
  assignedSexAtBirthCode: patient.sex,
  genderIdentityDescription: patient.identity.description,
  pronoun: patient.identity.pronoun,
  ...(!patient.isSparse && addressAndContacts(patient)),
});
