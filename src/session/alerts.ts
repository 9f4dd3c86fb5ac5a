import { builtInMessages } from '../foundation/built_in_messages';
import { logCrashlytics } from '../foundation/crash_log';
import { MESSAGE_CONSTANTS_KEYS } from '../foundation/config_flags';
import { EVENT_TYPES } from '../foundation/event_names';
import { ErrorCodes, LabelConstants } from '../foundation/labels';
import { getMessageFromLD } from '../foundation/messages';
import { AllowedCommonDataStoreKeys, getValuesFromCommonDataStore } from '../foundation/session_store';
import type { ErrorDetails } from '../telemetry/error_details';
import { EventService } from '../telemetry/event_service';

export type { ErrorDetails };

/** The dialog that shows alerts. It registers itself here, since it stands in a room above. */
export interface AlertHost {
  show(details: ErrorDetails): void;
}
let host: AlertHost | undefined;
export const registerAlertHost = (alertHost: AlertHost): void => void (host = alertHost);

/** Whatever a request, a workflow or a screen failed with: each member is read only if it is there. */
interface Failure {
  data?: { errorDetails?: { errorType?: unknown; message?: unknown } | null } | null;
  message?: unknown;
  statusCode?: number | string;
  requestId?: string;
  requestType?: string;
}

const TITLE = 'Error';

const text = (value: unknown): string => (typeof value === 'string' ? value : '');

const describe = ({ data, message, statusCode }: Failure): { message: string; isShown: boolean } => {
  const fallback = () =>
    getMessageFromLD(
      statusCode === 0 ? MESSAGE_CONSTANTS_KEYS.NETWORK_ERROR : MESSAGE_CONSTANTS_KEYS.API_ERROR,
    );
  const server = data?.errorDetails;
  if (server && server.errorType !== 'SHOW') return { message: '', isShown: false };
  return { message: text(server?.message) || text(message) || fallback(), isShown: true };
};

/** A failed request as the error views show it. */
export function describeFailure(error: unknown, apiMethod: string): ErrorDetails {
  const failure = (error ?? {}) as Failure;
  const { statusCode, requestId, requestType } = failure;
  const described = describe(failure);
  let { message } = described;
  if (statusCode === ErrorCodes.UNAUTHORISED_ACCESS) {
    message = getMessageFromLD(MESSAGE_CONSTANTS_KEYS.INVALID_SESSION_TOKEN);
  } else if (statusCode === ErrorCodes.ACCESS_FORBIDDEN && failure.message === ErrorCodes.OUTSIDE_GEOGRAPHY) {
    message = LabelConstants.GEOGRAPHY_CHANGE;
  }
  return {
    title: TITLE,
    message,
    errorType: described.isShown,
    actualMessage: '',
    requestId,
    statusCode,
    requestType,
    apiMethod,
  };
}

/**
 * Reports a failed request: a breadcrumb, an event and, unless silent or another alert is open, the alert.
 * OK on an alert for a 401 ends the session.
 */
export function triggerAlert(
  error: unknown,
  screen: string,
  apiMethod: string,
  silent = false,
): ErrorDetails {
  const details = describeFailure(error, apiMethod);
  logCrashlytics(screen, `${apiMethod} failed`);
  EventService.getInstance().triggerAmplitude(EVENT_TYPES.ERROR_EVENT, '', '', details);

  const isUnauthorised = String(details.statusCode) === String(ErrorCodes.UNAUTHORISED_ACCESS);
  if ((details.errorType || isUnauthorised) && !silent) showModal(details);
  return details;
}

/**
 * The same where the alert is the only sign that something the user asked for has failed: it comes even if the service
 * keeps its own words back. `what` names a task that the user may have left since.
 */
export function tellFailure(error: unknown, screen: string, apiMethod: string, what?: string): void {
  const details = triggerAlert(error, screen, apiMethod, true);
  showModal({ ...details, title: what ? `${TITLE}: ${what}` : TITLE });
}

/** Shows an alert unless one is open; of several failures at once the user reads the first. */
export function showModal(details: ErrorDetails): void {
  const isOpen = getValuesFromCommonDataStore(AllowedCommonDataStoreKeys.IS_ALERT_MODAL_VISIBLE);
  if (!isOpen) host?.show(details);
}

const offline = (title: string, message: string): ErrorDetails => ({
  title,
  message,
  errorType: true,
  actualMessage: '',
  requestId: '',
  statusCode: '',
  requestType: '',
  apiMethod: '',
});

/** For a screen's own error view. */
export const getOfflineErrorDetails = (): ErrorDetails =>
  offline(
    getMessageFromLD(MESSAGE_CONSTANTS_KEYS.OFFLINE_TITLE),
    getMessageFromLD(MESSAGE_CONSTANTS_KEYS.OFFLINE_MSG),
  );

export const getOfflineErrorDetailsModal = (): ErrorDetails =>
  offline(
    getMessageFromLD(MESSAGE_CONSTANTS_KEYS.OFFLINE_TITLE),
    getMessageFromLD(MESSAGE_CONSTANTS_KEYS.NETWORK_ERROR),
  );

/** With built-in texts, for screens that may have no flags yet. */
export const OfflineErrorDetails: ErrorDetails = offline(
  builtInMessages.OFFLINE_TITLE,
  builtInMessages.NETWORK_ERROR,
);

/** Replaces whatever alert is open. */
export const triggerOfflineAlert = (): void => host?.show(getOfflineErrorDetailsModal());

export const tokenExpiryDetails: ErrorDetails = {
  title: TITLE,
  // Read each time, since the flags arrive later than this module.
  get message() {
    return getMessageFromLD(MESSAGE_CONSTANTS_KEYS.TOKEN_EXPIRY);
  },
  actualMessage: '',
  errorType: '',
};

/** What the event of a failed flag client carries; never shown. */
export const getInternalServerErrorObj = (message?: string): Partial<ErrorDetails> => ({
  message: message || 'Internal Server Error',
  apiMethod: 'GET',
  statusCode: '500',
  errorType: true,
});
