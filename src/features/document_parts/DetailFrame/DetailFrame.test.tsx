/*
 * Tests the frame of a detail page with its requests, arrows and sheets, and the hook that
 * remembers the opened document. Navigation and the patient's banner are mocked, so no navigator
 * is needed. Most tests render through `open`, whereas the last one runs the hook alone and plays
 * the return to the page by calling the captured focus effect.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import type { RequestView } from '../../../session/use_request';
import { LabsAndImagingTable } from '../analytes/LabsAndImagingTable';
import { DetailFrame } from './DetailFrame';
import type { ItemSteps } from './InboxHeader';
import { useOpenedDocument } from './use_opened_document';

/**
 * The name must begin with "mock": Jest hoists the factory below and lets it refer only to outside
 * variables named so.
 */
let mockFocus: () => void;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: jest.fn(), goBack: jest.fn(), getParent: jest.fn() }),
  // Keeps the effect without running it, so that a test decides when the page gains focus.
  useFocusEffect: (effect: () => void) => void (mockFocus = effect),
}));
jest.mock('../../patient/ExpandedPatientBanner/ExpandedPatientBanner', () => ({
  ExpandedPatientBanner: () => null,
}));

/**
 * Each view gets a retry of its own, by which a test can tell which request was asked again.
 */
const view = (status: RequestView['status'], message?: string) =>
  ({ status, error: { message }, retry: jest.fn() }) as unknown as RequestView;
/** With the device's answer about its connection. */
const open = async (page: ReactElement) => {
  render(page);
  // Lets promises started by the first render settle inside act, so that their state updates are
  // applied before the test goes on.
  await act(async () => undefined);
};
const content = <CustomLabel text="The document" />;

test('the page shows once all that it needs is there, and asks again for what failed alone', async () => {
  const [ready, failed] = [view('ready'), view('failed', 'Broken')];
  const page = (...requests: RequestView[]) => (
    <DetailFrame requests={requests} loadingText="Loading ...">
      {content}
    </DetailFrame>
  );
  // One request that is still loading holds back the whole page, though the other is ready.
  await open(page(ready, view('loading')));
  screen.getByText('Loading ...');
  // A single failure outweighs the ready request, and its message is the one shown.
  screen.rerender(page(ready, failed));
  screen.getByText('Broken');
  fireEvent.press(screen.getByText('Try Again'));
  expect(failed.retry).toHaveBeenCalledTimes(1);
  expect(ready.retry).not.toHaveBeenCalled();
  screen.rerender(page(ready, ready));
  screen.getByText('The document');
});

test('a document that is not there reads "None recorded"', async () => {
  // The request is ready but there are no children, which is what makes the frame say so.
  await open(<DetailFrame requests={[view('ready')]} loadingText="" />);
  screen.getByText('None recorded');
});

test('an arrow leads on only once the patient of the next item is open', async () => {
  const steps = {
    isForwardButtonEnabled: true,
    isBackwardButtonEnabled: true,
    validatePatient: jest.fn().mockResolvedValueOnce(undefined).mockResolvedValueOnce(4),
    showItem: jest.fn(),
  } satisfies ItemSteps;
  const help = [{ PARENT_SECTION: '', SECTION_NAME: '', SCREEN_NAME: '' }, ''] as const;
  await open(
    <DetailFrame requests={[]} loadingText="" inbox={{ title: 'Labs/Imaging', help, steps }}>
      {content}
    </DetailFrame>,
  );
  const press = (name: string) => act(async () => fireEvent.press(screen.getByLabelText(name)));
  await press('Next');
  expect(steps.showItem).not.toHaveBeenCalled();
  await press('Previous');
  expect(steps.validatePatient.mock.calls).toEqual([['forward'], ['backward']]);
  expect(steps.showItem).toHaveBeenCalledWith(4);
});

test('a part of the page opens a sheet over it', async () => {
  const glucose = {
    display: 'Glucose',
    value: '250',
    normalcyState: 'critical-high',
    referenceRange: '70 - 99',
  };
  await open(
    <DetailFrame requests={[]} loadingText="">
      <LabsAndImagingTable observations={[glucose]} resultName="Panel" />
    </DetailFrame>,
  );
  screen.getByText('Critical high');
  // The range is shown in the sheet alone, so its absence here proves that the sheet is still
  // closed.
  expect(screen.queryByText('70 - 99')).toBeNull();
  fireEvent.press(screen.getByTestId('View Full Table'));
  screen.getByText('Panel');
  screen.getByText('70 - 99');
  fireEvent.press(screen.getByTestId('Action_Close'));
  expect(screen.queryByText('Panel')).toBeNull();
});

test('a page that comes back is about its own document again', () => {
  const named = () => getValuesFromCommonDataStore(KEYS.PATIENT_COMMON_DETAILS);
  setValuesInCommonDataStore(KEYS.PATIENT_COMMON_DETAILS, { documentTypeId: 1 });
  // The hook reads the session once, on its first render. The store then moves on to document 2,
  // as if another page had opened on top, and a rerender must still give 1.
  const { result, rerender } = renderHook(useOpenedDocument);
  setValuesInCommonDataStore(KEYS.PATIENT_COMMON_DETAILS, { documentTypeId: 2 });
  rerender({});
  expect(result.current.documentId).toBe(1);
  // Coming back into focus writes the page's own details over those of document 2.
  mockFocus();
  expect(named()).toEqual({ documentTypeId: 1 });
});
