import { photoPayload } from '../../../api/builders/patient';
import { APIManager } from '../../../api/transport';
import type { PatientDetailsRecord, PermissionReason } from '../../../api/types/patient';
import { APIMETHODS } from '../../../foundation/api_methods';
import { logCrashlytics, logError } from '../../../foundation/crash_log';
import { setPatientDetails, storeCurrentPatientLocationId } from '../../../foundation/patient_context';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  type Scalar,
} from '../../../foundation/session_store';
import { tellFailure, triggerAlert, triggerOfflineAlert } from '../../../session/alerts';
import { askFor, type Answer, type RequestDefinition } from '../../../session/ask';
import { dispatchBannerAPIs, dispatchResetBannerAPIs } from '../../../session/banner_requests';
import { dispatchAction } from '../../../session/dispatch';
import { patientDetails, userPermission } from '../../../session/requests/patient';
import appStore from '../../../store/app_store';
import { patientDetailsSlice, PATIENT_OPENING_ENDED } from '../../../store/clinical/patient';
import { GET_PHOTO } from '../../../store/core/action_types';
import { takeTicket } from '../../../store/core/freshness';
import type { Stored } from '../../../store/core/stored';
import { TraceNames } from '../../../telemetry/trace_names';
import { startTrace, stopTrace } from '../../../telemetry/traces';
import { callPrivacyAPIIfRequired, getKnownDecision, rememberDecision, type PatientNames } from './decision';

/*
 * The one owner of the open patient. The session and the store name a patient only once the user may see them and their
 * record has come; until then, and after any failure, they name the one on the screen.
 */

/** A patient as lists know them. */
export interface PatientContext extends PatientNames {
  patientId?: Scalar | null;
  locationId?: Scalar | null;
  patientAge?: Scalar | null;
  patientGender?: string | null;
}

export type Opening =
  | { kind: 'opened'; details: PatientDetailsRecord }
  | { kind: 'blocked'; reason?: PermissionReason }
  /** They may see the patient, but not what they tapped. */
  | { kind: 'unwanted' }
  /** Told to the user already, or given up by them. */
  | { kind: 'ended' };

const ENDED = { kind: 'ended' } as const;

/** The newest opening; an older one has nothing more to say. */
let newest = 0;

/** Gives up the opening that is under way, as when the user has gone elsewhere. */
export function stopOpening(): void {
  newest += 1;
  dispatchAction({ type: PATIENT_OPENING_ENDED });
}

const name = ({ patientId, patientAge, patientGender, locationId }: PatientContext): void => {
  setPatientDetails(patientId, patientAge, patientGender);
  storeCurrentPatientLocationId(locationId);
};

/** Builds a request or an event about a patient who is not open yet, and may never be. */
export const inNameOf = <Result>(patient: PatientContext, build: () => Result): Result => {
  const shown: PatientContext = {
    patientId: getValuesFromCommonDataStore(KEYS.PATIENT_ID_KEY),
    patientAge: getValuesFromCommonDataStore(KEYS.PATIENT_AGE),
    patientGender: getValuesFromCommonDataStore(KEYS.PATIENT_GENDER),
    locationId: getValuesFromCommonDataStore(KEYS.PATIENT_LOCATION_ID),
  };
  name(patient);
  try {
    return build();
  } finally {
    name(shown);
  }
};

async function timed<Reply>(request: RequestDefinition<Reply>, screen: string): Promise<Answer<Reply>> {
  const { method, trace = '' } = request;
  startTrace(trace);
  const answer = await askFor(request).catch((error: unknown): Answer<Reply> => {
    logError(error, screen, method);
    return { kind: 'dropped' };
  });
  stopTrace(trace);
  if (answer.kind !== 'dropped') logCrashlytics(screen, method);
  return answer;
}

/** A connection that went after the tap is told of like one that was not there at the tap. */
const tell = (failure: unknown, screen: string, method: string): void => {
  if ((failure as Stored).statusCode !== 0) return tellFailure(failure, screen, method);
  triggerAlert(failure, screen, method, true);
  triggerOfflineAlert();
};

async function loadPhoto(
  { isPhotoAvailable, patientId, patientPhotoId }: PatientDetailsRecord,
  screen: string,
) {
  if (!isPhotoAvailable) return;
  const isWanted = takeTicket({ ofPatient: true });
  try {
    const photo = await APIManager.getBase64String(photoPayload(patientId, patientPhotoId), patientId);
    if (isWanted()) dispatchAction({ type: GET_PHOTO, payload: photo });
    logCrashlytics(screen, APIMETHODS.PATIENTS);
  } catch (error) {
    logError(error, screen, APIMETHODS.PATIENTS);
  }
}

const { PATIENT_BANNER_LOAD } = TraceNames.BANNER_WORKFLOW;

/** The next screen is painted first: none of this stands in it at once. */
const afterPaint = () => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

async function loadBanner(details: PatientDetailsRecord, screen: string) {
  const reply = { reply: [details] };
  dispatchResetBannerAPIs(reply);
  startTrace(PATIENT_BANNER_LOAD);
  await afterPaint();
  await Promise.all([dispatchBannerAPIs(reply), loadPhoto(details, screen)]);
  stopTrace(PATIENT_BANNER_LOAD);
}

/** Opens a patient, if the user may see them and `isWanted` holds for what was tapped. `screen` is for reports. */
export async function openPatient(
  patient: PatientContext & { patientId: Scalar },
  screen: string,
  isWanted: () => boolean = () => true,
): Promise<Opening> {
  stopOpening();
  const turn = newest;
  const isOver = () => newest !== turn;
  const { patientId, locationId } = patient;

  let decision = getKnownDecision(patientId);
  if (!decision) {
    const answer = await timed(userPermission(patientId, locationId), screen);
    if (isOver() || answer.kind === 'dropped') return ENDED;
    if (answer.kind === 'failure') {
      tell(answer.failure, screen, APIMETHODS.USER_PERMISSIONS);
      return ENDED;
    }
    decision = answer.reply;
    rememberDecision(patientId, decision);
  }
  callPrivacyAPIIfRequired(patientId, patient, decision);
  if (!decision.isAccessible) return { kind: 'blocked', reason: decision.permissionReason };
  if (!isWanted()) return { kind: 'unwanted' };

  const shown = appStore.getState().patientDetails.data;
  const request = { ...patientDetails, build: () => inNameOf(patient, patientDetails.build) };
  const answer = await timed(request, screen);
  if (isOver() || answer.kind === 'dropped') return ENDED;
  const details = answer.kind === 'reply' ? answer.reply[0] : undefined;
  if (!details || String(details.patientId) !== String(patientId)) {
    dispatchAction(patientDetailsSlice.set(shown));
    tell(answer.kind === 'failure' ? answer.failure : {}, screen, APIMETHODS.PATIENTS);
    return ENDED;
  }
  name(patient);
  void loadBanner(details, screen);
  return { kind: 'opened', details };
}
