/*
 * Works out which drugs a patient takes, from their problems and a present pregnancy, and shapes
 * that list into chart replies. medicationsOf makes the list, and the replies, the history and the
 * warnings all read it. Dates are plain text compared as text, and become timestamps through noon
 * only when a reply is built. A medication with no stop date counts as active, and only active
 * ones can cause a warning.
 */
import type {
  MedicationHistoryEvent,
  MedicationListReply,
  MedicationRecord,
  MedicationWarning,
  OrderEvent,
  OrderEventType,
} from '../../../src/api/types/chart';
import { allergiesReply } from './allergies';
import { addDays, daysAgo, today, usDate } from '../dates';
import { departmentOf } from '../departments';
import { drugFor, harmsUnborn, interactions } from './drugs';
import type { Drug } from './drugs';
import { withGaps } from './gaps';
import { idOf, perPatient } from './ids';
import { yearsOf } from '../patients';
import type { Patient } from '../patients';
import { pregnanciesOf } from './pregnancies';
import { noon, problemsOf } from './problems';
import type { Problem } from './problems';
import { providerOf } from '../staff';
import { firstPrenatalVisit, visitsOf } from './visits';
import type { Visit } from './visits';

/**
 * One drug that the patient takes or took. A drug key occurs once at most in a patient's list.
 */
export interface Medication {
  id: string;
  /**
   * Carries the same running number as id, so the two can be matched.
   */
  prescriptionId: string;
  drug: Drug;
  /**
   * Absent for the prenatal drug, which is started for a pregnancy and not for a problem.
   */
  problem?: Problem;
  /** At which it was last prescribed; absent when another practice did. */
  visit?: Visit;
  started: string;
  /**
   * A day before today. Without it the medication is still taken; stopReason is set along with it.
   */
  stopped?: string;
  stopReason?: string;
  /**
   * Fills after the first one. A lasting drug packed for 30 days gets round(365 / 30) - 1 = 11,
   * one for 90 days gets 3; short courses and stimulants get 0.
   */
  refills: number;
  /** The day on which a refill was refused. */
  denied?: string;
}

/**
 * Compares the code alone, so a problem that has ended counts as well.
 */
const hasProblem = (patient: Patient, code: string) =>
  problemsOf(patient).some(({ condition }) => condition.code === code);

/**
 * Treatments come first, in the order of the problems, and the prenatal drug last. The order
 * decides the ids, and which problem a shared drug is listed under.
 */
