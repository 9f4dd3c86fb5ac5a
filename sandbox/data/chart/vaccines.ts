/*
 * Works out which vaccine doses a patient has had, refused or is about to get, and turns them into
 * the records of a chart reply. dosesOf compares the schedule in the vaccine table with the birth
 * date and today, and settles the state of each dose. vaccinesReply then takes those doses and
 * adds only the details that suit the state: administration data for given ones, a reason for
 * refused ones. Dates are ISO day strings throughout, so comparing them as text compares them in
 * time.
 */
import type { OrderMetaDataReply, VaccineRecord, VaccinesReply } from '../../../src/api/types/chart';
import { addDays, daysAgo, today, usDate } from '../dates';
import { departmentOf } from '../departments';
import { withGaps } from './gaps';
import { idOf, perPatient } from './ids';
import { noon } from './problems';
import { yearsOf } from '../patients';
import type { Random } from '../random';
import { providerOf, supportStaffOf } from '../staff';

interface Vaccine {
  name: string;
  /** Combined vaccines belong to several classes. */
  classes: string[];
  /** Months of age at each dose; what has none is given each autumn. */
  months?: number[];
  maker: string;
  /** Into the muscle unless told otherwise. */
  route?: 'Oral' | 'Subcutaneous' | 'Intradermal';
  /** In mL; a half unless told otherwise. */
  dose?: string;
}

/**
 * The order of this list is the order in which dosesOf numbers the doses and draws their random
 * states. Moving or inserting an entry therefore changes order ids and outcomes of the vaccines
 * after it.
 */
const vaccines: Vaccine[] = [
  { name: 'Hepatitis B, pediatric', classes: ['Hepatitis B'], months: [0, 2, 6], maker: 'Northfield' },
  { name: 'DTaP-IPV-Hib', classes: ['DTaP', 'Polio', 'Hib'], months: [2, 4, 6, 16], maker: 'Celandis' },
  { name: 'DTaP-IPV', classes: ['DTaP', 'Polio'], months: [50], maker: 'Celandis' },
  {
    name: 'Pneumococcal conjugate 15',
    classes: ['Pneumococcal'],
    months: [2, 4, 6, 13],
    maker: 'Northfield',
  },
  {
    name: 'Rotavirus, pentavalent',
    classes: ['Rotavirus'],
    months: [2, 4, 6],
    maker: 'Northfield',
    route: 'Oral',
    dose: '2',
  },
  {
    name: 'MMR-Varicella',
    classes: ['MMR', 'Varicella'],
    months: [13, 50],
    maker: 'Northfield',
    route: 'Subcutaneous',
  },
  { name: 'Hepatitis A, pediatric', classes: ['Hepatitis A'], months: [13, 20], maker: 'Veltria' },
  { name: 'Tdap', classes: ['Tdap'], months: [134, 254, 374, 494, 614, 734, 854], maker: 'Celandis' },
  { name: 'HPV, 9-valent', classes: ['HPV'], months: [135, 142], maker: 'Northfield' },
  { name: 'Meningococcal ACWY', classes: ['Meningococcal'], months: [136, 194], maker: 'Veltria' },
  { name: 'Zoster, recombinant', classes: ['Zoster'], months: [602, 606], maker: 'Veltria' },
  { name: 'Pneumococcal conjugate 20', classes: ['Pneumococcal'], months: [784], maker: 'Alderan' },
  { name: 'Influenza, seasonal', classes: ['Influenza'], maker: 'Celandis' },
  {
    name: 'Tuberculin skin test',
    classes: ['Other'],
    months: [220],
    maker: 'Celandis',
    route: 'Intradermal',
    dose: '0.1',
  },
];

/**
 * Covers the entries that leave the route out, so read the route through this function wherever it
 * is shown.
 */
export const routeOf = ({ route }: Vaccine) => route ?? 'Intramuscular';

const refusals = ['Patient decision', 'Parental decision', 'Religious exemption', 'Medical contraindication'];

/**
 * Ids count from 'nd1' in the order of the reasons above. A refused dose carries just the id, so
 * the text has to be looked up in this reply.
 */
export const orderMetaData: OrderMetaDataReply = {
  orderNotDoneReasons: refusals.map((categoryDisplayText, index) => ({
    id: `nd${index + 1}`,
    categoryDisplayText,
  })),
};

/** The practice's records go back this many years. */
const recorded = 12;

export interface Dose {
  vaccine: Vaccine;
  orderId: string;
  /** When it was given or refused, or is due. */
  date: string;
  /**
   * Decided by the date first: from today on a dose is prescribed, and before today it is either
   * given or refused.
   */
  state: 'ADMINISTERED' | 'PRESCRIBED' | 'REFUSED';
}

/**
 * The result is grouped by vaccine and runs from old to new within each vaccine; it is not sorted
 * by date as a whole.
 */
