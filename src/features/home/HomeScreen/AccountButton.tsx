/*
 * Draws the user's avatar and a caret as a single button. It holds no state: the parent says
 * through `isOpen` how it looks and through `onPress` what happens, so the closed button on the
 * header and the open one on the panel can share it.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { getMockedUserInitials, isPlayStoreTestUserCredentials } from '../../../api/demo_account';
import { Avatar } from '../../../components/Avatar/Avatar';
import { AppImages } from '../../../components/images/AppImages';
import { moderateScale } from '../../../components/theme/scaling';
import { LocatorIDForUnitTestConstants } from '../../../foundation/test_ids';
import type { UserName } from '../../../signin/user_details';

interface AccountButtonProps {
  user: UserName;
  /**
   * Affects only the caret and `aria-expanded`. The press is the same in both states, so the
   * caller must pass the handler that fits.
   */
  isOpen: boolean;
  onPress: () => void;
}

/** The user's initials, which open and close what belongs to the account. */
export const AccountButton = ({ user: { firstName, lastName }, isOpen, onPress }: AccountButtonProps) => {
  const Caret = isOpen ? AppImages.upperCaret : AppImages.lowerCaret;
  // Both names must be strings, even if empty, since `toUpperCase` would throw on undefined. The
  // demo account replaces them with its own initials.
  const initials = { firstName: firstName.toUpperCase(), lastName: lastName.toUpperCase() };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Account"
      aria-expanded={isOpen}
      testID={LocatorIDForUnitTestConstants.CLICKABLE_LIST_ITEM}
      onPress={onPress}
      style={styles.account}
    >
      <Avatar
        size={44}
        variant="active"
        userDetails={isPlayStoreTestUserCredentials() ? getMockedUserInitials() : initials}
      />
      <Caret />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  account: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(6) },
});
