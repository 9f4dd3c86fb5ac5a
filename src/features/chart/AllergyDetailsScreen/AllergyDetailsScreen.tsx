import type { AllergyRecord } from '../../../api/types/chart';
import { AppImages } from '../../../components/images/AppImages';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelConstants } from '../../../foundation/labels';
import type { ALLERGY_DETAILS } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { textOfCriticality, textOfReaction } from '../allergy_texts';
import { DetailsPage } from '../DetailsPage/DetailsPage';
import { FieldRow } from '../FieldRow/FieldRow';
import { lifeCycleOf } from '../life_cycle';
import { dateOf, signed, timeOf } from '../record_dates';

const LABELS = LabelConstants.ALLERGY_LIST;

const criticalityIcons: Partial<Record<string, typeof AppImages.HighAlert>> = {
  high: AppImages.HighAlert,
  low: AppImages.LowAlert,
};

const AllergyDetails = ({ allergy, tab }: { allergy: AllergyRecord; tab: number }) => {
  const { criticality, onsetDateTime, reactions, allergyComments, timeZone } = allergy;
  const CriticalityIcon = criticality && (criticalityIcons[criticality] ?? AppImages.UnableToFindAlert);
  return (
    <>
      <FieldRow label={LABELS.STATUS} value={lifeCycleOf(tab)} />
      <FieldRow
        label={LABELS.CRITICALITY}
        value={textOfCriticality(criticality)}
        icon={CriticalityIcon && <CriticalityIcon width={moderateScale(16)} height={moderateScale(16)} />}
      />
      <FieldRow label={LABELS.ON_SET_DATE} value={dateOf(onsetDateTime, timeZone)} />
      <FieldRow label={LABELS.REACTIONS_AND_SEVERITY} value={(reactions ?? []).map(textOfReaction)} />
      <FieldRow
        label={LABELS.LAST_MODIFIED}
        value={signed(timeOf(allergy.lastModifiedDateTime, timeZone), allergy.lastModifiedBy)}
      />
      <FieldRow label={LABELS.NOTES} value={allergyComments?.[0]?.comment} isBelow />
    </>
  );
};

export const AllergyDetailsScreen = ({ route }: ScreenProps<typeof ALLERGY_DETAILS>) => {
  const { item, selectedValue } = route.params;
  return (
    <DetailsPage title={item.allergyName}>
      <AllergyDetails allergy={item} tab={selectedValue} />
    </DetailsPage>
  );
};
