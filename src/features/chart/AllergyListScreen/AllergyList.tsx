/*
 * Picks the allergies of one tab out of the reply and hands them to the shared list. The reply has
 * to hold a list, even an empty one, or the flag for no known allergies; otherwise rendering
 * throws.
 */
import { useNavigation } from '@react-navigation/native';

import type { AllergiesReply, AllergyRecord } from '../../../api/types/chart';
import { AppImages } from '../../../components/images/AppImages';
import { LabelConstants } from '../../../foundation/labels';
import { ALLERGY_DETAILS } from '../../../foundation/routes';
import { isCode } from '../../../foundation/service_codes';
import type { RequestView } from '../../../session/use_request';
import { ChartList } from '../../patient/ChartList/ChartList';
import { noteItemOpened } from '../../patient/list_events';
import { KnownNone } from '../KnownNone/KnownNone';
import { isOnTab, lifeCycleOf } from '../life_cycle';
import { AllergyRow } from './AllergyRow';

interface AllergyListProps {
  reply: AllergiesReply;
  /** 0 for the active ones, 1 for the historical. */
  tab: number;
  request: RequestView;
}

/** The placeholder record that the practice keeps beside the flag of the same meaning. */
const PLACEHOLDER = 'NKDA';

export const AllergyList = ({ reply, tab, request }: AllergyListProps) => {
  const navigation = useNavigation();
  // Silence is no answer here: "None recorded" would pass for a patient without allergies.
  if (!reply.objects && !reply.nkda) throw new Error('The reply holds no allergies');
  // The placeholder is dropped on both tabs, so it is never a row. If it is the only record and
  // the flag isn't set, the list is simply empty.
  const allergies = (reply.objects ?? []).filter(
    ({ reactionStatus, allergyName }) => isOnTab(reactionStatus, tab) && !isCode(allergyName, PLACEHOLDER),
  );

  // Notes the opening first, then navigates. The whole record goes along, because the details
  // screen shows what it is given.
  const openDetails = (item: AllergyRecord) => {
    noteItemOpened(LabelConstants.ALLERGIES, item.allergyName, { view: lifeCycleOf(tab) });
    navigation.navigate(ALLERGY_DETAILS, { title: '', item, selectedValue: tab });
  };

  // The fact of no known allergies stands on the active tab alone; the historical one reads as an
  // ordinary list even when the flag is set.
  return (
    <ChartList
      view={String(tab)}
      groups={[{ sections: [{ items: allergies }] }]}
      keyOf={({ allergyId }) => allergyId}
      renderItem={(item) => <AllergyRow allergy={item} onPress={() => openDetails(item)} />}
      request={request}
      Illustration={AppImages.NoneAllergies}
      fact={reply.nkda && tab === 0 && <KnownNone text={LabelConstants.NKDA} />}
      reply={reply}
    />
  );
};
