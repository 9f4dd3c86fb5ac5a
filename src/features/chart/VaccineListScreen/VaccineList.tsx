/*
 * Sorts the vaccines of the reply into groups by status, each with a section for every class found
 * in it, and hands them to ChartList. The reason for a refusal is joined to its vaccine during
 * this grouping, so a pressed row can send a complete record to the details screen. The class it
 * was pressed under goes along with it.
 */
import { useNavigation } from '@react-navigation/native';

import type { OrderNotDoneReason, VaccinesReply } from '../../../api/types/chart';
import { AppImages } from '../../../components/images/AppImages';
import { getDateWithFormat } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import { VACCINE_DETAILS } from '../../../foundation/routes';
import type { RequestView } from '../../../session/use_request';
import { ChartList } from '../../patient/ChartList/ChartList';
import type { RecordGroup } from '../../patient/ChartList/lines';
import { ChartRow, RowLine } from '../../patient/ChartRow/ChartRow';
import { noteItemOpened } from '../../patient/list_events';
import { getCategorizeVaccines, vaccineCategories, type ListedVaccine } from './vaccine_classes';

interface VaccineListProps {
  reply: VaccinesReply;
  orderNotDoneReasons: readonly OrderNotDoneReason[];
  /** They could not be loaded. */
  areReasonsMissing: boolean;
  request: Pick<RequestView, 'isRefreshing' | 'refresh' | 'load'>;
}

const { ADMINISTERED_NAME, NOT_GIVEN } = LabelConstants.VACCINE_CATEGORIES;

export const VaccineList = ({ reply, orderNotDoneReasons, areReasonsMissing, request }: VaccineListProps) => {
  const navigation = useNavigation();
  // A reply without objects counts as an empty list. Emptiness is judged by this list, since the
  // groups below are not empty even when there are no vaccines.
  const vaccines = reply.objects ?? [];
  // The "not given" group is dropped when it has no sections, while the other two stay even when
  // empty. Only the administered group starts open.
  const groups = vaccineCategories
    .map(({ title, code }): RecordGroup<ListedVaccine> => ({
      title,
      sections: getCategorizeVaccines(vaccines, orderNotDoneReasons, code).map((group) => ({
        title: group.vaccineClassName,
        items: group.vaccines,
      })),
      startsClosed: title !== ADMINISTERED_NAME,
    }))
    .filter(({ title, sections }) => title !== NOT_GIVEN || sections.length);

  // A combined vaccine stands in several sections, and the statement date in its details depends
  // on the class, so the section that was pressed has to be passed on.
  const openDetails = (vaccineDetails: ListedVaccine, vaccineClass = '') => {
    noteItemOpened(LabelConstants.PATINET_CHART_SUBSECTIONS.VACCINES, vaccineDetails.display);
    navigation.navigate(VACCINE_DETAILS, { title: '', vaccineDetails, vaccineClass, areReasonsMissing });
  };

  return (
    <ChartList
      groups={groups}
      isEmpty={!vaccines.length}
      keyOf={({ orderId }) => orderId}
      renderItem={(vaccine, vaccineClass) => (
        <ChartRow title={vaccine.display} onPress={() => openDetails(vaccine, vaccineClass)}>
          <RowLine text={getDateWithFormat(vaccine.administrationDateTime, vaccine.timeZone)} />
        </ChartRow>
      )}
      request={request}
      Illustration={AppImages.NoneVaccines}
      reply={{
        sectionNote: reply.sectionNote,
        sectionNoteLastModifiedBy: reply.noteLastModifiedUser,
        sectionNoteLastModifiedDateTime: reply.noteLastModifiedDate,
      }}
    />
  );
};
