/*
 * Turns the coded parts of a problem record into texts for display. Side and type are looked up by
 * code in small tables, while diagnoses and the note are picked from the record's own lists.
 * Absent lists are allowed for.
 */
import type { ProblemDiagnosis, ProblemRecord } from '../../api/types/chart';
import { LabelConstants } from '../../foundation/labels';
import { byCode } from '../../foundation/service_codes';

const SIDES = LabelConstants.LATERALITY_CONSTANTS;

const sides: Partial<Record<string, string>> = {
  [SIDES.LEFT]: SIDES.LEFT_NAME,
  [SIDES.RIGHT]: SIDES.RIGHT_NAME,
  [SIDES.BILATERAL]: SIDES.BILATERAL_NAME,
};

/**
 * Has no fallback text, unlike getProblemType, so a caller must allow for a side that isn't in the
 * table.
 */
export const textOfLaterality = ({ laterality }: ProblemRecord) => byCode(sides, laterality);

const types: Partial<Record<string, string>> = {
  [LabelConstants.ACUTE]: LabelConstants.ACUTE_NAME,
  [LabelConstants.CHRONIC]: LabelConstants.CHRONIC_NAME,
};

export const getProblemType = ({ persistence }: ProblemRecord): string =>
  byCode(types, persistence?.code) ?? LabelConstants.NOT_CATEGORIZED_NAME;

/** Codes are listed but for those of the older ICD-9, and of whatever else has a 9 in its name. */
export const getDiagnosisDisplay = ({ diagnoses }: ProblemRecord): ProblemDiagnosis[] =>
  (diagnoses ?? []).filter(({ sourceVacabulary }) => sourceVacabulary && !sourceVacabulary.includes('9'));

/**
 * A missing half takes the dash with it: "J45" and "Asthma" give "J45 - Asthma", "Asthma" alone
 * stays "Asthma", and neither gives an empty text.
 */
export const textOfDiagnosis = ({ sourceIdentifier, sourceString }: ProblemDiagnosis): string =>
  [sourceIdentifier, sourceString].filter(Boolean).join(' - ');

/** Only the first comment is shown. */
export const getProblemNote = ({ problemComments }: ProblemRecord) => problemComments?.[0]?.comment;
