/** @jest-environment node */
import { ageOf, patients, yearsOf } from '../patients';
import type { Patient } from '../patients';
import { today } from '../dates';
import { allergiesReply } from './allergies';
import { actionHistory } from './correspondence';
import { diagnosticsOf } from './diagnostics';
import { filesOf } from './documents';
import { harmsUnborn } from './drugs';
import { historyEvents, medicationsOf } from './medications';
import { pregnanciesOf, pregnancyProblemsReply } from './pregnancies';
import { problemsOf } from './problems';
import { dosesOf } from './vaccines';
import { visitsOf } from './visits';
import { vitalsReply } from './vitals';
import { recordsAt } from './written_chart';

/** Everything odd in all charts, each with the patient in whose chart it stands. */
const odd = (find: (patient: Patient) => unknown[]) =>
  patients.flatMap((patient) => find(patient).map((found) => [patient.patientId, ageOf(patient), found]));

it('diagnoses people at an age at which they get the disease, and at a visit', () => {
  const wrong = odd((patient) =>
    problemsOf(patient).filter(({ condition, onset, ended }) => {
      const years = yearsOf(patient, onset);
      // The lower limit has a year of tolerance, the upper one has none: with ages from 35 to 99,
      // an onset at 34 passes, one at 33 or 100 doesn't. Dates are compared as text, which works
      // because they are written year first.
      const [from, to] = condition.ages;
      return onset <= patient.born || years < from - 1 || years > to || (ended && ended <= onset);
    }),
  );
  expect(wrong).toEqual([]);
});

it('treats diseases when they are found, with what the patient may take', () => {
  const wrong = odd((patient) => {
    // Allergies of any status are taken, so even a historical one to penicillins forbids them.
    const allergies = allergiesReply(patient).objects?.map(({ allergyName }) => allergyName);
    const isPregnant = pregnanciesOf(patient)?.since;
    // Each line of the condition is one way to be wrong. A medication that was not denied counts
    // as denied today, so its check fails only if it starts in the future. Children under 12 must
    // not get the named drugs as tablets or capsules, and harm to the unborn matters only for what
    // is still taken.
    return medicationsOf(patient).filter(
      ({ drug, problem, started, stopped, denied = today }) =>
        (problem && started !== problem.onset) ||
        (stopped && stopped < started) ||
        denied < started ||
        (yearsOf(patient, started) < 12 &&
          /(amoxi|azithro|ibuprofen|cetirizine).*(tablet|capsule)/.test(drug.name)) ||
        (drug.therapeuticClass === 'Penicillins' && allergies?.includes('Penicillins')) ||
        (isPregnant && !stopped && harmsUnborn(drug.key)),
    );
  });
  expect(wrong).toEqual([]);
});

it('closes and holds a document as its history tells', () => {
  // Added notes carry no status, so the search from the end skips them and finds the last step
  // that changed the state.
  const wrong = odd((patient) =>
    filesOf(patient).filter(
      (one) => actionHistory(one).findLast(({ status }) => status)?.status !== one.status,
    ),
  );
  expect(wrong).toEqual([]);
});

it('calls somebody else in an emergency', () => {
  // The single name is put into a list so that the filter yields one finding or none, as odd
  // expects.
  const wrong = odd(({ firstName, lastName, contact }) =>
    [contact.name].filter((name) => name === `${firstName} ${lastName}`),
  );
  expect(wrong).toEqual([]);
});

it('writes down no allergy that is over or was entered by mistake', () => {
  const wrong = odd((patient) => {
    const [visit] = visitsOf(patient);
    // Without a visit the text is empty and nothing can be found in it. The angle brackets around
    // the name make it match the whole text of an element, so "Egg" isn't found inside a longer
    // name.
    const written = visit ? recordsAt(patient, visit).allergies.body : '';
    return (allergiesReply(patient).objects ?? []).filter(
      ({ allergyName, reactionStatus }) =>
        reactionStatus?.value !== 'Active' && written.includes(`>${allergyName}<`),
    );
  });
  expect(wrong).toEqual([]);
});

it('tells the history of the medication asked for', () => {
  // An empty history also counts as wrong, since its missing first event has no name to match.
  const wrong = odd((patient) =>
    medicationsOf(patient).filter(
      ({ drug }) => historyEvents(patient, String(drug.number))[0]?.medicationName !== drug.name,
    ),
  );
  expect(wrong).toEqual([]);
});

it('gives each vaccine in its season and not before birth', () => {
  // The hyphens on both sides tie the pattern to the month: 2023-10-05 passes, while the day in
  // 2023-01-10 doesn't count as October.
  const wrong = odd((patient) =>
    dosesOf(patient).filter(
      ({ vaccine, date }) =>
        date < patient.born || (vaccine.name.startsWith('Influenza') && !/-(09|10|11)-/.test(date)),
    ),
  );
  expect(wrong).toEqual([]);
});

it('flags a value exactly when it lies outside of its range', () => {
  const wrong = odd((patient) =>
    diagnosticsOf(patient).flatMap(({ observations, category }) => {
      const flagged = observations.filter(({ value, referenceRange, isAbnormal, normalcyState }) => {
        // A range such as "4.0 - 5.6" becomes the numbers 4 and 5.6, and a value equal to either
        // limit lies within it.
        const [low, high] = referenceRange!.split(' - ').map(Number);
        const isOutside = Number(value) < low! || Number(value) > high!;
        // The last comparison catches both mistakes: a value outside that is called normal, and
        // one inside that is called anything else.
        return Number(value) < 0 || isOutside !== isAbnormal || isOutside === (normalcyState === 'normal');
      });
      const isNormal = observations.every(({ isAbnormal }) => !isAbnormal);
      // The category must be NORMAL exactly when no observation is abnormal. Results without
      // observations are exempt, because "every" is true for an empty list.
      return observations.length && isNormal !== (category === 'NORMAL') ? [category, ...flagged] : flagged;
    }),
  );
  expect(wrong).toEqual([]);
});

it('measures nobody from afar, and has children grow', () => {
  const wrong = odd((patient) => {
    const results = vitalsReply(patient)[0]?.results ?? [];
    const remote = visitsOf(patient).filter(({ isRemote }) => isRemote);
    const heights = results
      .filter(({ eventCodeId }) => eventCodeId === 'VITALS.HEIGHT')
      .map(({ value }) => value);
    // Heights are expected newest first, so 120 before 115 passes and the reverse is reported. The
    // oldest one is compared with 0. Event ids begin with the id of their visit, which is how
    // values from remote visits are recognized.
    return [
      ...results.filter(({ eventId }) => remote.some(({ id }) => String(eventId).startsWith(id))),
      ...heights.filter((height, index) => Number(height) < Number(heights[index + 1] ?? 0)),
    ];
  });
  expect(wrong).toEqual([]);
});

it('finds complications of a pregnancy within it', () => {
  // An onset today is already too late. A problem that is called "Previous" needs an earlier
  // birth.
  const wrong = odd((patient) =>
    (pregnancyProblemsReply(patient).objects ?? []).filter(
      ({ onsetDateTime, annotatedDisplay }) =>
        onsetDateTime!.slice(0, 10) >= today ||
        (annotatedDisplay?.startsWith('Previous') && !pregnanciesOf(patient)?.births),
    ),
  );
  expect(wrong).toEqual([]);
});
