/*
 * Renders the medications of the chosen tab as a grouped ChartList. Each record is first combined
 * with the drug warnings known so far, then grouped by the chosen sort; the historical tab gets a
 * further group of denied prescriptions from its own request. A tap on a row notes the event and
 * opens the details with the combined record and the current warnings. The parent owns the
 * requests, the tab and the sort, so this component keeps no state.
 */
import { useNavigation } from '@react-navigation/native';

import type { MedicationListReply, MedicationRecord } from '../../../api/types/chart';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { AppImages } from '../../../components/images/AppImages';
import { MESSAGE_CONSTANTS_KEYS } from '../../../foundation/config_flags';
import { LabelConstants } from '../../../foundation/labels';
import { getMessageFromLD } from '../../../foundation/messages';
import { MEDICATION_DETAILS } from '../../../foundation/routes';
import type { RequestView } from '../../../session/use_request';
import { ChartList } from '../../patient/ChartList/ChartList';
import type { RecordGroup } from '../../patient/ChartList/lines';
import { noteItemOpened } from '../../patient/list_events';
import { KnownNone } from '../KnownNone/KnownNone';
import { lifeCycleOf } from '../life_cycle';
import { combineWithWarnings, type CombinedMedication } from '../medication_warnings';
import type { useDrugWarnings } from '../use_drug_warnings';
import { Disclaimer } from './Disclaimer';
import { groupMedications, sortByName, type MedicationSort } from './medication_groups';
import { MedicationRow } from './MedicationRow';

interface MedicationListProps {
  /** Of the tab that is shown: 0 for the active ones, 1 for the historical. */
  reply: MedicationListReply;
  tab: number;
  /** Of the active medications, which also tells of the section. */
  activeReply?: MedicationListReply;
  /**
   * Handed over as a whole request, not a reply, because its waiting or failure is shown inside
   * its own group and must not hide the historical medications.
   */
  denied: RequestView<MedicationListReply>;
  warnings: ReturnType<typeof useDrugWarnings>;
  sort: MedicationSort;
  request: Pick<RequestView, 'isRefreshing' | 'refresh' | 'load'>;
}

export const MedicationList = ({
  reply,
  tab,
  activeReply,
  denied,
  warnings,
  sort,
  request,
}: MedicationListProps) => {
  const navigation = useNavigation();
  const isHistorical = tab === 1;
  // A reply may come without objects, which counts as an empty list. The warning lists may still
  // be partial; the records are combined anew on each render, so alerts appear as lists arrive.
  const combine = (medications: readonly MedicationRecord[] = []) =>
    medications.map((medication) => combineWithWarnings(medication, warnings.lists));
  const medications = combine(reply.objects);

  const deniedGroup = (): RecordGroup<CombinedMedication> => {
    // Denied ones are sorted by name whatever sort is chosen. Until the request is ready there are
    // no items, and the request frame set as empty below stands in their place.
    const items = denied.status === 'ready' ? sortByName(combine(denied.reply?.objects)) : [];
    return {
      title: LabelConstants.MEDICATION_LIST.DENIED_PRESCRIPTIONS,
      sections: [{ items }],
      count: items.length || null,
      empty: denied.status === 'ready' ? undefined : <DataFrame variant="section" request={denied} />,
    };
  };

  // For the history, nothing old and one denied gives the denied group alone; one old and nothing
  // denied gives both groups; nothing in either gives an empty list. If the denied request failed
  // and nothing is old, the denied group stays, to show the failure.
  const group = () => {
    const shown = groupMedications(medications, sort);
    if (!isHistorical) return { groups: shown, isEmpty: !medications.length };
    const last = deniedGroup();
    // Nothing is denied while there may be refused prescriptions.
    const hasDenied = denied.status !== 'ready' || last.sections.some(({ items }) => items.length);
    // With no medications, groupMedications still returns one group without items, which is left
    // out here when the denied group has something to show.
    return {
      groups: medications.length || !hasDenied ? [...shown, last] : [last],
      isEmpty: !medications.length && !hasDenied,
    };
  };

  const openDetails = (combinedMedicationDetails: CombinedMedication) => {
    noteItemOpened(
      LabelConstants.PATINET_CHART_SUBSECTIONS.MEDICATIONS,
      combinedMedicationDetails.medicationName,
      { view: lifeCycleOf(tab) },
    );
    // The lists go along as they are at the tap. isComplete tells the details page whether it
    // still has to ask for the others.
    navigation.navigate(MEDICATION_DETAILS, {
      title: '',
      combinedMedicationDetails,
      warnings: { lists: warnings.lists, isComplete: warnings.isComplete },
      selectedValue: tab,
      defaultTimeZone: reply.timeZone,
    });
  };

  // The note that no medications were reported belongs to the active tab and shows only if that
  // list is empty. The disclaimer and the section note come from the active reply on both tabs.
  return (
    <ChartList
      view={`${tab} ${sort}`}
      {...group()}
      keyOf={({ medicationId, medicationEntryId }) => medicationId ?? medicationEntryId}
      renderItem={(medication) => (
        <MedicationRow
          medication={medication}
          isHistorical={isHistorical}
          timeZone={reply.timeZone}
          onPress={() => openDetails(medication)}
        />
      )}
      request={request}
      Illustration={AppImages.NoneMedications}
      helpText={
        isHistorical ? undefined : getMessageFromLD(MESSAGE_CONSTANTS_KEYS.NONE_RECORDED_MEDICATION_HELP_TEXT)
      }
      fact={
        !isHistorical &&
        !medications.length &&
        reply.noMedicationReported && <KnownNone text={LabelConstants.NO_MEDICATIONS_REPORTED} />
      }
      preface={activeReply && <Disclaimer reply={activeReply} />}
      reply={{ sectionNote: activeReply?.sectionNote }}
    />
  );
};
