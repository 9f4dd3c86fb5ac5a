import type { Page } from 'playwright-core';

import { departments } from '../sandbox/data/departments';
import { messagesOf } from '../sandbox/data/inbox';
import { patientOf, type Access } from '../sandbox/data/patients';
import type { InboxBucketItem } from '../src/api/types/inbox';

const results = departments.flatMap(({ locationId }) =>
  messagesOf('RESULTS', { userNames: [], locationId: String(locationId) }),
);

const taken = new Set<InboxBucketItem['personId']>();
/** The next result of somebody who isn't in the list yet. */
const someone = (access: Access, fits: (item: InboxBucketItem) => boolean) => {
  const found = results.find(
    (item) => !taken.has(item.personId) && patientOf(String(item.personId))?.access === access && fits(item),
  )!;
  taken.add(found.personId);
  return found;
};
const isSingle = ({ documentCount }: InboxBucketItem) => documentCount === 1;
const single = () => someone('open', isSingle);
const group = () => someone('open', (item) => !isSingle(item));

/** Each of another patient. The list shows the newest first. */
export const items = [
  someone('open', (item) => isSingle(item) && item.resultCategory === 'ABNORMAL'),
  single(),
  single(),
  someone('blocked', isSingle),
  single(),
  group(),
  single(),
  single(),
  group(),
  single(),
  single(),
  single(),
].map((item, at) => ({ ...item, createdDateTime: new Date(2026, 0, 31 - at).toISOString() }));

/** Fills the list of results with these alone. */
export const fillInbox = (page: Page) =>
  page.route(/\/Messages\?.*messageType=RESULTS/, (route) =>
    route.fulfill({ json: { statusCode: 'SCS', statusMessage: 'Success', reply: items } }),
  );

/**
 * Looks at the page as often as it is painted. The ids of documents begin with the number of their patient, under whose
 * banner they must stand. Answers what was found otherwise.
 */
export const watchNames = async (page: Page): Promise<() => Promise<string[]>> => {
  await page.evaluate(() => {
    const found = new Set<string>();
    Object.assign(window, { found });
    setInterval(() => {
      const [patients, texts] = ['[data-testid="Banner Container"]', '[dir="auto"]'].map((kind) =>
        [...document.querySelectorAll<HTMLElement>(kind)]
          .filter((element) => {
            const { left, top } = element.getBoundingClientRect();
            return element.contains(document.elementFromPoint(left + 2, top + 2));
          })
          .map((element) => element.innerText),
      );
      const patient = /#(\d{5})$/.exec(patients?.[0] ?? '')?.[1] ?? 'nobody';
      for (const text of texts ?? []) {
        const id = /\b\d{9}\b/.exec(text)?.[0];
        if (id && !id.startsWith(patient)) found.add(`${text} under ${patient}`);
      }
    }, 16);
  });
  return () => page.evaluate(() => [...(window as unknown as { found: Set<string> }).found]);
};
