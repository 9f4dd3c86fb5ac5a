/*
 * Runs isRatingDue against the session store, the storage and a faked clock, and checks both its
 * answer and whether the mark of an earlier rating is still there.
 */
import { LabelConstants } from '../../../foundation/labels';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { Storage } from '../../../foundation/storage';
import { isRatingDue } from './rating_window';

const MARK = LabelConstants.RATING_SUBMITTED_TIMESTAMP;
/**
 * The dates differ in case and spacing, and both have to be understood.
 */
const march = { startDate: '2024, march, 1', endDate: '2024,March,31' };

// Each case fakes the clock, so the real one has to be back before the next.
afterEach(() => jest.useRealTimers());

// After the config come the time, the mark beforehand, the expected answer and whether a mark
// remains. 23:59 on the last day is cut to its midnight, which equals the end and so still counts.
test.each([
  ['on the first day', march, '2024-03-01T00:00:00Z', '', true, false],
  ['on the last day', march, '2024-03-31T23:59:00Z', '', true, false],
  ['once the user has rated', march, '2024-03-15T12:00:00Z', 'rated', false, true],
  ['after the period, whose mark goes', march, '2024-04-01T00:00:00Z', 'rated', false, false],
  ['without a period, whose mark goes', '' as const, '2024-03-15T12:00:00Z', 'rated', false, false],
  ['with half a date', { ...march, endDate: '2024, March' }, '2024-03-15T12:00:00Z', 'rated', false, true],
  [
    'with no number for a day',
    { ...march, endDate: '2024, March, x' },
    '2024-03-15T12:00:00Z',
    '',
    false,
    false,
  ],
])('the rating is asked for or not %s', async (_, config, now, mark, isDue, isKept) => {
  // Both toggles have to be on, or every case would answer false.
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, {
    HOME_SCREEN: true,
    'HOME_SCREEN.USER_SENTIMENT_RATING': true,
  });
  await Storage.storeData(MARK, mark || undefined);
  jest.useFakeTimers({ now: new Date(now) });
  expect(await isRatingDue(config)).toBe(isDue);
  expect(Boolean(await Storage.getData(MARK))).toBe(isKept);
});
