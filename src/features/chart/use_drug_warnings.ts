import type { MedicationWarning } from '../../api/types/chart';
import { dosageRangeWarnings, drugLoadWarnings, drugWarnings } from '../../session/requests/chart';
import { together, useRequest, type RequestView } from '../../session/use_request';
import type { WarningLists } from './medication_warnings';

interface DrugWarningManners {
  screen: string;
  /** What another screen has loaded; with `isLazy` it is all there is. */
  known?: Partial<WarningLists>;
  isLazy?: boolean;
}

/** The three lists of drug warnings. A medication is known to have none only when all of them have come. */
export function useDrugWarnings({ screen, known = {}, isLazy }: DrugWarningManners) {
  const ofDrugs = useRequest(drugWarnings, { screen, isLazy });
  const ofLoads = useRequest(drugLoadWarnings, { screen, isLazy });
  const ofDoses = useRequest(dosageRangeWarnings, { screen, isLazy });
  const requests = [ofDrugs, ofLoads, ofDoses];

  // What came before a failure still warns.
  const listOf = ({ reply }: RequestView<MedicationWarning[]>) => (Array.isArray(reply) ? reply : undefined);
  const isMissing = (request: RequestView<MedicationWarning[]>) =>
    request.status === 'failed' || (request.status === 'ready' && !listOf(request));
  const hasFailed = requests.some(isMissing);
  return {
    requests,
    retry: together(...requests).retry,
    lists: {
      drugWarnings: listOf(ofDrugs) ?? known.drugWarnings ?? [],
      drugLoadWarnings: listOf(ofLoads) ?? known.drugLoadWarnings ?? [],
      dosageRangeWarnings: listOf(ofDoses) ?? known.dosageRangeWarnings ?? [],
    } satisfies WarningLists,
    hasFailed,
    isComplete: isLazy || requests.every((request) => request.status === 'ready' && !isMissing(request)),
  };
}
