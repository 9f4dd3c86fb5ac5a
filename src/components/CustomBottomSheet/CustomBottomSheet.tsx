/*
 * Slides a panel up from the bottom edge of a dimmed area, and asks to be closed on a tap above it
 * or on the back button. The panel is laid out just below the visible area; its measured height
 * becomes the target of a spring, which lifts it by that amount. Closing is up to the caller, and
 * the panel then goes without an animation of its own.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useBackButton } from '../hooks/use_back_button';
import { useHeight } from '../hooks/use_height';
import { useLayer } from '../hooks/use_layer';
import { useNativeDriver } from '../theme/motion';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';

export interface CustomBottomSheetProps {
  /** The height of the caller's view that the sheet covers, from its top. */
  parentViewHeight: number;
  /** Called when the user asks to close the sheet; the caller then stops showing it. */
  dismiss: () => void;
  header?: ReactNode;
  content?: ReactNode;
  footer?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** With this mass and stiffness the damping is critical: the sheet never lifts off the bottom edge. */
const SPRING = { damping: 50, mass: 1, stiffness: 600, useNativeDriver };

export const CustomBottomSheet = ({
  parentViewHeight,
  dismiss,
  header,
  content,
  footer,
  containerStyle,
}: CustomBottomSheetProps) => {
  const { height: sheetHeight, onLayout } = useHeight();
  const [tapAreaHeight, setTapAreaHeight] = useState(0);
  // Made in a state initialiser, so one value lives through all renders; a new one each time would
  // lose the sheet's position.
  const [offset] = useState(() => new Animated.Value(0));
  const layer = useLayer();

  useBackButton(dismiss);
  // The sheet's top lies at `parentViewHeight`, so a negative offset raises it: 300 high in a
  // parent of 800, it moves to -300 and fills 500 to 800. When its content changes height, the
  // effect runs again and heads for the new target.
  useEffect(() => {
    Animated.spring(offset, { toValue: -sheetHeight, ...SPRING }).start();
  }, [offset, sheetHeight]);

  return (
    <View
      ref={layer}
      role="dialog"
      tabIndex={-1}
      style={[styles.dim, { height: parentViewHeight }, containerStyle]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={() => dismiss()}
        onLayout={() => setTapAreaHeight(parentViewHeight - sheetHeight)}
        style={{ height: tapAreaHeight }}
      />
      <Animated.View
        onLayout={onLayout}
        style={[styles.sheet, { top: parentViewHeight, transform: [{ translateY: offset }] }]}
      >
        {header}
        {content}
        {footer}
      </Animated.View>
    </View>
  );
};

/**
 * `overflow` hides the sheet as long as it stands below the bottom edge. The zero outline keeps a
 * browser from drawing a focus ring around the whole dimmed area.
 */
const styles = StyleSheet.create({
  dim: {
    position: 'absolute',
    width: '100%',
    overflow: 'hidden',
    backgroundColor: Colors.corviaGray01,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  sheet: {
    position: 'absolute',
    width: '100%',
    backgroundColor: Colors.corviaMist04,
    borderTopLeftRadius: moderateScale(16),
    borderTopRightRadius: moderateScale(16),
  },
});
