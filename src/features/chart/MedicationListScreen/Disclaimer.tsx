/*
 * Shows a collapsible note above the medication list about the origin of its data. The consent
 * flag, the download time and a feature toggle together pick one of two titles and the matching
 * configured text, or no note at all.
 */
import { StyleSheet, View } from 'react-native';

import type { MedicationListReply } from '../../../api/types/chart';
import { AccordianAnchorDirection } from '../../../components/Collapsible/AccordianTitleBar';
import { AccordionView } from '../../../components/Collapsible/AccordionView';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { Separator } from '../../../components/Separator/Separator';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { LD_CONFIGS, readConfigValue } from '../../../foundation/config_flags';
import { get2DigitTimeFromTimestampString, getDateWithFormat } from '../../../foundation/dates';
import { featureTogglesInUse, isParentFeatureEnabled } from '../../../foundation/feature_toggles';
import { LabelConstants } from '../../../foundation/labels';
import { stringToBoolean } from '../../../foundation/utilities';

const LABELS = LabelConstants.MEDICATION_LIST;
const { MEDICATION_DISCLAIMER, NON_CONSENT_DISCLAIMER } = LD_CONFIGS.MEDICATION_DISCLAIMER_CONFIGS;

/** Where the list comes from, and how complete it can be: that depends on the patient's consent to the download. */
export const Disclaimer = ({ reply }: { reply: MedicationListReply }) => {
  const { patientDownloadConsent, lastDownloadedDateTime: time, timeZone } = reply;
  const hasConsent = stringToBoolean(patientDownloadConsent);
  // Consent without a download time means there is no download to date, so nothing is shown.
  // Without consent the note appears whether or not there is a time.
  if (hasConsent && !time) return null;

  // Past the check above, consent implies a time, so the title below has one to format. With
  // consent but the timeline feature off, this is false and the reader gets the general title with
  // the non-consent text.
  const isDownloaded =
    hasConsent && Boolean(isParentFeatureEnabled(featureTogglesInUse.ENABLE_MEDICATION_TIMELINE));
  const title = isDownloaded
    ? `${LABELS.MEDICATION_HISTORY_LAST_DOWNLOADED} ${getDateWithFormat(time, timeZone)} ${get2DigitTimeFromTimestampString(time, timeZone)}.`
    : LABELS.VIEW_MEDICATION_DISCLAIMER;
  // Chosen by the same flag as the title, so the two cannot disagree. With consent, a time and the
  // feature on, the title gives date and time and the text is MEDICATION_DISCLAIMER; in the other
  // cases that get here it is NON_CONSENT_DISCLAIMER.
  const text = String(readConfigValue(isDownloaded ? MEDICATION_DISCLAIMER : NON_CONSENT_DISCLAIMER));
  return (
    <>
      <AccordionView
        anchorDirection={AccordianAnchorDirection.RIGHT}
        headerContent={<CustomLabel type={LabelTypes.BODY_SMALL} text={title} testId={title} />}
        expandedViewContent={
          <View style={styles.text}>
            <CustomLabel type={LabelTypes.BODY_SMALL} text={text} testId={text}>
              <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} text={`${LABELS.DISCLAIMER}: `} testId="" />
            </CustomLabel>
          </View>
        }
        onHeaderPress={() => undefined}
        containerStyle={styles.frame}
      />
      <Separator />
    </>
  );
};

const styles = StyleSheet.create({
  frame: { padding: moderateScale(16) },
  text: { marginTop: moderateScale(8) },
});
