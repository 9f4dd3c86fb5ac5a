/*
 * Pins down how reply bodies become what the result screens show. The first table covers
 * getDataFromAPIResponse, on which the three parsers of the second table rest: they tell data,
 * nothing recorded and failure apart. The last group follows clinical findings from single texts
 * through joined rows to whole sections.
 */
import {
  appendSentence,
  attachmentsDataParser,
  getDataFromAPIResponse,
  getInterpretationInfo,
  interpretationDataParser,
  tabularViewDataParser,
} from './replies';
import type { Finding } from './types/results';

/**
 * The parsers go by statusMessage and a truthy reply; statusCode plays no part in the decision.
 */
const success = (reply?: unknown) => ({ statusCode: 'SCS', statusMessage: 'Success', reply });
/**
 * Has the shape that http_client.ts gives to a lost connection.
 */
const failure = { statusCode: 0, message: 'Network Error', data: {}, requestId: '' };

// An empty list is truthy and counts as data, while an empty string is falsy and counts as a
// failure. The third case has a reply but no statusMessage, which also fails. A failure keeps the
// whole body in data, not just its reply.
test.each([
  [success([]), { data: [], isApiError: false }],
  [success(''), { data: success(''), isApiError: true }],
  [
    { statusCode: 'SCS', reply: [1] },
    { data: { statusCode: 'SCS', reply: [1] }, isApiError: true },
  ],
  [failure, { data: failure, isApiError: true }],
  [undefined, { data: undefined, isApiError: true }],
])('what a section holds is data or a failure: %j', (body, expected) => {
  expect(getDataFromAPIResponse(body)).toEqual(expected);
});

const failed = { isError: true, isEmptyData: false };
const empty = { isError: false, isEmptyData: true };

// A successful envelope whose reply is not a list, or lacks its interpretations, is still a
// failure, whereas an empty list means that nothing was recorded. The table is judged by its first
// item: [{ a: 1 }] is kept but marked empty for want of an analyteList, while an analyteList of []
// is enough to count as data.
test.each([
  ['attachments', attachmentsDataParser, undefined, { ...failed, attachments: [] }],
  ['attachments', attachmentsDataParser, failure, { ...failed, attachments: [] }],
  ['attachments', attachmentsDataParser, success({}), { ...failed, attachments: [] }],
  ['attachments', attachmentsDataParser, success([]), { ...empty, attachments: [] }],
  ['attachments', attachmentsDataParser, success([1]), { isError: false, attachments: [1] }],
  ['interpretations', interpretationDataParser, undefined, { ...failed, interpretations: [] }],
  ['interpretations', interpretationDataParser, success({ a: 1 }), { ...failed, interpretations: [] }],
  [
    'interpretations',
    interpretationDataParser,
    success({ a: 1, interpretations: [] }),
    { ...empty, a: 1, interpretations: [] },
  ],
  [
    'interpretations',
    interpretationDataParser,
    success({ a: 1, interpretations: [2] }),
    { isError: false, a: 1, interpretations: [2] },
  ],
  ['table', tabularViewDataParser, success({}), { ...failed, tabularViewData: [] }],
  ['table', tabularViewDataParser, success([]), { ...empty, tabularViewData: [] }],
  ['table', tabularViewDataParser, success([{ a: 1 }]), { ...empty, tabularViewData: [{ a: 1 }] }],
  [
    'table',
    tabularViewDataParser,
    success([{ analyteList: [] }]),
    { isError: false, tabularViewData: [{ analyteList: [] }] },
  ],
])('%s: %#', (_, parse, body, expected) => {
  // toEqual treats a missing property like an undefined one but not like false, so a failure must
  // state isEmptyData: false outright.
  expect(parse(body)).toEqual(expected);
});

describe('findings', () => {
  // Wraps one finding in a sentence of its own; undefined means that no row was left.
  const shown = (finding: Finding) =>
    appendSentence([{ sentenceName: 'Size', findings: [finding] }])[0]?.displayValue;

  // Free text shows a finding even when it is not selected. The blank runs from the first "_" to
  // the last, so "a_b_c" with "X" loses its b and gives "aXc". Options fill the placeholders in
  // order, one each, and a placeholder without an option stays visible. "$&" has to come out
  // literally, because a plain replacement string would insert the matched text instead.
  test.each<[Finding, string | undefined]>([
    [{ findingName: 'Normal' }, undefined],
    [{ findingName: 'Normal', isSelected: true }, 'Normal'],
    [{ findingName: 'Size ___ cm', freeText: '5' }, 'Size 5 cm'],
    [{ findingName: 'a_b_c', freeText: 'X' }, 'aXc'],
    [{ findingName: 'Costs _', freeText: '$& or $1' }, 'Costs $& or $1'],
    [
      { findingName: 'on {{side}} and {{side}}', isSelected: true, selectedOptions: ['left', 'right'] },
      'on left and right',
    ],
    [
      { findingName: 'on {{side}} and {{side}}', isSelected: true, selectedOptions: ['$&'] },
      'on $& and {{side}}',
    ],
    [{ findingName: 'on {{side}}', isSelected: true, selectedOptions: [] }, 'on {{side}}'],
  ])('%j', (finding, text) => expect(shown(finding)).toBe(text));

  // The null finding and the null sentence are skipped without a trace, and the abnormal mark
  // stays on "Swollen" and does not spread to the row.
  test('are joined into one row for a sentence, each with its own mark', () => {
    const normal = { findingName: 'Clear', isSelected: true };
    const abnormal = { findingName: 'Swollen', isSelected: true, findingType: 'ABNORMAL' };
    expect(
      appendSentence([{ sentenceName: 'Skin', sentenceNote: 'n', findings: [normal, null, abnormal] }, null]),
    ).toEqual([
      {
        displayLabel: 'Skin',
        displayValue: 'Clear, Swollen',
        displayValueArr: [{ displayValue: 'Clear' }, { displayValue: 'Swollen', isAbnormal: true }],
        displayNote: 'n',
      },
    ]);
  });

  // "Empty" is dropped because its sentence has no findings property at all; "Body" stays because
  // an empty findings list yields a "--" row.
  test('paragraphs without a name or a row are left out', () => {
    const sentences = [{ sentenceName: 'Skin', findings: [] }];
    const info = getInterpretationInfo({
      interpretationTemplateName: 'Exam',
      paragraphs: [
        { sentences },
        null,
        { paragraphName: 'Empty', sentences: [{ sentenceName: 'x' }] },
        { paragraphName: 'Body', sentences },
      ],
    });
    expect(info.interpretationDisplaySectionData).toEqual([
      {
        interpretationHeaderText: 'Body',
        interpretationSectionData: [
          {
            displayLabel: 'Skin',
            displayValue: '--',
            displayValueArr: [{ displayValue: '--' }],
            displayNote: undefined,
          },
        ],
      },
    ]);
  });
});
