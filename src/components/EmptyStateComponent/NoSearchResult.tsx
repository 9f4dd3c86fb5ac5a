/*
 * Shows a fixed picture with a line of text beneath it. It takes no props, and its wording comes
 * from a constant that also serves as the label's test id.
 */
import { StyleSheet, View } from 'react-native';

import { LocatorIDConstants } from '../../foundation/test_ids';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { AppImages } from '../images/AppImages';
import { moderateScale } from '../theme/scaling';
import { LabelTypes } from '../theme/typography';

/** In place of a list in which the search has found nothing. */
export const NoSearchResult = () => (
  <View style={styles.block}>
    <AppImages.NoResultFound width={moderateScale(136)} height={moderateScale(148)} />
    <CustomLabel
      type={LabelTypes.HEADER1_SEMIBOLD}
      text={LocatorIDConstants.NO_RESULT_FOUND}
      testId={LocatorIDConstants.NO_RESULT_FOUND}
    />
  </View>
);

/**
 * The block hangs 60 below the top instead of being centred in the height, and gap parts picture
 * and text without margins on either.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', marginTop: moderateScale(60), gap: moderateScale(16) },
});
