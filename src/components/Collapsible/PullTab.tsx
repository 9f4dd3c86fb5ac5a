import { StyleSheet, View } from 'react-native';

import { KitIcons } from '../images/KitIcons';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';

interface PullTabProps {
  isOpen: boolean;
  /** A toggle icon in place of the plain handle. */
  hasIcon: boolean;
}

/** The strip under a drawer. Around its middle it takes touches, too. */
export const PullTab = ({ isOpen, hasIcon }: PullTabProps) => {
  const Icon = isOpen ? KitIcons.BannerIconUp : KitIcons.BannerIconDown;
  return (
    <View style={[styles.strip, isOpen && styles.stripOpen]}>
      <View collapsable={false} style={[styles.reach, isOpen && styles.reachOpen]} />
      {hasIcon ? (
        <View style={styles.icon}>
          <Icon width={moderateScale(44)} height={TAB_HEIGHT} />
        </View>
      ) : (
        <View style={styles.handle} />
      )}
    </View>
  );
};

/** With the icon, which hangs below the strip. */
export const TAB_HEIGHT = moderateScale(24);

const styles = StyleSheet.create({
  strip: {
    width: '100%',
    height: moderateScale(15),
    alignItems: 'center',
    backgroundColor: Colors.corviaMist04,
    borderBottomWidth: 1,
    borderBottomColor: Colors.corviaCarbon04,
  },
  stripOpen: {
    borderBottomLeftRadius: moderateScale(10),
    borderBottomRightRadius: moderateScale(10),
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: moderateScale(2) },
    shadowOpacity: moderateScale(0.15),
    shadowRadius: moderateScale(4),
    elevation: moderateScale(2),
  },
  reach: { position: 'absolute', alignSelf: 'center', width: 44, height: 44, top: -20 },
  // Above it is the content now.
  reachOpen: { top: 0 },
  icon: { width: moderateScale(44), height: TAB_HEIGHT },
  handle: {
    width: moderateScale(40),
    height: moderateScale(4),
    borderRadius: moderateScale(4),
    backgroundColor: Colors.corviaMist01,
  },
});
