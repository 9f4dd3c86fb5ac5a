/*
 * Draws one tab of the bar, a picture above its name, and reports presses with the tab itself.
 */
import { memo } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { pressOnSpace } from '../../components/press_on_space';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';
import type { MainTab } from './tabs';

interface TabButtonProps {
  tab: MainTab;
  isSelected: boolean;
  /**
   * Takes the tab as an argument, so the bar can hand the same function to all its buttons.
   */
  onPress: (tab: MainTab) => void;
}

/**
 * `memo` skips a button whose props are unchanged: on a change of tab, only the one left and the
 * one entered are drawn again.
 */
export const TabButton = memo(({ tab, isSelected, onPress }: TabButtonProps) => {
  // The capital letter matters: JSX would take a lowercase name for a built-in element.
  const Picture = isSelected ? tab.SelectedPicture : tab.Picture;
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={isSelected}
      accessibilityLabel={tab.name}
      testID={tab.name}
      onPress={() => onPress(tab)}
      {...pressOnSpace}
      style={styles.button}
    >
      <Picture width={moderateScale(24)} height={moderateScale(24)} />
      <CustomLabel
        type={LabelTypes.BODY_SMALL_SEMIBOLD}
        style={{ color: isSelected ? 'black' : 'gray' }}
        text={tab.name}
      />
    </TouchableOpacity>
  );
});
TabButton.displayName = 'TabButton';

/**
 * Equal flex gives every button the same share of the bar.
 */
const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
