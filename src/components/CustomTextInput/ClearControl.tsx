import { type StyleProp, type ViewStyle } from 'react-native';

import { KitIcons } from '../images/KitIcons';
import { TestID } from '../theme/test_id';
import { Touchable } from '../Touchable/Touchable';

interface ClearControlProps {
  size: number;
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
  testId?: string;
}

/**
 * In a browser the press itself takes the focus from the field, which may remove this control before the press has
 * ended. Phones know no such event.
 */
const keepsFocus = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() };

export const ClearControl = ({ size, onPress, style, testId }: ClearControlProps) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel="Clear"
    focusable={false} // the tab key leads on to the next field
    {...TestID(testId)}
    {...keepsFocus}
    onPress={() => onPress?.()}
    style={style}
  >
    <KitIcons.deletesmall width={size} height={size} />
  </Touchable>
);
