import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { KitIcons } from '../images/KitIcons';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';

/** The strip under a drawer. Without `onToggle` it holds a plain handle, with it a toggle icon. */
export const PullTab = ({ isOpen, onToggle }: { isOpen: boolean; onToggle?: () => void }) => {
  const Icon = isOpen ? KitIcons.BannerIconUp : KitIcons.BannerIconDown;
  return (
    <View style={[styles.strip, isOpen && styles.stripOpen]}>
      {onToggle ? (
        <TouchableOpacity accessible={false} focusable={false} onPress={onToggle} style={styles.icon}>
          <Icon width={moderateScale(44)} height={moderateScale(24)} />
        </TouchableOpacity>
      ) : (
        <View style={styles.handle} />
      )}
    </View>
  );
};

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
  handle: {
    width: moderateScale(40),
    height: moderateScale(4),
    borderRadius: moderateScale(4),
    backgroundColor: Colors.corviaMist01,
  },
  icon: { width: moderateScale(44), height: moderateScale(24) },
});
