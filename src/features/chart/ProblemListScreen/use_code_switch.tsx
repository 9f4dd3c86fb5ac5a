/*
 * Keeps two values for one switch: the one in force and the one the switch shows. A flip changes
 * only the pending value; applyCodes then copies it into force, while discardCodes sets it back to
 * what is in force. The switch is returned as an element for the caller to place, and the caller
 * decides which of the two functions ends the choice.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { CustomSwitch, CustomSwitchSizes } from '../../../components/CustomSwitch/CustomSwitch';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { LabelConstants } from '../../../foundation/labels';

const { ICD_10_CODES, SHOW_ICD_10_CODES } = LabelConstants;

/** Whether the codes of the problems are shown: part of the sort sheet, and like it in force once applied. */
export function useCodeSwitch() {
  const [showCodes, setShowCodes] = useState(false);
  // With showCodes false, a flip makes this true and the list stays as it is; discardCodes returns
  // it to false, while applyCodes makes showCodes true.
  const [pending, setPending] = useState(false);
  // Serves both the row and the switch inside it, so a press on the label flips the value too.
  const flip = () => setPending(!pending);

  return {
    showCodes,
    applyCodes: () => setShowCodes(pending),
    discardCodes: () => setPending(showCodes),
    codeSwitch: (
      <>
        <CustomLabel
          type={LabelTypes.BODY_DEFEAULT_SEMIBOLD}
          style={styles.caption}
          text={ICD_10_CODES}
          testId={ICD_10_CODES}
        />
        <TouchableOpacity accessible={false} onPress={flip} style={styles.row}>
          <CustomLabel type={LabelTypes.BODY_DEFAULT} text={SHOW_ICD_10_CODES} testId={SHOW_ICD_10_CODES} />
          <View>
            <CustomSwitch
              size={CustomSwitchSizes.LARGE}
              value={pending}
              onValueChange={flip}
              accessibilityLabel={SHOW_ICD_10_CODES}
            />
          </View>
        </TouchableOpacity>
      </>
    ),
  };
}

const styles = StyleSheet.create({
  caption: { padding: moderateScale(16), paddingBottom: moderateScale(8), color: Colors.corviaCarbon02 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: moderateScale(16),
    paddingVertical: moderateScale(8),
  },
});
