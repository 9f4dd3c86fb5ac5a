/*
 * Shows a failure with a button to try again, in one of two layouts: one that fills the screen,
 * with title and message, and a compact one for a section, with the message alone. ErrorComponent
 * picks the layout and passes its props on whole, and each layout uses the ones it needs. Missing
 * texts are replaced by general ones, so a caller without details still gets a complete notice.
 * The press is handed to the caller, who must start the new attempt and take this component away.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CustomButton, type CustomButtonProps } from '../CustomButton/CustomButton';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { KitIcons } from '../images/KitIcons';
import { FontFamily, FontSize } from '../theme/fonts';
import { LocatorIDConstants, MessageConstants } from '../theme/kit_labels';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import { LabelTypes } from '../theme/typography';
import { Touchable } from '../Touchable/Touchable';
import { useShieldAfter } from '../TouchShield/TouchShield';

interface ErrorComponentProps {
  /** "section" is a compact row inside a screen; anything else fills the screen. */
  variant?: 'section' | 'screen';
  /** "offline" adds the picture of a pulled plug to the whole screen. */
  type?: string;
  /**
   * Title and message fall back separately, so one may be given without the other. null, undefined
   * and an empty string count the same.
   */
  errorDetails?: { title?: string; message?: string } | null;
  /** Called with the press event. */
  onSubmit?: CustomButtonProps['onSubmit'];
  /** Of the section only. */
  style?: StyleProp<ViewStyle>;
}

/**
 * The picture depends on type alone. The texts still come from errorDetails when offline, so a
 * caller who wants to speak of the connection must say so there. The style prop has no effect in
 * this layout.
 */
const ScreenError = ({ type, errorDetails, onSubmit }: ErrorComponentProps) => (
  <View style={styles.screen}>
    {type === 'offline' && (
      <View style={styles.picture}>
        <KitIcons.ShockedSocket />
      </View>
    )}
    <View style={styles.column}>
      <CustomLabel
        type={LabelTypes.HEADER1_SEMIBOLD}
        style={styles.centred}
        text={errorDetails?.title || MessageConstants.ERROR_TITLE}
        testId=""
      />
      <CustomLabel
        type={LabelTypes.BODY_DEFAULT}
        style={[styles.centred, styles.message]}
        text={errorDetails?.message || MessageConstants.ERROR_MSG}
        testId=""
      />
      <CustomButton
        title={MessageConstants.TRY_AGAIN}
        style={styles.retry}
        fontStyle={styles.retryTitle}
        testId=""
        onSubmit={onSubmit}
      />
    </View>
  </View>
);

/**
 * Leaves out the title and the offline picture, which have no room in a row. The caller's style
 * goes on the outer view, around both the message and the button.
 */
const SectionError = ({ errorDetails, onSubmit, style }: ErrorComponentProps) => {
  // Worked out once because it is both the text and the label's test id, which therefore changes
  // with the message.
  const message = errorDetails?.message || MessageConstants.ERROR_MSG;
  return (
    <View style={style}>
      <View style={styles.row}>
        <View style={styles.mark} {...TestID(LocatorIDConstants.EXCLAMATION_MARK)}>
          <KitIcons.ExclamationMark width="100%" height="100%" />
        </View>
        <CustomLabel
          type={LabelTypes.BODY_SMALL}
          style={styles.sectionMessage}
          text={message}
          testId={message}
        />
      </View>
      <Touchable
        accessibilityRole="button"
        testID={LocatorIDConstants.TRY_AGAIN_BUTTON}
        style={styles.pill}
        onPress={onSubmit}
      >
        <CustomLabel
          type={LabelTypes.BODY_SMALL_SEMIBOLD}
          style={styles.pillTitle}
          text={MessageConstants.TRY_AGAIN}
          testId={LocatorIDConstants.TRY_AGAIN}
        />
      </Touchable>
    </View>
  );
};

/** Tells that data could not be fetched, and offers to try again. */
export const ErrorComponent = (props: ErrorComponentProps) => {
  // Called here, before the layouts part, so that it runs for both of them and in the same order
  // on each render, as hooks require.
  useShieldAfter();
  // An undefined variant gives the whole screen, so a section has to ask for its layout.
  return props.variant === 'section' ? <SectionError {...props} /> : <ScreenError {...props} />;
};

/**
 * The picture may take at most half the height, which leaves room for the texts and the button. In
 * the section, the message starts at 16 + 6 = 22, the mark and its margin, and the pill's left
 * margin of 21 sets the button almost exactly beneath it. The message has flex: 1, so a long one
 * wraps within the row instead of running past its edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  picture: { margin: moderateScale(10), maxHeight: '50%' },
  column: { marginTop: moderateScale(10), alignItems: 'center' },
  centred: { textAlign: 'center' },
  message: { marginTop: moderateScale(15) },
  retry: { marginTop: moderateScale(13), width: moderateScale(101), height: moderateScale(40) },
  retryTitle: {
    fontFamily: FontFamily.SOURCE_SANS_PRO_SEMIBOLD,
    fontSize: FontSize.SIZE_16,
    lineHeight: moderateScale(23),
  },
  row: { flexDirection: 'row', width: '90%' },
  mark: {
    width: moderateScale(16),
    height: moderateScale(16),
    marginTop: moderateScale(3),
    marginRight: moderateScale(6),
  },
  sectionMessage: { flex: 1, lineHeight: moderateScale(20) },
  pill: {
    width: moderateScale(80),
    height: moderateScale(24),
    borderRadius: moderateScale(19),
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: moderateScale(21),
    marginTop: moderateScale(9),
    marginBottom: moderateScale(16),
    backgroundColor: Colors.corviaMist02,
  },
  pillTitle: { color: Colors.corviaPurple100, lineHeight: moderateScale(20) },
});