export const medicationsOf = perPatient('medications', (patient, source): Medication[] => {
  const visits = visitsOf(patient);
  const { since: pregnantSince } = pregnanciesOf(patient) ?? {};
  // The day from which prescribers take the pregnancy into account; undefined without one.
  const pregnancyKnown = pregnantSince && firstPrenatalVisit(pregnantSince);
  const taken = new Set<string>();
  // Gives a list of one medication, or an empty one when the drug is skipped, so that callers can
  // flatten the results.
  const start = (key: Drug['key'], started: string, problem?: Problem): Medication[] => {
    const isHarmful = Boolean(pregnancyKnown) && harmsUnborn(key);
    // A harmful drug isn't begun once the pregnancy is known. One begun earlier stays on the list
    // and gets an end below.
    if (taken.has(key) || (isHarmful && started >= pregnancyKnown!)) return [];
    taken.add(key);
    const drug = drugFor(key, yearsOf(patient, started));
    // Read after the key was added, so numbers start at 1 and skipped drugs leave no gap.
    const index = taken.size;
    const isCourse = drug.days <= 14 || problem?.condition.course === 'ACUTE';
    // Possible ends, each with its reason. A course of 10 days begun on 2024-03-01 ends on
    // 2024-03-11; if the pregnancy became known on 2024-03-05, that earlier day wins.
    const ends: [date: string | undefined, reason: string][] = [
      isCourse
        ? [addDays(started, drug.days), 'Course completed']
        : [problem?.ended, source.pick(['No longer needed', 'Side effects'])],
      [isHarmful ? pregnancyKnown : undefined, 'Pregnancy'],
    ];
    // A missing date is read as today and so fails the filter, as do ends still to come. The
    // earliest of the rest counts; with none left, both values stay undefined.
    const [stopped, stopReason] =
      ends.filter(([date = today]) => date < today).sort(([a = ''], [b = '']) => (a < b ? -1 : 1))[0] ?? [];
    // A check-up renews a drug only while it is being taken: from the start on, and before any
    // stop. Courses ignore this and keep the visit at which they began.
    const renewal = visits.find(
      ({ isCheckUp, date }) => isCheckUp && date >= started && (!stopped || date < stopped),
    );
    // Drawn for every drug but kept for few: not for courses, not when it falls on or before the
    // start, and otherwise one time in ten.
    const denied = daysAgo(source.int(2, 200));
    return [
      {
        id: idOf(patient, 'medication', index),
        prescriptionId: idOf(patient, 'prescription', index),
        drug,
        problem,
        visit: (isCourse ? undefined : renewal) ?? visits.find(({ date }) => date === started),
        started,
        // Enough for a year, but for controlled substances.
        refills: isCourse || drug.therapeuticClass === 'Stimulants' ? 0 : Math.round(365 / drug.days) - 1,
        ...(stopped && { stopped, stopReason }),
        ...(!isCourse && denied > started && source.chance(0.1) && { denied }),
      },
    ];
  };
  const isAllergic = allergiesReply(patient).objects?.some(
    ({ allergyName }) => allergyName === 'Penicillins',
  );
  const hasWeakKidneys = hasProblem(patient, 'N18.30');
  // Applied before start sees the key. With weak kidneys, ibuprofen for one problem and naproxen
  // for another both become acetaminophen, which is then listed once.
  const alternatives: Partial<Record<Drug['key'], Drug['key']>> = {
    ...(isAllergic && { amoxicillin: 'azithromycin' }),
    ...(hasWeakKidneys && { ibuprofen: 'acetaminophen', naproxen: 'acetaminophen' }),
  };
  // A condition may need several drugs, each given as a list of choices from which one is picked.
  // Conditions without drugs add nothing.
  const treatments = problemsOf(patient).flatMap((problem) =>
    (problem.condition.drugs ?? []).flatMap((choice) => {
      const key = source.pick(choice);
      return start(alternatives[key] ?? key, problem.onset, problem);
    }),
  );
  return [...treatments, ...(pregnancyKnown ? start('prenatal', pregnancyKnown) : [])];
});

const event = (type: OrderEventType, date: string, eventBy: string): OrderEvent => ({
  type,
  date: noon(date),
  eventBy,
});

/** Everything that happened to a medication, the latest first. */
const eventsOf = ({ drug, started, stopped, refills, visit }: Medication, by: string): OrderEvent[] => {
  const prescribed = visit?.date ?? started;
  // The first fill is a day after prescribing, the others follow one supply apart. Prescribed on
  // 2024-03-01 for 30 days with 2 refills: 2024-03-02, 2024-04-01 and 2024-05-01; a stop on
  // 2024-04-20 drops the last.
  const fills = Array.from({ length: refills + 1 }, (_, nth) =>
    addDays(prescribed, 1 + nth * drug.days),
  ).filter((date) => date < (stopped ?? today));
  // No sorting is needed: fills lie before the stop and after the prescription, and that visit is
  // never earlier than the start.
  return [
    ...(stopped ? [event('END', stopped, by)] : []),
    ...fills.reverse().map((date) => event('FILL', date, 'Main Street Pharmacy')),
    ...(visit ? [event('PRESCRIBE', prescribed, by)] : []),
    event('START', started, by),
    event('ENTER', started, by),
  ];
};

