/*
 * Replays actions through the reducer of a small section and checks the state its list handlers
 * leave. A payload without a `key` takes the path of the whole list, one with a `key` touches a
 * single entry.
 */
import { LOGOUT } from '../../store/core/action_types';
import { combineSections } from '../../store/core/section';
import { chartSection, nothing } from './chart_section';

/**
 * `goals` turns round the default completion marks for a request and a failure, so a handler that
 * ignored `complete` would show up below.
 */
const section = chartSection(
  'vitals',
  { vitals: nothing(), goals: nothing(), loading: false, goalsLoading: false, isApiComplete: false },
  {
    vitals: {
      request: 'get',
      success: 'done',
      failure: 'failed',
      reset: 'reset',
      completeFlag: 'isApiComplete',
    },
    goals: {
      request: 'getGoals',
      success: 'goalsDone',
      failure: 'goalsFailed',
      reset: 'resetGoals',
      flag: 'goalsLoading',
      complete: [true, true, false],
      keyedReset: 'keepsOthers',
    },
  },
);
const reduce = combineSections({ vitals: section });
/**
 * Each call folds its actions from an undefined state, so no test sees what another one left.
 */
const after = (...actions: [string, unknown?][]) =>
  actions.reduce(
    (state, [name, payload]) => reduce(state, { type: `vitals/${name}`, payload }),
    reduce(undefined, { type: LOGOUT }),
  ).vitals;

it('keeps the earlier answer while the whole list is asked for again', () => {
  const body = { reply: [1] };
  expect(after(['get', {}], ['done', body], ['get', {}])).toMatchObject({
    vitals: body,
    loading: true,
    isApiComplete: false,
    goalsLoading: false,
  });
  // A failure is stored in the answer's place and still counts as complete, since completion means
  // settled, not successful.
  expect(after(['get'], ['failed', { statusCode: 0 }])).toMatchObject({
    vitals: { statusCode: 0 },
    loading: false,
    isApiComplete: true,
  });
  expect(after(['done', body], ['reset'])).toEqual(section.initialState);
});

it('keeps entries apart by their key, each marked as its list says', () => {
  const asked = after(
    ['getGoals', { key: 'a' }],
    ['getGoals', { key: 'b' }],
    ['goalsFailed', { key: 'a', data: 'no' }],
  );
  expect(asked.goals).toEqual({
    a: { data: 'no', loading: false, isApiComplete: false },
    b: { data: {}, loading: true, isApiComplete: true },
  });
  // Keyed requests record their loading in the entry and leave the flag of the whole list alone.
  expect(asked.goalsLoading).toBe(false);
  // Entry `b` was never asked for, yet the reset writes it as empty and complete, while `a` keeps
  // its answer.
  expect(after(['goalsDone', { key: 'a', data: 1 }], ['resetGoals', { key: 'b' }]).goals).toEqual({
    a: { data: 1, loading: false, isApiComplete: true },
    b: { data: {}, loading: false, isApiComplete: true },
  });
});
