/*
 * Describes the analyte tables as data and turns that into the columns and rows `TableView` draws.
 * Each `Column` says how to read its text from an observation; `getAnalyteTable` crosses a column
 * list with the observations and wraps each text in `cell`. Headings and body cells take their
 * width from the same entry, which keeps them aligned.
 */
import { StyleSheet, View } from 'react-native';

import type { AnalyteObservation } from '../../../api/types/results';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import type { TableViewColumn, TableViewRow } from '../../../components/TableView/table_data';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { startWithCapital } from '../../../foundation/formatting';
import { LabelConstants } from '../../../foundation/labels';
import { isCode } from '../../../foundation/service_codes';

const { TABLE_COLUMNS: HEADERS, NORMAL } = LabelConstants;

/** Abnormal by its state, or by its flag alone. */
export const isAnalyteAbnormal = ({ normalcyState, isAbnormal }: AnalyteObservation): boolean =>
  isAbnormal === true || !isCode(normalcyState, NORMAL, '');

/** "critical-high" becomes "Critical high". */
export const capitalizeAbnormal = (state?: string): string => startWithCapital(state).replaceAll('-', ' ');

interface Column {
  title: string;
  /** Nominal. */
  width: number;
  /**
   * Undefined where the observation lacks the field; the cell is still drawn, so the row keeps its
   * place under the headings.
   */
  text: (observation: AnalyteObservation) => string | undefined;
  /** Stands out where the analyte is abnormal. */
  isMarked?: boolean;
  /**
   * Concerns body cells only, since headings are semibold in any case.
   */
  isBold?: boolean;
  isFixed?: boolean;
}

/**
 * Compares with the empty string rather than testing for truth, so a numeric 0 is shown. A value
 * of 5 with unit "mg" gives "5 mg", without a unit just "5"; with no value the unit is left out
 * too.
 */
const withUnit = ({ value = '', resultUnits }: AnalyteObservation) =>
  value === '' ? '' : [String(value), resultUnits?.value].filter(Boolean).join(' ');

/**
 * Shared by both lists below, which add their own width.
 */
const name = { title: HEADERS.ANALYTE, text: ({ display }: AnalyteObservation) => display, isBold: true };
const alert = {
  title: HEADERS.ALERT,
  text: ({ normalcyState }: AnalyteObservation) => capitalizeAbnormal(normalcyState),
  isMarked: true,
};

export const shortColumns: readonly Column[] = [
  { ...name, width: 100 },
  { title: HEADERS.VALUE, width: 90, text: withUnit, isMarked: true },
  { ...alert, width: 90 },
];

/**
 * Value and unit stand in separate columns here, unlike in the short table. The widths add up to
 * 680 before scaling, and the name column is marked as fixed. Of the notes, only the first comment
 * is shown.
 */
export const allColumns: readonly Column[] = [
  { ...name, width: 100, isFixed: true },
  { title: HEADERS.VALUE, width: 80, text: ({ value = '' }) => String(value), isMarked: true },
  { title: HEADERS.RANGE, width: 80, text: ({ referenceRange }) => referenceRange },
  { title: HEADERS.UNITS, width: 80, text: ({ resultUnits }) => resultUnits?.value },
  { ...alert, width: 80 },
  { title: HEADERS.STATUS, width: 80, text: ({ resultStatus }) => resultStatus?.value },
  { title: HEADERS.NOTES, width: 180, text: ({ eventNotes }) => eventNotes?.[0]?.comment },
];

/**
 * Marking implies semibold and adds the colour; bold alone changes only the weight.
 */
const cell = (text: string | undefined, width: number, isBold = false, isMarked = false) => (
  <View style={{ width: moderateScale(width) }}>
    <CustomLabel
      type={isBold || isMarked ? LabelTypes.BODY_SMALL_SEMIBOLD : LabelTypes.BODY_SMALL}
      style={isMarked && styles.marked}
      text={text}
    />
  </View>
);

/** Columns and rows as the table takes them. */
export const getAnalyteTable = (
  columns: readonly Column[],
  observations: readonly AnalyteObservation[] = [],
): { columns: TableViewColumn[]; rows: TableViewRow[] } => ({
  columns: columns.map(({ title, width, isFixed }) => ({
    data: { value: title },
    isColumnFixed: isFixed,
    renderer: () => cell(title, width, true),
  })),
  rows: observations.map((observation) =>
    columns.map(({ text, width, isBold, isMarked }) => ({
      data: { value: observation.display },
      // Colour needs both a column that may be marked and an abnormal analyte, so the name stays
      // uncoloured. Note that `data.value` beside it is the analyte's name in every cell of the
      // row, not the text drawn there.
      renderer: () => cell(text(observation), width, isBold, isMarked && isAnalyteAbnormal(observation)),
    })),
  ),
});

const styles = StyleSheet.create({ marked: { color: Colors.corviaOrchid100 } });
