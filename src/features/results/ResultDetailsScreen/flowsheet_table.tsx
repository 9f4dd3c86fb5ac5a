/*
 * Turns one flowsheet into the columns and rows that TableView draws. The sorted dates are the
 * common axis: headers and cells are both mapped from them, so after the leading name cell each
 * value stands under its own date. Cells carry renderers, so DateHeader and Values run when the
 * table draws them.
 */
import { StyleSheet, View } from 'react-native';

import type { FlowsheetTable } from '../../../api/types/results';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import type { TableViewColumn, TableViewRow } from '../../../components/TableView/table_data';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { getDateWithFormatForTableHeader, sortDateDesc } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import { nameCell } from '../name_cell';

/**
 * Each level of the reply may be absent, so NonNullable has to strip that before the next index.
 */
type Observation = NonNullable<
  NonNullable<FlowsheetTable['analyteModel']>[number]['analyteObservations']
>[number];

const LATEST = '(Latest)';

/**
 * A date that cannot be formatted is shown as it came. UTC keeps the calendar day: midnight UTC on
 * 2024-01-02 is still 1 January in zones behind it.
 */
const DateHeader = ({ date, isLatest }: { date: string; isLatest: boolean }) => (
  <View style={styles.header}>
    <CustomLabel
      type={LabelTypes.BODY_SMALL_SEMIBOLD}
      text={getDateWithFormatForTableHeader(date, 'UTC') || date}
    />
    {isLatest && <CustomLabel type={LabelTypes.CAPTION} text={LATEST} />}
  </View>
);

/**
 * An absent value becomes '' and leaves an empty label without its unit, so later values keep
 * their position. A measured 0 is not '' and shows as "0 mg/dL"; a test for truthiness would drop
 * it.
 */
const Values = ({ values = [] }: { values?: Observation['observationValues'] }) => (
  <View style={styles.values}>
    {values.map(({ resultValue = '', isAbnormal, unitText }, index) => (
      <CustomLabel key={index} type={LabelTypes.BODY_SMALL}>
        {resultValue !== '' ? (
          <>
            <CustomLabel
              type={isAbnormal ? LabelTypes.BODY_SMALL_SEMIBOLD : LabelTypes.BODY_SMALL}
              style={isAbnormal && styles.abnormal}
              text={String(resultValue)}
            />
            {unitText && ` ${unitText}`}
          </>
        ) : null}
      </CustomLabel>
    ))}
  </View>
);

/** In a list an unknown name or date is an empty text or null, in a record it is absent. */
const isSame = (one?: string | null, other?: string | null) => (one || '') === (other || '');

/** Each analyte against each date on which it was measured, the newest first. */
export const getFlowsheetTable = ({
  dateList = [],
  analyteList = [],
  analyteModel = [],
}: FlowsheetTable): { columns: TableViewColumn[]; rows: TableViewRow[] } => {
  // The copy protects the reply's own list from being reordered. Index 0 is then the newest date,
  // which the header relies on for its mark.
  const dates = sortDateDesc([...dateList]);
  return {
    columns: [
      { ...nameCell(LabelConstants.TABLE_COLUMNS.ANALYTE, true), isColumnFixed: true },
      ...dates.map((date, index) => ({
        extraData: index === 0 ? { style: styles.latest } : undefined,
        renderer: () => <DateHeader date={date} isLatest={index === 0} />,
      })),
    ],
    rows: analyteList.map((analyte, row) => {
      // Two may have one name: the first row of it takes the first ones, the second row the second.
      const nth = analyteList.slice(0, row).filter((name) => isSame(name, analyte)).length;
      // With the names HDL, LDL, HDL the third row has nth 1 and takes the second HDL model. If
      // there are fewer models than names, the result is undefined and the row's cells stay blank.
      const observations = analyteModel.filter(({ analyteName }) => isSame(analyteName, analyte))[nth]
        ?.analyteObservations;
      // A date without an observation still gets a cell, an empty one, or the later values would
      // slide under the wrong header.
      return [
        nameCell(analyte),
        ...dates.map((date) => ({
          renderer: () => (
            <Values values={observations?.find((one) => isSame(one.date, date))?.observationValues} />
          ),
        })),
      ];
    }),
  };
};

const styles = StyleSheet.create({
  header: { width: moderateScale(100), gap: moderateScale(4) },
  latest: { backgroundColor: Colors.corviaPurple10 },
  values: { width: moderateScale(90) },
  abnormal: { color: Colors.corviaOrchid100 },
});
