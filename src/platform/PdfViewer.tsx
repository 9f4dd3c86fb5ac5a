import Pdf from 'react-native-pdf';
import type { PdfViewerProps } from './pdf_viewer_types';

/** Seconds. Long enough to page back and forth, too short for a replaced document to show its old text. */
const CACHE_LIFETIME = 300;

/** Addresses whose document could not be shown. The library keeps what it has downloaded, readable or not. */
const broken = new Set<string>();

/** Shows the PDF document of an address. */
export const PdfViewer = ({ url, onLoadComplete, onError, ...props }: PdfViewerProps) => (
  <Pdf
    source={{ uri: url, cache: !broken.has(url), expiration: CACHE_LIFETIME }}
    trustAllCerts={false}
    onLoadComplete={(pageCount) => {
      broken.delete(url);
      onLoadComplete(pageCount);
    }}
    onError={(error) => {
      broken.add(url);
      onError(error);
    }}
    {...props}
  />
);
