import { readConfigValue } from './config_flags';
import { isParentFeatureEnabled, isSubFeatureEnabled } from './feature_toggles';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from './session_store';

const { LD_CONFIGS, LD_CONFIGS_GLOBAL } = AllowedCommonDataStoreKeys;

beforeEach(() => {
  setValuesInCommonDataStore(LD_CONFIGS, null);
  setValuesInCommonDataStore(LD_CONFIGS_GLOBAL, null);
});

test.each([
  [undefined, ''],
  [null, ''],
  [false, ''],
  [0, ''],
  [true, true],
  [12, 12],
  ['12', '12'],
  ['false', 'false'],
  ['null', 'null'],
  ['{broken', '{broken'],
  ['[]', []],
  ['{"a":1}', { a: 1 }],
  [{ a: 1 }, { a: 1 }],
])('a setting stored as %j reads as %j', (stored, read) => {
  setValuesInCommonDataStore(LD_CONFIGS, { KEY: stored });
  expect(readConfigValue('KEY')).toEqual(read);
});

test('a changed answer leaves the stored setting alone', () => {
  setValuesInCommonDataStore(LD_CONFIGS, { KEY: '[1]' });
  (readConfigValue<number[]>('KEY') as number[]).push(2);
  expect(readConfigValue('KEY')).toEqual([1]);
});

test('the practice and the global flags stay apart', () => {
  setValuesInCommonDataStore(LD_CONFIGS, { KEY: 'practice' });
  expect(readConfigValue('KEY', true)).toBe('');
  expect(isParentFeatureEnabled('KEY', true)).toBe(false);
  setValuesInCommonDataStore(LD_CONFIGS_GLOBAL, { KEY: 'global' });
  expect([readConfigValue('KEY'), readConfigValue('KEY', true)]).toEqual(['practice', 'global']);
});

test.each([
  [true, true, true],
  [true, 'false', 'false'],
  [true, undefined, false],
  [true, 0, 0],
  ['true', true, false],
  [1, true, false],
  [undefined, true, false],
])('under a parent stored as %j, a sub-feature stored as %j answers %j', (parent, sub, answer) => {
  setValuesInCommonDataStore(LD_CONFIGS, { PARENT: parent, 'PARENT.SUB': sub });
  expect(isSubFeatureEnabled('PARENT', 'PARENT.SUB')).toBe(answer);
});
