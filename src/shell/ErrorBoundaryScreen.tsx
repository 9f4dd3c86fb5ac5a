/*
 * Draws a fixed page with a logo, a message, a reload button and a footer. It holds no state: the
 * button calls the function that the error boundary passes in, which clears the boundary's failure
 * and so mounts its children again in place of this page.
 */
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '../components/CustomButton/CustomButton';
import { CustomLabel } from '../components/CustomLabel/CustomLabel';
import { FooterComponent } from '../components/FooterComponent/FooterComponent';
import { AppImages } from '../components/images/AppImages';
import { KitIcons } from '../components/images/KitIcons';
import { Colors } from '../components/theme/palette';
import { moderateScale } from '../components/theme/scaling';
import { TestID } from '../components/theme/test_id';
import { LabelTypes } from '../components/theme/typography';
import { LabelConstants } from '../foundation/labels';
import { LocatorIDConstants } from '../foundation/test_ids';

/**
 * Each of these texts is also the test id of its element, so a new wording changes the id with it.
 */
const { CRASH_TITLE, CRASH_MESSAGE_TEXT } = LabelConstants.CRASH_MESSAGE;
const { RELOAD } = LabelConstants;

/** What the user sees after a failure that no screen caught. */
export const ErrorBoundaryScreen = ({ resetError }: { resetError?: () => void }) => (
  <View style={styles.page}>
    <View {...TestID(LocatorIDConstants.TESKEL_LOGO)}>
      <AppImages.corviaLogo width={moderateScale(40)} height={moderateScale(40)} />
    </View>
    <View style={styles.message}>
      <KitIcons.ShockedSocket />
      <CustomLabel
        type={LabelTypes.HEADER1_SEMIBOLD}
        style={styles.text}
        text={CRASH_TITLE}
        testId={CRASH_TITLE}
      />
      <CustomLabel
        type={LabelTypes.BODY_DEFAULT}
        style={styles.text}
        text={CRASH_MESSAGE_TEXT}
        testId={CRASH_MESSAGE_TEXT}
      />
      <CustomButton colorScheme="primary" size="large" title={RELOAD} testId={RELOAD} onSubmit={resetError} />
    </View>
    <FooterComponent />
  </View>
);

/**
 * Both `page` and `message` have `flex: 1`: the message takes the height that is left and pushes
 * the footer to the bottom. The scaled sizes are worked out once, on import.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    paddingTop: moderateScale(64),
    backgroundColor: Colors.corviaMist04,
  },
  message: {
    flex: 1,
    alignItems: 'center',
    gap: moderateScale(16),
    marginTop: moderateScale(64),
    paddingHorizontal: moderateScale(32),
  },
  text: { textAlign: 'center' },
});
