/*
 * Draws the patient information section of the expanded banner: the portal status, which comes
 * from a request of its own, above rows read straight from the patient record. The two parts don't
 * wait for each other, and the rows are left out until a record is passed in. Rows are written as
 * pairs of label and value, and a pair whose value is missing draws nothing, so a field that must
 * stay visible brings its own "none recorded" text.
 */
import { StyleSheet, View } from 'react-native';

import type { PatientDetailsRecord } from '../../../../api/types/patient';
import { CustomLabel } from '../../../../components/CustomLabel/CustomLabel';
import { Colors } from '../../../../components/theme/palette';
import { moderateScale } from '../../../../components/theme/scaling';
import { LabelTypes } from '../../../../components/theme/typography';
import { getDateWithFormat } from '../../../../foundation/dates';
import { SECTIONS } from '../../../../foundation/event_names';
import { featureTogglesInUse } from '../../../../foundation/feature_toggles';
import { dotted, getStringWithoutHTMLTags } from '../../../../foundation/formatting';
import { LabelConstants } from '../../../../foundation/labels';
import { portalStatus } from '../../../../session/requests/banner';
import { getShownIdentity, isInBanner } from '../../identity';
import { LabelledValue } from '../../LabelledValue/LabelledValue';
import { BannerData, BannerSection, useBannerData } from './BannerSection';

const LABELS = LabelConstants;
/**
 * Shared by both lists and the gender row so that their values line up. It is passed on unscaled,
 * since LabelledValue applies moderateScale itself.
 */
const NAMES_WIDTH = 104;

const PortalStatus = () => {
  const request = useBannerData(portalStatus);
  const status = getStringWithoutHTMLTags(request.reply?.status ?? '');
  // The status is also empty before a reply and after a failure, so the check for 'ready' keeps
  // the tinted box in those cases and drops it only when a reply has no text left without its
  // tags.
  if (request.status === 'ready' && !status) return null;
  const heading = <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} text={`${LABELS.PORTAL_STATUS}: `} />;
  return (
    <View style={styles.portal}>
      {request.status === 'failed' && heading}
      <BannerData request={request}>
        {() => (
          <CustomLabel type={LabelTypes.BODY_SMALL}>
            {heading}
            {status}
          </CustomLabel>
        )}
      </BannerData>
    </View>
  );
};

/**
 * Age and date stand or fall together: an age without a date of birth reads as none recorded, not
 * as an age alone.
 */
const getPatientAgeDOB = ({ age, dateOfBirthUTC, timeZone }: PatientDetailsRecord): string => {
  if (!age || !dateOfBirthUTC) return LABELS.NONE_RECORDED2;
  // The department's zone, which counts elsewhere, would show the day before.
  return dotted(age, getDateWithFormat(dateOfBirthUTC, timeZone || 'UTC'));
};

const Rows = ({ patient }: { patient: PatientDetailsRecord }) => {
  const { gender, sexAtBirth, pronouns } = getShownIdentity(patient);
  const hasLegalName = isInBanner(featureTogglesInUse.PATIENT_BANNER_SHOW_LEGAL_NAME);
  const names = [
    [LABELS.FIRST_NAME_USED, patient.alternateFirstName],
    [LABELS.LEGAL_FIRST_NAME, hasLegalName && patient.firstName],
    [LABELS.LEGAL_LAST_NAME, hasLegalName && patient.lastName],
    [LABELS.MIDDLE_NAME, patient.middleName],
    [LABELS.SUFFIX, patient.suffix],
    [LABELS.AGE_AND_DOB, getPatientAgeDOB(patient)],
  ] as const;
  // The "#" and the fallback make both ids non-empty strings, so these two rows are drawn even for
  // a record without them.
  const ids = [
    [LABELS.PRONOUNS, pronouns],
    [LABELS.PATIENT_ID, `#${patient.patientId || LABELS.NONE_RECORDED2}`],
    [LABELS.MRN, `#${patient.mrn || LABELS.NONE_RECORDED2}`],
  ] as const;
  // Skipping a missing value here keeps LabelledValue from writing "None recorded" for it. The
  // label is also the React key, so it must be unique within its list.
  const drawn = (rows: readonly (readonly [name: string, value?: string | false])[]) =>
    rows.map(
      ([name, value]) =>
        value && <LabelledValue key={name} label={name} labelWidth={NAMES_WIDTH} value={value} />,
    );
  // Gender sits between the lists as a row of its own because it may need two labels: gender "A"
  // with sex at birth "B" gives "A (B)*", and the asterisk leads to the description below it.
  return (
    <>
      {drawn(names)}
      {Boolean(gender) && (
        <LabelledValue label={LABELS.GENDER} labelWidth={NAMES_WIDTH}>
          <CustomLabel
            type={LabelTypes.BODY_SMALL_SEMIBOLD}
            text={sexAtBirth ? `${gender} (${sexAtBirth})*` : gender}
          />
          {Boolean(sexAtBirth && patient.genderIdentityDescription) && (
            <CustomLabel
              type={LabelTypes.CAPTION}
              style={styles.footnote}
              text={`*${patient.genderIdentityDescription}`}
            />
          )}
        </LabelledValue>
      )}
      {drawn(ids)}
    </>
  );
};

export const PatientDemographics = ({ patient }: { patient?: PatientDetailsRecord }) => (
  <BannerSection
    title={LABELS.PATIENT_INFORMATION}
    eventName={SECTIONS.PATIENT_BANNER_SECTIONS.PATIENT_INFORMATION}
  >
    <PortalStatus />
    {patient && <Rows patient={patient} />}
  </BannerSection>
);

const styles = StyleSheet.create({
  portal: {
    paddingHorizontal: moderateScale(12),
    paddingVertical: moderateScale(13),
    borderRadius: moderateScale(6),
    backgroundColor: Colors.corviaPurple10,
  },
  footnote: { marginTop: moderateScale(4), color: Colors.corviaCarbon02 },
});
