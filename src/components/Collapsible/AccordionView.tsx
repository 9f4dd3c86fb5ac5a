/*
 * Draws an accordion around a header of the caller's choice, with the caret on either side.
 * useOpenState turns isExpanded and onHeaderPress into the open state and the toggle that a press
 * on the header runs; Collapsible works through the same hook and frame. The content is mounted
 * only while open, so state held inside it is lost on closing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { Touchable } from '../Touchable/Touchable';
import { AccordianAnchorDirection, type AnchorDirection } from './AccordianTitleBar';
import { Caret } from './Caret';
import { frame } from './frame';
import { useOpenState } from './use_open_state';

interface AccordionViewProps {
  headerContent?: ReactNode;
  expandedViewContent?: ReactNode;
  isExpanded?: boolean;
  /**
   * Told the state after the press: true when it opens.
   */
  onHeaderPress: (isOpen: boolean) => void;
  /**
   * Left by default, whereas AccordianTitleBar puts the caret on the right.
   */
  anchorDirection?: AnchorDirection;
  containerStyle?: StyleProp<ViewStyle>;
}

/** An accordion whose header is the caller's own. */
export const AccordionView = ({
  headerContent,
  expandedViewContent,
  isExpanded,
  onHeaderPress,
  anchorDirection = AccordianAnchorDirection.LEFT,
  containerStyle,
}: AccordionViewProps) => {
  const [isOpen, toggle] = useOpenState(isExpanded, onHeaderPress);
  const isCaretFirst = anchorDirection === AccordianAnchorDirection.LEFT;
  const caret = <Caret isOpen={isOpen} style={isCaretFirst ? styles.caretBefore : styles.caretAfter} />;
  return (
    <View style={[frame.outer, isOpen && frame.raised, containerStyle]}>
      <Touchable accessibilityRole="button" aria-expanded={isOpen} onPress={toggle} style={frame.header}>
        <View style={styles.row}>
          {isCaretFirst && caret}
          <View style={styles.header}>{headerContent}</View>
          {!isCaretFirst && caret}
        </View>
      </Touchable>
      {isOpen && <View style={frame.content}>{expandedViewContent}</View>}
    </View>
  );
};

/**
 * The header takes the width beside the caret, so a caret placed last sits at the right edge.
 */
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', backgroundColor: Colors.corviaMist04 },
  header: { flex: 1 },
  caretBefore: { marginRight: moderateScale(8), marginTop: moderateScale(2) },
  caretAfter: { marginLeft: moderateScale(8), marginTop: moderateScale(2) },
});
