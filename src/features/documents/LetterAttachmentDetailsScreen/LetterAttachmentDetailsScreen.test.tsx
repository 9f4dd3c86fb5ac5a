/*
 * Tests the letter screen from the request to the finished HTML, with only the transport replaced.
 * Each test opens the screen, answers the request for the letter with a record and looks at what
 * is shown. The downloads of the scanned pages run through a mock that can be made to fail.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { ApiObject } from '../../../api/request';
import { APIManager } from '../../../api/transport';
import { letter } from '../../../session/requests/documents';
import { openScreen, reply } from '../../patient/testing/open_screen';
import { LetterAttachmentDetailsScreen } from './LetterAttachmentDetailsScreen';

// Jest lifts this call above the imports, so the screen gets the replaced transport too. The rest
// of the module stays real.
jest.mock('../../../api/transport', () => ({
  ...jest.requireActual('../../../api/transport'),
  apiManager: jest.fn(),
  APIManager: { getBase64String: jest.fn(), callEventsAPI: jest.fn(async () => undefined) },
}));

const download = APIManager.getBase64String as jest.Mock;
/**
 * The type and id must match those given to letter() in the tests, or the reply would answer
 * another request.
 */
const open = () => {
  const params = { title: 'Letter', documentType: 'LETTER', documentTypeId: '5' };
  return openScreen(<LetterAttachmentDetailsScreen route={{ name: '', key: '', params } as never} />);
};
/**
 * The finished HTML is read from the source of the element labelled with the title.
 */
const page = () => (screen.getByLabelText('Letter').props.source as { html: string }).html;

/**
 * The page id is the number 100 while the image names it as text, so the match works only if the
 * ids are made strings. The second page has no id and must be passed over.
 */
const record = {
  letterText: '<div style="width: 7.7in;">Take 100 mg</div><img src="100">',
  chartExportBody: '<p>From the chart</p>',
  pages: [{ pageId: 100, contentType: 'image/png', sequence: 1 }, { contentType: 'image/png' }],
};

test('a letter shows with all its pages, or offers to try again', async () => {
  // The one rejection is used up first; every later download echoes its address as the image,
  // which lets the test see which page was fetched.
  download.mockRejectedValueOnce({ status: 404, headers: {}, data: '' });
  download.mockImplementation(async ({ url }: ApiObject) => ({ image: `data:${url}` }));
  await open();
  await reply(letter('5', 'LETTER'), record);
  expect(screen.queryByLabelText('Letter')).toBeNull();
  await act(async () => fireEvent.press(screen.getByText('Try Again')));
  // Checks three things in order: the paper width has become 100%, the image source is the
  // download of page 100, and the chart text follows the letter.
  expect(page()).toMatch(
    /<div style="width: 100%;">Take 100 mg<\/div><img src="data:[^"]*pageId=100">.*<p>From the chart<\/p>/,
  );
});

test('a letter without any text says so', async () => {
  await open();
  await reply(letter('5', 'LETTER'), {});
  // getByText throws when nothing matches, so the call is itself the check.
  screen.getByText('None recorded');
});
