/*
 * Lists the drug warnings of one medication, grouped by severity. The lists loaded so far are
 * combined with the medication on each render, so warnings appear before all have come. Below them
 * stands a loading indicator, or a way to retry after a failure, until everything is complete.
 */
import { StyleSheet, View } from 'react-native';

import type { MedicationWarning } from '../../../api/types/chart';
import {
  CustomActivityIndicator,
  CustomActivityIndicatorSizes,
} from '../../../components/CustomActivityIndicator/CustomActivityIndicator';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { getStringWithoutHTMLTags } from '../../../foundation/formatting';
import { LabelConstants, UnicodeConstants } from '../../../foundation/labels';
import { isCode } from '../../../foundation/service_codes';
import { LabelledValue } from '../../patient/LabelledValue/LabelledValue';
import { combineWithWarnings, getWarnings, type CombinedMedication } from '../medication_warnings';
import type { useDrugWarnings } from '../use_drug_warnings';
import { WarningsFailure } from '../WarningsFailure/WarningsFailure';

const { ALERTS, SEVERITY_STATUS } = LabelConstants.MEDICATION_DETAILS;

/** The worst first, last what has no severity. Others are not shown. */
const severities = [
  [SEVERITY_STATUS.SEVERE, AppImages.HighSeverity],
  [SEVERITY_STATUS.SERIOUS, AppImages.ModerateSeverity],
  [SEVERITY_STATUS.MODERATE, AppImages.MildSeverity],
  ['', undefined],
] as const;

/**
 * `&trade;` is an entity and not a tag, so it takes a step of its own. The default covers a
 * missing text, not `null`.
 */
const getProcessedWarningText = ({ warningText = '' }: MedicationWarning) =>
  getStringWithoutHTMLTags(warningText).replaceAll('&trade;', UnicodeConstants.TRADEMARK);

/**
 * The type follows the hook's return value, so a change there shows up here when compiling.
 */
interface AlertsProps {
  medication: CombinedMedication;
  warnings: ReturnType<typeof useDrugWarnings>;
}

/** The drug warnings of a medication, the worst first. "None recorded" stands only when all have come. */
export const Alerts = ({ medication, warnings: { lists, isComplete, hasFailed, retry } }: AlertsProps) => {
  const warnings = getWarnings(combineWithWarnings(medication, lists));
  // Both conditions count: an empty list that is still incomplete must not read as "no alerts", so
  // it goes on to the indicator or the retry below.
  if (isComplete && !warnings.length) return <LabelledValue label={ALERTS} isStacked />;
  // One pass per severity puts the groups in the order of the table, and inside a group the
  // warnings keep their own order. The index starts at 0 again in each group, so the key needs the
  // severity in front of it.
  return (
    <LabelledValue label={ALERTS} isStacked>
      {severities.map(([severity, Icon]) =>
        warnings
          .filter((warning) => isCode(warning.severity, severity))
          .map((warning, index) => (
            <View key={`${severity}${index}`} style={styles.line}>
              <View style={styles.picture}>
                {Icon && <Icon width={moderateScale(16)} height={moderateScale(16)} />}
              </View>
              <CustomLabel
                type={LabelTypes.BODY_SMALL_SEMIBOLD}
                style={styles.text}
                text={getProcessedWarningText(warning)}
              />
            </View>
          )),
      )}
      {!isComplete && hasFailed && <WarningsFailure onRetry={retry} />}
      {!isComplete && !hasFailed && (
        <CustomActivityIndicator
          size={CustomActivityIndicatorSizes.SMALL}
          text={LabelConstants.LOADING_ALERTS}
        />
      )}
    </LabelledValue>
  );
};

/**
 * The picture's box has a fixed width and is drawn even without an icon, which keeps all texts
 * aligned.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: moderateScale(8), marginBottom: moderateScale(8) },
  picture: { width: moderateScale(16) },
  text: { flex: 1 },
});
