import Pdf from 'react-native-pdf';
import type { PdfViewerProps } from './pdf_viewer_types';

/** Seconds. Long enough to page back and forth, too short for a replaced document to show its old text. */
const CACHE_LIFETIME = 300;

/** Shows the PDF document of an address. */
export const PdfViewer = ({ url, ...props }: PdfViewerProps) => (
  <Pdf source={{ uri: url, cache: true, expiration: CACHE_LIFETIME }} trustAllCerts={false} {...props} />
);
