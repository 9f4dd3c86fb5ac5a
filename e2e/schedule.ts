/*
 * Helpers that choose patients from the sandbox data and put them on the schedule. The search for
 * a patient and the text that tests look for rest on the same replies about allergies, so the two
 * agree. Routes set by book answer in place of the sandbox, which then does not see those
 * requests.
 */
import type { Page } from 'playwright-core';
import { nameOf, patients, type Access, type Patient } from '../sandbox/data/patients';
import { allergiesReply } from '../sandbox/data/chart/allergies';
import type { AppointmentRecord } from '../src/api/types/schedule';

/** The first patients of a kind whose allergies differ. */
export const someone = (access: Access, ...without: Patient[]): Patient => {
  const allergies = (patient: Patient) =>
    (allergiesReply(patient).objects ?? [])
      .filter(({ reactionStatus }) => reactionStatus?.value === 'Active')
      .map(({ allergyName }) => allergyName);
  const known = without.flatMap(allergies);
  // The allergies matter for open patients alone; for others the access and an unused first name
  // are enough.
  return patients.find(
    (patient) =>
      patient.access === access &&
      !without.some(({ firstName }) => firstName === patient.firstName) &&
      (access !== 'open' ||
        (allergies(patient).length > 0 && !allergies(patient).some((name) => known.includes(name)))),
  )!;
};

export const allergyOf = (patient: Patient): string =>
  allergiesReply(patient).objects?.find(({ reactionStatus }) => reactionStatus?.value === 'Active')
    ?.allergyName ?? '';

export const openSchedule = (page: Page) => page.getByRole('tab', { name: 'Schedule' }).click();

/** Fills every day with these patients alone: the sandbox's own days change with the calendar. */
export const book = (page: Page, ...booked: Patient[]) =>
  page.route(/\/Appointments\?/, (route) => {
    // Visits start nine hours after fromDate and last half an hour: the third, with index 2, runs
    // from hour 10 to 10.5. Without a readable date, toISOString would throw.
    const begin =
      Date.parse(new URL(route.request().url()).searchParams.get('fromDate') ?? '') + 9 * 3_600_000;
    const reply = booked.map((patient, index): AppointmentRecord => ({
      scheduleEventId: index + 1,
      patientId: patient.patientId,
      patientName: nameOf(patient),
      userName: 'Dana Rivera',
      apptTypeDescription: 'Office Visit',
      beginDateTime: new Date(begin + index * 1_800_000).toISOString(),
      endDateTime: new Date(begin + (index + 1) * 1_800_000).toISOString(),
    }));
    return route.fulfill({ json: { statusCode: 'SCS', statusMessage: 'Success', reply } });
  });
