import { getUserConfigPayload } from '../../api/builders/session';
import type { FilterSelection } from '../../api/types/session';
import { AlertModal } from '../../components/AlertModal/AlertModal';
import { LabelConstants } from '../../foundation/labels';
import { triggerAlert } from '../../session/alerts';
import { answerTo } from '../../session/ask';
import { dispatchAction, useAppSelector } from '../../session/dispatch';
import { savedConfig, userConfig } from '../../session/requests/session';
import { useRequest } from '../../session/use_request';
import { getUserDetails } from '../../signin/user_details';
import appStore, { type RootState } from '../../store/app_store';
import { getSectionDataWithCodes } from './selection';
import { useEver } from './use_ever';

const { DEFAULT_NOT_SAVED, DEFAULT_NOT_SAVED_MSG } = LabelConstants.SCHEDULE_FILTERS;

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

/**
 * Applies a selection, and tells the user where it could not become the default. `action` carries the request of the
 * list.
 */
export async function applyFilter(
  section: keyof typeof marks,
  selection: FilterSelection,
  isSetAsDefault: boolean,
  action: { type: string; payload: object },
  screen: string,
): Promise<void> {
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
  const { build, select, method } = savedConfig({ [section]: defaultFilter });
  const userConfigPayload = build();
  const payload = {
    ...action.payload,
    userConfigPayload,
    isSetAsDefault,
    fetchUserConfigPayload: getUserConfigPayload('GET'),
    userDetails: signedInUser(),
    sectionDataWithCodes: selection,
  };
  // It is sent once the list has come, and only if the selection becomes the default.
  const saved = answerTo(userConfigPayload, select);
  dispatchAction({ ...action, payload });
  const answer = await saved;
  if (answer.kind !== 'failure') return;
  const details = triggerAlert(answer.failure, screen, method, true);
  // The list has often failed just before, and shows that itself: its alert must not keep this one back.
  AlertModal.show({
    ...details,
    title: DEFAULT_NOT_SAVED,
    message: [DEFAULT_NOT_SAVED_MSG, details.message].filter(Boolean).join(' '),
  });
}
