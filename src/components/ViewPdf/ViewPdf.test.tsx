/*
 * Drives `ViewPdf` through a mocked viewer: the mock keeps the props it was last rendered with,
 * and the tests call them to play the viewer's reports.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { PdfViewerProps } from '../../platform/pdf_viewer_types';
import { ViewPdf } from './ViewPdf';

const mockSetPage = jest.fn();
let mockViewer: PdfViewerProps;
jest.mock('../../platform/PdfViewer', () => ({
  PdfViewer: (props: PdfViewerProps) => {
    mockViewer = props;
    // Fills the handle during render, so that the buttons' `setPage` calls land in the mock.
    if (props.ref && 'current' in props.ref) props.ref.current = { setPage: mockSetPage };
    return null;
  },
}));

test('the buttons stop at the first and the last page', () => {
  render(<ViewPdf documentUrl="https://a/licence.pdf" showNavigation />);
  act(() => {
    mockViewer.onLoadComplete(2);
    mockViewer.onPageChanged(1);
  });
  // On page 1 of 2 'Previous' is disabled and adds no call, while 'Next' asks for 2. The page
  // itself changes with the viewer's report below.
  fireEvent.press(screen.getByText('Previous'));
  fireEvent.press(screen.getByText('Next'));
  act(() => mockViewer.onPageChanged(2));
  fireEvent.press(screen.getByText('Next'));
  fireEvent.press(screen.getByText('Previous'));
  expect(mockSetPage.mock.calls).toEqual([[2], [1]]);
});

test('a late report of the replaced document does not count for the new one', () => {
  const onLoadComplete = jest.fn();
  const { rerender } = render(
    <ViewPdf documentUrl="https://a/licence.pdf" onLoadComplete={onLoadComplete} />,
  );
  // The rerender overwrites `mockViewer`, so the old props are kept here; their callbacks still
  // belong to the first address.
  const licence = mockViewer;
  rerender(<ViewPdf documentUrl="https://a/privacy.pdf" onLoadComplete={onLoadComplete} />);
  act(() => licence.onLoadComplete(9));
  expect(onLoadComplete).not.toHaveBeenCalled();
  act(() => mockViewer.onLoadComplete(3));
  expect(onLoadComplete.mock.calls).toEqual([[3]]);
});

test('a missing address is reported as a failure', () => {
  const onError = jest.fn();
  render(<ViewPdf documentUrl="" onError={onError} />);
  expect(onError).toHaveBeenCalledTimes(1);
});
