/*
 * Draws one result as a row that can be pressed: its name, then status, date and category on one
 * line, then the provider's note. Status and date each bring the dot that follows them, so leaving
 * one out leaves no stray dot, and the category closes the line.
 */
import { StyleSheet, View } from 'react-native';

import type { ChartResultItem } from '../../../api/types/results';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { getDateWithFormat } from '../../../foundation/dates';
import { capitalize } from '../../../foundation/formatting';
import { UnicodeConstants } from '../../../foundation/labels';
import { ResultCategoryBadge } from '../../document_parts/header/ResultCategoryBadge';
import { ChartRow, RowLine } from '../../patient/ChartRow/ChartRow';

interface ResultRowProps {
  result: ChartResultItem;
  onPress: () => void;
}

const Dot = () => <CustomLabel type={LabelTypes.BODY_SMALL} text={UnicodeConstants.BULLET_POINT} />;

export const ResultRow = ({ result, onPress }: ResultRowProps) => {
  const { displayName, observationDateTime, createdDate, timeZone, resultCategory, providerNote } = result;
  const status = capitalize(result.status);
  // The observed date goes before the created one, as in the list's sorting, and is shown in the
  // result's own time zone.
  const date = getDateWithFormat(observationDateTime || createdDate, timeZone);
  return (
    <ChartRow title={displayName} onPress={onPress}>
      <View style={styles.line}>
        {status ? (
          <>
            <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} text={status} testId={status} />
            <Dot />
          </>
        ) : null}
        {date ? (
          <>
            <CustomLabel type={LabelTypes.BODY_SMALL} text={date} testId={date} />
            <Dot />
          </>
        ) : null}
        <ResultCategoryBadge category={resultCategory} />
      </View>
      <RowLine text={providerNote} />
    </ChartRow>
  );
};

/**
 * Wrapping moves the badge to a second line when a long status and date fill the first.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: moderateScale(6) },
});
