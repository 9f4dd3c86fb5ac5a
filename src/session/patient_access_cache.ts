/** What the back end answered when it was asked whether the user may open a patient. */
export interface PatientPermissionEntry<Patient = unknown> {
  patientId: string | number;
  patientData: Patient;
  userPermissionData: {
    recorededTimeStamp?: Date;
    isAccessible?: boolean;
    permissionReason?: string;
  };
}

/** The decisions of the running session, by patient id. They end with it: the next user may see other patients. */
export const patientAccessCache = new Map<PatientPermissionEntry['patientId'], PatientPermissionEntry>();

export const resetSelectedPatientsInCurrentSession = (): void => patientAccessCache.clear();
