import type { Coded, Flags, Id, Ids, Named, Texts } from './common';

/** A department, provider, user, role or status as the filters offer and save it. */
export interface FilterListItem {
  value: string;
  mlovId: number;
  code: string;
  encoding: number;
  shouldAddAPIRequestIdInResponse: boolean;
  isDeletedData: boolean;
  isEmptyPostBody: boolean;
  showFailureAlertMessage: boolean;
  mlovTypeId: number;
  isSelected?: boolean;
}

export interface DepartmentRecord extends Texts<'locationName' | 'timeZone' | 'ehrSource'> {
  /** A decimal number as text. */
  locationId: string;
}

/** A provider; with a location given, the same request answers with all its users and roles. */
export interface ProviderRecord extends Texts<
  'userName' | 'fullName' | 'firstName' | 'middleName' | 'lastName' | 'schedulingName'
> {
  userId?: Id;
  role?: Coded;
}

/** A visit, or an open slot, which has no patient. */
export interface AppointmentRecord
  extends
    Ids<'scheduleEventId' | 'patientId' | 'encounterId' | 'userId' | 'locationCode'>,
    Texts<
      | 'patientName'
      | 'alternateFirstName'
      | 'bannerDisplayName'
      | 'patientAge'
      | 'patientSexDisplay'
      | 'genderIdentity'
      | 'assignedSexAtBirth'
      | 'apptTypeDescription'
      | 'scheduleStateCode'
      | 'encounterStatus'
      | 'encounterState'
      | 'beginDateTime'
      | 'endDateTime'
      | 'timeZone'
      | 'userName'
      | 'locationDisplay'
    >,
    Flags<'isEncounterPrepAvailable' | 'isTelehealth' | 'isUrgent'> {
  /** As 12-31-1980. */
  patientDob?: string;
  encounterType?: Named;
  /** Where in the practice the patient is now. */
  patientLocation?: Named;
  appointmentNotes?: ({ note?: string; isDisplayOnSchedule?: boolean } | null)[];
}
