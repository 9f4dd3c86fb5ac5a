/*
 * Supplies the practice list, its loading state and its error through one hook. An effect starts a
 * load once practices are held already or the network is up; fetchPractices finds the practices,
 * and arrange marks, names and sorts them. The loads counter guards the shared state: each load
 * raises it, as does being offline without a list, and a load whose number is outdated leaves list
 * and loading state alone. Once the list has entries, only retry loads again.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

import type { TenantEntry } from '../../api/types/practices';
import { APIMETHODS } from '../../foundation/api_methods';
import { getFlagMap } from '../../foundation/config_flags';
import { logCrashlytics, logError } from '../../foundation/crash_log';
import { useNetworkStatus } from '../../foundation/device';
import { SECTIONS } from '../../foundation/event_names';
import { LabelConstants } from '../../foundation/labels';
import { SCREENS } from '../../foundation/screens';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../foundation/session_store';
import { setCommonUserData } from '../../foundation/signin_facts';
import { Storage } from '../../foundation/storage';
import { OfflineErrorDetails, showModal, triggerAlert, type ErrorDetails } from '../../session/alerts';
import { triggerFullLogoutActions } from '../../session/logout';
import appStore from '../../store/app_store';
import { EventService } from '../../telemetry/event_service';
import { TraceNames } from '../../telemetry/trace_names';
import { startPreLoginTrace, stopPreLoginTrace } from '../../telemetry/traces';
import { askForPractices } from '../practices';
import { setCommonDataToStore, triggerPreLoginAmplitudeEvent } from '../session_facts';
import { startUp } from '../start_up';
import {
  filterEnabledPracticesForAndroid,
  getSortedPracticesListByAlphabeticalOrder,
  sortPracticeList,
  withSupportName,
  type PracticeListEntry,
} from './practice_list';

const { USERID, NEW_TENANT_CODE, PRACTICE_ID, CONFIG_PROVIDER, TENANT_NAME } = LabelConstants;
const { SUCCESSFUL_LOGGEDIN_PRACTICE, NEW_USER_REGISTRATION } = LabelConstants;
const { PRACTICE_SCREEN_LOAD_TIME } = TraceNames.PRELOGIN_WORKFLOW;
const { TENANT_RESPONSE_RECEIVED, TENANT_LIST_LOADED } = SECTIONS.PRELOGIN_STAGES;

interface PracticeList {
  practices: readonly PracticeListEntry[];
  /** The one that the user has just left; it stands first. */
  lastPractice?: string;
}

/** Events that are sent before a practice is chosen tell of the last one. */
const setPreviousTentantDetails = async () => {
  // Promise.all answers in the order of the keys, so the names on the left must follow the array.
  const [code, practiceId, provider] = await Promise.all(
    [NEW_TENANT_CODE, PRACTICE_ID, CONFIG_PROVIDER].map((key) => Storage.getData(key)),
  );
  // A missing value is written as null, so nothing from an earlier practice stays in the store.
  setValuesInCommonDataStore(KEYS.NEW_TENANT_CODE, code ?? null);
  setValuesInCommonDataStore(KEYS.PRACTICE_ID, practiceId ?? null);
  setValuesInCommonDataStore(KEYS.PRACTICE_CONFIG_PROVIDER, provider ?? null);
};

async function arrange(tenants: readonly TenantEntry[]): Promise<PracticeList> {
  // Awaited first, because the event on the next line is to tell of the last practice.
  await setPreviousTentantDetails();
  triggerPreLoginAmplitudeEvent(TENANT_RESPONSE_RECEIVED);
  const [requested, chosen, last] = await Promise.all(
    [NEW_USER_REGISTRATION.REQUESTED_PRACTICES_LIST, TENANT_NAME, SUCCESSFUL_LOGGEDIN_PRACTICE].map((key) =>
      Storage.getData(key),
    ),
  );
  // The support names are added before sorting, since both the order and the match with the last
  // practice go by the display name.
  const practices = filterEnabledPracticesForAndroid(tenants, requested ?? '').map(withSupportName);
  logCrashlytics(SCREENS.PRACTICE_SCREEN, APIMETHODS.PRACTICES);

  // Counts only after a partial logout; a missing or empty name becomes undefined, and no practice
  // is then shown as the last one.
  const lastPractice = (appStore.getState().login.isPartialLoggedOut && last) || undefined;
  return {
    practices:
      lastPractice && chosen
        ? sortPracticeList(lastPractice, practices)
        : getSortedPracticesListByAlphabeticalOrder(practices),
    lastPractice,
  };
}

/** Those that the landing screen has just fetched. */
const getHeldPractices = (): readonly TenantEntry[] | undefined => {
  const { data } = appStore.getState().enterpriseData;
  // The data may be something without a length. An empty list counts as not held, so it leads to a
  // fetch.
  return 'length' in data && data.length ? data : undefined;
};

