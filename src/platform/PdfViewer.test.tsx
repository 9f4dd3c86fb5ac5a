/*
 * Follows the cache flag of one address through three openings: cached at first, not after an
 * error, cached again after a successful load.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { PdfViewer } from './PdfViewer';

test('a document that could not be shown is downloaded anew, until it can', () => {
  const open = () => {
    render(
      <PdfViewer
        url="https://a/licence.pdf"
        spacing={0}
        onLoadComplete={() => {}}
        onPageChanged={() => {}}
        onError={() => {}}
      />,
    );
    return screen.root;
  };
  // Each opening is a new render, so only the module's own set can carry the failure over.
  const isCached = (viewer: ReturnType<typeof open>) => (viewer.props.source as { cache: boolean }).cache;

  const broken = open();
  expect(isCached(broken)).toBe(true);
  fireEvent(broken, 'error', new Error('not a PDF'));
  const mended = open();
  expect(isCached(mended)).toBe(false);
  fireEvent(mended, 'loadComplete', 3);
  expect(isCached(open())).toBe(true);
});
