import type { UserPermissionReply } from '../api/types/patient';

/** What the back end answered when it was asked whether the user may open a patient. */
export interface AccessDecision extends UserPermissionReply {
  decidedAt: Date;
}

/** The decisions of the running session, by patient id. They end with it: the next user may see other patients. */
export const patientAccessCache = new Map<string, AccessDecision>();

export const resetSelectedPatientsInCurrentSession = (): void => patientAccessCache.clear();
