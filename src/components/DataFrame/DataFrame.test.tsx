/*
 * Checks what DataFrame shows for each state of a request: a loader, the empty text, the content
 * or a failure that can be tried again. The frame helper renders it with a ready request over
 * which a test lays its own fields. The last test renders it directly, as its content has to
 * throw.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { CustomLabel } from '../CustomLabel/CustomLabel';
import { DataFrame } from './DataFrame';

/**
 * Shared by the tests in this file, so the exact count below relies on no earlier call being
 * counted.
 */
const retry = jest.fn();
const text = (words: string) => <CustomLabel text={words} testId="" />;
const frame = (request: Partial<Parameters<typeof DataFrame<string[]>>[0]['request']>) =>
  render(
    <DataFrame<string[]>
      request={{ status: 'ready', isOffline: false, retry, ...request }}
      loadingText="Loading Allergies..."
      isEmpty={(reply) => !reply.length}
      empty={text('None recorded')}
    >
      {([first = '']) => text(first)}
    </DataFrame>,
  );

// The second case holds a reply from before and still expects the loader: status decides, not the
// presence of a reply. Cases without a status use the helper's "ready".
test.each([
  ['Loading Allergies...', { status: 'waiting' }],
  ['Loading Allergies...', { status: 'loading', reply: ['Latex'] }],
  ['None recorded', { reply: [] }],
  ['Latex', { reply: ['Latex'] }],
] as const)('shows "%s" for %j', (words, request) => {
  // Must come before the render, so that a timer started by the loader is already a fake one.
  jest.useFakeTimers();
  // The cases are readonly through "as const", so the reply is copied into a plain array.
  frame({ ...request, reply: 'reply' in request ? [...request.reply] : undefined });
  // A loader that is soon over would only flash.
  if ('status' in request) expect(screen.getByText(words)).not.toBeVisible();
  act(() => jest.advanceTimersByTime(200));
  expect(screen.getByText(words)).toBeVisible();
});

test('a failure tells why, in place of an earlier reply, and can be tried again', () => {
  frame({
    status: 'failed',
    reply: ['Latex'],
    error: { title: 'Error', message: 'It failed', errorType: true, actualMessage: '' },
  });
  expect(screen.queryByText('Latex')).toBeNull();
  expect(screen.getByText('It failed')).toBeVisible();
  fireEvent.press(screen.getByText('Try Again'));
  expect(retry).toHaveBeenCalledTimes(1);
});

test('a reply that could not be drawn is drawn again, even if it is the same', () => {
  // React reports an error caught by a boundary on the console, which would clutter the test's
  // output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // Lives outside the component so that the test can change it between two drawings. The mocked
  // retry brings no new reply, so only a fresh drawing of the same one can show "Letter".
  let isThere = false;
  const Content = () => {
    if (!isThere) throw new Error('The script could not be fetched');
    return text('Letter');
  };
  render(
    <DataFrame request={{ status: 'ready', reply: [], isOffline: false, retry }}>
      {() => <Content />}
    </DataFrame>,
  );
  isThere = true;
  fireEvent.press(screen.getByText('Try Again'));
  expect(screen.getByText('Letter')).toBeVisible();
});
