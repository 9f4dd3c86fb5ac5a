/*
 * Offers one button that asks the service to delete the user, then passes the outcome on. A press
 * runs `clear`, which sends the request through `ask` and has `selectDeleted` read the outcome
 * from the store. Success goes to the parent through `onCleared`, a failure to the alerts.
 */
import { StyleSheet, View } from 'react-native';

import { getDeleteUserPayload } from '../../api/builders/session';
import { CustomBottomSheet } from '../../components/CustomBottomSheet/CustomBottomSheet';
import { CustomButton } from '../../components/CustomButton/CustomButton';
import { moderateScale } from '../../components/theme/scaling';
import { APIMETHODS } from '../../foundation/api_methods';
import { LabelConstants } from '../../foundation/labels';
import { SCREENS } from '../../foundation/screens';
import { tellFailure } from '../../session/alerts';
import { ask } from '../../session/ask';
import type { RootState } from '../../store/app_store';
import { SET_DELETE_USER } from '../../store/core/action_types';

interface ClearUserSheetProps {
  height: number;
  onDismiss: () => void;
  /**
   * Called only after a confirmed deletion. The sheet doesn't call `onDismiss` along with it, so
   * closing is up to the parent.
   */
  onCleared: () => void;
}

/** The status alone tells that the record is gone; there is nothing else to answer. */
const selectDeleted = ({ userDetails: { data } }: RootState) => ({
  ...data,
  reply: data.statusCode === 'SCS' || undefined,
});

/** Deletes the signed-in user's record at the service, for tests of the first sign-in. Not in production builds. */
export const ClearUserSheet = ({ height, onDismiss, onCleared }: ClearUserSheetProps) => {
  const clear = async () => {
    const payload = getDeleteUserPayload();
    // With 'SCS' the selector gives a reply of true; with any other status the reply is undefined
    // rather than false.
    const answer = await ask(payload, { type: SET_DELETE_USER, payload }, selectDeleted);
    // An answer of neither kind passes in silence: no alert, and the parent isn't told.
    if (answer.kind === 'reply') onCleared();
    else if (answer.kind === 'failure') tellFailure(answer.failure, SCREENS.SETTINGS, APIMETHODS.USER);
  };

  return (
    <CustomBottomSheet
      parentViewHeight={height}
      dismiss={onDismiss}
      content={
        <View style={styles.content}>
          <CustomButton
            size="large"
            title={LabelConstants.CLEAR_USER}
            testId={LabelConstants.CLEAR_USER}
            onSubmit={() => void clear()}
          />
        </View>
      }
    />
  );
};

const styles = StyleSheet.create({ content: { padding: moderateScale(24) } });
