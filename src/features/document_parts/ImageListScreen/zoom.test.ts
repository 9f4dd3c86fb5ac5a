/*
 * Checks the zoom arithmetic with plain numbers, without rendering or gestures.
 */
import { bound, fit, follow, WHOLE } from './zoom';

const frame = { width: 300, height: 400 };

test('what lies under the fingers stays under them, in size and place', () => {
  const [from, to] = [
    { x: 50, y: -20 },
    { x: 80, y: 10 },
  ];
  // The scale becomes 2 * 1.5 = 3 and the offset (20, 47.5). Both before and after, the fingers
  // then lie over the content's own point (20, -12.5).
  const view = follow({ x: 10, y: 5, scale: 2 }, from, to, 1.5);
  expect(view.scale).toBe(3);
  const placeUnder = (point: typeof from, { x, y, scale }: typeof view) => [
    (point.x - x) / scale,
    (point.y - y) / scale,
  ];
  expect(placeUnder(to, view)).toEqual(placeUnder(from, { x: 10, y: 5, scale: 2 }));
});

test('no gesture makes it smaller than whole or larger than five times', () => {
  expect(follow(WHOLE, WHOLE, WHOLE, 0.2).scale).toBe(1);
  expect(follow(WHOLE, WHOLE, WHOLE, 9).scale).toBe(5);
});

test('the content never leaves the frame: it stops at its border, or stays in the middle', () => {
  const content = { width: 300, height: 100 };
  // Doubled, the content measures 600 by 200. Its width exceeds the frame by 300, which allows 150
  // to either side; its height does not fill the frame, so y returns to 0.
  expect(bound({ x: 999, y: 999, scale: 2 }, frame, content)).toEqual({ x: 150, y: 0, scale: 2 });
});

test('a large picture is fitted into the frame, a small one keeps its size', () => {
  expect(fit({ width: 600, height: 400 }, frame)).toEqual({ width: 300, height: 200 });
  expect(fit({ width: 100, height: 50 }, frame)).toEqual({ width: 100, height: 50 });
});
