import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { isInternalProductionUser } from '../foundation/environment';
import { moderateScale } from './theme/scaling';

/** The tab bar's own styles, which screens put on it when they hide and show it. */
export const stylesCommon = StyleSheet.create({
  tabBarStyle: {
    backgroundColor: '#ffffff',
    height: moderateScale(50),
    paddingTop: moderateScale(6),
    paddingBottom: moderateScale(6),
  },
  // Without `display`, its buttons would still take touches at the end of the page.
  hiddenTabBarStyle: { opacity: 0, height: 0, display: 'none' },
  internalProdUserBackgroundStyle: { backgroundColor: '#ff0000' },
});

interface ScreenNavigation {
  getParent(): { setOptions(options: { tabBarStyle: StyleProp<ViewStyle> }): void } | undefined;
}

export const getTabBarStyle = (): StyleProp<ViewStyle> => [
  stylesCommon.tabBarStyle,
  isInternalProductionUser() && stylesCommon.internalProdUserBackgroundStyle,
];

/** For a sheet, which needs the room down to the edge. */
export const hideBottomBar = (navigation: ScreenNavigation): void => {
  navigation.getParent()?.setOptions({ tabBarStyle: stylesCommon.hiddenTabBarStyle });
};

export const showBottomBar = (navigation: ScreenNavigation): void => {
  navigation.getParent()?.setOptions({ tabBarStyle: getTabBarStyle() });
};
