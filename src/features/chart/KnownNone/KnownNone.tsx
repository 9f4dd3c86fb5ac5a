/*
 * Draws a check icon beside the given text in one padded row. It checks nothing itself, so the
 * caller must render it only when the fact holds; the text doubles as the test id.
 */
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';

/** Somebody has asked, and there is none: more than "None recorded". */
export const KnownNone = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <AppImages.check width={moderateScale(16)} height={moderateScale(16)} />
    <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} text={text} testId={text} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8), padding: moderateScale(16) },
});
