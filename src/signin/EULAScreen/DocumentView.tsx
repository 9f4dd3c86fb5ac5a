/*
 * Shows a PDF with a loader over it until its url has loaded, and a page label in the corner.
 * ViewPdf reports through callbacks: a finished load sets the page count, lifts the loader and
 * tells the parent, a page change moves the label, and a failure goes to the parent as text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomActivityIndicator } from '../../components/CustomActivityIndicator/CustomActivityIndicator';
import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';
import { ViewPdf } from '../../components/ViewPdf/ViewPdf';
import { LabelConstants } from '../../foundation/labels';

interface DocumentViewProps {
  url: string;
  onLoaded: () => void;
  /**
   * Gets an Error's message, or else the value as a string. A null or undefined error gives empty
   * text, which EULAScreen ignores.
   */
  onError: (text: string) => void;
}

/** A PDF document under a label that tells the page. */
export const DocumentView = ({ url, onLoaded, onError }: DocumentViewProps) => {
  const [currentPage, setCurrentPage] = useState(0);
  const [pageCount, setPageCount] = useState(0);
  // Holds the url that finished loading instead of a flag. When the parent swaps the document the
  // two urls differ at once, so the loader returns without a reset.
  const [shownUrl, setShownUrl] = useState<string>();

  return (
    <View style={styles.frame}>
      <ViewPdf
        documentUrl={url}
        pdfStyle={styles.document}
        onLoadComplete={(count) => {
          setPageCount(count);
          setShownUrl(url);
          onLoaded();
        }}
        onCurrentPageChange={setCurrentPage}
        onError={(error) => onError(error instanceof Error ? error.message : String(error ?? ''))}
      />
      {shownUrl !== url && (
        <View style={StyleSheet.absoluteFill} pointerEvents="none">
          <CustomActivityIndicator text={LabelConstants.LOADING_EULA} />
        </View>
      )}
      <CustomLabel
        type={LabelTypes.BODY_DEFEAULT_SEMIBOLD}
        text={`${currentPage} of ${pageCount}`}
        style={styles.position}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 4, backgroundColor: Colors.corviaMist02 },
  document: { flex: 1, alignSelf: 'stretch' },
  position: {
    position: 'absolute',
    top: moderateScale(8),
    left: moderateScale(8),
    paddingHorizontal: moderateScale(8),
    borderRadius: moderateScale(4),
    backgroundColor: Colors.corviaMist02,
  },
});
