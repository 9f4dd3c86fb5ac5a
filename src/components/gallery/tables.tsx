/*
 * Fills a table with five columns and 300 rows, all built once while the module loads. Headings
 * and body cells come from the same helper and differ only in their text.
 */
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../CustomLabel/CustomLabel';
import type { TableViewCell, TableViewColumn } from '../TableView/table_data';
import { TableView } from '../TableView/TableView';
import { LabelTypes } from '../theme/typography';

/**
 * Reads styles, which is declared further down; that works because it is called only when a cell
 * is drawn.
 */
const renderer = (text: string) => (
  <CustomLabel type={LabelTypes.BODY_SMALL} text={text} style={styles.cell} />
);
const cell = (text: string): TableViewCell => ({ data: { value: text }, extraData: text, renderer });

/**
 * Only the first column, Analyte, is fixed.
 */
const columns: TableViewColumn[] = ['Analyte', 'Value', 'Range', 'Units', 'Notes'].map((title, index) => ({
  ...cell(title),
  isColumnFixed: index === 0,
}));
/**
 * Long names fall on rows 3, 10, 17 and long notes on rows 2, 7, 12, 17, so row 17 is the first to
 * have both.
 */
const rows = Array.from({ length: 300 }, (_, index) => [
  cell(index % 7 === 3 ? `Analyte ${index} with a name of several lines` : `Analyte ${index}`),
  cell(String(index)),
  cell('10 - 20'),
  cell('mg/dL'),
  cell(index % 5 === 2 ? `Note ${index}: the specimen was taken again in the afternoon` : ''),
]);

/** Hundreds of rows, some of them higher in one pane than in the other. */
const Table = () => (
  <View style={styles.frame}>
    <TableView columns={columns} rows={rows} />
  </View>
);

const styles = StyleSheet.create({ frame: { height: 360 }, cell: { width: 110 } });

export const tables = [{ title: 'Table', Demo: Table }];