/**
 * The fields that all three lists share. Stop fields are left out, not sent empty, while the drug
 * is still taken.
 */
const recordOf = (patient: Patient, medication: Medication): MedicationRecord => {
  const { id, prescriptionId, drug, problem, visit, started, stopped, stopReason, refills } = medication;
  const provider = providerOf(patient.providerId).fullName;
  return {
    medicationId: id,
    medicationEntryId: `M${id}`,
    orderId: prescriptionId,
    medicationName: drug.name,
    unstructuredSig: drug.sig,
    startDate: noon(started),
    status: 'PRESCRIBED',
    organClass: drug.organClass,
    therapeuticClass: drug.therapeuticClass,
    orderEvents: eventsOf(medication, provider),
    fdbMedicationId: drug.number,
    fdbMedicationNameId: drug.number + 500_000,
    structuredDosage: { durationValue: drug.days, durationUnit: 'day' },
    earliestFillDate: usDate(visit?.date ?? started, '/'),
    numberOfRefills: refills,
    lastmodifieddate: noon(stopped ?? started),
    ...(problem && { providerNote: `For ${problem.condition.name.toLowerCase()}` }),
    ...(drug.key === 'lisinopril' && { patientNote: 'Call us if you get a dry cough.' }),
    ...(stopped && { stopDate: noon(stopped), stopReason }),
  };
};

type MedicationType = 'ACTIVE' | 'HISTORICAL' | 'DENIED';

/**
 * ACTIVE and HISTORICAL exclude each other, while a medication with a refused refill is in DENIED
 * and in one of these two.
 */
const belongs: Record<MedicationType, (medication: Medication) => boolean> = {
  ACTIVE: ({ stopped }) => !stopped,
  HISTORICAL: ({ stopped }) => Boolean(stopped),
  DENIED: ({ denied }) => Boolean(denied),
};

export const isMedicationType = (text: string | null): text is MedicationType =>
  Boolean(text && text in belongs);

export const medicationsReply = (patient: Patient, type: MedicationType): MedicationListReply => {
  const provider = providerOf(patient.providerId).fullName;
  // For DENIED the later spread must stay last, as it replaces the status and note of the record.
  // The filter has made sure that denied is set.
  const objects = medicationsOf(patient)
    .filter(belongs[type])
    .map((medication) => ({
      ...recordOf(patient, medication),
      ...(type === 'DENIED' && {
        status: 'DENIED',
        deniedDateTime: noon(medication.denied!),
        deniedProviderName: provider,
        providerNote: 'Needs a visit before the next refill',
      }),
    }));
  // Varies the optional fields by patient. Number 12 refuses the download, has no download date
  // and has a section note; number 7 consents, downloaded 8 days ago and has no note.
  const nth = Number(patient.patientId);
  return {
    objects: withGaps(patient, objects, 'startDate', 'orderEvents', 'organClass', 'therapeuticClass'),
    noMedicationReported: !medicationsOf(patient).length && nth % 2 === 0,
    patientDownloadConsent: nth % 4 === 0 ? 'FALSE' : 'TRUE',
    timeZone: departmentOf(patient.locationId).timeZone,
    ...(nth % 4 && { lastDownloadedDateTime: noon(daysAgo((nth % 20) + 1)) }),
    ...(nth % 3 === 0 && {
      sectionNote: 'Brings all bottles to each visit.',
      lastUpdatedDateTime: noon(daysAgo(9)),
    }),
  };
};

/**
 * Looks the drug up by its number as text and repeats its details on every event. An unknown
 * number gives an empty list.
 */
export const historyEvents = (patient: Patient, drugNumber: string): MedicationHistoryEvent[] => {
  const medication = medicationsOf(patient).find(({ drug }) => String(drug.number) === drugNumber);
  if (!medication) return [];
  const { drug, refills } = medication;
  return eventsOf(medication, providerOf(patient.providerId).fullName).map((one) => ({
    ...one,
    sig: drug.sig,
    medicationName: drug.name,
    quantityValue: drug.quantity,
    quantityUnit: drug.unit,
    numberOfRefills: refills,
  }));
};

