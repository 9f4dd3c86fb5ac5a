/*
 * Checks the two sides of lazy screens: the order in which preloading asks for scripts, and what a
 * screen draws until its script is there. The first test records each load by name, the second
 * holds one script back until it calls `arrive`.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { lazyScreen, preloadAll } from './lazy_screen';

// Idle work becomes a timer of no delay, so nothing has been asked for when `preloadAll` returns.
jest.mock('../../platform/idle', () => ({ whenIdle: (task: () => void) => void setTimeout(task) }));

const wait = () => new Promise((resolve) => setTimeout(resolve, 20));
const Screen = () => null;

test('screens are readied in turn, past one whose script is out of reach, until they are no longer needed', async () => {
  const asked: string[] = [];
  let stop = () => {};
  let reachNext = () => {};
  const reached = new Promise<void>((resolve) => (reachNext = resolve));
  const lazy = (name: string, load: () => Promise<typeof Screen>) => {
    const screen = lazyScreen(() => {
      asked.push(name);
      return load();
    });
    return () => screen;
  };
  stop = preloadAll([
    lazy('offline', () => Promise.reject(new Error('offline'))),
    () => Screen,
    lazy('next', async () => {
      // Stops while its own script is still loading: the turn after it is still scheduled, but
      // ends before asking for "later".
      stop();
      reachNext();
      return Screen;
    }),
    lazy('later', async () => Screen),
  ]);
  expect(asked).toEqual([]);
  await reached;
  // Gives that turn time to run, or the missing "later" would prove nothing.
  await wait();
  expect(asked).toEqual(['offline', 'next']);
});

test('a loader stands in for a screen whose script takes long', async () => {
  let arrive = () => {};
  const Late = lazyScreen(
    () => new Promise<() => React.ReactNode>((resolve) => (arrive = () => resolve(() => <Text>Here</Text>))),
  );
  render(<Late />);
  expect(screen.getByTestId('genericLoader')).toBeOnTheScreen();
  arrive();
  await screen.findByText('Here');
  expect(screen.queryByTestId('genericLoader')).toBeNull();
});
