/*
 * Shows the PDF at an address in the platform's viewer, with optional buttons to step through its
 * pages. The viewer reports its page count and current page, which are kept in state and passed on
 * to the caller. The buttons work the other way: they ask the viewer for a page through its
 * handle, and the state follows once the viewer reports the change.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import type { PdfViewerHandle } from '../../platform/pdf_viewer_types';
import { PdfViewer } from '../../platform/PdfViewer';
import { FontFamily } from '../theme/fonts';
import { Colors } from '../theme/palette';
import { Touchable } from '../Touchable/Touchable';

export interface ViewPdfProps {
  documentUrl?: string;
  pdfStyle?: StyleProp<ViewStyle>;
  header?: ReactNode;
  footer?: ReactNode;
  showNavigation?: boolean;
  onLoadComplete?: (pageCount: number) => void;
  onCurrentPageChange?: (page: number) => void;
  /**
   * Also called with an `Error` when there is no address to load.
   */
  onError?: (error: unknown) => void;
}

export const ViewPdf = ({
  documentUrl = '',
  pdfStyle,
  header,
  footer,
  showNavigation = false,
  onLoadComplete,
  onCurrentPageChange,
  onError,
}: ViewPdfProps) => {
  const [pageCount, setPageCount] = useState(0);
  const [currentPage, setCurrentPage] = useState(0);
  const viewer = useRef<PdfViewerHandle>(null);
  const shown = useRef(documentUrl);
  const reportError = useRef(onError);
  // Runs after each render, and before the effect below because it is declared first, so a missing
  // address goes to the latest `onError`. Through the ref, a caller's new callback does not cause
  // a second report.
  useEffect(() => {
    shown.current = documentUrl;
    reportError.current = onError;
  });

  // The viewers differ in what they make of a missing address; without a report the page would stay blank.
  useEffect(() => {
    if (!documentUrl) reportError.current?.(new Error('There is no document to show'));
  }, [documentUrl]);

  /** A late report of a replaced document must not count for its successor. */
  const ofThisDocument =
    <Value,>(report: (value: Value) => void) =>
    (value: Value) => {
      // The callbacks of a render keep that render's address, while `shown` holds the one rendered
      // last.
      if (shown.current === documentUrl) report(value);
    };

  // Pages count from 1. On page 3 of 4 the steps lead to 2 and 4; on page 4 'Next' is disabled.
  const steps = [
    { text: 'Previous', page: Math.max(currentPage - 1, 1), isDisabled: currentPage === 1 },
    { text: 'Next', page: Math.min(currentPage + 1, pageCount), isDisabled: currentPage === pageCount },
  ];

  // The address is the viewer's key, so another document mounts a new viewer. Without an address
  // an empty view takes the same style and keeps the layout.
  return (
    <View style={styles.root}>
      {header}
      {documentUrl ? (
        <PdfViewer
          key={documentUrl}
          ref={viewer}
          url={documentUrl}
          spacing={5}
          style={pdfStyle}
          onLoadComplete={ofThisDocument((count) => {
            setPageCount(count);
            onLoadComplete?.(count);
          })}
          onPageChanged={ofThisDocument((page) => {
            setCurrentPage(page);
            onCurrentPageChange?.(page);
          })}
          onError={ofThisDocument((error) => onError?.(error))}
        />
      ) : (
        <View style={pdfStyle} />
      )}
      {showNavigation && (
        <View style={styles.navigation}>
          {steps.map(({ text, page, isDisabled }) => (
            <Touchable
              key={text}
              accessibilityRole="button"
              disabled={isDisabled}
              onPress={() => viewer.current?.setPage(page)}
            >
              <Text allowFontScaling={false} style={[styles.step, isDisabled && styles.stepDisabled]}>
                {text}
              </Text>
            </Touchable>
          ))}
        </View>
      )}
      {footer}
    </View>
  );
};

const styles = StyleSheet.create({
  root: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  navigation: { width: '30%', marginTop: 10, flexDirection: 'row', justifyContent: 'space-between' },
  step: { fontFamily: FontFamily.SOURCE_SANS_PRO_BOLD, color: Colors.corviaMist04 },
  stepDisabled: { color: Colors.corviaCarbon04 },
});
