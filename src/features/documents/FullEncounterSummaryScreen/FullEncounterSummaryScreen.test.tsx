/*
 * Tests the encounter summary page with two kinds of mocked traffic. Requests through `apiManager`
 * wait until a test answers or refuses them, while pictures come from `getBase64String`, which
 * `open` sets up to succeed or fail by address. A picture's data repeats the address it was asked
 * from, so the tests can read in the page which one landed where.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { ApiObject } from '../../../api/request';
import { APIManager } from '../../../api/transport';
import type { EncounterDocument } from '../../../api/types/documents';
import { registerAlertHost } from '../../../session/alerts';
import {
  auditHistory,
  drawings,
  encounterDocuments,
  encounterSummary,
} from '../../../session/requests/encounters';
import { refuse } from '../../../store/testing/transport';
import { openScreen, reply } from '../../patient/testing/open_screen';
import { FullEncounterSummaryScreen } from './FullEncounterSummaryScreen';

// `callEventsAPI` has to return a promise, as the real one would be awaited or chained; this one
// resolves to nothing.
jest.mock('../../../api/transport', () => ({
  ...jest.requireActual('../../../api/transport'),
  apiManager: jest.fn(),
  APIManager: { getBase64String: jest.fn(), callEventsAPI: jest.fn(async () => undefined) },
}));
/**
 * Jest lifts the mock below above this line and lets its factory use outside variables only if
 * their names begin with `mock`.
 */
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Reads `mockNavigate` when the hook runs, by which time it has been set.
  useNavigation: () => ({ navigate: mockNavigate, goBack: jest.fn(), getParent: jest.fn() }),
}));

/**
 * Built with the encounter 5 and person 7 that `open` passes on, so that its address matches the
 * page's own request.
 */
const documents = encounterDocuments(5, '', 7);
const broken = { statusCode: 500, message: 'Broken', data: {} };
const alert = jest.fn();

/** `lost` is a part of the addresses whose pictures can't be had. */
const open = async (lost = 'nothing') => {
  // Alerts go to this mock, so a test can count how often the user is told.
  registerAlertHost({ show: alert });
  alert.mockClear();
  (APIManager.getBase64String as jest.Mock).mockImplementation(async ({ url }: ApiObject) => {
    // Tests pass the encoded form, such as `a%2F10`. The default 'nothing' occurs in none of the
    // addresses used here, so every picture is found.
    if (url.includes(lost)) throw { status: 404, headers: {}, data: '' };
    return { image: `data:${url}` };
  });
  const params = {
    encounterId: 5,
    personId: 7,
    isInvokedFromPatientChart: true,
    isClosedEncounter: true,
    isOrderGroupSummary: false,
  };
  await openScreen(<FullEncounterSummaryScreen route={{ name: '', key: '', params } as never} />);
};
/**
 * Throws while the summary isn't on the screen, so a bare `page()` is a check in itself.
 */
const page = () => (screen.getByLabelText('Encounter Summary').props.source as { html: string }).html;

/**
 * A section may come without a list of drawings, as HPI does here.
 */
const drawn = (...names: string[]) => ({
  HPI: undefined,
  PhysicalExam: names.map((name) => ({ fileName: name, filePath: name, contentType: 'image/png' })),
});
/**
 * 'a/1' is also the start of 'a/10', and the text has a 1 of its own. Replacing the bare
 * characters would spoil the second picture or the dose.
 */
const summary = { summary: 'Take 1 a day <img src="a/1"><img src="a/10">' };

test('the summary waits for its drawings, and each goes to its own place', async () => {
  await open();
  await reply(encounterSummary(5), summary);
  // The summary has been answered by now, yet the loading text stays until the drawings are
  // settled too.
  screen.getByText('Loading Encounter Summary...');
  await reply(drawings(5), drawn('a/1', 'a/10'));
  expect(page()).toMatch(/Take 1 a day <img src="data:[^"]*a%2F1"><img src="data:[^"]*a%2F10">/);
});

test.each([
  ['a drawing', () => reply(drawings(5), drawn('a/1', 'a/10'))],
  ['their list', () => act(() => refuse(drawings(5).build().url, broken))],
])('%s that can’t be had is told once, and the summary shows', async (_, settle) => {
  // In the first case a/1 is had and a/10 is lost; in the second no drawing is known at all.
  // Either way the place of a/10 keeps its original source.
  await open('a%2F10');
  await reply(encounterSummary(5), summary);
  await settle();
  expect(page()).toContain('<img src="a/10">');
  expect(alert).toHaveBeenCalledTimes(1);
});

describe('the scanned papers', () => {
  const paper = (id: string, ...pageIds: number[]): EncounterDocument => ({
    encounterDocumentId: id,
    createdDate: '2024-01-05T12:00:00Z',
    pages: pageIds.map((pageId) => ({ pageId })),
  });
  // Settles the summary and the drawings first, so that what a test sees afterwards depends on the
  // papers.
  const openWith = async (settle: () => Promise<void>, lost?: string) => {
    await open(lost);
    await reply(encounterSummary(5), summary);
    await reply(drawings(5), {});
    await settle();
  };

  test('stand in the order of their numbers, as do their pages', async () => {
    await openWith(() => reply(documents, [paper('x', 1), paper('20', 12, 3, 7), paper('5')]));
    // Sorted as numbers, 5 before 20, where text would put '20' first; an id that is no number
    // goes last.
    expect(screen.getAllByText(/^#/).map(({ props }) => props.children[1])).toEqual(['#5', '#20', '#x']);
    fireEvent.press(screen.getByText('#20'));
    const [route, { pages }] = mockNavigate.mock.lastCall;
    expect(route).toBe('InboxAttachmentGridScreen');
    // The pages came as 12, 3, 7. As text, 12 would come first.
    expect(pages.map(({ image }: { image: string }) => /pageId=(\d+)/.exec(image)?.[1])).toEqual([
      '3',
      '7',
      '12',
    ]);
  });

  test('leave out what is lost, and can be asked for again', async () => {
    await openWith(() => reply(documents, [paper('20', 3, 7), paper('5', 1)]), 'pageId=7');
    screen.getByText('#5');
    // Page 3 of this paper was had, but the loss of page 7 keeps the whole paper out.
    expect(screen.queryByText('#20')).toBeNull();
    page();
    // From here every picture is found, so asking again can bring #20 back.
    (APIManager.getBase64String as jest.Mock).mockResolvedValue({ image: 'data:' });
    await act(async () => fireEvent.press(screen.getByText('Try Again')));
    screen.getByText('#20');
  });

  test('that the service can’t list leave the summary to be read', async () => {
    await openWith(() => act(() => refuse(documents.build().url, broken)));
    // A refused list keeps the section, with its title and a way to ask again, and doesn't take
    // the summary with it.
    screen.getByText('Attachments');
    screen.getByText('Try Again');
    page();
  });
});

test('the audit history is asked for each time, and one without text says so', async () => {
  await open();
  // A reply without a summary is valid and shows 'None recorded'.
  await reply(encounterSummary(5), {});
  await reply(drawings(5), {});
  screen.getByText('None recorded');
  // Two different texts, so a first reply kept for the second opening would be noticed.
  for (const html of ['<li>Opened</li>', '<li>Closed</li>']) {
    await act(async () => fireEvent.press(screen.getByText('View Audit History')));
    screen.getByText('Loading Audit History...');
    await reply(auditHistory(5), { auditHistory: html });
    expect(screen.getByLabelText('Audit History').props.source.html).toContain(html);
    // Closes the sheet so that the next press opens it afresh.
    fireEvent.press(screen.getByTestId('Action_Close'));
  }
});
