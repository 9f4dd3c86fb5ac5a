/*
 * Draws the small mark that tells how a sign-in row stands: a text pill, an icon pill or a plain
 * label. The component merely looks up the variant in a table of styles and ready-made contents,
 * so a new appearance is added to the table and not to the component. A press is passed on
 * whatever the variant.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../components/images/AppImages';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { TestID } from '../../components/theme/test_id';
import { LabelTypes } from '../../components/theme/typography';
import { LabelConstants, LoginButtonsVariant } from '../../foundation/labels';
import { LocatorIDConstants } from '../../foundation/test_ids';

/**
 * The union of the values in `LoginButtonsVariant`, so a variant added there is accepted here and
 * needs an entry in `looks`.
 */
export type LoginVariant = (typeof LoginButtonsVariant)[keyof typeof LoginButtonsVariant];

interface LoginButtonProps {
  variant: LoginVariant;
  /** Called in every state: the screen decides what a press on a disabled practice does. */
  onPress: () => void;
}

/**
 * Serves as both the visible text and the test id of the requested mark.
 */
const { REQUESTED } = LabelConstants.NEW_USER_REGISTRATION;

const LogIn = ({ color }: { color: string }) => (
  <CustomLabel
    type={LabelTypes.HEADER4_SEMIBOLD}
    style={{ color }}
    text={LabelConstants.LOG_IN}
    testId={LocatorIDConstants.LOG_IN}
  />
);

/** The mark at the end of a practice's row, and of a sign-on option's. */
export const LoginButton = ({ variant, onPress }: LoginButtonProps) => {
  // A value without an entry gives undefined, and then nothing is drawn.
  const look = looks[variant];
  // Focus and role are the row's, which does the same.
  return look ? (
    <TouchableOpacity focusable={false} onPress={onPress} style={look.style}>
      {look.content}
    </TouchableOpacity>
  ) : null;
};

/**
 * `as const` keeps 'center' a literal type, which the style types demand; as a plain string it
 * would not fit them.
 */
const pill = { borderRadius: moderateScale(20), alignItems: 'center', justifyContent: 'center' } as const;
/**
 * The pills have no fixed size: their padding around the content sets it.
 */
const textPill = { ...pill, paddingHorizontal: moderateScale(12), paddingVertical: moderateScale(3) };

const styles = StyleSheet.create({
  enabled: { ...textPill, backgroundColor: Colors.corviaMist02 },
  disabled: { ...textPill, backgroundColor: Colors.corviaCarbon04 },
  existing: {
    ...pill,
    paddingHorizontal: moderateScale(22),
    paddingVertical: moderateScale(4),
    backgroundColor: Colors.corviaLimeDark,
  },
  requested: { marginRight: moderateScale(8) },
  requestedText: { color: Colors.corviaLimeDark },
});

/**
 * Built once when the module loads, so it has to stand below `styles` and `LogIn`, which it uses
 * at once. `LoginButton` can stand above it because it reads the table when it renders. The
 * elements are shared by all buttons of a variant, which works because React elements are
 * immutable.
 */
const looks = {
  [LoginButtonsVariant.ENABLED]: {
    style: styles.enabled,
    content: <LogIn color={Colors.corviaCarbon01} />,
  },
  [LoginButtonsVariant.DISABLED]: {
    style: styles.disabled,
    content: <LogIn color={Colors.corviaMist04} />,
  },
  [LoginButtonsVariant.EXISTING]: {
    style: styles.existing,
    content: (
      <View {...TestID(LocatorIDConstants.EXISTING_LOGIN)}>
        <AppImages.existing_log_in width={moderateScale(16)} height={moderateScale(16)} />
      </View>
    ),
  },
  [LoginButtonsVariant.REQUESTED]: {
    style: styles.requested,
    content: (
      <CustomLabel
        type={LabelTypes.BODY_SMALL_SEMIBOLD}
        style={styles.requestedText}
        text={REQUESTED}
        testId={REQUESTED}
      />
    ),
  },
};
