/*
 * Draws the patient's row at the top: a pressable area with avatar, name and facts, and next to it
 * a chart button for the chart variant. Banner decides whether the photo belongs to this patient,
 * Demographics picks the facts and splits them into one group or two, and Facts sets the dots
 * between them. Nothing here keeps state: whether the banner is expanded is the parent's to hold
 * and to change through onPress. The export is memoized by shallow comparison, so a parent that
 * passes new objects or functions on each render gets no benefit from it.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Base64ImageResult } from '../../../api/types/envelope';
import type { PatientDetailsRecord } from '../../../api/types/patient';
import { Avatar } from '../../../components/Avatar/Avatar';
import { CustomButton } from '../../../components/CustomButton/CustomButton';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { FontFamily, FontSize } from '../../../components/theme/fonts';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { ExpandedPatientBannerVariants, LabelConstants } from '../../../foundation/labels';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import { getShownIdentity } from '../identity';
import { getPatientName } from '../patient_name';

export type PatientBannerType =
  (typeof ExpandedPatientBannerVariants)[keyof typeof ExpandedPatientBannerVariants];

interface PatientBannerProps {
  bannerDetails: PatientDetailsRecord;
  /** May be the photo of the patient before. */
  photoDetails: Partial<Base64ImageResult<string | number>>;
  type: PatientBannerType;
  /**
   * Used only to tell assistive technology the state; the row looks the same either way.
   */
  isExpanded: boolean;
  onPress: () => void;
  /**
   * The button depends on the type alone, so a chart banner without a handler still shows it, and
   * a press does nothing.
   */
  chartButtonHandler?: () => void;
}

const Text = ({ text }: { text: string }) => (
  <CustomLabel type={LabelTypes.BODY_SMALL} style={styles.text} text={text} testId={text} />
);

/** Facts with a dot after each but the last, so that a line which breaks never begins with one. */
const Facts = ({ facts }: { facts: ReactNode[] }) => (
  <View style={styles.facts}>
    {facts.filter(Boolean).map((fact, index, { length }) => (
      <View key={index} style={styles.fact}>
        {fact}
        {index < length - 1 && <View style={styles.dot} />}
      </View>
    ))}
  </View>
);

const Demographics = ({ patient }: { patient: PatientDetailsRecord }) => {
  const { age, dateOfBirth, mrn, assignedSexAtBirthCode, pronoun } = patient;
  const { gender, sexAtBirth, pronouns } = getShownIdentity(patient);
  // Missing facts stay in the array as falsy entries, which Facts filters out before it counts, so
  // they leave no dot behind. Pronouns appear only together with a gender.
  const person = [
    age && <Text text={age} />,
    gender && <Text text={sexAtBirth ? `${gender}(${sexAtBirth})` : gender} />,
    gender && pronouns && (
      <View style={styles.chip}>
        <Text text={pronouns} />
      </View>
    ),
  ];
  const record = [dateOfBirth && <Text text={dateOfBirth} />, mrn && <Text text={`#${mrn}`} />];
  // The choice rests on the raw fields of the record, not on what getShownIdentity returned. With
  // neither field set, age, gender, date of birth and number flow as one group, as in "42 • A •
  // 01/02/1980 • #77"; with either one, date and number start a group of their own and no dot
  // joins the two.
  if (!assignedSexAtBirthCode && !pronoun) return <Facts facts={[...person, ...record]} />;
  return (
    <>
      <Facts facts={person} />
      <Facts facts={record} />
    </>
  );
};

const Banner = ({
  bannerDetails,
  photoDetails,
  type,
  isExpanded,
  onPress,
  chartButtonHandler,
}: PatientBannerProps) => {
  const { patientId, firstName, lastName } = bannerDetails;
  const name = getPatientName(bannerDetails);
  // Ids are compared as text because they may be numbers or strings. The check for undefined
  // matters: without it, a patient and a photo that both lack an id would match as "undefined".
  // For a photo of someone else the avatar gets no source, just the names.
  const isOwnPhoto = patientId !== undefined && String(photoDetails.id) === String(patientId);
  // The chart button is a sibling of the pressable area, not a child, so each has its own press
  // and its own accessibility role.
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isExpanded}
        testID={LocatorIDConstants.BANNER_CONTAINER}
        onPress={onPress}
        style={styles.person}
      >
        <Avatar
          size={48}
          source={isOwnPhoto ? photoDetails.image : undefined}
          userDetails={{ firstName: firstName?.toUpperCase(), lastName: lastName?.toUpperCase() }}
          testId={LocatorIDConstants.AVATAR}
        />
        <View style={styles.column}>
          <CustomLabel type={LabelTypes.HEADER1_SEMIBOLD} text={name} testId={name} />
          <Demographics patient={bannerDetails} />
        </View>
      </TouchableOpacity>
      {type === ExpandedPatientBannerVariants.CHART && (
        <CustomButton
          size="small"
          variant="outlined"
          title={LabelConstants.CHART}
          testId={LabelConstants.CHART}
          onSubmit={() => chartButtonHandler?.()}
          style={styles.chart}
          fontStyle={styles.chartTitle}
        />
      )}
    </View>
  );
};

/** Who the patient is, at a glance. */
export const PatientBanner = memo(Banner);

/**
 * The column takes the width that the avatar leaves, which gives the facts an edge to wrap at.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  column: { flex: 1, marginHorizontal: moderateScale(8) },
  facts: { flexDirection: 'row', flexWrap: 'wrap' },
  fact: { flexDirection: 'row', alignItems: 'center' },
  text: { lineHeight: moderateScale(20) },
  dot: {
    width: moderateScale(3),
    height: moderateScale(3),
    marginHorizontal: moderateScale(5),
    borderRadius: moderateScale(2),
    backgroundColor: Colors.corviaCarbon01,
  },
  chip: {
    paddingHorizontal: moderateScale(4),
    borderRadius: moderateScale(4),
    backgroundColor: Colors.corviaPurple10,
  },
  chart: { marginRight: moderateScale(18), borderWidth: 2 },
  chartTitle: { fontFamily: FontFamily.SOURCE_SANS_PRO_SEMIBOLD, fontSize: FontSize.SIZE_14 },
});
