/*
 * Shows how to reach the patient: phone numbers that can be tapped, email and address, then the
 * emergency contact and the guarantor. Everything is taken from the patient record passed in, with
 * no request of its own. A tapped number is handed to the caller as a whole contact object; the
 * call itself is not made here.
 */
import { StyleSheet, View } from 'react-native';

import type { PatientDetailsRecord } from '../../../../api/types/patient';
import { CustomLabel } from '../../../../components/CustomLabel/CustomLabel';
import { Colors } from '../../../../components/theme/palette';
import { moderateScale } from '../../../../components/theme/scaling';
import { LabelTypes } from '../../../../components/theme/typography';
import { Touchable } from '../../../../components/Touchable/Touchable';
import { SECTIONS } from '../../../../foundation/event_names';
import { featureTogglesInUse, isParentFeatureEnabled } from '../../../../foundation/feature_toggles';
import { capitalize, changeNameCase } from '../../../../foundation/formatting';
import { LabelConstants } from '../../../../foundation/labels';
import { getFormatedContactNo } from '../../../../foundation/phone';
import { LocatorIDConstants } from '../../../../foundation/test_ids';
import { getAddress, getPersonalContactNumberList, type ContactObject } from '../../contact_details';
import { LabelledValue } from '../../LabelledValue/LabelledValue';
import { BannerSection } from './BannerSection';

const LABELS = LabelConstants;
/**
 * Shared by the patient's own rows and both blocks below, so that all values start at the same
 * place.
 */
const NAMES_WIDTH = 85;

interface PatientContactsProps {
  /**
   * While undefined, the section stands with its title and an empty body.
   */
  patient?: PatientDetailsRecord;
  contactNumberTapAction: (contact: ContactObject) => void;
}

/**
 * The name serves as the React key too, so it must not occur twice within a block.
 */
type Rows = readonly (readonly [name: string, value: string])[];

/**
 * One filled value is enough to show the block, and then all its rows are drawn: with a mobile
 * number alone, the emergency contact still has its four rows. With no value at all, some gives
 * false, which React renders as nothing, title included.
 */
const Block = ({ title, rows }: { title: string; rows: Rows }) =>
  rows.some(([, value]) => value) && (
    <View style={styles.block}>
      <CustomLabel type={LabelTypes.HEADER3_SEMIBOLD} text={title} testId={title} />
      {rows.map(([name, value]) => (
        <LabelledValue key={name} label={name} labelWidth={NAMES_WIDTH} value={value} />
      ))}
    </View>
  );

/**
 * Narrows patient to a required prop, so the fields below can be read without checking;
 * PatientContacts mounts it only with a patient.
 */
const Body = ({
  patient,
  contactNumberTapAction,
}: PatientContactsProps & { patient: PatientDetailsRecord }) => {
  // With the feature off the numbers are still shown, but their touchables are disabled and no
  // contact reaches the caller.
  const canCall = Boolean(isParentFeatureEnabled(featureTogglesInUse.ENABLE_PATIENT_CALL));
  const contacts = getPersonalContactNumberList(patient);
  // Without any numbers the first row gets false as its child, not an empty array. Names fall back
  // to an empty string before their case is changed, so a missing one counts as blank when a block
  // decides whether to show.
  return (
    <>
      <LabelledValue label={LABELS.CONTACT_NO} labelWidth={NAMES_WIDTH}>
        {contacts.length > 0 &&
          contacts.map((contact) => (
            <Touchable
              key={contact.id}
              accessibilityRole="button"
              testID={LocatorIDConstants.CONTACT_LABEL}
              disabled={!canCall}
              onPress={() => contactNumberTapAction(contact)}
              style={styles.number}
            >
              <CustomLabel type={LabelTypes.BODY_SMALL}>
                {`${contact.contactType} - `}
                <CustomLabel
                  type={LabelTypes.BODY_SMALL_SEMIBOLD}
                  style={styles.numberText}
                  text={contact.contactString}
                />
              </CustomLabel>
            </Touchable>
          ))}
      </LabelledValue>
      <LabelledValue label={LABELS.EMAIL2} labelWidth={NAMES_WIDTH} value={patient.email} />
      <LabelledValue label={LABELS.ADDRESS} labelWidth={NAMES_WIDTH} value={getAddress(patient)} />
      <Block
        title={LABELS.EMERGENCY_CONTACT}
        rows={[
          [LABELS.NAME, changeNameCase(patient.contactName ?? '')],
          [LABELS.RELATIONSHIP, capitalize(patient.contactRelationship)],
          [LABELS.MOBILE, getFormatedContactNo(patient.contactMobilePhone)],
          [LABELS.HOME_PHONE, getFormatedContactNo(patient.contactHomePhone)],
        ]}
      />
      <Block
        title={LABELS.GUARANTOR}
        rows={[
          [LABELS.FIRST_NAME, changeNameCase(patient.guarantorFirstName ?? '')],
          [LABELS.MIDDLE_NAME, changeNameCase(patient.guarantorMiddleName ?? '')],
          [LABELS.LAST_NAME, changeNameCase(patient.guarantorLastName ?? '')],
          [LABELS.TEL, getFormatedContactNo(patient.guarantorPhone)],
        ]}
      />
    </>
  );
};

/** Open from the start: most who open the banner want to call. */
export const PatientContacts = ({ patient, contactNumberTapAction }: PatientContactsProps) => (
  <BannerSection
    isExpanded
    title={LABELS.CONTACT_INFORMATION}
    eventName={SECTIONS.PATIENT_BANNER_SECTIONS.CONTACT}
  >
    {patient && <Body patient={patient} contactNumberTapAction={contactNumberTapAction} />}
  </BannerSection>
);

/**
 * The colour sets the number itself apart from the contact type before it in the same line.
 */
const styles = StyleSheet.create({
  number: { marginBottom: moderateScale(10) },
  numberText: { color: Colors.corviaPurple100 },
  block: { gap: moderateScale(8), marginTop: moderateScale(8) },
});
