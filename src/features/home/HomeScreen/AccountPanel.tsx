/*
 * Covers the home screen with a layer that holds the user's name, the open account button and the
 * logout. The account button, the area below the panel and the back button all end in the same
 * `onClose`. The panel does not hide itself, so the parent has to stop rendering it when that is
 * called.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { CustomButton } from '../../../components/CustomButton/CustomButton';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { useBackButton } from '../../../components/hooks/use_back_button';
import { useLayer } from '../../../components/hooks/use_layer';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { LabelConstants } from '../../../foundation/labels';
import type { UserName } from '../../../signin/user_details';
import { AccountButton } from './AccountButton';

interface AccountPanelProps {
  user: UserName;
  onClose: () => void;
  /**
   * Called alone, without `onClose`, so whatever must happen to the panel at logout is up to the
   * parent.
   */
  onLogout: () => void;
}

/** Lies over the home screen, and tells who is signed in. */
export const AccountPanel = ({ user, onClose, onLogout }: AccountPanelProps) => {
  // Goes on the outermost view, whose `tabIndex` of -1 lets code focus it without making it a tab
  // stop.
  const layer = useLayer();

  useBackButton(onClose);

  return (
    <View ref={layer} role="dialog" tabIndex={-1} style={styles.layer}>
      <View style={styles.panel}>
        <View style={styles.row}>
          <CustomLabel
            type={LabelTypes.HEADER1_SEMIBOLD}
            style={styles.name}
            text={user.fullName}
            testId={user.fullName}
          />
          <AccountButton user={user} isOpen onPress={onClose} />
        </View>
        <CustomButton
          size="large"
          title={LabelConstants.LOGOUT}
          testId={LabelConstants.LOGOUT}
          onSubmit={onLogout}
        />
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={onClose}
        style={styles.rest}
      />
    </View>
  );
};

/**
 * `rest` takes all the height that the panel leaves, so a press anywhere below the panel closes
 * it. `name` takes the free width of its row and so keeps the account button at the edge, however
 * short the name is.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: Colors.corviaGray01, outlineWidth: 0 },
  panel: {
    gap: moderateScale(16),
    padding: moderateScale(16),
    borderBottomLeftRadius: moderateScale(16),
    borderBottomRightRadius: moderateScale(16),
    backgroundColor: Colors.corviaMist04,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
  rest: { flex: 1 },
});
