export interface Point {
  x: number;
  y: number;
}
export interface Size {
  width: number;
  height: number;
}
/** How far the content is moved from the frame's middle, and how much it is enlarged. */
export interface View2D extends Point {
  scale: number;
}

export const WHOLE: View2D = { x: 0, y: 0, scale: 1 };
const FURTHEST = 5;

const within = (value: number, limit: number) => Math.max(-limit, Math.min(limit, value));

/** Keeps the content at the frame's borders, or in its middle where it is smaller than the frame. */
export const bound = ({ x, y, scale }: View2D, frame: Size, content: Size): View2D => ({
  scale,
  x: within(x, Math.max(0, (content.width * scale - frame.width) / 2)),
  y: within(y, Math.max(0, (content.height * scale - frame.height) / 2)),
});

/** Moves on from `start` so that what lay under `from` lies under `to`. Both are seen from the frame's middle. */
export const follow = (start: View2D, from: Point, to: Point, growth = 1): View2D => {
  const scale = Math.max(1, Math.min(FURTHEST, start.scale * growth));
  const ratio = scale / start.scale;
  return { scale, x: to.x - (from.x - start.x) * ratio, y: to.y - (from.y - start.y) * ratio };
};

/** The size at which the whole picture fits into the frame; a small one is not enlarged. */
export const fit = (picture: Size, frame: Size): Size => {
  const factor = Math.min(1, frame.width / picture.width, frame.height / picture.height);
  return { width: picture.width * factor, height: picture.height * factor };
};
