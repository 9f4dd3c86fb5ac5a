/*
 * Draws one found patient as a row that opens the patient, with a second button for calling where
 * there are numbers to call. Name, facts and contacts are worked out from the patient in each
 * render, while the photo comes through a hook and a loader that the list supplies. The row
 * decides nothing about opening or calling; it hands the patient or the contacts to its callbacks.
 */
import { Fragment } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { PatientSearchResult } from '../../../api/types/patient';
import { Avatar } from '../../../components/Avatar/Avatar';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { dateFormatter } from '../../../foundation/dates';
import { featureTogglesInUse, isParentFeatureEnabled } from '../../../foundation/feature_toggles';
import { changeNameCase } from '../../../foundation/formatting';
import { LabelConstants } from '../../../foundation/labels';
import { LocatorIDConstants, LocatorIDForUnitTestConstants } from '../../../foundation/test_ids';
import { getPersonalContactNumberList, type ContactObject } from '../../patient/contact_details';
import { getPatientName } from '../../patient/patient_name';
import { usePhoto, type LoadPhoto } from './photos';

export interface PatientRowProps {
  patient: PatientSearchResult;
  /**
   * The row's place in the results, counted from zero, handed back with the patient when the row
   * is pressed.
   */
  index: number;
  /**
   * Comes from the list, so that its rows share one loader instead of each making its own.
   */
  loadPhoto: LoadPhoto;
  onSubmit: (patient: PatientSearchResult, index: number) => void;
  onSubmitMore: (contacts: ContactObject[]) => void;
}

/**
 * Gives the facts in a fixed order and leaves out those that are missing or empty. A patient with
 * only the id 2 and the gender F gives "F" and "#2". The `&&` keeps a missing date or id from
 * being formatted, and the cast tells the compiler what the filter has already made sure of.
 */
const factsOf = ({ age, gender, dateOfBirth, patientId }: PatientSearchResult) =>
  [age, gender?.value, dateOfBirth && dateFormatter(dateOfBirth), patientId && `#${patientId}`].filter(
    (fact) => typeof fact === 'string' && fact !== '',
  ) as string[];

/** One patient of the results. */
export const PatientRow = ({ patient, index, loadPhoto, onSubmit, onSubmitMore }: PatientRowProps) => {
  const photo = usePhoto(patient, loadPhoto);
  const name = changeNameCase(getPatientName(patient));
  // With the feature off the list is empty, just as for a patient without numbers. Its length
  // alone decides both the call button and the room left for it, so the two can't disagree.
  const contacts = isParentFeatureEnabled(featureTogglesInUse.ENABLE_PATIENT_CALL)
    ? getPersonalContactNumberList(patient)
    : [];

  // The avatar's initials come from `firstName`, not from the name displayed: Roberta Lee, shown
  // as Bo Lee, has RL. A dot goes before each fact but the first, so a lone fact has none. The
  // facts can be keyed by position because they are plain texts without state. The call button
  // follows the row as its sibling, so that it lies on top and a press on it doesn't open the
  // patient.
  return (
    <View>
      <TouchableOpacity
        accessibilityRole="button"
        testID={LocatorIDForUnitTestConstants.CLICKABLE_LIST_ITEM}
        onPress={() => onSubmit(patient, index)}
        style={styles.row}
      >
        <Avatar
          size={44}
          source={photo}
          userDetails={{
            firstName: patient.firstName?.toUpperCase(),
            lastName: patient.lastName?.toUpperCase(),
          }}
          testId={LocatorIDConstants.AVATAR}
        />
        <View style={[styles.texts, contacts.length > 0 && styles.besideCall]}>
          <CustomLabel type={LabelTypes.BODY_DEFEAULT_SEMIBOLD} text={name} testId={name} />
          <View style={styles.facts}>
            {factsOf(patient).map((fact, position) => (
              <Fragment key={position}>
                {position > 0 && <CustomLabel type={LabelTypes.BODY_SMALL} style={styles.muted} text="·" />}
                <CustomLabel type={LabelTypes.BODY_SMALL} style={styles.muted} text={fact} testId={fact} />
              </Fragment>
            ))}
          </View>
        </View>
        <View {...TestID(LocatorIDConstants.RIGHT_ARROW)}>
          <AppImages.Chevron width={moderateScale(12)} height={moderateScale(12)} />
        </View>
      </TouchableOpacity>
      {contacts.length > 0 && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${LabelConstants.CONTACT_PATIENT}: ${name}`}
          testID={LocatorIDConstants.CALL}
          onPress={() => onSubmitMore(contacts)}
          style={styles.call}
        >
          <AppImages.PhoneWithBackground width={moderateScale(30)} height={moderateScale(30)} />
        </TouchableOpacity>
      )}
    </View>
  );
};

/**
 * The distances depend on one another. Before scaling, the call button is 46 wide (30 for the icon
 * and 8 on either side) and begins 32 from the right edge, so it reaches to 78. The texts end at
 * 82: 16 padding, 12 chevron, 12 gap and the 42 of `besideCall`. A larger icon or padding needs a
 * larger margin, or long names run under the button.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    paddingVertical: moderateScale(12),
    paddingHorizontal: moderateScale(16),
  },
  texts: { flex: 1, gap: moderateScale(2) },
  besideCall: { marginRight: moderateScale(42) },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: moderateScale(5) },
  muted: { color: Colors.corviaCarbon02 },
  // Over the row rather than in it: a button can't hold another.
  call: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: moderateScale(32),
    justifyContent: 'center',
    paddingHorizontal: moderateScale(8),
  },
});
