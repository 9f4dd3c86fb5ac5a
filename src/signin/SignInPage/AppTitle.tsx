/*
 * Stacks the two lines of a sign-in title, the second with a small raised mark beside it. The
 * height of the window picks one of two container styles through useIsTall, which is called inside
 * the JSX and, like any hook, has to run on every render.
 */
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';
import { LabelConstants } from '../../foundation/labels';
import { LocatorIDConstants } from '../../foundation/test_ids';
import { useIsTall } from './SignInPage';

/** "Log in to Lumora Mobile", with the raised mark of a trade name. */
export const AppTitle = () => (
  <View style={useIsTall() ? styles.tall : styles.title}>
    <CustomLabel
      type={LabelTypes.LARGE_TITLE2_SERIF}
      style={styles.centred}
      text={LabelConstants.LOG_IN_LABEL_1}
      testId={LocatorIDConstants.LOG_IN_LABEL_1}
    />
    <View style={styles.product}>
      <CustomLabel
        type={LabelTypes.LARGE_TITLE2_SERIF}
        text={LabelConstants.LOG_IN_LABEL_2}
        testId={LocatorIDConstants.LOG_IN_LABEL_2}
      />
      <CustomLabel
        type={LabelTypes.BODY_SMALL_SEMIBOLD}
        style={styles.mark}
        text="TM"
        testId={LocatorIDConstants.TREADEMARK_LABEL}
      />
    </View>
  </View>
);

/**
 * title and tall replace each other and are not merged, so both need alignItems. That also shrinks
 * the product row to the width of the name, which makes left: '100%' the name's right edge.
 */
const styles = StyleSheet.create({
  title: { marginTop: moderateScale(20), alignItems: 'center' },
  tall: { marginTop: moderateScale(40), alignItems: 'center' },
  centred: { textAlign: 'center' },
  product: { flexDirection: 'row' },
  // Beside the name and not in its flow, so that the name stays centred.
  mark: { position: 'absolute', left: '100%', top: 0 },
});
