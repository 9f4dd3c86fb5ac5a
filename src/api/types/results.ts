import type { Id, Ids, Named, Texts } from './common';

/** One analyte of a laboratory result. */
export interface AnalyteObservation extends Texts<'display' | 'referenceRange' | 'normalcyState'> {
  value?: Id;
  resultUnits?: Named;
  isAbnormal?: boolean;
  resultStatus?: Named;
  eventNotes?: { comment?: string }[];
}

/** A laboratory or imaging result of the chart. */
export interface ChartResultItem
  extends
    Ids<'resultId' | 'locationId' | 'documentId' | 'id' | 'clinicalResultId' | 'tieToOrderId'>,
    Texts<
      | 'displayName'
      | 'status'
      | 'priority'
      | 'observationDateTime'
      | 'createdDate'
      | 'createdDateTime'
      | 'timeZone'
      | 'providerNote'
      | 'externalNote'
      | 'resultNotes'
      | 'documentClass'
      | 'documentClassDescription'
      | 'assignedTo'
      | 'providerUsername'
      | 'createdUser'
      | 'lastModifiedDate'
      | 'lastModifiedUser'
      | 'source'
    > {
  /** "NORMAL", "ABNORMAL", "CRITICAL" or another text. */
  resultCategory?: string;
  hasAttachment?: boolean;
  clinicalOrderType?: { clinicalOrderTypeId?: Id };
  /** The first entry tells how many results of the order type there are, this one included. */
  clinicalResults?: { clinicalOrderTypeCount?: Id }[];
  facility?: Texts<
    'name' | 'address1' | 'cityName' | 'stateName' | 'zipcodeName' | 'phoneNumber' | 'faxNumber'
  >;
  observations?: AnalyteObservation[];
}

/** A page of a scanned document; its image is fetched on its own. */
export interface Attachment {
  pageId: Id;
  sequence: number;
}

/** The results of one order type over time. */
export interface FlowsheetTable {
  dateList?: string[];
  analyteList?: string[];
  analyteModel?: {
    analyteName?: string;
    analyteObservations?: {
      date?: string;
      observationValues?: { resultValue?: Id; isAbnormal?: boolean; unitText?: string }[];
    }[];
  }[];
}

// Interpretations

export interface Finding {
  /** May hold a blank, written as a run of "_". */
  findingName?: string;
  /** "ABNORMAL" for an abnormal finding. */
  findingType?: string;
  freeText?: string;
  isSelected?: boolean;
  selectedOptions?: (string | null)[];
}

export interface InterpretationSentence extends Texts<'sentenceName' | 'sentenceNote'> {
  findings?: (Finding | null)[];
}

export interface ResultInterpretation extends Texts<'interpretationTemplateName' | 'sectionNote'> {
  paragraphs?: ({ paragraphName?: string; sentences?: (InterpretationSentence | null)[] } | null)[];
}

export interface InterpretationReply {
  interpretations?: ResultInterpretation[];
}
