import type { OrderMetaDataReply, VaccineRecord, VaccinesReply } from '../../../src/api/types/chart';
import { addDays, daysAgo, today, usDate } from '../dates';
import { departmentOf } from '../departments';
import { idOf, perPatient } from './ids';
import { noon } from './problems';
import type { Random } from '../random';
import { providerOf, supportStaffOf } from '../staff';

interface Vaccine {
  name: string;
  /** Combined vaccines belong to several classes. */
  classes: string[];
  /** Months of age at each dose. */
  months: number[];
  maker: string;
}

const yearly = (from: number, to: number) =>
  Array.from({ length: to - from }, (_, index) => (from + index) * 12 + 9);

const vaccines: Vaccine[] = [
  { name: 'Hepatitis B, pediatric', classes: ['Hepatitis B'], months: [0, 2, 6], maker: 'Northfield' },
  { name: 'DTaP-IPV-Hib', classes: ['DTaP', 'Polio', 'Hib'], months: [2, 4, 6, 16], maker: 'Celandis' },
  {
    name: 'Pneumococcal conjugate 15',
    classes: ['Pneumococcal'],
    months: [2, 4, 6, 13],
    maker: 'Northfield',
  },
  { name: 'Rotavirus, pentavalent', classes: ['Rotavirus'], months: [2, 4, 6], maker: 'Northfield' },
  { name: 'MMR-Varicella', classes: ['MMR', 'Varicella'], months: [13, 50], maker: 'Northfield' },
  { name: 'Hepatitis A, pediatric', classes: ['Hepatitis A'], months: [13, 20], maker: 'Veltria' },
  { name: 'Tdap', classes: ['Tdap'], months: [134, 254, 374, 494, 614, 734, 854], maker: 'Celandis' },
  { name: 'HPV, 9-valent', classes: ['HPV'], months: [135, 142], maker: 'Northfield' },
  { name: 'Meningococcal ACWY', classes: ['Meningococcal'], months: [136, 194], maker: 'Veltria' },
  { name: 'Zoster, recombinant', classes: ['Zoster'], months: [602, 606], maker: 'Veltria' },
  { name: 'Pneumococcal conjugate 20', classes: ['Pneumococcal'], months: [784], maker: 'Alderan' },
  { name: 'Influenza, seasonal', classes: ['Influenza'], months: yearly(1, 95), maker: 'Celandis' },
  { name: 'Tuberculin skin test', classes: ['Other'], months: [220], maker: 'Celandis' },
];

const refusals = ['Patient decision', 'Parental decision', 'Religious exemption', 'Medical contraindication'];

export const orderMetaData: OrderMetaDataReply = {
  orderNotDoneReasons: refusals.map((categoryDisplayText, index) => ({
    id: `nd${index + 1}`,
    categoryDisplayText,
  })),
};

/** The practice's records go back this many months. */
const recorded = 144;
const month = 2_629_800_000;

export interface Dose {
  vaccine: Vaccine;
  orderId: string;
  /** When it was given or refused, or is due. */
  date: string;
  state: 'ADMINISTERED' | 'PRESCRIBED' | 'REFUSED';
}

export const dosesOf = perPatient('vaccines', (patient, source): Dose[] => {
  const age = (Date.parse(today) - Date.parse(patient.born)) / month;
  return vaccines
    .flatMap((vaccine) =>
      vaccine.months
        .filter((months) => months > age - recorded && months < age + 0.5)
        .map((months) => ({
          vaccine,
          date: addDays(patient.born, Math.round((months * month) / 86_400_000)),
        })),
    )
    .map(({ vaccine, date }, index) => ({
      vaccine,
      date,
      orderId: idOf(patient, 'vaccine', index + 1),
      state: date >= today ? 'PRESCRIBED' : source.chance(0.06) ? 'REFUSED' : 'ADMINISTERED',
    }));
});

const administration = ({ vaccine, date }: Dose, nurse: string, { digits, pick }: Random): VaccineRecord => ({
  administrationDateTime: noon(date),
  dose: '0.5',
  doseUnits: { value: 'mL' },
  route: { value: 'Intramuscular' },
  site: { value: pick(['Left deltoid', 'Right deltoid', 'Left thigh']) },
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
      ...(state === 'ADMINISTERED' && administration(dose, source.pick(nurses).fullName, source)),
      ...(state === 'REFUSED' && {
        refusedReason: source.pick(orderMetaData.orderNotDoneReasons!).id,
        refusedDate: noon(date),
      }),
    };
  });
  return {
    objects,
    ...(source.chance(0.3) && {
      sectionNote: `State registry checked on ${usDate(daysAgo(40), '/')}.`,
      noteLastModifiedUser: provider,
      noteLastModifiedDate: noon(daysAgo(40)),
    }),
  };
});
