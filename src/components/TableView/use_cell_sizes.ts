import { useCallback, useEffect, useRef, useState } from 'react';
import type { LayoutRectangle } from 'react-native';

/** Less is rounding by the platform, which must not set off another pass. */
const TOLERANCE = 0.01;

const grow = (sizes: number[], index: number, size: number) => {
  const hasGrown = size > (sizes[index] ?? 0) + TOLERANCE;
  if (hasGrown) sizes[index] = size;
  return hasGrown;
};

const isSame = (a: readonly number[], b: readonly number[]) =>
  a.length === b.length && a.every((size, index) => size === b[index]);

/**
 * The height of each row's highest cell and the width of each column's widest one. Measuring redraws nothing by
 * itself: all cells of a pass are taken over together in the next frame.
 */
export const useCellSizes = () => {
  const measured = useRef({ heights: [] as number[], widths: [] as number[] });
  const frame = useRef<number | undefined>(undefined);
  const [sizes, setSizes] = useState<{ heights: readonly number[]; widths: readonly number[] }>({
    heights: [],
    widths: [],
  });

  const onMeasure = useCallback((row: number, column: number, { height, width }: LayoutRectangle) => {
    const { heights, widths } = measured.current;
    const isHigher = grow(heights, row, height);
    const isWider = grow(widths, column, width);
    if (!(isHigher || isWider) || frame.current !== undefined) return;
    frame.current = requestAnimationFrame(() => {
      frame.current = undefined;
      // Unchanged widths keep their identity, so that only rows of another height are drawn again.
      setSizes((held) => ({
        heights: [...heights],
        widths: isSame(held.widths, widths) ? held.widths : [...widths],
      }));
    });
  }, []);

  useEffect(
    () => () => {
      if (frame.current !== undefined) cancelAnimationFrame(frame.current);
      frame.current = undefined;
    },
    [],
  );

  return { ...sizes, onMeasure };
};
