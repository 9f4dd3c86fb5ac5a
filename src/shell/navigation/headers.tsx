import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';

import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../components/images/AppImages';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';
import { LabelConstants } from '../../foundation/labels';
import { LocatorIDConstants } from '../../foundation/test_ids';

/** The title of a help page or a letter: its own, even an empty one, or else that of the help center. */
export const getWebViewTitle = (params?: { title?: string | null }): string =>
  params?.title ?? LabelConstants.HELP_CENTER;

const BackImage = () => <AppImages.BackButton width={moderateScale(24)} height={moderateScale(24)} />;

const withBackButton: StackNavigationOptions = {
  headerShown: true,
  headerBackImage: BackImage,
  headerBackButtonDisplayMode: 'minimal',
  headerBackTestID: LocatorIDConstants.BACK_BUTTON,
  headerBackAccessibilityLabel: LocatorIDConstants.BACK_BUTTON,
};

const titled = (text: string, testId = text): StackNavigationOptions => ({
  ...withBackButton,
  headerTitle: () => (
    <CustomLabel
      type={LabelTypes.HEADER1_SEMIBOLD}
      numberOfLines={1}
      style={styles.title}
      text={text}
      testId={testId}
    />
  ),
});

/** What a stack draws above a screen. Most screens draw their own header, or none. */
export const headers = {
  none: () => ({ headerShown: false }),
  /** Only the back button, over the top of the screen. */
  back: () => ({ ...withBackButton, headerTransparent: true, headerTitle: '' }),
  page: (params) => titled(getWebViewTitle(params)),
  configuration: () => ({
    ...titled(LabelConstants.CONFIGURE_SCREEN, LocatorIDConstants.CONFIGURE_SCREEN),
    headerTransparent: true,
  }),
  applicationInformation: () =>
    titled(LabelConstants.APPLICATION_INFORMATION, LocatorIDConstants.APPLICATION_INFORMATION),
} satisfies Record<string, (params?: { title?: string }) => StackNavigationOptions>;

export type HeaderKind = keyof typeof headers;

export const headerLook: StackNavigationOptions = {
  headerStatusBarHeight: 0,
  headerShadowVisible: false,
  headerStyle: { backgroundColor: Colors.corviaMist04 },
};

const styles = StyleSheet.create({
  title: { lineHeight: moderateScale(24), marginLeft: moderateScale(-8) },
});
