import type { PatientDetailsRecord } from '../../api/types/patient';
import { featureTogglesInUse as TOGGLES, isSubFeatureEnabled } from '../../foundation/feature_toggles';

/** Whether the practice wants this part of the banner. */
export const isInBanner = (toggle: string): boolean =>
  Boolean(isSubFeatureEnabled(TOGGLES.PATIENT_BANNER, toggle));

/** What the practice shows of a patient's gender, sex at birth and pronouns; the empty text otherwise. */
export const getShownIdentity = ({
  genderMarker,
  gender,
  assignedSexAtBirthCode,
  pronoun,
}: Pick<PatientDetailsRecord, 'genderMarker' | 'gender' | 'assignedSexAtBirthCode' | 'pronoun'>) => {
  const shown = (toggle: string, text?: string) => (text && isInBanner(toggle) ? text : '');
  return {
    gender: shown(TOGGLES.PATIENT_BANNER_SHOW_GENDER_MARKER, genderMarker || gender?.value),
    sexAtBirth: shown(TOGGLES.PATIENT_BANNER_SHOW_GACI, assignedSexAtBirthCode),
    pronouns: shown(TOGGLES.PATIENT_BANNER_SHOW_PRONOUN, pronoun),
  };
};
