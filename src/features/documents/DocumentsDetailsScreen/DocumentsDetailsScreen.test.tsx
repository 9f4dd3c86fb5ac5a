/*
 * Renders the document page over a mocked transport and checks which requests each class sends and
 * which sections it shows. `open` mounts the screen for document 5, `reply` and `refuse` settle a
 * waiting request, and the assertions read the screen afterwards. A request has to be waiting
 * before it can be answered, so `open` comes first in each test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import {
  actionHistory,
  documentDetails,
  interpretations,
  prescription,
} from '../../../session/requests/documents';
import { refuse, waitingUrls } from '../../../store/testing/transport';
import { openScreen, reply } from '../../patient/testing/open_screen';
import { DocumentsDetailsScreen } from './DocumentsDetailsScreen';

// Only `apiManager` is replaced; the rest of the module stays real.
jest.mock('../../../api/transport', () => ({
  ...jest.requireActual('../../../api/transport'),
  apiManager: jest.fn(),
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: jest.fn(), getParent: jest.fn() }),
}));

/**
 * The same request descriptions as the screen builds for id 5, so their URLs can be matched with
 * the waiting ones.
 */
const findings = interpretations('documents', 5);
const prescribed = prescription('documents', 5);

const open = (documentType: string) => {
  const params = { title: '', documentType, documentTypeId: 5, documentName: '' };
  return openScreen(<DocumentsDetailsScreen route={{ name: '', key: '', params } as never} />);
};

test.each([
  ['LABRESULT', [findings], ['Analytes', 'Interpretation', 'Attachments']],
  ['IMAGINGRESULT', [findings], ['Interpretation', 'Attachments']],
  ['PRESCRIPTION', [prescribed], ['Attachments']],
  ['PATIENTCASE', [], []],
  ['CLINICALDOCUMENT', [], ['Attachments']],
])('the class %s decides what is asked for and shown', async (documentType, more, sections) => {
  await open(documentType);
  const expected = [documentDetails(5, documentType), actionHistory('documents', 5), ...more];
  // Both sides are sorted, since the order of sending does not matter; a request too many fails as
  // surely as one too few.
  expect(waitingUrls().sort()).toEqual(expected.map(({ build }) => build().url).sort());
  await reply(documentDetails(5, documentType), [{ internalNote: 'Call' }]);
  // The matches come in the order of the tree, so the comparison below checks the order of the
  // sections too.
  const shown = screen.queryAllByText(/^(Analytes|Interpretation|Attachments)$/);
  // The label's text is the second of its children.
  expect(shown.map(({ props }) => props.children[1])).toEqual(sections);
  // The reply holds an internal note, so the heading is missing for a patient case because of its
  // class and not for want of a note.
  expect(screen.queryAllByText('Notes')).toHaveLength(documentType === 'PATIENTCASE' ? 0 : 1);
});

test('a prescription can be read while what it prescribes is late or lost', async () => {
  await open('PRESCRIPTION');
  await reply(documentDetails(5, 'PRESCRIPTION'), [{ internalNote: 'Call' }]);
  screen.getByText('Call');
  expect(screen.queryByText('DAW:')).toBeNull();
  // The failure concerns the prescription alone. Its retry sends the request again, and the reply
  // that follows fills in the DAW row.
  await act(() => refuse(prescribed.build().url, { statusCode: 500, message: 'Broken', data: {} }));
  await act(async () => fireEvent.press(screen.getByText('Try Again')));
  await reply(prescribed, { diagnosisOrders: [{ orders: [{ dispenseAsWritten: true }] }] });
  screen.getByText('DAW:');
  screen.getByText('Yes');
});

test('the number to call back opens the sheet that calls it', async () => {
  await open('PATIENTCASE');
  await reply(documentDetails(5, 'PATIENTCASE'), [
    { callbackNumber: '5551234567', callbackNumberType: 'Mobile' },
  ]);
  // The sheet shows the number with an "M" before it, for the type Mobile, which tells it from the
  // number on the page.
  await act(async () => fireEvent.press(screen.getByText('5551234567')));
  screen.getByText('M 5551234567');
});