/**
 * Answers the user's practices or what went wrong; nothing when the session ended meanwhile. After a partial logout the
 * global flags are missing, too, and both are fetched at once.
 */
async function fetchPractices(): Promise<readonly TenantEntry[] | { error: ErrorDetails } | undefined> {
  const hasFlags = Boolean(getFlagMap(true));
  // Held practices are of use only with the global flags, because arrange marks the practices by
  // them.
  const held = hasFlags ? getHeldPractices() : undefined;
  if (held) return held;
  const userId = await Storage.getData(USERID);
  if (userId) await setCommonUserData(userId);
  if (!hasFlags) await setCommonDataToStore();

  // With flags present a ready answer stands in for startUp. Without a user id no practices are
  // asked for and the answer stays undefined.
  const [start, answer] = await Promise.all([
    hasFlags ? { isUpgradeNeeded: false, error: undefined } : startUp(),
    userId ? askForPractices(userId) : undefined,
  ]);
  if (start?.isUpgradeNeeded) {
    // The landing screen tells of the new version.
    void triggerFullLogoutActions();
    return undefined;
  }
  // A failed start goes before the answer about practices, so only one error is reported when both
  // fail.
  if (start?.error) return { error: start.error };
  if (!start || answer?.kind === 'dropped') return undefined;
  if (answer?.kind === 'failure')
    return { error: triggerAlert(answer.failure, SCREENS.PRACTICE_SCREEN, APIMETHODS.PRACTICES) };
  // No user id, or no reply, gives an empty list and not an error, so the load still runs to its
  // end.
  return answer?.reply ?? [];
}

export function usePractices() {
  const isConnected = useNetworkStatus();
  const [list, setList] = useState<PracticeList>({ practices: [] });
  const [isLoading, setLoading] = useState(true);
  const [error, setError] = useState<ErrorDetails>();
  // A ref and not state: a running load must see the newest number at once, and raising it needs
  // no render. If load 2 starts while load 1 waits, load 1 finds 2 instead of its own 1 and stops.
  const loads = useRef(0);

  const load = useCallback(async () => {
    const mine = (loads.current += 1);
    setLoading(true);
    setError(undefined);
    try {
      const found = await fetchPractices();
      // Leaves the loading state on: either a newer load will end it, or the session is over.
      if (loads.current !== mine || !found) return;
      if ('error' in found) setError(found.error);
      else {
        const arranged = await arrange(found);
        // Asked again because arrange waits for storage, during which another load may have begun.
        if (loads.current !== mine) return;
        setList(arranged);
        triggerPreLoginAmplitudeEvent(TENANT_LIST_LOADED);
      }
    } catch (failure) {
      // What is thrown is logged but not set as the error; the trace and the loading state still
      // end below.
      logError(failure, SCREENS.PRACTICE_SCREEN, APIMETHODS.PRACTICES);
    }
    stopPreLoginTrace(PRACTICE_SCREEN_LOAD_TIME);
    setLoading(false);
  }, []);

  useEffect(() => {
    if (!getHeldPractices()) startPreLoginTrace(PRACTICE_SCREEN_LOAD_TIME);
    if (appStore.getState().login.isPartialLoggedOut) EventService.getInstance().storeAmplitudeCrashEvent();
  }, []);

  // Fixed at the first render, so later changes in the store don't set off the effect below.
  const [isFetched] = useState(() => Boolean(getFlagMap(true) && getHeldPractices()));
  const isListed = list.practices.length > 0;
  // Has three values: undefined means that the network state isn't known yet, and the effect then
  // waits instead of reporting the device offline.
  const canLoad = isFetched || isConnected;
  // After a load that found no practices this runs again only when canLoad changes, so an empty
  // answer causes no loop.
  useEffect(() => {
    if (isListed || canLoad === undefined) return;
    if (canLoad) {
      void load();
      return;
    }
    // Outdates a load still under way, so its late result can't replace the offline error.
    loads.current += 1;
    setLoading(false);
    setError(OfflineErrorDetails);
  }, [canLoad, isListed, load]);

  // While the network state is unknown this does nothing.
  const retry = () => {
    if (isConnected) void load();
    else if (isConnected === false) showModal(OfflineErrorDetails);
  };

  return {
    ...list,
    isLoading,
    error,
    isOffline: isConnected === false,
    showError: setError,
    retry,
    // Works on the newest list, not the one of the last render, and carries lastPractice over so
    // that its mark isn't lost.
    update: (change: (practices: readonly PracticeListEntry[]) => PracticeListEntry[]) =>
      setList(({ practices, lastPractice }) => ({ practices: change(practices), lastPractice })),
  };
}
