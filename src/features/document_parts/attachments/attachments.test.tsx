/*
 * Checks what a press on an attachment leads to, which imaging links may open, and how the pages
 * of a document load. The transport, the opening of links and the navigation are replaced by
 * mocks, so the tests read the outcome from recorded calls. The component tests pass in finished
 * request views, while the hook tests run the real `useAttachmentPages` against a transport that
 * echoes the address it is asked for. Empty `act` calls let pending promises and state updates
 * settle before anything is asserted.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';

import { APIManager } from '../../../api/transport';
import type { DocumentRecord } from '../../../api/types/documents';
import type { Attachment } from '../../../api/types/results';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { openUrl } from '../../../platform/open_url';
import { fakeDevice } from '../../../platform/testing/fake_device';
import { registerAlertHost } from '../../../session/alerts';
import type { RequestView } from '../../../session/use_request';
import { requestTo } from '../../../store/testing/transport';
import '../../../store/whole_store';
import { PatientDicomImages } from './PatientDicomImages';
import { PatientDocumentAttachment } from './PatientDocumentAttachment';
import { useAttachmentPages, type AttachmentPages } from './use_attachment_pages';

// Only `APIManager` is replaced; the other exports of the transport stay real for the modules that
// import them.
jest.mock('../../../api/transport', () => ({
  ...jest.requireActual('../../../api/transport'),
  APIManager: { getBase64String: jest.fn(), callEventsAPI: jest.fn(async () => undefined) },
}));
jest.mock('../../../platform/open_url', () => ({ openUrl: jest.fn(async () => undefined) }));
/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer only to outer variables
 * whose names begin with "mock", so the prefix has to stay.
 */
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The arrow function reads `mockNavigate` when the hook is called, not when the factory runs, at
  // which time the constant may not be set yet.
  useNavigation: () => ({ navigate: mockNavigate }),
}));

/**
 * Each call makes new mock functions, so a test can tell by identity whether `retry` came from the
 * view it passed in.
 */
const view = (status: RequestView['status'], reply?: unknown): RequestView => ({
  status,
  reply,
  isOffline: false,
  isLoading: false,
  isRefreshing: false,
  load: jest.fn(),
  refresh: jest.fn(),
  update: jest.fn(),
  retry: jest.fn(),
});
const page = (sequence: number): Attachment => ({ pageId: `page ${sequence}`, sequence });
const picture = (sequence: number) => ({ ...page(sequence), image: `data:${sequence}` });

const alert = jest.fn();
// The mocks are shared by all tests and some assertions count calls, so the counts start at zero
// each time. The connection is restored because one test cuts it.
beforeEach(() => {
  registerAlertHost({ show: alert });
  alert.mockClear();
  mockNavigate.mockClear();
  fakeDevice.setConnected(true);
});

const record: DocumentRecord = {
  documentClass: 'LABRESULT',
  messageDescription: 'complete CBC',
  letterId: 4711,
  additionalFields: [{ value: 'Type: Patient Letter' }],
};
/**
 * Renders the document with its pages already loaded; an empty list leaves only the letter to
 * press.
 */
const show = async (pages: unknown[]) => {
  render(
    <PatientDocumentAttachment
      documentDetailsData={record}
      pages={view('ready', pages) as AttachmentPages}
      documentType="LABRESULT"
    />,
  );
  await act(async () => undefined);
};

test('one page opens by itself, several in their grid', async () => {
  await show([picture(1)]);
  fireEvent.press(screen.getByTestId('Attachments thumbnail'));
  expect(mockNavigate).toHaveBeenLastCalledWith('InboxImageListScreen', {
    pages: [picture(1)],
    title: 'Complete CBC',
    hideCustomHeader: true,
    selected: 0,
  });
  // The first document is taken down so that the second starts from a fresh mount instead of
  // standing beside it.
  screen.unmount();
  await show([picture(1), picture(2)]);
  fireEvent.press(screen.getByTestId('Attachments thumbnail'));
  expect(mockNavigate).toHaveBeenLastCalledWith('InboxAttachmentGridScreen', expect.anything());
});

test('a document without pages opens its letter, but not without a connection', async () => {
  await show([]);
  fireEvent.press(screen.getByText('#4711'));
  expect(mockNavigate).toHaveBeenLastCalledWith('LetterAttachmentDetailsScreen', {
    title: 'Patient Letter',
    documentType: 'LABRESULT',
    documentTypeId: '4711',
  });
  // The connection drops after one successful opening, so the navigation count must stay at one
  // while the alert is raised once.
  await act(async () => fakeDevice.setConnected(false));
  fireEvent.press(screen.getByText('#4711'));
  expect(mockNavigate).toHaveBeenCalledTimes(1);
  expect(alert).toHaveBeenCalledTimes(1);
});

test('of the imaging links only web pages open', async () => {
  // The second address has its scheme in capitals, which must count as a web page as well.
  const web = ['https://pacs.example/1', 'HTTP://pacs.example/2'];
  render(<PatientDicomImages dicomViewerLink={`${web[0]} , ${web[1]} ,tel:911 ,intent://x ,`} />);
  await act(async () => undefined);
  const links = screen.getAllByText('PACS URL');
  // The list ends in a comma, yet the empty piece after it makes no link. The "tel" and "intent"
  // entries are still shown; they just must not open.
  expect(links).toHaveLength(4);
  links.forEach((link) => fireEvent.press(link));
  // Each recorded call is a list of arguments, hence the wrapping. The match also proves that the
  // spaces around the commas are gone from the addresses.
  expect((openUrl as jest.Mock).mock.calls).toEqual(web.map((address) => [address]));
});

describe('the pages of a document', () => {
  // The page's id serves as the address of its request and the mocked transport answers with that
  // address as the image, so "page 1" in a result shows which page was fetched.
  const definition = { build: ({ pageId }: Attachment) => requestTo(String(pageId)), method: '' };
  const open = (source: RequestView, pages?: Attachment[]) => {
    setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, 7);
    (APIManager.getBase64String as jest.Mock).mockImplementation(async ({ url }: { url: string }) => ({
      image: url,
    }));
    return renderHook(
      (given: { source: RequestView; pages?: Attachment[] }) =>
        useAttachmentPages(definition, given.source, given.pages, { screen: '' }),
      { initialProps: { source, pages } },
    );
  };
  const settle = () => act(async () => undefined);
  const images = ({ reply }: AttachmentPages) => reply?.map(({ image }) => image);

  test('wait for the document, and load anew when it has others', async () => {
    const { result, rerender } = open(view('loading'));
    await settle();
    expect(result.current.status).toBe('loading');
    // The pages come as 2, 1 and are expected as 1, 2: the result follows `sequence`, not the
    // order given.
    rerender({ source: view('ready'), pages: [page(2), page(1)] });
    await settle();
    expect(images(result.current)).toEqual(['page 1', 'page 2']);
    // The source is ready before and after, so only the changed list of pages can cause this
    // second load.
    rerender({ source: view('ready'), pages: [page(3)] });
    await settle();
    expect(images(result.current)).toEqual(['page 3']);
  });

  test('are none where it has none, and fail with it', async () => {
    const { result, rerender } = open(view('ready'), []);
    await settle();
    expect(result.current).toMatchObject({ status: 'ready', reply: [] });
    const failed = view('failed');
    // The failure is passed on while rendering, so nothing needs to settle first, and `retry` must
    // be the very function of the source.
    rerender({ source: failed, pages: undefined });
    expect(result.current).toMatchObject({ status: 'failed', retry: failed.retry });
  });
});
