import { memo } from 'react';
import { StyleSheet, Text, View, type LayoutRectangle, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { defaultText } from '../theme/typography';
import type { TableViewCell, TableViewColumn } from './table_data';

interface TableRowProps {
  cells: readonly TableViewCell[];
  columns: readonly TableViewColumn[];
  /** 0 is the header row. */
  row: number;
  firstColumn: number;
  height?: number;
  widths: readonly number[];
  /** Until all rows above are measured, this one may stand beside another row of the other pane. */
  isPlaced: boolean;
  onMeasure: (row: number, column: number, layout: LayoutRectangle) => void;
}

const DEFAULT_WIDTH = 50;

const styleOf = (extraData: unknown) =>
  (extraData as { style?: StyleProp<ViewStyle> } | null | undefined)?.style;

const CellContent = memo(({ cell }: { cell: TableViewCell }) =>
  cell.renderer ? (
    cell.renderer(cell.extraData)
  ) : (
    <Text allowFontScaling={false} style={styles.text}>
      {cell.data?.value}
    </Text>
  ),
);
CellContent.displayName = 'CellContent';

/**
 * One pane's part of a row. The row's own height is exact, so both panes agree to the last fraction; its cells may
 * outgrow it, which is how a later growth is noticed.
 */
export const TableRow = memo(
  ({ cells, columns, row, firstColumn, height, widths, isPlaced, onMeasure }: TableRowProps) => (
    <View style={[styles.row, height ? { height } : undefined, !isPlaced && styles.hidden]}>
      {cells.map((cell, index) => {
        const column = firstColumn + index;
        const width = cell.renderer
          ? { minWidth: widths[column] }
          : { width: columns[index]?.width || DEFAULT_WIDTH };
        return (
          <View
            key={column}
            onLayout={({ nativeEvent }) => onMeasure(row, column, nativeEvent.layout)}
            style={[
              styles.cell,
              row === 0 && styles.headerCell,
              { minHeight: height },
              width,
              styleOf(cell.extraData),
            ]}
          >
            <CellContent cell={cell} />
          </View>
        );
      })}
    </View>
  ),
);
TableRow.displayName = 'TableRow';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  hidden: { opacity: 0 },
  cell: {
    paddingHorizontal: moderateScale(4),
    paddingVertical: moderateScale(8),
    borderWidth: 1,
    borderColor: Colors.corviaMist01,
    backgroundColor: 'white',
  },
  headerCell: { borderTopWidth: 2, borderBottomWidth: 2, backgroundColor: Colors.corviaMist03 },
  text: { ...defaultText, color: Colors.corviaCarbon01 },
});