export const dosesOf = perPatient('vaccines', (patient, source): Dose[] => {
  // A month counts as 30.44 days, so the dose at 2 months falls 61 days after birth (60.88
  // rounded). Without months the result is undefined, which makes the caller below use the autumns
  // instead.
  const monthly = ({ months }: Vaccine) =>
    months?.map((month) => addDays(patient.born, Math.round(month * 30.44)));
  // One date for this year and each of the twelve before, from 15 September up to 75 days later.
  // Dates in the first 180 days of life are dropped after the draw, so each patient uses up the
  // same number of random values here. The years count backwards, hence the reversal to oldest
  // first.
  const autumns = Array.from({ length: recorded + 1 }, (_, years) =>
    addDays(`${Number(today.slice(0, 4)) - years}-09-15`, source.int(0, 75)),
  )
    .filter((date) => date > addDays(patient.born, 180))
    .reverse();
  // The window reaches from twelve years back to two weeks ahead, which is how upcoming doses get
  // in. Order ids are numbered after this filter, so they have no holes but depend on which doses
  // are inside the window today. The chance of refusal, 6 %, is drawn for past doses only.
  return vaccines
    .flatMap((vaccine) => (monthly(vaccine) ?? autumns).map((date) => ({ vaccine, date })))
    .filter(({ date }) => date > daysAgo(recorded * 365) && date < addDays(today, 15))
    .map(({ vaccine, date }, index) => ({
      vaccine,
      date,
      orderId: idOf(patient, 'vaccine', index + 1),
      state: date >= today ? 'PRESCRIBED' : source.chance(0.06) ? 'REFUSED' : 'ADMINISTERED',
    }));
});

/**
 * The years are the age on the day of the dose. Oral and intradermal routes are settled first;
 * what remains goes into the thigh below the age of three and into the upper arm from then on.
 */
const siteOf = ({ route }: Vaccine, years: number) => {
  if (route === 'Oral') return ['Mouth'];
  if (route === 'Intradermal') return ['Left forearm'];
  return years < 3 ? ['Left thigh', 'Right thigh'] : ['Left deltoid', 'Right deltoid'];
};

/**
 * Meant for doses already given, as the caller checks. Lot and product numbers are random digits;
 * the dates hang on the day of the dose: expiry 320 days later, information sheets 400 days before
 * it and 90 more for each further class. DTaP-IPV-Hib thus has sheets dated 400, 490 and 580 days
 * earlier.
 */
const administration = (
  { vaccine, date }: Dose,
  years: number,
  nurse: string,
  { digits, pick }: Random,
): VaccineRecord => ({
  administrationDateTime: noon(date),
  dose: vaccine.dose ?? '0.5',
  doseUnits: { value: 'mL' },
  route: { value: routeOf(vaccine) },
  site: { value: pick(siteOf(vaccine, years)) },
  administeredBy: nurse,
  formattedNDC: `${digits(5)}-${digits(4)}-${digits(2)}`,
  NDCLabelName: vaccine.name.toUpperCase(),
  substanceLotNumber: `L${digits(5)}`,
  administerManufacturer: `${vaccine.maker} Vaccines`,
  expirationDate: noon(addDays(date, 320)),
  visGivenDate: noon(date),
  vaccineInformationStatements: vaccine.classes.map((label, nth) => ({
    clinicalOrderClassId: `vc-${label}`,
    dateOnVis: noon(addDays(date, -400 - nth * 90)),
  })),
});

export const vaccinesReply = perPatient('vaccine records', (patient, source): VaccinesReply => {
  const provider = providerOf(patient.providerId).fullName;
  const { timeZone } = departmentOf(patient.locationId);
  const nurses = supportStaffOf(patient.locationId);
  // The details of a state are spread in behind a condition; where it is false, the spread adds
  // nothing and the fields are absent. A prescribed dose has no past date of its own, so its last
  // update is set to two days ago.
  const objects = dosesOf(patient).map((dose): VaccineRecord => {
    const { vaccine, orderId, date, state } = dose;
    return {
      orderId,
      display: vaccine.name,
      clinicalOrderClasses: vaccine.classes.map((name) => ({ name, clinicalOrderClassId: `vc-${name}` })),
      resultStatus: { code: state },
      timeZone,
      lastModifiedUser: provider,
      updateDateTime: noon(state === 'PRESCRIBED' ? daysAgo(2) : date),
      ...(state === 'ADMINISTERED' &&
        administration(dose, yearsOf(patient, date), source.pick(nurses).fullName, source)),
      ...(state === 'REFUSED' && {
        refusedReason: source.pick(orderMetaData.orderNotDoneReasons!).id,
        refusedDate: noon(date),
      }),
    };
  });
  // Reversing happens in place, on the array just mapped, so the list from dosesOf keeps its
  // order. The note's three fields appear together or not at all.
  return {
    objects: withGaps(patient, objects.reverse(), 'administrationDateTime', 'clinicalOrderClasses'),
    ...(source.chance(0.3) && {
      sectionNote: `State registry checked on ${usDate(daysAgo(40), '/')}.`,
      noteLastModifiedUser: provider,
      noteLastModifiedDate: noon(daysAgo(40)),
    }),
  };
});
