import { useDeferredValue, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { cutPane, splitPanes, type Pane, type TableViewColumn, type TableViewRow } from './table_data';
import { TableRow } from './TableRow';
import { useCellSizes } from './use_cell_sizes';
import { useColumnsInView } from './use_columns_in_view';

export interface TableViewProps {
  columns: readonly TableViewColumn[];
  rows: readonly TableViewRow[];
}

/** Rows drawn at once; the rest of a long table follows without holding up the first picture. */
const FIRST_ROWS = 30;

/**
 * A grid whose fixed columns stay at the left. It shows the data of its first drawing: where another patient's or
 * document's table may take its place, the host gives it a `key` made of that id.
 */
export const TableView = ({ columns, rows }: TableViewProps) => {
  const [{ left, right }] = useState(() => splitPanes(columns, rows));
  const rowCount = useDeferredValue(right.rows.length, FIRST_ROWS);
  const { heights, widths, onMeasure } = useCellSizes();
  const { start, end, before, total, hasMore, ...follower } = useColumnsInView(right, widths);
  const shown = useMemo(() => cutPane(right, start, end), [right, start, end]);

  const firstUnmeasured = Array.from(heights).findIndex((height) => !height);
  const placedRows = firstUnmeasured < 0 ? heights.length : firstUnmeasured;

  // The left body has no scroll position of its own that could drift: it is drawn where the right one stands.
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));
  const follow = useAnimatedStyle(() => ({ transform: [{ translateY: -offset.get() }] }));

  const rowOf = (pane: Pane, cells: TableViewRow, row: number) => (
    <TableRow
      key={row}
      cells={cells}
      columns={pane.columns}
      row={row}
      firstColumn={pane.firstColumn}
      height={heights[row]}
      widths={widths}
      isPlaced={row < placedRows}
      onMeasure={onMeasure}
    />
  );
  const bodyOf = (pane: Pane) =>
    pane.rows.slice(0, rowCount).map((cells, index) => rowOf(pane, cells, index + 1));

  return (
    <View style={styles.table}>
      <View style={styles.left}>
        {rowOf(left, left.columns, 0)}
        <View style={[styles.body, styles.clip]}>
          <Animated.View style={follow}>{bodyOf(left)}</Animated.View>
        </View>
      </View>
      <ScrollView
        horizontal
        bounces={false}
        overScrollMode="never"
        scrollEventThrottle={16}
        {...follower}
        style={styles.right}
      >
        <View style={[styles.rightContent, { paddingLeft: before, minWidth: total }]}>
          {rowOf(shown, shown.columns, 0)}
          <Animated.ScrollView
            nestedScrollEnabled
            bounces={false}
            overScrollMode="never" // its stretching would shift the rows against the left ones
            scrollEventThrottle={16}
            onScroll={onScroll}
            style={styles.body}
          >
            {bodyOf(shown)}
          </Animated.ScrollView>
        </View>
      </ScrollView>
      {hasMore && <View pointerEvents="none" style={styles.more} />}
    </View>
  );
};

const styles = StyleSheet.create({
  table: { flexDirection: 'row', flexShrink: 1 },
  left: {
    backgroundColor: 'white',
    borderLeftWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.corviaMist01,
  },
  right: { flex: 1, backgroundColor: 'white' },
  rightContent: { borderRightWidth: 1, borderBottomWidth: 1, borderColor: Colors.corviaMist01 },
  /** A shade at the edge beyond which there are more columns. */
  more: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: moderateScale(16),
    boxShadow: `inset ${moderateScale(-12)}px 0 ${moderateScale(12)}px ${moderateScale(-12)}px ${Colors.corviaCarbon03}`,
  },
  body: { flexGrow: 0, flexShrink: 1, marginTop: -1 },
  clip: { overflow: 'hidden' },
});
