/*
 * Lays out the practice choice: logo, info bar, title and then either a spinner or the rows with
 * an optional message beneath. It decides nothing about signing in; a pressed row hands its
 * practice to `onPress`. The name and the mark of a row are worked out from the practice and the
 * last one used, and spacing depends on whether the screen is tall.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CustomActivityIndicator } from '../../components/CustomActivityIndicator/CustomActivityIndicator';
import { CustomInfoBar } from '../../components/CustomInfoBar/CustomInfoBar';
import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';
import { LabelConstants } from '../../foundation/labels';
import { LocatorIDConstants } from '../../foundation/test_ids';
import { useAppSelector } from '../../session/dispatch';
import { LoginRow } from '../LoginButton/LoginRow';
import { Logo, useIsTall } from '../SignInPage/SignInPage';
import { getDisplayName, getLoginButtonVariant, type PracticeListEntry } from './practice_list';

interface PracticeListProps {
  /**
   * Rows are keyed by position, so two practices with the same name don't clash. The rows hold no
   * state, so a changed order just redraws them.
   */
  practices: readonly PracticeListEntry[];
  /**
   * Used for choosing the mark of a row; may be missing.
   */
  lastPractice?: string;
  /** The practices are being fetched, or the user is being signed in to one. */
  isLoading: boolean;
  /**
   * The rows are memoised, so a handler that changes on each render of the parent would redraw
   * them all.
   */
  onPress: (practice: PracticeListEntry) => void;
}

export const PracticeList = ({ practices, lastPractice, isLoading, onPress }: PracticeListProps) => {
  // Follows changes of the window size. At a height of 800 the spinner's top margin is 200, and
  // the list is at least 272 high on a tall screen and 256 on others.
  const { height } = useWindowDimensions();
  // Comes from the store and not from the props; an empty or missing message draws no label.
  const userMessage = useAppSelector((state) => state.enterpriseData.userMessage);
  const isTall = useIsTall();
  // Tells the two meanings of `isLoading` apart: with rows already known a sign-in is running,
  // without them the list is being fetched. Three practices while loading give the log-in title,
  // none give the select title.
  const isSigningIn = isLoading && practices.length > 0;

  return (
    <>
      <Logo />
      <CustomInfoBar customStyle={styles.infoBar} />
      <CustomLabel
        type={LabelTypes.LARGE_TITLE2_SERIF}
        style={[styles.title, isTall && styles.tallTitle]}
        text={isSigningIn ? LabelConstants.LOG_IN_PRACTICE_LABEL : LabelConstants.SELECT_PRACTICE}
        testId={LocatorIDConstants.SELECT_YOUR_PRACTICE}
      />
      {isLoading ? (
        <CustomActivityIndicator style={[styles.loader, { marginTop: height / 4 }]} />
      ) : (
        <>
          <View
            style={[styles.list, isTall && styles.tallList, { minHeight: height * (isTall ? 0.34 : 0.32) }]}
          >
            {practices.map((practice, index) => (
              <LoginRow
                key={index}
                name={getDisplayName(practice)}
                variant={getLoginButtonVariant(practice, lastPractice)}
                item={practice}
                onPress={onPress}
              />
            ))}
          </View>
          {userMessage ? (
            <CustomLabel
              type={LabelTypes.CAPTION}
              style={[styles.message, isTall && styles.tallMessage]}
              text={userMessage}
              testId={userMessage}
            />
          ) : null}
        </>
      )}
    </>
  );
};

/**
 * The tall styles come later in the style arrays and so replace the margin of the basic ones: the
 * title's 20 becomes 38, before scaling.
 */
const styles = StyleSheet.create({
  infoBar: { marginTop: moderateScale(28) },
  title: { marginTop: moderateScale(20), textAlign: 'center' },
  tallTitle: { marginTop: moderateScale(38) },
  loader: { flex: 0 },
  list: { gap: moderateScale(12), width: '100%', marginTop: moderateScale(16) },
  tallList: { marginTop: moderateScale(38) },
  message: { marginTop: moderateScale(15), marginHorizontal: moderateScale(16), textAlign: 'center' },
  tallMessage: { marginTop: moderateScale(20) },
});
