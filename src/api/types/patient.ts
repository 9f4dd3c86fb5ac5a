import type { Id, Ids, Named, Texts } from './common';

/** What a person's record holds wherever patients are listed. */
export interface Person extends Texts<
  | 'firstName'
  | 'alternateFirstName'
  | 'middleName'
  | 'lastName'
  | 'suffix'
  | 'fullName'
  | 'age'
  | 'dateOfBirth'
  | 'cellPhoneNumber'
  | 'homePhoneNumber'
  | 'workPhoneNumber'
  | 'assignedSexAtBirthCode'
  | 'genderIdentityDescription'
> {
  patientId?: Id;
  gender?: Named;
  isPhotoAvailable?: boolean;
  patientPhotoId?: Id;
}

export type PatientSearchResult = Person;

/** The whole record, as the patient banner shows it; the reply is a list whose first entry counts. */
export interface PatientDetailsRecord
  extends
    Person,
    Ids<'mrn' | 'primaryProviderId'>,
    Texts<
      | 'dateOfBirthUTC'
      | 'timeZone'
      | 'genderMarker'
      | 'pronoun'
      | 'email'
      | 'street'
      | 'area'
      | 'cityName'
      | 'stateName'
      | 'zipcodeName'
      | 'country'
      | 'contactName'
      | 'contactRelationship'
      | 'contactMobilePhone'
      | 'contactHomePhone'
      | 'guarantorFirstName'
      | 'guarantorMiddleName'
      | 'guarantorLastName'
      | 'guarantorPhone'
    > {}

// Access

export type PermissionReason =
  | 'BLOCKED_PATIENT_ACCESS_WINDOW'
  | 'BLOCKED_PATIENT_HAS_APPOINTMENT'
  | 'BLOCKED_PATIENT_NO_ACCESS_WINDOW'
  | 'BLOCKED_PATIENT_NO_ACCESS_WINDOW_ABILITY'
  | 'ACCESS_DENIED_OTHER_REASON';

/** Whether the user may see the patient. */
export interface UserPermissionReply {
  isAccessible?: boolean;
  permissionReason?: PermissionReason;
}

/** Tells the back end that the user was about to open a blocked patient. */
export interface PatientPrivacyRequest {
  workflow?: string;
  patientId?: Id;
}

// Banner

type ContactAndAddress = Texts<
  'phoneNumber' | 'faxNumber' | 'street' | 'area' | 'cityName' | 'stateName' | 'zipcodeName'
>;

/** The laboratory or imaging center that the patient goes to. */
export interface BannerCenterRecord extends ContactAndAddress {
  name?: string;
}

export interface CareTeamMember extends ContactAndAddress {
  fullName?: string;
  /** The member's role. */
  recipientType?: Named;
}

export interface CareTeamReply {
  careTeamMembers?: CareTeamMember[];
  sectionNote?: string;
}

export interface PharmacyRecord extends ContactAndAddress {
  pharmacyName?: string;
  isDefaultPharmacy?: boolean;
}

export interface InsuranceRecord extends Texts<'insurancePlanName' | 'policyNumber' | 'insuranceIdNumber'> {
  /** "1" for the primary insurance, and so on. */
  sequenceNumber?: string;
  cancelledDate?: string;
}

export interface InsurancesReply {
  objects?: InsuranceRecord[];
}

export interface PortalStatusReply {
  /** May hold markup. */
  status?: string;
}

export interface OBHistoryReply {
  data?: {
    /** Pregnancies, births and living children in one text. */
    streamlineTitle?: string;
  };
}

// Chart landing

export interface ChartSectionTab {
  sectionName: string;
  code: string;
  sequenceNumber: number;
  isVisible: boolean;
  parentCode: string;
}

export interface ChartOptionsReply {
  OP?: (Omit<ChartSectionTab, 'sequenceNumber'> & { subSectionTabs: ChartSectionTab[] })[];
  IP?: unknown[];
}
