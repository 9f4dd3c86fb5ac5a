/*
 * Shows the visits as one run by date or as groups by specialty, and opens the one that is
 * pressed. Each press goes through open, which stops when offline and otherwise sends patient
 * cases to their own details screen and everything else to the encounter summary. The patient's
 * ids are read from the common data store at the moment of the press, so they must have been
 * stored before.
 */
import { useNavigation } from '@react-navigation/native';

import type { VisitEncounter } from '../../../api/types/chart';
import { AppImages } from '../../../components/images/AppImages';
import { useNetworkStatus } from '../../../foundation/device';
import { SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import {
  CHART_FULL_ENCOUNTER_SUMMARY,
  CHART_PATIENT_CASE_DETAILS,
  PATIENT_CASES_LIST,
} from '../../../foundation/routes';
import { isCode } from '../../../foundation/service_codes';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { triggerOfflineAlert } from '../../../session/alerts';
import type { RequestView } from '../../../session/use_request';
import { ChartList } from '../../patient/ChartList/ChartList';
import type { RecordGroup } from '../../patient/ChartList/lines';
import { noteItemOpened } from '../../patient/list_events';
import { getSortedVisits, groupVisitsBySpecialty } from './visit_groups';
import { VisitRow } from './VisitRow';

const { VISIT_TYPE_PATIENT_CASE, VISIT_TYPE_ORDER_ONLY, CLOSED } = LabelConstants.VISITS_LIST;

interface VisitsListProps {
  visits: readonly VisitEncounter[];
  /** By specialty, not by date. */
  isGrouped: boolean;
  request: RequestView;
}

export const VisitsList = ({ visits, isGrouped, request }: VisitsListProps) => {
  const navigation = useNavigation();
  const isConnected = useNetworkStatus();
  // The view by date uses the same structure with a single group that has no title. It does not
  // ask to start closed, as a specialty does.
  const groups: RecordGroup<VisitEncounter>[] = isGrouped
    ? groupVisitsBySpecialty(visits).map(({ name, data }) => ({
        title: name,
        sections: [{ items: data }],
        startsClosed: true,
      }))
    : [{ sections: [{ items: getSortedVisits(visits) }] }];

  // The store is filled before navigating, so its values are in place by the time the next screen
  // is drawn. The encounter's id serves as the document's id in both the store and the route.
  const openPatientCase = ({ encounterId, encounterTypeString }: VisitEncounter) => {
    setValuesInCommonDataStore(KEYS.PATIENT_COMMON_DETAILS, {
      documentTypeId: encounterId,
      personId: getValuesFromCommonDataStore(KEYS.PATIENT_ID_KEY),
      personLocationId: getValuesFromCommonDataStore(KEYS.PATIENT_LOCATION_ID),
    });
    noteItemOpened(SECTIONS.VISITS, encounterTypeString);
    navigation.navigate(CHART_PATIENT_CASE_DETAILS, {
      navigationSource: PATIENT_CASES_LIST,
      itemIndex: 0,
      documentTypeId: encounterId,
      isInvokedFromPatientChart: true,
    });
  };
  // Serves visits and order groups alike; the two flags tell the summary which it has and whether
  // the encounter is closed. A patient id of null is passed as undefined.
  const openSummary = ({ encounterId, encounterTypeString, encounterCurrentStatus }: VisitEncounter) => {
    noteItemOpened(SECTIONS.VISITS, encounterTypeString);
    navigation.navigate(CHART_FULL_ENCOUNTER_SUMMARY, {
      encounterId,
      personId: getValuesFromCommonDataStore(KEYS.PATIENT_ID_KEY) ?? undefined,
      isInvokedFromPatientChart: true,
      isClosedEncounter: isCode(encounterCurrentStatus, CLOSED),
      isOrderGroupSummary: isCode(encounterTypeString, VISIT_TYPE_ORDER_ONLY),
    });
  };
  const open = (visit: VisitEncounter) => {
    // Only a definite false blocks the press. While the network status is undefined, the visit
    // still opens.
    if (isConnected === false) return triggerOfflineAlert();
    (isCode(visit.encounterTypeString, VISIT_TYPE_PATIENT_CASE) ? openPatientCase : openSummary)(visit);
  };

  return (
    <ChartList
      // Each view begins at its top, with all groups closed.
      key={String(isGrouped)}
      groups={groups}
      keyOf={({ encounterId }) => encounterId}
      renderItem={(visit) => <VisitRow visit={visit} onPress={() => open(visit)} />}
      request={request}
      Illustration={AppImages.NoneVisits}
    />
  );
};
