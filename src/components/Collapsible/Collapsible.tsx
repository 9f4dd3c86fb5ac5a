import type { ReactNode } from 'react';
import { TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { LabelConstants, LocatorIDConstants } from '../theme/kit_labels';
import { TestID } from '../theme/test_id';
import { AccordianTitleBar, type AccordianTitleBarProps } from './AccordianTitleBar';
import { frame } from './frame';
import { PullTab } from './PullTab';
import { useOpenState } from './use_open_state';

export interface CollapsibleProps extends AccordianTitleBarProps {
  /** "Accordian", "Drawer" or "Banner"; any other value draws an empty header. */
  variant?: string;
  content?: ReactNode;
  /** The open state at first, and again whenever it changes. */
  isExpanded?: boolean;
  onHeaderPress: (isOpen: boolean) => void;
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A header that opens and closes its content: below the title bar of an accordion, above a pull tab. */
export const Collapsible = ({
  variant,
  content,
  isExpanded,
  onHeaderPress,
  containerStyle,
  contentStyle,
  ...titleBar
}: CollapsibleProps) => {
  const [isOpen, toggle] = useOpenState(isExpanded, onHeaderPress);
  const isAccordian = variant === LabelConstants.ACCORDIAN;
  const hasPullTab = variant === LabelConstants.DRAWER || variant === LabelConstants.BANNER;
  const section = isOpen && <View style={[frame.content, contentStyle]}>{content}</View>;
  return (
    <View style={[frame.outer, isOpen && frame.raised, containerStyle]}>
      {hasPullTab && section}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={isAccordian ? undefined : isOpen ? 'Show less' : 'Show more'}
        aria-expanded={isOpen}
        {...TestID(LocatorIDConstants.COLLAPSIBLE_HEADER)}
        onPress={toggle}
        style={frame.header}
      >
        {isAccordian && <AccordianTitleBar isOpen={isOpen} {...titleBar} />}
        {hasPullTab && <PullTab isOpen={isOpen} hasIcon={variant === LabelConstants.BANNER} />}
      </TouchableOpacity>
      {isAccordian && section}
    </View>
  );
};
