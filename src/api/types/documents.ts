import type { Id, Ids, Texts } from './common';
import type { AnalyteObservation, Attachment } from './results';

/** One entry of the chart's document browser: a class, a sub-class or a document. */
export interface DocumentSuggestion
  extends
    Ids<'id' | 'documentId'>,
    Texts<'suggestion' | 'suggestionValue' | 'documentClass' | 'documentSubClass' | 'displayName'> {
  /** "documentclass", "documentsubclass", "document" or another kind. */
  suggestionType?: string;
  /** The entry's level: below the chosen class, below the chosen sub-class, or a heading of a search. */
  parentNum?: string;
  count?: number;
  matchStrings?: string[];
  /** As 12-31-2024. */
  chartDate?: string;
  resultCategory?: string;
}

/** A labelled text of a document, as "Source: Front desk". */
export interface AdditionalField {
  /** "header" marks the text that heads the document. */
  key?: string;
  value?: string;
}

/** Members that only documents of some classes have. */
export interface DocumentRecordExtras
  extends
    Ids<
      | 'labResultId'
      | 'imagingResultId'
      | 'labsAndImagingId'
      | 'orderId'
      | 'prescriptionId'
      | 'dmeId'
      | 'adminId'
      | 'phoneMessageId'
      | 'patientCaseId'
      | 'linkedOrderId'
      | 'tieToOrderId'
    >,
    Texts<
      | 'subject'
      | 'callType'
      | 'callbackNumber'
      | 'callbackNumberType'
      | 'orderingMode'
      | 'specimenCollectedBy'
      | 'specimenCollectionDateTime'
      | 'specimenCollectionSite'
      | 'specimenNotes'
      | 'specimenSourceName'
      | 'administerRouteDescription'
      | 'handoutSource'
    > {
  isOutboundOnly?: boolean;
  vfcStatus?: { codeDescription?: string };
  vaccinePublicity?: { codeDescription?: string };
}

/** A document of the chart or the inbox; replies are lists whose first entry is shown. */
export interface DocumentRecord
  extends
    DocumentRecordExtras,
    Ids<'letterId' | 'locationId'>,
    Texts<
      | 'documentClass'
      | 'assignedTo'
      | 'userFullName'
      | 'createdBy'
      | 'createdDateTime'
      | 'lastModifiedBy'
      | 'lastModifiedDateTime'
      | 'timeZone'
      | 'status'
      | 'resultCategory'
      | 'internalNote'
      | 'patientNote'
      | 'documentData'
      | 'noteToPharmacy'
      | 'receiverNote'
      | 'dicomViewerLink'
    > {
  documentDescription?: string;
  messageDescription?: string;
  additionalFields?: AdditionalField[];
  isConfidential?: boolean;
  pages?: Attachment[];
  observations?: AnalyteObservation[];
}

export interface DocumentActionHistoryEntry extends Texts<
  | 'action'
  | 'actionGroup'
  | 'actionDateTime'
  | 'timeZone'
  | 'actionBy'
  | 'status'
  | 'priority'
  | 'assignedTo'
  | 'actionNote'
> {
  actionId: number;
  isPinnedToTop?: boolean;
}

// Prescriptions

export type OrganizationAddress = Texts<
  | 'street'
  | 'area'
  | 'city'
  | 'cityName'
  | 'state'
  | 'stateName'
  | 'zipcode'
  | 'zipcodeName'
  | 'country'
  | 'primaryNumber'
  | 'phoneNumber'
>;

export interface PrescriptionOrder
  extends
    Ids<'quantityValue' | 'numberOfRefills' | 'daysSupply'>,
    Texts<
      | 'unstructuredDosage'
      | 'quantityUnit'
      | 'receivingOrganization'
      | 'originalOrderingProviderName'
      | 'lastModifiedBy'
      | 'appovedDateTime'
      | 'deniedDateTime'
    > {
  catalog?: { value?: string };
  structuredDosage?: { structuredSigDescription?: string };
  dispenseAsWritten?: boolean;
  receivingOrganizationDetails?: OrganizationAddress;
  submittingOrganizationDetails?: OrganizationAddress;
}

export interface PrescriptionReply {
  diagnosisOrders?: { diagnosisDisplay?: string; orders?: PrescriptionOrder[] }[];
}

// Patient cases

/** Another case of the patient whose case is open. */
export interface AssociatedPatientCase
  extends
    Ids<'patientCaseId' | 'personId' | 'locationId'>,
    Texts<
      | 'status'
      | 'priority'
      | 'subject'
      | 'messageDescription'
      | 'createdBy'
      | 'createdDateTime'
      | 'createdDate'
      | 'timeZone'
    > {}

// Letters

export interface LetterPage extends Partial<Attachment> {
  contentType?: string;
}

export interface LetterAttachmentRecord extends Texts<'letterText' | 'chartExportBody'> {
  pages?: LetterPage[];
}

// Encounters

export interface EncounterSummaryReply {
  /** Markup. */
  summary?: string;
}

export interface AuditHistoryReply {
  /** Markup. */
  auditHistory?: string;
}

/** A drawing of the encounter; the summary's markup refers to it by its path. */
export type JotterImageRef = Texts<'contentType' | 'fileName' | 'filePath'>;

export type JotterImagesReply = Record<string, JotterImageRef[] | undefined>;

/** A scanned document attached to an encounter. */
export interface EncounterDocument extends Ids<
  'encounterDocumentId' | 'personId' | 'encounterId' | 'locationId'
> {
  createdDate?: string;
  pages?: { pageId: Id }[];
}
