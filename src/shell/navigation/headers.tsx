import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';

import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../components/images/AppImages';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { TestID } from '../../components/theme/test_id';
import { LabelTypes } from '../../components/theme/typography';
import { Touchable } from '../../components/Touchable/Touchable';
import { LabelConstants } from '../../foundation/labels';
import { LocatorIDConstants } from '../../foundation/test_ids';

/** The title of a help page or a letter: its own, even an empty one, or else that of the help center. */
const getWebViewTitle = (params?: { title?: string | null }): string =>
  params?.title ?? LabelConstants.HELP_CENTER;

const BackButton = () => {
  const navigation = useNavigation();
  return (
    <Touchable
      accessibilityRole="button"
      {...TestID(LocatorIDConstants.BACK_BUTTON)}
      onPress={navigation.goBack}
      style={styles.back}
    >
      <AppImages.BackButton width={moderateScale(24)} height={moderateScale(24)} />
    </Touchable>
  );
};

const withBackButton: NativeStackNavigationOptions = {
  headerShown: true,
  headerBackVisible: false,
  headerLeft: ({ canGoBack }) => canGoBack && <BackButton />,
  headerShadowVisible: false,
  headerStyle: { backgroundColor: Colors.corviaMist04 },
};

const titled = (text: string, testId = text): NativeStackNavigationOptions => ({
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
  // Unless given one, the browser loads the library's own header, only to leave it out.
  none: () => ({ headerShown: false, header: () => null }),
  /** Only the back button, over the top of the screen. */
  back: () => ({ ...withBackButton, headerTransparent: true, headerStyle: undefined, headerTitle: '' }),
  page: (params) => titled(getWebViewTitle(params)),
  configuration: () => ({
    ...titled(LabelConstants.CONFIGURE_SCREEN, LocatorIDConstants.CONFIGURE_SCREEN),
    headerTransparent: true,
    headerStyle: undefined,
  }),
  applicationInformation: () =>
    titled(LabelConstants.APPLICATION_INFORMATION, LocatorIDConstants.APPLICATION_INFORMATION),
} satisfies Record<string, (params?: { title?: string }) => NativeStackNavigationOptions>;

export type HeaderKind = keyof typeof headers;

const styles = StyleSheet.create({
  back: { marginHorizontal: moderateScale(8) },
  title: { lineHeight: moderateScale(24) },
});
