/*
 * Proves that the workflow loop keeps no finished task alive: a request and its reply are tracked
 * through weak references, which must both be empty after a forced garbage collection.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';

import { storeOf } from '../testing/store';
import { onRequest } from './request';
import { workflow } from './workflow';

setFlagsFromString('--expose_gc');
/**
 * `gc` exists only in contexts created after the flag is set, hence the new context.
 */
const collectGarbage = runInNewContext('gc') as () => void;

test('a finished task holds neither its request nor its reply', async () => {
  const held: WeakRef<object>[] = [];
  const noted = <T extends object>(value: T): T => {
    held.push(new WeakRef(value));
    return value;
  };
  const store = storeOf({}, [
    workflow(
      'letters',
      onRequest({
        on: 'letters/get',
        worker: 'fetchLetters',
        send: async () => ({ data: noted({ reply: ['secret'] }) }),
        done: () => [],
        failed: () => [],
      }),
    ),
  ]);
  // The request is built in place, because a local variable would keep it alive.
  store.dispatch({ type: 'letters/get', payload: noted({ method: 'GET', url: 'a', headers: {} }) });
  await new Promise((resolve) => setTimeout(resolve, 20));
  // The loop itself still holds the last action.
  store.dispatch({ type: 'letters/get' });
  await new Promise((resolve) => setTimeout(resolve, 20));
  collectGarbage();
  expect(held.map((one) => one.deref())).toEqual([undefined, undefined]);
});