// Warnings

const active = (patient: Patient) => medicationsOf(patient).filter(belongs.ACTIVE);

/** Warnings name a chart medication, or the order of one that is not on the chart's own list. */
const warn = (medication: Medication, warnings: MedicationWarning[]): MedicationWarning =>
  medication.visit
    ? { chartMedicationId: medication.id, orderId: medication.prescriptionId, warnings }
    : { orderId: medication.id, warnings };

const bold = (name: string) => `<b>${name}</b>`;

/** Drugs that don't go together. */
export const drugWarnings = (patient: Patient): MedicationWarning[] => {
  const medications = active(patient);
  return medications.flatMap((medication) => {
    // Each pair is met from both sides, so both drugs get a warning that names the other.
    const warnings = interactions.flatMap(([one, other, severity, effect]): MedicationWarning[] => {
      const { key } = medication.drug;
      const second = medications.find(({ drug }) => drug.key === (key === one ? other : one));
      // For a drug outside the pair, the search above looks for the first of the pair and may find
      // it, so the key has to be checked too.
      if ((key !== one && key !== other) || !second) return [];
      const text = `${bold(medication.drug.name)} and ${bold(second.drug.name)}: ${effect}.`;
      return [{ type: 'DRUG_DRUG', severity, warningText: text }];
    });
    const replaced = medication.drug.key === 'simvastatin';
    const notice = { type: 'OBSOLETE', severity: 'MODERATE', warningText: 'The product code was replaced.' };
    // The replaced product is reported even when it conflicts with nothing; other drugs without a
    // conflict are left out.
    return warnings.length || replaced
      ? [warn(medication, [...warnings, ...(replaced ? [notice] : [])])]
      : [];
  });
};

/** Two drugs that do the same. */
export const drugLoadWarnings = (patient: Patient): MedicationWarning[] => {
  const medications = active(patient);
  return medications.flatMap((medication) => {
    const { therapeuticClass } = medication.drug;
    // Finds the first other drug of the class. Of three alike, the first names the second, and the
    // other two name the first.
    const twin = medications.find(
      (one) => one !== medication && one.drug.therapeuticClass === therapeuticClass,
    );
    if (!twin) return [];
    const text = `${bold(twin.drug.name)} belongs to the same class, ${therapeuticClass}.`;
    // Two of these together often cause a bleeding.
    const severity = therapeuticClass === 'NSAIDs' ? 'SEVERE' : 'SERIOUS';
    return [warn(medication, [{ type: 'DUPLICATE_THERAPY', severity, warningText: text }])];
  });
};

/** Doses that are too high for the patient's age or kidneys. */
export const dosageWarnings = (patient: Patient): MedicationWarning[] => {
  const isOld = yearsOf(patient) >= 65;
  const hasWeakKidneys = hasProblem(patient, 'N18.30');
  // A medication with no reason for a warning is left out, so the reply holds no empty entries.
  return active(patient).flatMap((medication): MedicationWarning[] => {
    const { name, key, therapeuticClass } = medication.drug;
    const forKidneys = `Creatinine clearance <35 mL/min: avoid ${bold(name)}.`;
    const forAge = `The daily dose of ${bold(name)} exceeds the range for patients above 65.`;
    const warnings: MedicationWarning[] = [
      ...(hasWeakKidneys && key === 'alendronate'
        ? [{ type: 'RENAL_DOSE', severity: 'SEVERE', warningText: forKidneys }]
        : []),
      ...(isOld && (therapeuticClass === 'NSAIDs' || key === 'escitalopram')
        ? [{ type: 'DOSE_RANGE', severity: 'MODERATE', warningText: forAge }]
        : []),
    ];
    return warnings.length ? [warn(medication, warnings)] : [];
  });
};
