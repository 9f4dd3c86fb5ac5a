import { isCode } from '../foundation/service_codes';
import type { ReplyEnvelope } from './types/envelope';
import type { Person } from './types/patient';
import type {
  Attachment,
  Finding,
  InterpretationReply,
  InterpretationSentence,
  ResultInterpretation,
  FlowsheetTable,
} from './types/results';

export type APIResponseData<Reply> = { data: Reply; isApiError: false } | { data: unknown; isApiError: true };

/** Reads what a state section holds: an envelope, a failure, or nothing while no reply has come. */
export const getDataFromAPIResponse = <Reply = unknown>(body: unknown): APIResponseData<Reply> => {
  const envelope = body as Partial<ReplyEnvelope<Reply>> | null | undefined;
  return envelope?.statusMessage === 'Success' && envelope.reply
    ? { data: envelope.reply, isApiError: false }
    : { data: body, isApiError: true };
};

/** What the user reads when a refusal has no words of its own; the number is for the support desk. */
export const describeStatus = (status?: number): string =>
  `Something went wrong (${status}). Please try again later.`;

/** What a parser makes of a result's details: data, nothing recorded, or a failure. */
export type DataParserResult<Name extends string, Item> = { [name in Name]: Item[] } & {
  isError: boolean;
  isEmptyData?: boolean;
};

export const attachmentsDataParser = (body: unknown): DataParserResult<'attachments', Attachment> => {
  const { data, isApiError } = getDataFromAPIResponse<Attachment[]>(body);
  if (isApiError || !Array.isArray(data)) return { attachments: [], isError: true, isEmptyData: false };
  return data.length
    ? { attachments: [...data], isError: false }
    : { attachments: [], isError: false, isEmptyData: true };
};

export const interpretationDataParser = (
  body: unknown,
): Partial<InterpretationReply> & DataParserResult<'interpretations', ResultInterpretation> => {
  const { data, isApiError } = getDataFromAPIResponse<InterpretationReply>(body);
  if (isApiError || !Array.isArray(data.interpretations)) {
    return { interpretations: [], isError: true, isEmptyData: false };
  }
  const { interpretations } = data;
  return {
    ...data,
    interpretations,
    isError: false,
    ...(interpretations.length ? {} : { isEmptyData: true }),
  };
};

/** The screens draw the table from the first item alone. */
export const tabularViewDataParser = (body: unknown): DataParserResult<'tabularViewData', FlowsheetTable> => {
  const { data, isApiError } = getDataFromAPIResponse<FlowsheetTable[]>(body);
  if (isApiError || !Array.isArray(data)) return { tabularViewData: [], isError: true, isEmptyData: false };
  const result = { tabularViewData: [...data], isError: false };
  return data[0]?.analyteList ? result : { ...result, isEmptyData: true };
};

export interface InterpretationValue {
  displayValue: string;
  isAbnormal?: true;
}

export interface InterpretationRow {
  displayLabel: string;
  /** All findings in one text; "--" when the sentence has none. */
  displayValue: string;
  displayValueArr: InterpretationValue[];
  displayNote?: string;
}

export interface InterpretationInfo {
  interpretationTemplateName?: string;
  interpretationDisplaySectionData: {
    interpretationHeaderText: string;
    interpretationSectionData: InterpretationRow[];
  }[];
}

/** Fills the blank of a finding's name, a run of "_", with the text that the clinician wrote. */
export const getText = ({ findingName, freeText }: Finding) =>
  // A replacer function, because a replacement text would interpret a "$" in the clinician's words.
  findingName ? findingName.replace(/_(?:[^]*_)?/, () => freeText ?? '') : (freeText ?? '');

const fillPlaceholders = (text: string, options: Finding['selectedOptions']) =>
  (options ?? []).reduce<string>(
    (filled, option) => filled.replace(/\{\{[^].*?\}\}/, () => option ?? ''),
    text,
  );

const findingText = (finding: Finding) => {
  const text = finding.freeText ? getText(finding) : finding.isSelected === true && finding.findingName;
  return text ? fillPlaceholders(text, finding.selectedOptions) : '';
};

const NO_FINDINGS: InterpretationValue[] = [{ displayValue: '--' }];

export const appendSentence = (sentences: (InterpretationSentence | null)[]): InterpretationRow[] =>
  sentences.flatMap((sentence) => {
    const { sentenceName, sentenceNote, findings } = sentence ?? {};
    const values = findings?.length
      ? findings.flatMap((finding): InterpretationValue[] => {
          const displayValue = finding && findingText(finding);
          if (!displayValue) return [];
          return [{ displayValue, ...(isCode(finding.findingType, 'ABNORMAL') && { isAbnormal: true }) }];
        })
      : findings && NO_FINDINGS;
    if (!sentenceName || !values?.length) return [];
    return [
      {
        displayLabel: sentenceName,
        displayValue: values.map(({ displayValue }) => displayValue).join(', '),
        displayValueArr: values,
        displayNote: sentenceNote,
      },
    ];
  });

/** One interpretation as the result screens show it; paragraphs that say nothing are left out. */
export const getInterpretationInfo = (interpretation: ResultInterpretation): InterpretationInfo => ({
  interpretationTemplateName: interpretation.interpretationTemplateName,
  interpretationDisplaySectionData: (interpretation.paragraphs ?? []).flatMap((paragraph) => {
    const rows = paragraph?.paragraphName ? appendSentence(paragraph.sentences ?? []) : [];
    return paragraph?.paragraphName && rows.length
      ? [{ interpretationHeaderText: paragraph.paragraphName, interpretationSectionData: rows }]
      : [];
  }),
});

export const getDemographicsData = (persons: Person[]) =>
  persons.map((person) => ({
    fullName: person.fullName,
    age: person.age,
    gender: person.gender?.value,
    dateOfBirth: person.dateOfBirth,
    patientId: person.patientId,
    homePhoneNumber: person.homePhoneNumber,
    workPhoneNumber: person.workPhoneNumber,
    cellPhoneNumber: person.cellPhoneNumber,
  }));
