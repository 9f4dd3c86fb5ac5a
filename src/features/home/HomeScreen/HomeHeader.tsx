/*
 * Draws the top of the home screen: a greeting, the account button and, where its feature toggle
 * is on, a way to the patient search. It keeps no state and passes presses on to the parent. The
 * greeting is picked at each render, with a separate one for the demo account.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { getMockedGreetings, isPlayStoreTestUserCredentials } from '../../../api/demo_account';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { featureTogglesInUse, isSubFeatureEnabled } from '../../../foundation/feature_toggles';
import { LabelConstants } from '../../../foundation/labels';
import { getGreetings } from '../../../foundation/messages';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import type { UserName } from '../../../signin/user_details';
import { AccountButton } from './AccountButton';

interface HomeHeaderProps {
  user: UserName;
  /**
   * What looks like a search field is a button that takes no text, so the parent has to lead to
   * the real search.
   */
  onFindPatient: () => void;
  /**
   * The button here stays drawn as closed; the account panel, which lies over the header, brings
   * its own open one.
   */
  openAccount: () => void;
}

/**
 * The search is a sub-feature of the home screen, so the check needs both names. Its result goes
 * through `Boolean` because `&&` would pass on a falsy number such as 0, and React Native cannot
 * draw bare text inside a `View`.
 */
const { HOME_SCREEN, HOME_SCREEN_PATIENT_SEARCH } = featureTogglesInUse;

/** Greets the user, and leads to the patients and to the logout. */
export const HomeHeader = ({ user, onFindPatient, openAccount }: HomeHeaderProps) => (
  <View style={styles.header}>
    <View style={styles.row}>
      <CustomLabel
        type={LabelTypes.LARGE_TITLE2_SERIF}
        text={isPlayStoreTestUserCredentials() ? getMockedGreetings() : getGreetings()}
      />
      <AppImages.wavingHand />
      <View style={styles.right}>
        <AccountButton user={user} isOpen={false} onPress={openAccount} />
      </View>
    </View>
    {Boolean(isSubFeatureEnabled(HOME_SCREEN, HOME_SCREEN_PATIENT_SEARCH)) && (
      <TouchableOpacity
        accessibilityRole="button"
        {...TestID(LocatorIDConstants.FIND_PATIENT_TEXT_FIELD)}
        onPress={onFindPatient}
        style={styles.search}
      >
        <AppImages.MagnifyingPurple width={moderateScale(18)} height={moderateScale(18)} />
        <CustomLabel type={LabelTypes.BODY_DEFAULT} text={LabelConstants.FIND_A_PATIENT} />
      </TouchableOpacity>
    )}
  </View>
);

/**
 * `right` fills what the greeting leaves and aligns to its end, so the account button stays at the
 * edge. The search radius of 20 is half its height of 40, which makes the ends fully round; change
 * the two together.
 */
const styles = StyleSheet.create({
  header: {
    gap: moderateScale(12),
    padding: moderateScale(16),
    backgroundColor: Colors.corviaCream50,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) },
  right: { flex: 1, alignItems: 'flex-end' },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    height: moderateScale(40),
    paddingHorizontal: moderateScale(16),
    borderRadius: moderateScale(20),
    backgroundColor: Colors.corviaMist04,
    boxShadow: '0 1px 4px #00000026',
  },
});
