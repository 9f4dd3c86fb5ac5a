import { useState } from 'react';
import type { LayoutChangeEvent, NativeSyntheticEvent, NativeScrollEvent } from 'react-native';

import type { Pane } from './table_data';

/** Drawn until their widths are known: more than a phone shows at once. */
const FIRST_COLUMNS = 8;
/** Platforms round widths, which adds up over the columns. */
const TOLERANCE = 8;

/**
 * The columns that are drawn: those in view and the next ones on either side. A flowsheet has one for each visit of
 * many years. Those never drawn count as wide as the first.
 */
export const useColumnsInView = ({ columns, firstColumn }: Pane, widths: readonly number[]) => {
  const [viewWidth, setViewWidth] = useState(0);
  /** How many times its own width the view has been scrolled. */
  const [page, setPage] = useState(0);
  const [isAtEnd, setAtEnd] = useState(false);

  let [start, end, before, total] = [0, 0, 0, 0];
  columns.forEach((_, column) => {
    if (total < (page + 3) * viewWidth) end = column + 1;
    total += widths[firstColumn + column] ?? widths[firstColumn] ?? 0;
    if (total < (page - 1) * viewWidth) [start, before] = [column + 1, total];
  });

  return {
    start,
    end: Math.max(end, FIRST_COLUMNS),
    before,
    total,
    hasMore: total > viewWidth + TOLERANCE && !isAtEnd,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setViewWidth(nativeEvent.layout.width),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      setPage(Math.floor(contentOffset.x / layoutMeasurement.width));
      setAtEnd(contentOffset.x + layoutMeasurement.width >= contentSize.width - TOLERANCE);
    },
  };
};
