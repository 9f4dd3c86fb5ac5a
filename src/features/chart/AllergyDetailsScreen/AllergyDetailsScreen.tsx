import { ScrollView, StyleSheet, View } from 'react-native';

import type { AllergyRecord } from '../../../api/types/chart';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { get24HourTimeFromTimestampString, getDateWithFormat } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import type { ALLERGY_DETAILS } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { PatientPage } from '../../patient/ChartPage/ChartPage';
import { textOfCriticality, textOfReaction } from '../allergy_texts';
import { FieldRow } from '../FieldRow/FieldRow';
import { lifeCycleOf } from '../life_cycle';

const LABELS = LabelConstants.ALLERGY_LIST;

const criticalityIcons: Partial<Record<string, typeof AppImages.HighAlert>> = {
  high: AppImages.HighAlert,
  low: AppImages.LowAlert,
};

const textOfLastChange = ({ lastModifiedDateTime, lastModifiedBy, timeZone }: AllergyRecord) => {
  if (!lastModifiedDateTime) return undefined;
  const date = getDateWithFormat(lastModifiedDateTime, timeZone);
  const time = get24HourTimeFromTimestampString(lastModifiedDateTime, timeZone);
  return [`${date} ${time}`, lastModifiedBy].filter(Boolean).join(' by ');
};

const AllergyDetails = ({ allergy, tab }: { allergy: AllergyRecord; tab: number }) => {
  const { criticality, onsetDateTime, reactions = [], allergyComments, timeZone } = allergy;
  const CriticalityIcon = criticality && (criticalityIcons[criticality] ?? AppImages.UnableToFindAlert);
  return (
    <ScrollView contentContainerStyle={styles.fields}>
      <FieldRow label={LABELS.STATUS} value={lifeCycleOf(tab)} />
      <FieldRow
        label={LABELS.CRITICALITY}
        value={textOfCriticality(criticality)}
        icon={CriticalityIcon && <CriticalityIcon width={moderateScale(16)} height={moderateScale(16)} />}
      />
      <FieldRow
        label={LABELS.ON_SET_DATE}
        value={onsetDateTime && getDateWithFormat(onsetDateTime, timeZone)}
      />
      <FieldRow label={LABELS.REACTIONS_AND_SEVERITY} value={reactions.map(textOfReaction)} />
      <FieldRow label={LABELS.LAST_MODIFIED} value={textOfLastChange(allergy)} />
      <FieldRow label={LABELS.NOTES} value={allergyComments?.[0]?.comment} isBelow />
    </ScrollView>
  );
};

export const AllergyDetailsScreen = ({ route }: ScreenProps<typeof ALLERGY_DETAILS>) => {
  const { item, selectedValue } = route.params;
  return (
    <PatientPage>
      <View style={styles.heading}>
        <CustomLabel type={LabelTypes.HEADER2_SEMIBOLD} text={item.allergyName} testId={item.allergyName} />
      </View>
      <AllergyDetails allergy={item} tab={selectedValue} />
    </PatientPage>
  );
};

const styles = StyleSheet.create({
  heading: { marginTop: moderateScale(31), marginHorizontal: moderateScale(16) },
  fields: { paddingHorizontal: moderateScale(16), paddingBottom: moderateScale(24) },
});
