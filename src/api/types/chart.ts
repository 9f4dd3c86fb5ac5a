import type { Coded, Id, Ids, Named, Texts } from './common';

type SectionNote = Texts<
  'sectionNote' | 'sectionNoteLastModifiedBy' | 'sectionNoteLastModifiedDateTime' | 'timeZone'
>;

// Allergies

export interface AllergyReaction {
  reactionClass?: Named;
  severity?: Named;
}

export interface AllergyRecord extends Texts<
  'allergyName' | 'criticality' | 'onsetDateTime' | 'lastModifiedDateTime' | 'lastModifiedBy' | 'timeZone'
> {
  allergyId?: Id;
  /** "Active" or "Historical". */
  reactionStatus?: Named;
  reactions?: AllergyReaction[];
  allergyComments?: { comment?: string }[];
}

export interface AllergiesReply extends SectionNote {
  objects?: AllergyRecord[];
  /** No known drug allergies. */
  nkda?: boolean;
}

// Problems

export type ProblemDiagnosis = Texts<'sourceVacabulary' | 'sourceIdentifier' | 'sourceString'>;

export interface ProblemRecord
  extends
    Ids<'problemId' | 'sourceIdentifier'>,
    Texts<
      | 'annotatedDisplay'
      | 'lastModifiedDateTime'
      | 'lastModifiedBy'
      | 'createdDate'
      | 'createdByUserName'
      | 'onsetDateTime'
      | 'deactivateDate'
      | 'endEffectiveDateTime'
      | 'timeZone'
      | 'note'
      | 'resolution'
    > {
  /** "Active" or "Historical". */
  lifeCycleStatus?: Named;
  /** "CHRONIC" or "ACUTE"; absent when the problem is not categorized. */
  persistence?: Coded;
  laterality?: 'LEFT' | 'RIGHT' | 'BILATERAL';
  cancelReason?: Named;
  problemComments?: { comment?: string }[];
  diagnoses?: ProblemDiagnosis[];
  isHidden?: boolean;
}

export interface ProblemsReply extends SectionNote {
  objects?: ProblemRecord[];
  noKnownProblems?: boolean;
}

// Medications

export type OrderEventType =
  'FILL' | 'ORDER' | 'ENTER' | 'END' | 'START' | 'HIDE' | 'DENIED' | 'PRESCRIBE' | 'ADMINISTER' | 'DISPENSE';

export interface OrderEvent extends Texts<'date' | 'eventBy'> {
  type?: OrderEventType;
}

export interface MedicationRecord
  extends
    Ids<'medicationId' | 'orderId' | 'fdbMedicationId' | 'fdbMedicationNameId' | 'numberOfRefills'>,
    Texts<
      | 'medicationName'
      | 'unstructuredSig'
      | 'startDate'
      | 'stopDate'
      | 'stopReason'
      | 'status'
      | 'deniedDateTime'
      | 'deniedProviderName'
      | 'providerNote'
      | 'patientNote'
      | 'organClass'
      | 'therapeuticClass'
      | 'earliestFillDate'
      | 'lastmodifieddate'
    > {
  /** One leading character, then the id by which warnings refer to the medication. */
  medicationEntryId?: string;
  orderEvents?: OrderEvent[];
  structuredDosage?: { durationValue?: Id; durationUnit?: string };
}

export interface MedicationListReply extends Texts<
  'lastDownloadedDateTime' | 'lastUpdatedDateTime' | 'sectionNote' | 'timeZone'
> {
  objects?: MedicationRecord[];
  noMedicationReported?: boolean;
  /** "true" or "false", in any letter case. */
  patientDownloadConsent?: string;
}

/** Outer entries tie warnings to a medication or an order; the inner ones carry type, severity and text. */
export interface MedicationWarning {
  chartMedicationId?: Id;
  orderId?: Id;
  warnings?: MedicationWarning[];
  type?: string;
  severity?: string;
  /** Markup. */
  warningText?: string;
}

export interface MedicationHistoryEvent
  extends
    OrderEvent,
    Texts<'sig' | 'medicationName' | 'quantityUnit'>,
    Ids<'quantityValue' | 'numberOfRefills'> {}

// Vaccines

export interface VaccineRecord
  extends
    Ids<'orderId' | 'refusedReason' | 'dose'>,
    Texts<
      | 'display'
      | 'administrationDateTime'
      | 'timeZone'
      | 'refusedDate'
      | 'administeredBy'
      | 'formattedNDC'
      | 'NDCLabelName'
      | 'substanceLotNumber'
      | 'administerManufacturer'
      | 'expirationDate'
      | 'visGivenDate'
      | 'updateDateTime'
      | 'lastModifiedUser'
    > {
  /** "ADMINISTERED", "PRESCRIBED" or "REFUSED"; others are not shown. */
  resultStatus?: Coded;
  clinicalOrderClasses?: { name?: string; clinicalOrderClassId?: Id }[];
  vaccineInformationStatements?: { clinicalOrderClassId?: Id; dateOnVis?: string }[];
  doseUnits?: Named;
  route?: Named;
  site?: Named;
}

export interface VaccinesReply extends Texts<
  'sectionNote' | 'noteLastModifiedUser' | 'noteLastModifiedDate'
> {
  objects?: VaccineRecord[];
}

export interface OrderNotDoneReason {
  id?: Id;
  categoryDisplayText?: string;
}

export interface OrderMetaDataReply {
  orderNotDoneReasons?: OrderNotDoneReason[];
}

// Visits

export interface VisitEncounter extends Texts<
  | 'encounterCurrentStatus'
  | 'reasonForVisit'
  | 'registrationDateTime'
  | 'documentSubClass'
  | 'stage'
  | 'attendingPhysician'
  | 'userFirstName'
  | 'userLastName'
> {
  encounterId?: Id;
  encounterTypeString?: 'PATIENTCASE' | 'VISIT' | 'ORDERSONLY';
  specialty?: string;
}

// Vitals

export interface VitalRecord extends Texts<
  | 'eventCodeId'
  | 'eventEndDateTime'
  | 'timeZone'
  | 'display'
  | 'displayValue'
  | 'displayMinorValue'
  | 'administeredBy'
> {
  eventId?: Id;
  eventCode?: Coded;
  /** Ties readings taken together, as the two halves of a blood pressure. */
  groupId?: number;
  value?: Id;
  resultUnits?: Named;
  displayUnit?: Named;
  displayMinorUnit?: Named;
  isAbnormal?: boolean;
  /** Items joined by commas, each a name, a colon and a value. */
  additionalAttributes?: string;
  childrenCollatingSequence?: number;
}

/** The first entry of the vitals reply holds all readings. */
export type VitalsReply = { results?: VitalRecord[] }[];
