/*
 * Frames a filter screen and leads the user through the questions between a tap on Apply or the
 * cross and leaving the screen. Apply runs through check, confirm and applyAndClose, and each of
 * them can halt the way: for an obstacle, for a selection that will not become the default, or for
 * a lost connection. The cross asks about saving if something was modified and otherwise leaves at
 * once. A single state value holds the open question and drives the one modal, and the answer
 * handlers read from it what was asked.
 */
import { useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckRow } from '../../components/Checkbox/CheckRow';
import { CustomActivityIndicator } from '../../components/CustomActivityIndicator/CustomActivityIndicator';
import { CustomModal, CustomModalVariants } from '../../components/CustomModal/CustomModal';
import { ErrorComponent } from '../../components/ErrorComponent/ErrorComponent';
import { useHelpCenter, type Help } from '../../components/HelpCenterBottomSheet/use_help_center';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { MESSAGE_CONSTANTS_KEYS as TEXTS } from '../../foundation/config_flags';
import { useNetworkStatus } from '../../foundation/device';
import { LabelConstants } from '../../foundation/labels';
import { getMessageFromLD } from '../../foundation/messages';
import { triggerOfflineAlert } from '../../session/alerts';
import { HeaderWithApplyButton } from './HeaderWithApplyButton';
import type { useSavedFilters } from './saved_filters';

const { YES, NO, SET_AS_DEFAULT } = LabelConstants.SCHEDULE_FILTERS;

/** Title and message are keys of texts. Without a `no` there is nothing to decide. */
export interface FilterQuestion {
  title: string;
  message: string;
  yes: string;
  no?: string;
}

/**
 * The answer handlers recognize this question and the next by reference, so these very objects
 * must go into the state; a copy would be treated as an obstacle.
 */
const SAVE_CHANGES: FilterQuestion = {
  title: TEXTS.SAVE_CHANGES,
  message: TEXTS.FILTER_CANCEL_ALERT_MSG,
  yes: YES,
  no: NO,
};
const NOT_DEFAULT: FilterQuestion = {
  title: TEXTS.FILTER_SET_AS_DEFAULT_ALERT_TITLE,
  message: TEXTS.FILTER_SET_AS_DEFAULT_ALERT_MSG,
  yes: LabelConstants.ACCEPT,
  no: LabelConstants.CANCEL,
};

interface FilterScreenProps {
  help: Help;
  saved: ReturnType<typeof useSavedFilters>;
  /** Each list of the selection is known, so that it may replace the user's default. */
  isComplete: boolean;
  isModified?: boolean;
  /** What the user must hear before this selection is applied. */
  findObstacle: () => FilterQuestion | undefined;
  apply: (isSetAsDefault: boolean) => void;
  discard: () => void;
  onChangesAnswered?: (answer: string) => void;
  children: ReactNode;
}

/** The frame of a filter screen: all ways to apply or to discard the selection that its tabs change. */
export const FilterScreen = ({
  help,
  saved,
  isComplete,
  isModified = false,
  findObstacle,
  apply,
  discard,
  onChangesAnswered,
  children,
}: FilterScreenProps) => {
  const navigation = useNavigation();
  const isConnected = useNetworkStatus();
  const { onLayout, openHelp, helpSheet } = useHelpCenter(...help);
  const [isDefault, setDefault] = useState(true);
  const [asked, setAsked] = useState<FilterQuestion>();
  // The box starts ticked but is drawn only for a complete selection. Without the second condition
  // its hidden tick would let an incomplete selection replace the default.
  const isSetAsDefault = isDefault && isComplete;

  /** A second tap while the screen slides away would apply again, and close the screen beneath, too. */
  const leave = (last?: () => void) => {
    if (!navigation.isFocused()) return;
    last?.();
    navigation.goBack();
  };
  const applyAndClose = () => {
    // Returning before the question is cleared keeps it open while offline, so the user can answer
    // again once connected.
    if (!isConnected) return triggerOfflineAlert();
    setAsked(undefined);
    leave(() => apply(isSetAsDefault));
  };
  const confirm = () => (isSetAsDefault ? applyAndClose() : setAsked(NOT_DEFAULT));
  const check = () => {
    const obstacle = findObstacle();
    if (obstacle) setAsked(obstacle);
    else confirm();
  };

  // asked keeps the value of this render, so clearing the state first does not disturb the
  // comparisons after it. Yes to SAVE_CHANGES joins the path of Apply, where check may put up the
  // next question straight away. An obstacle that offers a no goes on to confirm, whereas one
  // without it just closes and leaves the user on the screen.
  const onYes = () => {
    if (asked === NOT_DEFAULT) return applyAndClose();
    setAsked(undefined);
    if (asked === SAVE_CHANGES) {
      onChangesAnswered?.(YES);
      check();
    } else if (asked?.no) confirm();
  };
  // Only a no to SAVE_CHANGES discards and leaves. After any other question the user is back on
  // the screen with the selection as it was.
  const onNo = () => {
    setAsked(undefined);
    if (asked !== SAVE_CHANGES) return;
    onChangesAnswered?.(NO);
    leave(discard);
  };

  // The error appears above the children and does not replace them, so the filter stays usable
  // when the saved one could not be loaded. Dismissing the modal through onRequestClose counts as
  // no answer: nothing is applied or discarded.
  return (
    <View onLayout={onLayout} style={styles.screen}>
      <HeaderWithApplyButton
        dismissAction={() => (isModified ? setAsked(SAVE_CHANGES) : leave())}
        applyAction={check}
        isHelpCenterEnabled
        onPressHelpCenter={openHelp}
      />
      {isComplete && (
        <CheckRow label={SET_AS_DEFAULT} value={isDefault} onPress={() => setDefault(!isDefault)} />
      )}
      {!isComplete && saved.status === 'failed' && (
        <ErrorComponent
          variant="section"
          errorDetails={saved.error}
          onSubmit={saved.retry}
          style={styles.error}
        />
      )}
      {saved.isAwaited ? <CustomActivityIndicator /> : children}
      <CustomModal
        modalVisible={Boolean(asked)}
        variant={asked?.no ? CustomModalVariants.ACCEPT_REJECT : CustomModalVariants.ACCEPT}
        contentDetails={
          asked && { title: getMessageFromLD(asked.title), message: getMessageFromLD(asked.message) }
        }
        submitButtonText={asked?.yes}
        cancelButtonText={asked?.no}
        onSubmit={onYes}
        onCancel={onNo}
        onRequestClose={() => setAsked(undefined)}
      />
      {helpSheet}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.corviaMist04 },
  error: { paddingHorizontal: moderateScale(16), paddingTop: moderateScale(8) },
});
