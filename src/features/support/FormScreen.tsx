/*
 * Draws the shared frame of a support form: a header with a close button, the title and the submit
 * button, and below it one of three bodies. Sending comes first and shows the busy text, then a
 * notice if there is one, then the fields. The frame holds no state, so the caller owns the text
 * and decides when it may be sent. That matters because the fields are unmounted while a
 * submission runs and mounted afresh if the form comes back.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { CustomActivityIndicator } from '../../components/CustomActivityIndicator/CustomActivityIndicator';
import { CustomButton } from '../../components/CustomButton/CustomButton';
import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../components/images/AppImages';
import { Separator } from '../../components/Separator/Separator';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { TestID } from '../../components/theme/test_id';
import { LabelTypes } from '../../components/theme/typography';
import { LabelConstants } from '../../foundation/labels';
import { LocatorIDConstants } from '../../foundation/test_ids';
import { buttonTitle } from './button_title';

const { PHI_WARNING } = LabelConstants.SUPPORT_CENTER;

/**
 * Undefined or null as `notice` brings up the fields, since the body is chosen with `??`. A notice
 * element takes their place and also disables the submit button, whatever `canSubmit` says.
 */
interface FormScreenProps {
  title: string;
  onClose: () => void;
  submitTitle: string;
  canSubmit: boolean;
  onSubmit: () => void;
  /**
   * While true, the submit button is gone from the header and can't be pressed again, but the
   * close button stays, so the user can leave during a submission.
   */
  isSending: boolean;
  sendingText: string;
  /** Asks to keep patients out of the text. */
  warnsOfPatientData?: boolean;
  /** Drawn in place of the fields. */
  notice?: ReactNode;
  children: ReactNode;
}

/** A form over the screen that opened it. */
export const FormScreen = ({
  title,
  onClose,
  submitTitle,
  canSubmit,
  onSubmit,
  isSending,
  sendingText,
  warnsOfPatientData,
  notice,
  children,
}: FormScreenProps) => (
  <View style={styles.screen}>
    <View style={styles.header}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={LocatorIDConstants.BACK_BUTTON}
        {...TestID(LocatorIDConstants.BACK_BUTTON)}
        onPress={onClose}
        style={styles.close}
      >
        <AppImages.CrossIcon width={moderateScale(24)} height={moderateScale(24)} />
      </TouchableOpacity>
      <CustomLabel type={LabelTypes.HEADER1_SEMIBOLD} text={title} testId={title} style={styles.title} />
      {!isSending && (
        <CustomButton
          variant="emphasis"
          title={submitTitle}
          testId={submitTitle}
          isDisabled={!canSubmit || Boolean(notice)}
          style={styles.submit}
          fontStyle={buttonTitle}
          onSubmit={onSubmit}
        />
      )}
    </View>
    <Separator />
    {isSending ? (
      <CustomActivityIndicator text={sendingText} />
    ) : (
      (notice ?? (
        <KeyboardAvoidingView
          behavior="padding"
          // The page begins below the status bar, but the keyboard's place is told from the window's top.
          keyboardVerticalOffset={initialWindowMetrics?.insets.top}
          style={styles.fill}
        >
          {warnsOfPatientData && <PatientDataWarning />}
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
            {children}
          </ScrollView>
        </KeyboardAvoidingView>
      ))
    )}
  </View>
);

/**
 * Sits above the scroll view, so it stays in sight while a long text scrolls. It goes away
 * together with the fields when a notice or the busy text is shown.
 */
const PatientDataWarning = () => (
  <View style={styles.warning}>
    <View {...TestID(LocatorIDConstants.ALERT)}>
      <AppImages.ExclamationMark width={moderateScale(16)} height={moderateScale(17)} />
    </View>
    <CustomLabel type={LabelTypes.CAPTION_SEMIBOLD} text={PHI_WARNING} testId={PHI_WARNING} />
  </View>
);

/**
 * The title's `flex: 1` takes the spare width and pushes the submit button to the right. Before
 * scaling, the close icon of 24 with 12 of padding on either side gives a touch area of 48 within
 * the header of 56.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.corviaMist04 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: moderateScale(56),
    paddingRight: moderateScale(16),
  },
  close: { padding: moderateScale(12) },
  title: { flex: 1 },
  submit: { minWidth: moderateScale(70) },
  fill: { flex: 1 },
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    paddingVertical: moderateScale(10),
    paddingHorizontal: moderateScale(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.corviaCarbon04,
  },
  fields: { gap: moderateScale(20), padding: moderateScale(16) },
});
