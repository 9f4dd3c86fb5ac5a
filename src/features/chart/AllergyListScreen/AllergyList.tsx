import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { AllergiesReply, AllergyRecord } from '../../../api/types/chart';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { LabelConstants } from '../../../foundation/labels';
import { ALLERGY_DETAILS } from '../../../foundation/routes';
import type { RequestView } from '../../../session/use_request';
import { ChartList } from '../ChartList/ChartList';
import { noteItemOpened } from '../item_opened';
import { lifeCycleOf } from '../life_cycle';
import { AllergyRow } from './AllergyRow';

interface AllergyListProps {
  reply: AllergiesReply;
  /** 0 for the active ones, 1 for the historical. */
  tab: number;
  request: RequestView;
}

/** The placeholder record that the practice keeps beside the flag of the same meaning. */
const PLACEHOLDER = 'NKDA';

const NoKnownAllergies = () => (
  <View style={styles.noKnown}>
    <AppImages.check width={moderateScale(16)} height={moderateScale(16)} />
    <CustomLabel
      type={LabelTypes.BODY_SMALL_SEMIBOLD}
      text={LabelConstants.NKDA}
      testId={LabelConstants.NKDA}
    />
  </View>
);

export const AllergyList = ({ reply, tab, request }: AllergyListProps) => {
  const navigation = useNavigation();
  const allergies = (reply.objects ?? []).filter(
    ({ reactionStatus, allergyName }) =>
      reactionStatus?.value === lifeCycleOf(tab) && allergyName !== PLACEHOLDER,
  );

  const openDetails = (item: AllergyRecord) => {
    noteItemOpened(LabelConstants.ALLERGIES, item.allergyName, lifeCycleOf(tab));
    navigation.navigate(ALLERGY_DETAILS, { title: '', item, selectedValue: tab });
  };

  return (
    <ChartList
      items={allergies}
      keyOf={({ allergyId }) => allergyId}
      renderItem={(item) => <AllergyRow allergy={item} onPress={() => openDetails(item)} />}
      request={request}
      Illustration={AppImages.NoneAllergies}
      fact={reply.nkda && tab === 0 ? <NoKnownAllergies /> : undefined}
      reply={reply}
    />
  );
};

const styles = StyleSheet.create({
  noKnown: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8), padding: moderateScale(16) },
});
