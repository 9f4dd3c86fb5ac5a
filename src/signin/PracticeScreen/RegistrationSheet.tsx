/*
 * Lays out a registration request as a preview in a bottom sheet, with a close icon, title and
 * submit button above two labelled boxes. The subject is built from the practice name and the
 * description is looked up as a message, both at each render. The component keeps no state and
 * sends nothing; its two callbacks carry the user's decision to the owner.
 */
import { StyleSheet, View } from 'react-native';

import { CustomBottomSheet } from '../../components/CustomBottomSheet/CustomBottomSheet';
import { CustomButton } from '../../components/CustomButton/CustomButton';
import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../components/images/AppImages';
import { FontFamily } from '../../components/theme/fonts';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { TestID } from '../../components/theme/test_id';
import { LabelTypes } from '../../components/theme/typography';
import { Touchable } from '../../components/Touchable/Touchable';
import { MESSAGE_CONSTANTS_KEYS } from '../../foundation/config_flags';
import { LabelConstants } from '../../foundation/labels';
import { getMessageFromLD } from '../../foundation/messages';
import { LocatorIDConstants } from '../../foundation/test_ids';
import { getRegistrationSubject } from './registration_request';

interface RegistrationSheetProps {
  /**
   * Used only in the subject: "Clinic" gives "Beta Registration Request - (Clinic)", and an empty
   * name drops the dash and the brackets.
   */
  practiceName: string;
  parentViewHeight: number;
  /**
   * Serves both the cross and the sheet's own dismissal, and isn't told which of them it was.
   */
  onClose: () => void;
  /**
   * The submit button calls this and not onClose, so the handler has to see to the closing as
   * well.
   */
  onSubmit: () => void;
}

/**
 * These two are captions, shown as they stand. The constant on the next line is a key, which has
 * to pass through getMessageFromLD before it can be displayed.
 */
const { SUBJECT, DESCRIPTION } = LabelConstants.NEW_USER_REGISTRATION;
const { NEW_USER_REGISTRATION_REQUEST_DESCRIPTION } = MESSAGE_CONSTANTS_KEYS.NEW_USER_REGISTRATION;

/**
 * Both boxes are plain labels and not inputs, which is what keeps the request from being edited.
 */
const Field = ({ label, text }: { label: string; text: string }) => (
  <View style={styles.field}>
    <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} text={label} />
    <View style={styles.box}>
      <CustomLabel type={LabelTypes.BODY_SMALL} text={text} />
    </View>
  </View>
);

/** Shows the request before it is sent. Nothing in it can be edited. */
export const RegistrationSheet = ({
  practiceName,
  parentViewHeight,
  onClose,
  onSubmit,
}: RegistrationSheetProps) => (
  <CustomBottomSheet
    parentViewHeight={parentViewHeight}
    dismiss={onClose}
    containerStyle={styles.onTop}
    header={
      <View style={styles.header}>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel="Close"
          {...TestID(LocatorIDConstants.CROSS)}
          onPress={onClose}
        >
          <AppImages.CrossIcon width={moderateScale(24)} height={moderateScale(24)} />
        </Touchable>
        <CustomLabel
          type={LabelTypes.HEADER1_SEMIBOLD}
          style={styles.title}
          text={LabelConstants.REGISTRATION}
        />
        <CustomButton
          title={LabelConstants.SUBMIT}
          colorScheme="primary"
          variant="emphasis"
          onSubmit={onSubmit}
          testId={LocatorIDConstants.APPLY}
          style={styles.submit}
          fontStyle={styles.submitText}
        />
      </View>
    }
    content={
      <View style={styles.content}>
        <Field label={SUBJECT} text={getRegistrationSubject(practiceName)} />
        <Field label={DESCRIPTION} text={getMessageFromLD(NEW_USER_REGISTRATION_REQUEST_DESCRIPTION, true)} />
      </View>
    }
  />
);

/**
 * The title's flex of 1 takes the width that the icon and the fixed-width button leave, and so
 * pushes the button to the far edge. The gap in content parts the two fields, the one in field
 * parts a caption from its box.
 */
const styles = StyleSheet.create({
  onTop: { zIndex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: moderateScale(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.corviaMist01,
  },
  title: { flex: 1, marginLeft: moderateScale(12) },
  submit: { width: moderateScale(84) },
  submitText: { fontFamily: FontFamily.SOURCE_SANS_PRO_SEMIBOLD },
  content: { padding: moderateScale(16), paddingBottom: moderateScale(32), gap: moderateScale(18) },
  field: { gap: moderateScale(6) },
  box: {
    padding: moderateScale(12),
    borderWidth: 1,
    borderColor: Colors.corviaCarbon04,
    borderRadius: moderateScale(4),
  },
});
