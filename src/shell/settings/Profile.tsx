/*
 * Shows the signed-in practitioner's name and email, the app's version and the practice, with a
 * link for switching to another practice. The practitioner comes from the app store through a
 * selector, so a new reply redraws the page. Version and practice are read from the session store
 * while drawing, by plain calls that don't subscribe to anything. The switch itself is left to the
 * parent.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { Separator } from '../../components/Separator/Separator';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes, type LabelType } from '../../components/theme/typography';
import { MESSAGE_CONSTANTS_KEYS } from '../../foundation/config_flags';
import { LabelConstants } from '../../foundation/labels';
import { getMessageFromLD } from '../../foundation/messages';
import { AllowedCommonDataStoreKeys, getValuesFromCommonDataStore } from '../../foundation/session_store';
import { LocatorIDConstants } from '../../foundation/test_ids';
import { useAppSelector } from '../../session/dispatch';
import { thinLine } from './thin_line';

const { APP_VERSION, PRACTICE_ID, TENANT_NAME } = AllowedCommonDataStoreKeys;

/**
 * The text doubles as the test id unless another is given. The email hint gives its own, since its
 * wording comes from a configurable message.
 */
const Line = ({ type, text, testId = text }: { type: LabelType; text?: string; testId?: string }) => (
  <CustomLabel type={type} text={text} testId={testId} />
);

/** Who is signed in, to which practice. */
export const Profile = ({ onSwitchPractice }: { onSwitchPractice: () => void }) => {
  // The second function tells whether the value counts as unchanged. When a logout makes `next`
  // undefined it answers true, so the name and email already shown stay. A different practitioner
  // gives false and is drawn. Before any reply has come the value is undefined, hence the `?.`
  // below.
  const practitioner = useAppSelector(
    (state) => state.practitionerConfigurations.data.reply,
    // A logout empties the store while the settings still show.
    (shown, next) => !next || shown === next,
  );
  // Without a stored version only the label is left, rather than a text ending in "undefined".
  const version = `${LabelConstants.VERSION}${getValuesFromCommonDataStore(APP_VERSION) ?? ''}`;
  // The fallback must come before `String`, which would turn a missing id into the text
  // "undefined". An empty id also leaves out the dot: id 12 with the name North reads "12.North",
  // without the id just "North".
  const practiceId = String(getValuesFromCommonDataStore(PRACTICE_ID) ?? '');
  const practice = getValuesFromCommonDataStore(TENANT_NAME) ?? '';
  return (
    <>
      <View style={styles.section}>
        <Line type={LabelTypes.LARGE_TITLE3_SERIF} text={practitioner?.fullName} />
        <Line type={LabelTypes.CAPTION_SEMIBOLD} text={LabelConstants.STANDARD} />
        <Line type={LabelTypes.CAPTION_SMALL} text={version} />
      </View>
      <View style={styles.section}>
        <Line type={LabelTypes.CAPTION_SEMIBOLD} text={LabelConstants.EMAIL_ADDRESS} />
        <Line type={LabelTypes.CAPTION} text={practitioner?.email} />
      </View>
      <Separator style={thinLine} />
      <View style={styles.section}>
        <Line
          type={LabelTypes.CAPTION_SMALL}
          text={getMessageFromLD(MESSAGE_CONSTANTS_KEYS.EMAIL_PLACEHOLDER)}
          testId={LocatorIDConstants.EMAIL_PLACEHOLDER}
        />
      </View>
      <View style={styles.section}>
        <Line type={LabelTypes.BODY_DEFEAULT_SEMIBOLD} text={LabelConstants.PRACTICE} />
        <CustomLabel type={LabelTypes.BODY_SMALL}>
          <Line type={LabelTypes.BODY_SMALL} text={practiceId} />
          {practiceId && '.'}
          <Line type={LabelTypes.BODY_SMALL} text={practice} />
        </CustomLabel>
        <TouchableOpacity accessibilityRole="button" onPress={onSwitchPractice} style={styles.link}>
          <CustomLabel
            type={LabelTypes.BODY_SMALL}
            style={styles.linkText}
            text={LabelConstants.LOGOUT_MSG}
            testId={LabelConstants.LOGOUT_MSG}
          />
        </TouchableOpacity>
      </View>
      <Separator style={thinLine} />
    </>
  );
};

/**
 * `alignSelf` keeps the link as wide as its words, so a touch on the empty space beside it doesn't
 * start a switch of practice. The vertical padding makes it easier to hit.
 */
const styles = StyleSheet.create({
  section: { gap: moderateScale(4), marginHorizontal: moderateScale(16), marginVertical: moderateScale(8) },
  link: { alignSelf: 'flex-start', paddingVertical: moderateScale(8) },
  linkText: { color: Colors.corviaPurple100 },
});
