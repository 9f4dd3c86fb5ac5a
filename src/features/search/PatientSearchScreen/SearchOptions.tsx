/*
 * Draws a heading and one button for each option it is given, and reports a pressed option through
 * onSelect. It keeps no state of its own: the caller owns the list and the selection, so a press
 * moves the highlight only once the caller passes a new `selected`.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { CustomButton } from '../../../components/CustomButton/CustomButton';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { underField } from '../../../components/under_field';
import { LabelConstants } from '../../../foundation/labels';
import type { SearchOption } from './search_options';

interface SearchOptionsProps {
  /**
   * Each label serves as React key and test id as well as title, so no two options of one list may
   * share a label.
   */
  options: readonly SearchOption[];
  /**
   * Compared by identity, so it must be the very object found in `options`; an equal copy
   * highlights nothing, just as undefined does.
   */
  selected?: SearchOption;
  onSelect: (option: SearchOption) => void;
}

/** Lets the user say what the typed text is. */
export const SearchOptions = ({ options, selected, onSelect }: SearchOptionsProps) => (
  <ScrollView {...underField} contentContainerStyle={styles.list}>
    <CustomLabel
      accessibilityRole="header"
      type={LabelTypes.HEADER4_SEMIBOLD}
      style={styles.heading}
      text={LabelConstants.SEARCH_BY}
      testId={LabelConstants.SEARCH_BY}
    />
    {options.map((option) => (
      <CustomButton
        key={option.label}
        colorScheme={option === selected ? 'primary' : 'secondary'}
        size="large"
        title={option.label}
        testId={option.label}
        onSubmit={() => onSelect(option)}
        style={[styles.option, option === selected && styles.selected]}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { alignItems: 'center', gap: moderateScale(20), paddingVertical: moderateScale(16) },
  heading: { color: Colors.corviaCarbon02 },
  option: { width: '70%' },
  selected: { backgroundColor: Colors.corviaPurple10, borderColor: Colors.corviaPurple85 },
});
