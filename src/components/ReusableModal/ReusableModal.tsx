/*
 * Lays the caller's content on a card over a backdrop, inside a native modal. It holds no
 * visibility state: to close it, the caller stops rendering it, from crossButtonHandler or from a
 * control within the content. An empty headerTitle counts as none and brings no close button.
 */
import type { ReactElement } from 'react';
import { Modal, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CustomLabel } from '../CustomLabel/CustomLabel';
import { dialogFrame } from '../CustomModal/dialog_frame';
import { KitIcons } from '../images/KitIcons';
import { LocatorIDConstants } from '../theme/kit_labels';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import { LabelTypes } from '../theme/typography';
import { Touchable } from '../Touchable/Touchable';
import { TouchShield, useShieldAfter } from '../TouchShield/TouchShield';

interface ReusableModalProps {
  modalContent: ReactElement;
  /** Brings the header with its close button; without it the content carries its own way out. */
  headerTitle?: string;
  /**
   * Called without the press event. If it is missing while a title is given, the close button is
   * drawn but does nothing.
   */
  crossButtonHandler?: () => void;
  /**
   * Applied after the card's own style, so it wins where both set a property.
   */
  modalContainerStyle?: StyleProp<ViewStyle>;
}

/** A dialog that slides in around the caller's content, shown as long as it is mounted. */
export const ReusableModal = ({
  modalContent,
  headerTitle,
  crossButtonHandler,
  modalContainerStyle,
}: ReusableModalProps) => {
  useShieldAfter();
  // The shield is drawn inside the modal because a native modal lies above the rest of the app,
  // and it comes last so that it lies over the card.
  return (
    <Modal transparent statusBarTranslucent animationType="slide">
      <View style={dialogFrame.backdrop}>
        <View style={[dialogFrame.card, modalContainerStyle]}>
          {headerTitle ? (
            <View style={styles.header}>
              <Touchable
                accessibilityRole="button"
                onPress={() => crossButtonHandler?.()}
                accessibilityLabel="Close"
                {...TestID(LocatorIDConstants.CLOSE)}
              >
                <KitIcons.CrossIcon width={moderateScale(24)} height={moderateScale(24)} />
              </Touchable>
              <CustomLabel
                type={LabelTypes.HEADER1_SEMIBOLD}
                style={styles.title}
                text={headerTitle}
                testId={headerTitle}
              />
            </View>
          ) : null}
          {modalContent}
        </View>
      </View>
      <TouchShield />
    </Modal>
  );
};

/**
 * The title may shrink, so a long one wraps beside the close button instead of running out of the
 * card.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: moderateScale(24),
    marginTop: moderateScale(24),
  },
  title: { flexShrink: 1, marginLeft: moderateScale(10), lineHeight: moderateScale(24) },
});
