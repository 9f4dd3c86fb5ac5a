import { useNavigation } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { ExpandedPatientBannerVariants } from '../../../foundation/labels';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import { useAppSelector } from '../../../session/dispatch';
import { getPatientName } from '../patient_name';

const { NOTES } = ExpandedPatientBannerVariants;

export interface ExpandedPatientBannerProps {
  /** The height of the host screen, which the call sheet covers. */
  parentViewHeight: number;
  /** "chart" adds the Chart button; all but "notes" go without the back button. */
  type?: (typeof ExpandedPatientBannerVariants)[keyof typeof ExpandedPatientBannerVariants];
  chartButtonHandler?: () => void;
  showBackButton?: boolean;
}

/** The head of every page of a patient. */
export const ExpandedPatientBanner = ({ type = NOTES, showBackButton }: ExpandedPatientBannerProps) => {
  const navigation = useNavigation();
  const patient = useAppSelector((state) => state.patientDetails.data.reply?.[0]);

  return (
    <View style={styles.row}>
      {(type === NOTES || showBackButton) && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={LocatorIDConstants.BACK_BUTTON}
          {...TestID(LocatorIDConstants.BACK_BUTTON)}
          onPress={() => navigation.goBack()}
          style={styles.back}
        >
          <AppImages.BackButton width={moderateScale(24)} height={moderateScale(24)} />
        </TouchableOpacity>
      )}
      {patient && <CustomLabel type={LabelTypes.HEADER1_SEMIBOLD} text={getPatientName(patient)} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.corviaMist04 },
  back: { padding: moderateScale(10) },
});
