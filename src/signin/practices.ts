/*
 * Splits a typed user name into user and support environment, keeps that environment, and asks the
 * service for the user's practices. The request takes its environment from the build or the device
 * storage, not from its caller, so a typed one has to be kept before askForPractices runs.
 */
import { getPracticesPayload } from '../api/builders/session';
import type { TenantEntry } from '../api/types/practices';
import { isColonSupportON, isCurrentEnvProdSupport } from '../foundation/build_switches';
import { SUPPORT_ENVIRONMENTS } from '../foundation/screens';
import { AllowedCommonDataStoreKeys as KEYS, setValuesInCommonDataStore } from '../foundation/session_store';
import { Storage } from '../foundation/storage';
import { ask } from '../session/ask';
import { GET_PRACTICES } from '../store/core/action_types';
import { TraceNames } from '../telemetry/trace_names';
import { startPreLoginTrace, stopPreLoginTrace } from '../telemetry/traces';

/** A user name as support staff may type it: "user:environment". */
export function readTypedUser(typed: string): { userId: string; environment?: string } {
  // "User1:prod-support" gives "User1" and "prod-support"; anything after a second colon is
  // dropped.
  const [name = '', suffix = ''] = typed.split(':');
  const environment = Object.values(SUPPORT_ENVIRONMENTS).find((known) => known === suffix.toUpperCase());
  // Unless both hold, the colon and what follows stay part of the id: "User1:staging" becomes
  // "user1:staging".
  return isColonSupportON() && environment
    ? { userId: name.toLowerCase(), environment }
    : { userId: typed.toLowerCase() };
}

/**
 * Writes both stores, as the stored copy is the one resumeSupportEnvironment can still read after
 * a partial logout.
 */
export async function keepSupportEnvironment(environment: string | undefined): Promise<void> {
  setValuesInCommonDataStore(KEYS.CURRENT_SUPPORT_ENVIRONMENT, environment);
  await Storage.storeData(KEYS.CURRENT_SUPPORT_ENVIRONMENT, environment);
}

/** The environment that support staff work in. A partial logout has taken it out of the session store. */
async function resumeSupportEnvironment(): Promise<string | undefined> {
  const environment = isCurrentEnvProdSupport()
    ? SUPPORT_ENVIRONMENTS.PROD_SUPPORT
    : await Storage.getData(KEYS.CURRENT_SUPPORT_ENVIRONMENT);
  // Puts the environment back into the session store too; when none is found, nothing is written.
  if (environment) await keepSupportEnvironment(environment);
  return environment || undefined;
}

const { FETCH_PRACTICES_RESPONSE_TIME } = TraceNames.PRELOGIN_WORKFLOW;

/** Asks for the practices of a user; the store keeps them for the practice list. */
export async function askForPractices(userId: string) {
  // Waits for the storage before the trace starts, so that the trace times the request alone.
  const practicesPayload = getPracticesPayload(userId.toLowerCase(), await resumeSupportEnvironment());
  startPreLoginTrace(FETCH_PRACTICES_RESPONSE_TIME);
  // A list, even an empty one, has a length and is wrapped as the reply; any other object is
  // passed on as it is.
  const answer = await ask<readonly TenantEntry[]>(
    practicesPayload,
    { type: GET_PRACTICES, practicesPayload },
    ({ enterpriseData: { data } }) => ('length' in data ? { reply: data } : data),
  );
  stopPreLoginTrace(FETCH_PRACTICES_RESPONSE_TIME);
  return answer;
}
