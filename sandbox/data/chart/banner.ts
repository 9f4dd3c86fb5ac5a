/*
 * Makes up what surrounds a patient in the chart's banner: pharmacies, laboratory, imaging
 * centers, care team, insurances and the state of the portal account. Each reply draws from a
 * random source of its own name, and whatever needs an address gets one in the patient's city with
 * made-up numbers. The pharmacies are drawn in one place, because the list shown and the
 * destination of prescriptions must agree.
 */
import type {
  BannerCenterRecord,
  CareTeamMember,
  CareTeamReply,
  InsurancesReply,
  PharmacyRecord,
  PortalStatusReply,
} from '../../../src/api/types/patient';
import { perPatient } from './ids';
import { looksAfter, yearsOf } from '../patients';
import type { Patient } from '../patients';
import { laboratory } from './results';
import { providerOf, providers, supportStaffOf } from '../staff';

/** A place with its address near the patient's home. */
const place = (street: string, digits: string, [cityName, stateName, zipcodeName]: readonly string[]) => ({
  street,
  area: '',
  cityName,
  stateName,
  zipcodeName,
  phoneNumber: `5550${digits}0`,
  faxNumber: `5550${digits}1`,
});

const pharmacies = ['Main Street Pharmacy', 'Harbor Drugs', 'Prairie Apothecary', 'Careway Mail Pharmacy'];
const imagingCenters = ['Fairhaven Imaging', 'Open View Radiology'];
/**
 * Plans that start with "Medicare" are offered only from the age of 65, so the beginning of a name
 * matters here.
 */
const plans = ['Bluestem Health PPO', 'Harborlight HMO', 'Medicare Part B', 'Summit Choice Plus'];

/**
 * At least one pharmacy is drawn, which is what lets homePharmacyOf take the last one without a
 * check. Digits 12345 become the phone number 5550123450 and the fax number 5550123451.
 */
const pharmaciesOf = perPatient('pharmacies', ({ city }, source): PharmacyRecord[] =>
  source.sample(pharmacies, source.int(1, 3)).map((pharmacyName, index, { length }) => ({
    pharmacyName,
    // The service doesn't list the patient's own pharmacy first.
    isDefaultPharmacy: index === length - 1,
    ...place(`${source.int(1, 400)} Market Street`, source.digits(5), city),
  })),
);

/** Where prescriptions go, whether or not the patient has chosen it for good. */
export const homePharmacyOf = (patient: Patient) => pharmaciesOf(patient).at(-1)!;

/**
 * A sparse patient shows no pharmacy here, though homePharmacyOf still finds one for the
 * prescriptions.
 */
export const pharmaciesReply = (patient: Patient) => (patient.isSparse ? [] : pharmaciesOf(patient));

export const labReply = perPatient('lab', (_patient, source): BannerCenterRecord => {
  // The reply calls the first address line "street", so it is renamed while the other members pass
  // through as they are.
  const { address1: street, ...rest } = laboratory;
  return source.chance(0.8) ? { street, ...rest } : {};
});

export const imagingReply = perPatient('imaging center', ({ city }, source): BannerCenterRecord[] =>
  source.chance(0.7)
    ? [{ name: source.pick(imagingCenters), ...place('7 Hospital Drive', source.digits(5), city) }]
    : [],
);

/** Some are looked after by half the practice, and by somebody whose role nobody has written down. */
const longCareTeam = (patient: Patient): CareTeamMember[] => [
  ...providers
    .filter((provider) => looksAfter(provider, yearsOf(patient), patient.sex))
    .map(({ fullName, speciality }) => ({ fullName, recipientType: { value: speciality } })),
  { fullName: patient.contact.name },
];

export const careTeamReply = perPatient('care team', (patient, source): CareTeamReply => {
  const provider = providerOf(patient.providerId);
  const nurse = source.pick(supportStaffOf(patient.locationId));
  const members: CareTeamMember[] = [
    { fullName: provider.fullName, recipientType: { value: 'Primary care provider' } },
    { fullName: nurse.fullName, recipientType: { value: 'Care coordinator' } },
    { fullName: patient.contact.name, recipientType: { value: 'Caregiver' } },
  ];
  // Patients whose id is divisible by 12 get the long team. For the others the list is cut from
  // the end, so a count of 2 leaves the provider and the nurse, and the caregiver appears only
  // with both of them.
  const isLong = Number(patient.patientId) % 12 === 0;
  return {
    careTeamMembers: (isLong ? longCareTeam(patient) : members.slice(0, source.int(0, 3))).map((member) => ({
      ...member,
      ...place('12 Main Street', source.digits(5), patient.city),
    })),
    sectionNote: source.chance(0.4) ? 'Please call the care coordinator before changing appointments.' : '',
  };
});

export const insurancesReply = perPatient('insurances', (patient, source): InsurancesReply => {
  const offered = yearsOf(patient) >= 65 ? plans : plans.filter((plan) => !plan.startsWith('Medicare'));
  // The first plan derives its id number from the patient's id, the others get random digits. Only
  // a third plan has a cancellation date, so patients with one or two plans have none that is
  // cancelled.
  return {
    objects: source.sample(offered, source.int(0, 3)).map((insurancePlanName, index) => ({
      insurancePlanName,
      policyNumber: `GRP${source.digits(5)}`,
      insuranceIdNumber: index ? `X${source.digits(8)}` : `INS${patient.patientId}`,
      sequenceNumber: String(index + 1),
      cancelledDate: index === 2 ? '2024-12-31' : undefined,
    })),
  };
});

/**
 * One of the texts contains markup around the email address, so the status is HTML rather than
 * plain text.
 */
export const portalStatusReply = perPatient('portal', ({ email }, source): PortalStatusReply => ({
  status: source.pick([
    `Active, signed up as <b>${email}</b>`,
    'Invited, has not signed up yet',
    'Not invited',
  ]),
}));
