/*
 * Draws one document as a pressable row: its name and first matching string on the left, its date
 * and result category on the right. The parts of both texts that match `searchText` are set in a
 * heavier type. Each part but the name is left out if the document lacks it.
 */
import { StyleSheet, View } from 'react-native';

import type { DocumentSuggestion } from '../../../api/types/documents';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { Touchable } from '../../../components/Touchable/Touchable';
import { unlessMoved } from '../../../components/TouchShield/TouchShield';
import { dateFormatterToMonthDayYear } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import { isCode } from '../../../foundation/service_codes';
import { ResultCategoryBadge } from '../../document_parts/header/ResultCategoryBadge';
import { HighlightedCustomLabel } from './HighlightedCustomLabel';

interface DocumentRowProps {
  document: DocumentSuggestion;
  /**
   * Left out by the list of classes, which has nothing to highlight.
   */
  searchText?: string;
  /** Below a sub-class. */
  isIndented?: boolean;
  /**
   * Wrapped in `unlessMoved`, the counterpart of the list's `useShieldOnMove`, so that a press may
   * be held back when the rows have just shifted.
   */
  onPress: () => void;
}

/**
 * The categories that get a badge; a document with any other code, or none, shows no badge.
 */
const categories = Object.values(LabelConstants.RESULT_CATEGORY);

export const DocumentRow = ({ document, searchText, isIndented, onPress }: DocumentRowProps) => {
  // Of `matchStrings` just the first is shown; an empty or missing list leaves out the second
  // line.
  const { suggestion, matchStrings, chartDate, resultCategory } = document;
  return (
    <Touchable
      accessibilityRole="button"
      onPress={unlessMoved(onPress)}
      style={[styles.row, isIndented && styles.indented]}
    >
      <View style={styles.names}>
        <HighlightedCustomLabel
          text={suggestion}
          searchText={searchText}
          defaultLabelType={LabelTypes.BODY_DEFAULT}
          highLightedLabelType={LabelTypes.BODY_DEFEAULT_SEMIBOLD}
        />
        {Boolean(matchStrings?.[0]) && (
          <HighlightedCustomLabel
            text={matchStrings?.[0]}
            searchText={searchText}
            defaultLabelType={LabelTypes.BODY_SMALL}
            highLightedLabelType={LabelTypes.BODY_SMALL_SEMIBOLD}
            style={styles.muted}
          />
        )}
      </View>
      <View style={styles.facts}>
        {Boolean(chartDate) && (
          <CustomLabel
            type={LabelTypes.CAPTION_SEMIBOLD}
            style={styles.muted}
            text={dateFormatterToMonthDayYear(chartDate)}
          />
        )}
        {isCode(resultCategory, ...categories) && (
          <View>
            <ResultCategoryBadge category={resultCategory} />
          </View>
        )}
      </View>
    </Touchable>
  );
};

/**
 * The names take three parts of the width and the facts one, but at least 80 before scaling, so
 * the date keeps its room beside a long name. The column of facts is drawn even when empty, which
 * keeps the names equally wide in all rows. `paddingLeft` wins over `paddingHorizontal`, so an
 * indented row starts at 28 instead of 16 and still ends at 16.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: moderateScale(8),
    paddingVertical: moderateScale(10),
    paddingHorizontal: moderateScale(16),
  },
  indented: { paddingLeft: moderateScale(28) },
  names: { flex: 3, gap: moderateScale(2) },
  facts: { flex: 1, minWidth: moderateScale(80), alignItems: 'flex-end', gap: moderateScale(4) },
  muted: { color: Colors.corviaCarbon02 },
});
