/*
 * Draws an on/off switch from plain views: a track that can be pressed and a thumb inside it. It
 * is controlled, so a press only reports to the caller, and the thumb moves once a new value comes
 * back. The move is a change of alignment within the track, with no animation. Shared styles give
 * colours and outline, and one of two size sheets gives the measures.
 */
import { StyleSheet, View, type StyleProp, type TouchableOpacityProps, type ViewStyle } from 'react-native';

import { KitIcons } from '../images/KitIcons';
import { pressOnSpace } from '../press_on_space';
import { LocatorIDConstants } from '../theme/kit_labels';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import { Touchable } from '../Touchable/Touchable';

export const CustomSwitchSizes = { LARGE: 'Large', SMALL: 'Small' } as const;

export interface CustomSwitchProps {
  /**
   * Without a caller that updates this, the switch stays where it is after a press.
   */
  value?: boolean;
  /** Gets the press, not the new value: the caller flips its own. */
  onValueChange?: TouchableOpacityProps['onPress'];
  size?: (typeof CustomSwitchSizes)[keyof typeof CustomSwitchSizes];
  customTrackStyle?: StyleProp<ViewStyle>;
  customThumbStyle?: StyleProp<ViewStyle>;
  /** What a screen reader says where "Switch" is not enough. */
  accessibilityLabel?: string;
}

/**
 * The rest props come after the default label, so a given accessibilityLabel replaces "Switch".
 * The press handler and the style come after them. The custom styles stand last in their lists and
 * win over size and state.
 */
export const CustomSwitch = ({
  value = false,
  onValueChange,
  size,
  customTrackStyle,
  customThumbStyle,
  ...rest
}: CustomSwitchProps) => {
  // Whatever is not "Large", undefined included, gives the small switch.
  const look = size === CustomSwitchSizes.LARGE ? large : small;
  return (
    <View style={styles.row}>
      <Touchable
        accessibilityRole="switch"
        accessibilityLabel={LocatorIDConstants.SWITCH}
        aria-checked={value}
        aria-selected={value}
        {...pressOnSpace}
        {...TestID(LocatorIDConstants.SWITCH)}
        {...rest}
        onPress={onValueChange}
        style={[styles.track, look.track, value && styles.trackOn, customTrackStyle]}
      >
        <View style={[styles.thumb, look.thumb, value ? look.thumbOn : look.thumbOff, customThumbStyle]}>
          {value && <KitIcons.TinyCheckBlack />}
        </View>
      </Touchable>
    </View>
  );
};

/**
 * A border takes its width from the inside of the box, so the thumb's margins are reduced by it to
 * keep the intended distance from the track's outer edge. It must be defined above the style
 * sheets, which read it as the module loads.
 */
const OUTLINE = moderateScale(1);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  track: {
    flexDirection: 'row',
    justifyContent: 'flex-start',
    backgroundColor: Colors.corviaMist01,
    borderColor: Colors.corviaCarbon02,
    borderWidth: OUTLINE,
    borderRadius: moderateScale(12),
  },
  trackOn: {
    justifyContent: 'flex-end',
    backgroundColor: Colors.corviaCarbon01,
    borderColor: Colors.corviaCarbon01,
  },
  thumb: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.corviaMist04,
    borderColor: Colors.corviaCarbon02,
    borderWidth: OUTLINE,
    borderRadius: moderateScale(10),
    elevation: 1,
  },
});

/**
 * At a scale of 1 the track is 24 high and 22 inside its borders. The thumb of 20 with a margin of
 * 2 - 1 = 1 above and below fills exactly that.
 */
const large = StyleSheet.create({
  track: { width: moderateScale(44), height: moderateScale(24) },
  thumb: { width: moderateScale(20), height: moderateScale(20), marginVertical: moderateScale(2) - OUTLINE },
  thumbOff: { marginLeft: moderateScale(2) - OUTLINE },
  thumbOn: { marginRight: moderateScale(2) - OUTLINE },
});

/**
 * The same sum at a scale of 1: 16 - 2 = 14 inside, and 13.33 + 2 × 0.33 = 13.99 for the thumb
 * with its margins.
 */
const small = StyleSheet.create({
  track: { width: moderateScale(30), height: moderateScale(16) },
  thumb: {
    width: moderateScale(13.64),
    height: moderateScale(13.33),
    marginVertical: moderateScale(1.33) - OUTLINE,
  },
  thumbOff: { marginLeft: moderateScale(1.36) - OUTLINE },
  thumbOn: { marginRight: moderateScale(1.36) - OUTLINE },
});
