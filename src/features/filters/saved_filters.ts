import { getUserConfigPayload } from '../../api/builders/session';
import type { FilterSelection } from '../../api/types/session';
import { useAppSelector } from '../../session/dispatch';
import { userConfig } from '../../session/requests/session';
import { useRequest } from '../../session/use_request';
import { getUserDetails } from '../../signin/user_details';
import appStore, { type RootState } from '../../store/app_store';
import { getSectionDataWithCodes } from './selection';
import { useEver } from './use_ever';

const signedInUser = () => getUserDetails(appStore.getState().practitionerConfigurations.data.reply);

const hasSelections = ({ scheduleFilterState, inboxFilterState }: RootState) =>
  [scheduleFilterState, inboxFilterState].some(({ data }) => Object.values(data).some(Array.isArray));

/**
 * The sign-in reads the user's saved filters, which then become the selections of the schedule and the inbox. Where it
 * has failed to, the first screen that needs them reads them again.
 */
export function useSavedFilters(screen: string) {
  const isKnown = useEver(useAppSelector(hasSelections));
  const request = useRequest(userConfig(signedInUser()), { screen, isLazy: isKnown, silent: true });
  return { ...request, isKnown, isAwaited: request.isLoading || (!isKnown && request.status === 'waiting') };
}

const marks = {
  AppointmentDefaultFilter: { dateFilterType: '13', sectionTag: 1 },
  notificationDefaultFilter: { dateFilterType: '17', sectionTag: 4206 },
};

/** What an apply carries besides the request of the list: the selection, and how to save it as the user's default. */
export function getApplyPayload(
  section: keyof typeof marks,
  selection: FilterSelection,
  isSetAsDefault: boolean,
) {
  const { departments, physicians, status } = selection;
  const defaultFilter = {
    fromDate: '',
    toDate: '',
    encounter: '',
    isCurrentEncounter: true,
    prevEncounter: '',
    ...marks[section],
    prevFromDate: '--',
    prevToDate: '--',
    sectionDataWithCodes: getSectionDataWithCodes(departments, physicians, status),
  };
  return {
    userConfigPayload: getUserConfigPayload('POST', { OP: { [section]: defaultFilter } }),
    isSetAsDefault,
    fetchUserConfigPayload: getUserConfigPayload('GET'),
    userDetails: signedInUser(),
    sectionDataWithCodes: selection,
  };
}
