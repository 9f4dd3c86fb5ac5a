import type { Flags, Id, Texts } from './common';
import type { FilterListItem } from './schedule';

export interface VersionCheckReply {
  isVersionUpgradeNeeded?: boolean;
  metaData?: {
    /** The flag service's encrypted mobile key of each environment, by its name in lower case. */
    ldApiKeys?: Record<string, string>;
  };
}

/** What the back end gives in exchange for the identity provider's tokens; renewals bring the same. */
export interface InterfaceTokenReply {
  headers?: Texts<'mwToken' | 'iamToken' | 'idToken' | 'Authorization' | 'userName'>;
  data?: {
    /** In seconds. */
    expiresIn?: Id;
    email?: string;
    isInternalUser?: boolean;
    userName?: string;
  };
}

/** The practitioner record of the signed-in user. */
export interface PractitionerRecord extends Texts<'fullName' | 'userName' | 'email' | 'speciality'> {
  userId?: Id;
  isPhysician?: boolean;
}

export interface FilterSelection {
  departments?: FilterListItem[];
  /** In the inbox's filter: the users and roles. */
  physicians?: FilterListItem[];
  status?: FilterListItem[];
}

type PostedSelection = { [list in keyof FilterSelection]: Omit<FilterListItem, 'isSelected'>[] };

/** A default filter as the service keeps it; the app only reads and changes its selection. */
export interface DefaultFilter<Selection = FilterSelection> extends Texts<
  'fromDate' | 'toDate' | 'encounter' | 'prevEncounter' | 'dateFilterType' | 'prevFromDate' | 'prevToDate'
> {
  isCurrentEncounter?: boolean;
  sectionTag?: number;
  sectionDataWithCodes?: Selection;
}

export interface GlobalDepartmentDefaultFilter
  extends
    Texts<'locationName' | 'locationId' | 'ehrSource'>,
    Flags<
      | 'isSelected'
      | 'isDefaultLocation'
      | 'isSelectedInInbox'
      | 'isObserveDst'
      | 'isCustomLocation'
      | 'isUserPracticed'
      | 'isHospital'
      | 'useAddressOnPrescription'
      | 'isServiceFacility'
      | 'useNpiOnForm'
      | 'isServiceLocation'
      | 'isMedicationHistoryConsent'
      | 'isPrimary'
      | 'activeIndicator'
      | 'shouldAddAPIRequestIdInResponse'
    > {
  userLocations?: unknown[];
}

interface UserConfigSections<Selection> {
  AppointmentDefaultFilter?: DefaultFilter<Selection>;
  notificationDefaultFilter?: DefaultFilter<Selection>;
  GlobalDepartmentDefaultFilter?: GlobalDepartmentDefaultFilter;
  EulaStatus?: { isAccepted?: boolean; isShow?: boolean };
  OnboardingStatusAndroid?: { isShow?: boolean };
}

/** The user's settings on the server. */
export type UserConfigResponse = UserConfigSections<FilterSelection>;

export interface UserConfigReply {
  OP?: UserConfigResponse;
}

/** One section of the settings, as the app saves it. */
export interface UserConfigPostBody {
  OP: UserConfigSections<PostedSelection>;
}

/** Which inbox users are shown apart from the others: lists of user names. */
export interface InboxUserCategoriesReply {
  corviaUsers?: string[];
  practiceRoles?: string[];
}
