/*
 * Draws the consent row and the buttons under an agreement document. It keeps no state: the parent
 * owns the tick and decides through isReady whether the way forward is open. Which buttons appear
 * follows from the handlers passed, so the same footer serves a first page with Next and a last
 * page with Previous and Submit.
 */
import { StyleSheet, View } from 'react-native';

import { Checkbox, CheckBoxVariants } from '../../components/Checkbox/Checkbox';
import { CustomButton } from '../../components/CustomButton/CustomButton';
import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { IconButton } from '../../components/IconButton/IconButton';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';
import { LabelConstants } from '../../foundation/labels';
import { LocatorIDConstants } from '../../foundation/test_ids';

interface AgreementFooterProps {
  /**
   * Sets the radio only. It does not open the buttons by itself, since isReady may ask for more,
   * such as a loaded document.
   */
  isAgreed: boolean;
  /**
   * Called by the radio and by its label alike, so a tap on the words counts too. The parent works
   * out the new value.
   */
  onToggle: () => void;
  /** Whether the user may go on. */
  isReady: boolean;
  /** Each button is there only with its handler. */
  onPrevious?: () => void;
  onNext?: () => void;
  /**
   * Held back by isReady, as Next is. Previous is not, so the user can go back before agreeing.
   */
  onSubmit?: () => void;
}

export const AgreementFooter = ({
  isAgreed,
  onToggle,
  isReady,
  onPrevious,
  onNext,
  onSubmit,
}: AgreementFooterProps) => (
  <View style={styles.footer}>
    <View style={styles.agreement}>
      <Checkbox
        variant={CheckBoxVariants.RADIO}
        value={isAgreed}
        onValueChange={onToggle}
        testId={LocatorIDConstants.TNC_RADIO}
        accessibilityLabel={LabelConstants.TNC}
      />
      <CustomLabel
        type={LabelTypes.BODY_SMALL}
        text={LabelConstants.TNC}
        testId={LocatorIDConstants.TNC}
        onPress={onToggle}
        style={styles.text}
      />
    </View>
    <View style={styles.buttons}>
      {onPrevious && (
        <IconButton
          title={LabelConstants.PREVIOUS}
          iconName="Back"
          iconSide="left"
          onSubmit={onPrevious}
          testId={LocatorIDConstants.PREVIOUS}
          style={styles.previous}
        />
      )}
      <View style={styles.forward}>
        {onNext && (
          <IconButton
            title={LabelConstants.NEXT}
            iconName={isReady ? 'NEXT_ENABLED' : 'NEXT_DISABLED'}
            isDisabled={!isReady}
            onSubmit={onNext}
            testId={LocatorIDConstants.NEXT}
          />
        )}
        {onSubmit && (
          <CustomButton
            title={LabelConstants.SUBMIT}
            variant="emphasis"
            isDisabled={!isReady}
            onSubmit={onSubmit}
            testId={LocatorIDConstants.SUBMIT}
          />
        )}
      </View>
    </View>
  </View>
);

/**
 * Beside the frame of DocumentView, which has flex 4, the footer gets about a fifth of the height
 * they share, but no less than its minimum. The forward box grows into the room left in its row,
 * which keeps Next or Submit at the right edge with or without Previous.
 */
const styles = StyleSheet.create({
  footer: {
    flex: 1,
    minHeight: moderateScale(100),
    justifyContent: 'space-evenly',
    borderTopWidth: 1,
    borderColor: Colors.corviaMist01,
    paddingHorizontal: moderateScale(16),
  },
  agreement: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { marginLeft: moderateScale(8) },
  buttons: { flexDirection: 'row' },
  previous: { width: moderateScale(96) },
  forward: { flexGrow: 1, alignItems: 'flex-end' },
});
