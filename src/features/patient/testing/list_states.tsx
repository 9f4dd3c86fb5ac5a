/*
 * Builds the same suite of tests for each chart list it is given. Before each test the screen is
 * opened with its requests unanswered; the test then answers or refuses them through the fake
 * transport and looks at the texts shown. The rule throughout is that a list may say that nothing
 * is recorded only after a valid empty reply, not while loading or after a failure.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import type { ApiObject } from '../../../api/request';
import { answer, refuse, success } from '../../../store/testing/transport';
import { openScreen } from './open_screen';

export interface TestedList {
  Screen: ComponentType;
  /**
   * Called anew whenever an answer is given, and only its url is used, so it must yield the same
   * url each time.
   */
  build: () => ApiObject;
  /** What the screen asks for besides, with an answer that never matters here. */
  others?: [() => ApiObject, object][];
  loader: string;
  /** A reply with one record, which shows this text. */
  full: [reply: object, text: string];
  /**
   * Its form also shapes the broken record below: a list that replies with an array gets [null],
   * any other gets null within objects.
   */
  empty: object;
  /** What the screen says then. */
  emptyText?: string;
}

/**
 * Wordings that deny records. The anchored "0" catches a bare count of nothing but leaves "10"
 * alone.
 */
const NOTHING = /none recorded|no .* documented|^no (lab|imaging|vitals)|^0$/i;

/** How every list of the chart shows answers that are slow, failed, refused, unreadable or empty. */
export const describeLists = (lists: Record<string, TestedList>) =>
  describe.each(Object.entries(lists))('%s', (_, list) => {
    const { Screen, build, others = [], loader, full, empty, emptyText = 'None recorded' } = list;
    const [content, text] = full;
    // Settles the list's own request as the test wishes, then answers the others with success, so
    // that a failure can come from the list's request alone.
    const settle = async (act1: (url: string) => Promise<void>) => {
      await act(() => act1(build().url));
      for (const [other, reply] of others) await act(() => answer(other().url, success(reply)));
    };

    beforeEach(async () => {
      jest.spyOn(console, 'error').mockImplementation(() => undefined);
      await openScreen(<Screen />);
    });

    test('denies nothing while it loads, then shows the records', async () => {
      expect(screen.getByText(loader)).toBeOnTheScreen();
      // A text of absence at this point would pass off "not known yet" as "none".
      expect(screen.queryByText(NOTHING)).toBeNull();
      await settle((url) => answer(url, success(content)));
      expect(screen.getByText(text)).toBeVisible();
      expect(screen.queryByText(loader)).toBeNull();
    });

    test.each<[string, (url: string) => Promise<void>]>([
      ['failed', (url) => refuse(url, { statusCode: 500, message: 'Broken', data: {} })],
      ['timed out', (url) => refuse(url, new Error('timeout'))],
      ['refused', (url) => refuse(url, { statusCode: 403, message: 'awselb', data: {} })],
      ['without content', (url) => answer(url, { statusCode: 'SCS' })],
      ['of another form', (url) => answer(url, success({ objects: {} }))],
      [
        'with a broken record',
        (url) => answer(url, success(Array.isArray(empty) ? [null] : { objects: [null] })),
      ],
    ])('an answer that is %s can be asked for again, and denies nothing', async (__, fail) => {
      await settle(fail);
      expect(screen.queryByText(loader)).toBeNull();
      expect(screen.queryByText(NOTHING)).toBeNull();
      // Awaited before the next answer, so that the repeated request is under way when settle
      // replies to it.
      await act(async () => fireEvent.press(screen.getByText('Try Again')));
      await settle((url) => answer(url, success(content)));
      expect(screen.getByText(text)).toBeVisible();
    });

    test('tells that nothing is recorded once the service has said so', async () => {
      await settle((url) => answer(url, success(empty)));
      expect(screen.getByText(emptyText)).toBeVisible();
      // Refreshing has to bring the loader back even though an empty reply is already there.
      await act(async () => fireEvent.press(screen.getByText('Refresh')));
      expect(screen.getByText(loader)).toBeOnTheScreen();
    });
  });
