/*
 * Shows one allergy record as labelled fields on a details page. The record and the tab it was
 * opened from arrive in the route parameters, so this screen makes no request of its own. The tab,
 * not the record's own status, decides the wording of the status field.
 */
import { StyleSheet, View } from 'react-native';

import type { AllergyRecord } from '../../../api/types/chart';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { getDateAndTime, getDateWithFormat } from '../../../foundation/dates';
import { capitalize, signed } from '../../../foundation/formatting';
import { LabelConstants } from '../../../foundation/labels';
import type { ALLERGY_DETAILS } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { byCode } from '../../../foundation/service_codes';
import { LabelledValue } from '../../patient/LabelledValue/LabelledValue';
import { textOfReaction } from '../allergy_texts';
import { DetailsPage } from '../DetailsPage/DetailsPage';
import { lifeCycleOf } from '../life_cycle';

const LABELS = LabelConstants.ALLERGY_LIST;

/**
 * `Partial` marks a lookup as possibly undefined, which makes the caller provide an icon for other
 * codes.
 */
const criticalityIcons: Partial<Record<string, typeof AppImages.HighAlert>> = {
  high: AppImages.HighAlert,
  low: AppImages.LowAlert,
};

const AllergyDetails = ({ allergy, tab }: { allergy: AllergyRecord; tab: number }) => {
  const { criticality, onsetDateTime, reactions, allergyComments, timeZone } = allergy;
  // A missing criticality gives no icon, and the whole line below is left out with it. A code
  // outside the table, such as 'moderate', gets the `UnableToFindAlert` icon and still shows its
  // own text.
  const CriticalityIcon =
    criticality && (byCode(criticalityIcons, criticality) ?? AppImages.UnableToFindAlert);
  // Both dates are formatted with the time zone of the record. Reactions give one entry each, and
  // a record without them passes an empty list. Of the comments, the first alone is shown.
  return (
    <>
      <LabelledValue label={LABELS.STATUS} value={lifeCycleOf(tab)} />
      <LabelledValue label={LABELS.CRITICALITY}>
        {CriticalityIcon && (
          <View style={styles.criticality}>
            <CriticalityIcon width={moderateScale(16)} height={moderateScale(16)} />
            <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} text={capitalize(criticality)} />
          </View>
        )}
      </LabelledValue>
      <LabelledValue label={LABELS.ON_SET_DATE} value={getDateWithFormat(onsetDateTime, timeZone)} />
      <LabelledValue label={LABELS.REACTIONS_AND_SEVERITY} value={(reactions ?? []).map(textOfReaction)} />
      <LabelledValue
        label={LABELS.LAST_MODIFIED}
        value={signed(getDateAndTime(allergy.lastModifiedDateTime, timeZone), allergy.lastModifiedBy)}
      />
      <LabelledValue label={LABELS.NOTES} value={allergyComments?.[0]?.comment} isStacked />
    </>
  );
};

/**
 * `selectedValue` is the index of the list's tab: 0 for active, 1 for historical.
 */
export const AllergyDetailsScreen = ({ route }: ScreenProps<typeof ALLERGY_DETAILS>) => {
  const { item, selectedValue } = route.params;
  return (
    <DetailsPage title={item.allergyName}>
      <AllergyDetails allergy={item} tab={selectedValue} />
    </DetailsPage>
  );
};

const styles = StyleSheet.create({
  criticality: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(4) },
});
