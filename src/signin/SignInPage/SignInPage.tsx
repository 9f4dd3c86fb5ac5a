import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { FooterComponent } from '../../components/FooterComponent/FooterComponent';
import { corviaLogo as Mark } from '../../components/images/logos';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { TestID } from '../../components/theme/test_id';
import { LocatorIDConstants } from '../../foundation/test_ids';

/** What a page leaves free at its end, where the footer stands over it. */
const FOOTER_SPACE = moderateScale(130);

/** Whether the window has room for the wide gaps of the screens before sign-in. */
export const useIsTall = (): boolean => useWindowDimensions().height > 700;

export const Logo = () => {
  const isTall = useIsTall();
  return (
    <View style={[styles.logo, isTall && styles.tallLogo]} {...TestID(LocatorIDConstants.TESKEL_LOGO)}>
      <Mark width={moderateScale(40)} height={moderateScale(40)} />
    </View>
  );
};

interface SignInPageProps {
  children: ReactNode;
  /** The open keyboard leaves no room for the footer. */
  isFooterHidden?: boolean;
}

/** The white page of the screens before sign-in, with the support link at its foot. A small window scrolls it. */
export const SignInPage = ({ children, isFooterHidden = false }: SignInPageProps) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    bounces={false}
    style={styles.page}
    contentContainerStyle={[styles.content, !isFooterHidden && styles.contentOverFooter]}
  >
    {children}
    {!isFooterHidden && <FooterComponent />}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.corviaMist04 },
  content: { flexGrow: 1, alignItems: 'center' },
  contentOverFooter: { paddingBottom: FOOTER_SPACE },
  logo: { marginTop: moderateScale(15) },
  tallLogo: { marginTop: moderateScale(50) },
});
