/*
 * Lists a patient's numbers, one pressable cell for each, with a disclaimer about contact
 * preferences below them. ContactList turns the kind of each number into a letter, and the cell
 * joins that letter to the number and passes the bare number to callHandler when pressed. A
 * feature toggle decides in each cell whether it can be pressed; the numbers stay readable either
 * way. Nothing here guards against repeated taps, so the handler has to.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { Separator } from '../../../components/Separator/Separator';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { MESSAGE_CONSTANTS_KEYS } from '../../../foundation/config_flags';
import { featureTogglesInUse, isParentFeatureEnabled } from '../../../foundation/feature_toggles';
import { getMessageFromLD } from '../../../foundation/messages';
import { byCode } from '../../../foundation/service_codes';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import type { ContactObject } from '../contact_details';

/**
 * Keyed in lower case, whereas contacts carry kinds such as "Mobile"; the lookup therefore goes
 * through byCode and not through a plain index.
 */
const letters: Record<string, string> = { mobile: 'M', home: 'H', work: 'W' };

interface ContactCellProps {
  /** The letter before the number. */
  contactType: string;
  /**
   * Already formatted for reading, as "(555) 201-3344".
   */
  contactString: string;
  callHandler: (number: string) => void;
}

/**
 * With "M" and "(555) 201-3344" the label reads "M (555) 201-3344", but callHandler gets the
 * number without the letter. It is still in its readable form then, so whoever dials has to reduce
 * it to what can be dialled.
 */
const ContactCell = ({ contactType, contactString, callHandler }: ContactCellProps) => {
  // Read on each render. When off, the cell is disabled and loses its phone icon, so it doesn't
  // look like something to press.
  const canCall = Boolean(isParentFeatureEnabled(featureTogglesInUse.ENABLE_PATIENT_CALL));
  const text = `${contactType} ${contactString}`;
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        testID={`clickable_${LocatorIDConstants.CALL}`}
        disabled={!canCall}
        onPress={() => callHandler(contactString)}
        style={styles.cell}
      >
        <CustomLabel type={LabelTypes.BODY_DEFEAULT_SEMIBOLD} style={styles.number} text={text} />
        {canCall && (
          <View {...TestID(LocatorIDConstants.CALL)}>
            <AppImages.PhoneWithBackground width={moderateScale(30)} height={moderateScale(30)} />
          </View>
        )}
      </TouchableOpacity>
      <Separator isInset />
    </>
  );
};

/**
 * The id of each contact serves as the React key and must be unique within data. A contact with a
 * missing or unknown kind is still listed, with nothing in place of its letter.
 */
interface ContactListProps {
  data: readonly ContactObject[];
  callHandler: (number: string) => void;
}

/** The numbers of a call sheet. */
export const ContactList = ({ data, callHandler }: ContactListProps) => (
  <View style={styles.list}>
    {data.map(({ id, contactType = '', contactString }) => (
      <ContactCell
        key={id}
        contactType={byCode(letters, contactType) ?? ''}
        contactString={contactString}
        callHandler={callHandler}
      />
    ))}
    <View style={styles.disclaimer}>
      <AppImages.CircularGreyAlert width={moderateScale(16)} height={moderateScale(16)} style={styles.sign} />
      <CustomLabel
        type={LabelTypes.BODY_SMALL}
        style={styles.disclaimerText}
        text={getMessageFromLD(MESSAGE_CONSTANTS_KEYS.PATIENT_CONTACT_PREFERENCES_DISCLAIMER)}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  list: { paddingBottom: moderateScale(26) },
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScale(64),
    paddingHorizontal: moderateScale(16),
  },
  number: { flex: 1 },
  disclaimer: {
    flexDirection: 'row',
    marginTop: moderateScale(14),
    marginHorizontal: moderateScale(16),
  },
  sign: { marginTop: moderateScale(3) },
  disclaimerText: { flex: 1, marginLeft: moderateScale(6), color: Colors.corviaCarbon02 },
});
