import type { Page } from 'playwright-core';

import { messagesOf } from '../sandbox/data/inbox';
import type { Patient } from '../sandbox/data/patients';

const itemOf = (messageType: string, { patientId, locationId }: Patient) =>
  messagesOf(messageType, { userNames: [], locationId }).find(({ personId }) => personId === patientId);

export const hasItem = (messageType: string, patient: Patient) => Boolean(itemOf(messageType, patient));

/** Fills one list of the inbox with an item of each of these patients, in this order. */
export const fillInbox = (page: Page, messageType: string, ...waiting: Patient[]) =>
  page.route(new RegExp(`/Messages\\?.*messageType=${messageType}`), (route) => {
    const reply = waiting.map((patient, index) => ({
      ...itemOf(messageType, patient),
      // The latest stands first.
      createdDateTime: new Date(Date.now() - index * 3_600_000).toISOString(),
    }));
    return route.fulfill({ json: { statusCode: 'SCS', statusMessage: 'Success', reply } });
  });
