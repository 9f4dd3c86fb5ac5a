import type { AllergyRecord } from '../../../api/types/chart';
import { AppImages } from '../../../components/images/AppImages';
import { moderateScale } from '../../../components/theme/scaling';
import { getDateAndTime, getDateWithFormat } from '../../../foundation/dates';
import { signed } from '../../../foundation/formatting';
import { LabelConstants } from '../../../foundation/labels';
import type { ALLERGY_DETAILS } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { textOfCriticality, textOfReaction } from '../allergy_texts';
import { DetailsPage } from '../DetailsPage/DetailsPage';
import { FieldRow } from '../FieldRow/FieldRow';

const LABELS = LabelConstants.ALLERGY_LIST;

const criticalityIcons: Partial<Record<string, typeof AppImages.HighAlert>> = {
  high: AppImages.HighAlert,
  low: AppImages.LowAlert,
};

const AllergyDetails = ({ allergy }: { allergy: AllergyRecord }) => {
  const { criticality, onsetDateTime, reactions, allergyComments, timeZone } = allergy;
  const CriticalityIcon = criticality && (criticalityIcons[criticality] ?? AppImages.UnableToFindAlert);
  return (
    <>
      <FieldRow label={LABELS.STATUS} value={allergy.reactionStatus?.value} />
      <FieldRow
        label={LABELS.CRITICALITY}
        value={textOfCriticality(criticality)}
        icon={CriticalityIcon && <CriticalityIcon width={moderateScale(16)} height={moderateScale(16)} />}
      />
      <FieldRow label={LABELS.ON_SET_DATE} value={getDateWithFormat(onsetDateTime, timeZone)} />
      <FieldRow label={LABELS.REACTIONS_AND_SEVERITY} value={(reactions ?? []).map(textOfReaction)} />
      <FieldRow
        label={LABELS.LAST_MODIFIED}
        value={signed(getDateAndTime(allergy.lastModifiedDateTime, timeZone), allergy.lastModifiedBy)}
      />
      <FieldRow label={LABELS.NOTES} value={allergyComments?.[0]?.comment} isBelow />
    </>
  );
};

export const AllergyDetailsScreen = ({ route }: ScreenProps<typeof ALLERGY_DETAILS>) => {
  const { item } = route.params;
  return (
    <DetailsPage title={item.allergyName}>
      <AllergyDetails allergy={item} />
    </DetailsPage>
  );
};
