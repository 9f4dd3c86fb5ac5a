/*
 * Finds the middle of an element and holds a touch there through a DevTools session of its own,
 * which is detached once the finger is lifted.
 */
import type { Locator, Page } from 'playwright-core';

export type Point = readonly [x: number, y: number];

export const middleOf = async (target: Locator): Promise<Point> => {
  // An element that isn't visible has no box, so this line throws.
  const { x, y, width, height } = (await target.boundingBox())!;
  return [x + width / 2, y + height / 2];
};

/** Touches the page, for as long as `meanwhile` takes. */
export const touch = async (page: Page, [x, y]: Point, meanwhile?: () => Promise<unknown>) => {
  const client = await page.context().newCDPSession(page);
  await client.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
  await meanwhile?.();
  await client.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await client.detach();
};
