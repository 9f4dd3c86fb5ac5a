import type { PermissionReason, UserPermissionReply } from '../../../api/types/patient';
import { LD_CONFIGS, MESSAGE_CONSTANTS_KEYS, readConfigValue } from '../../../foundation/config_flags';
import { checkExpiryOfLastTimestamp } from '../../../foundation/dates';
import { LUMORA_ANDROID } from '../../../foundation/event_names';
import { getMessageFromLD } from '../../../foundation/messages';
import type { Scalar } from '../../../foundation/session_store';
import { askFor } from '../../../session/ask';
import { patientAccessCache } from '../../../session/patient_access_cache';
import { privacyAccess } from '../../../session/requests/patient';

/** What lists know of a patient before the record is loaded. */
export interface PatientNames {
  patientName?: string | null;
  alternateFirstName?: string | null;
  firstName?: string | null;
  fullName?: string | null;
}

export type StepDirection = 'forward' | 'backward';

/** In seconds: a refusal is asked for again after it, since access may have been granted meanwhile. */
const DEFAULT_USER_PERM_CACHE_DURATION_FOR_BLOCKED_PATIENT = 300;

function getPermCacheTimeout(): number {
  const { USER_PERM_CACHE_DURATION_FOR_BLOCKED_PATIENT } = LD_CONFIGS.USER_PERMISSION_CONFIGS;
  const seconds = parseInt(String(readConfigValue(USER_PERM_CACHE_DURATION_FOR_BLOCKED_PATIENT)), 10);
  return Number.isNaN(seconds) ? DEFAULT_USER_PERM_CACHE_DURATION_FOR_BLOCKED_PATIENT : seconds;
}

/** The decision of this session, unless the patient was refused too long ago. */
export function getKnownDecision(patientId: Scalar): UserPermissionReply | undefined {
  const known = patientAccessCache.get(String(patientId));
  if (!known || known.isAccessible) return known;
  return checkExpiryOfLastTimestamp(getPermCacheTimeout(), known.decidedAt) ? undefined : known;
}

export const rememberDecision = (patientId: Scalar, decision: UserPermissionReply): void =>
  void patientAccessCache.set(String(patientId), { ...decision, decidedAt: new Date() });

/** An unset masking text is the empty one, which every name contains: then each check is recorded. */
const isPatientNameMasked = (names: PatientNames): boolean => {
  const mask = String(readConfigValue(LD_CONFIGS.OTHERS.PATIENT_LASTNAME_MASKINGTEXT));
  const { patientName, alternateFirstName, firstName, fullName } = names;
  return [patientName, alternateFirstName, firstName, fullName].some((name) => name?.includes(mask));
};

/**
 * Tells the practice that the user went for a patient with restricted access, whatever the decision. It is a record:
 * one for each check.
 */
export function callPrivacyAPIIfRequired(
  patientId: Scalar,
  names: PatientNames,
  { permissionReason }: UserPermissionReply,
): void {
  const hasReason = Boolean(permissionReason) && permissionReason !== 'ACCESS_DENIED_OTHER_REASON';
  if (!hasReason && !isPatientNameMasked(names)) return;
  // The one workflow that the service knows of, also for the schedule and the search.
  void askFor(privacyAccess({ workflow: `${LUMORA_ANDROID}_inbox`, patientId }));
}

const withoutAccess: readonly (PermissionReason | undefined)[] = [
  'BLOCKED_PATIENT_NO_ACCESS_WINDOW_ABILITY',
  'ACCESS_DENIED_OTHER_REASON',
];

const { ALERT_MESSAGE_CONSTANTS: MESSAGES } = MESSAGE_CONSTANTS_KEYS;
const noAccess = [MESSAGES.NO_ACCESS_MSG_TITLE, MESSAGES.NO_ACCESS_MSG, MESSAGES.NO_ACCESS_SUB_MSG] as const;
const denied = [MESSAGES.DENIED_MSG_TITLE, MESSAGES.DENIED_MSG, MESSAGES.DENIED_SUB_MSG] as const;
const hints = { forward: MESSAGES.NEXT_ACTION_MEG, backward: MESSAGES.PREV_ACTION_MEG };

/** `direction`: the way on past the patient, if there is one. */
export function getBlockedPatientAlertMessage(
  name: string,
  reason: PermissionReason | undefined,
  direction?: StepDirection,
): { title: string; message: string } {
  const [title, message, subMessage] = withoutAccess.includes(reason) ? noAccess : denied;
  const texts = [message, subMessage, ...(direction ? [hints[direction]] : [])];
  return {
    title: getMessageFromLD(title),
    message: `Patient name: ${name}\n\n${texts.map((key) => getMessageFromLD(key)).join('')}`,
  };
}
