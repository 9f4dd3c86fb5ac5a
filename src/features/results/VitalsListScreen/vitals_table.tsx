/*
 * Builds the columns and rows of the vitals table from the formatted readings. The times become
 * columns after a fixed one for the names, and each vital becomes a row with one cell for each
 * time. Two vitals over three times give four columns and two rows of four cells. Cells are drawn
 * by their renderer, which picks the readings of its own vital and time.
 */
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import type { TableViewColumn, TableViewRow } from '../../../components/TableView/table_data';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { getDateWithFormatForTableHeader, sortDateDesc } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import { nameCell } from '../name_cell';
import { getAnnotation } from '../vitals/annotation';
import { getDisplayValues, type FormattedVitals, type Reading } from '../vitals/readings';
import { ReadingValue } from '../vitals/ReadingValue';

const Values = ({ name, readings }: { name: string; readings: readonly Reading[] }) => (
  <View style={styles.values}>
    {readings.map((reading, index) => {
      // A reading without a value is left out together with its annotation. If none remains, the
      // cell is an empty box.
      if (!getDisplayValues(reading).firstValue) return null;
      const annotation = getAnnotation(name, reading.additionalAttributes);
      return (
        <CustomLabel key={index} type={LabelTypes.BODY_SMALL}>
          <ReadingValue
            reading={reading}
            type={LabelTypes.BODY_SMALL}
            abnormalType={LabelTypes.BODY_SMALL_SEMIBOLD}
            areUnitsMuted
            showsPressureUnit
          />
          {annotation ? (
            <CustomLabel type={LabelTypes.BODY_SMALL} style={styles.muted} text={` ${annotation}`} />
          ) : null}
        </CustomLabel>
      );
    })}
  </View>
);

/** Each vital against each time at which any was taken, the newest first. */
export const getTableData = ({
  groupedVitalsByDate,
  vitalsDictionary,
}: FormattedVitals): { columns: TableViewColumn[]; rows: TableViewRow[] } => {
  // Header and rows both run through this one array, which keeps each cell under its own time.
  const times = sortDateDesc([...groupedVitalsByDate.keys()]);
  return {
    columns: [
      { ...nameCell(LabelConstants.TABLE_COLUMNS.VITALS, true), isColumnFixed: true },
      ...times.map((time) => ({
        renderer: () => (
          <View style={styles.values}>
            <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} text={getDateWithFormatForTableHeader(time)} />
          </View>
        ),
      })),
    ],
    rows: [...vitalsDictionary].map(([vital, readings]) => [
      nameCell(vital),
      ...times.map((time) => ({
        // Times are compared as exact strings, so they must be written as in the keys of
        // groupedVitalsByDate. A reading without a time counts as the empty string. Several
        // readings at one time are stacked in the cell.
        renderer: () => (
          <Values
            name={vital}
            readings={readings.filter(({ eventEndDateTime = '' }) => eventEndDateTime === time)}
          />
        ),
      })),
    ]),
  };
};

/**
 * Header and cells share this width, so the columns line up even where a cell is empty.
 */
const styles = StyleSheet.create({
  values: { width: moderateScale(90), gap: moderateScale(4) },
  muted: { color: Colors.corviaCarbon02 },
});
