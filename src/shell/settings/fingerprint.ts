import { featureTogglesInUse, isSubFeatureEnabled } from '../../foundation/feature_toggles';

/** Whether the practice lets its users log in with a finger. */
export const isFingerprintOffered = (): boolean =>
  Boolean(
    isSubFeatureEnabled(featureTogglesInUse.APP_SETTING, featureTogglesInUse.APP_SETTING_BIOMETRIC_REQUIRED),
  );
