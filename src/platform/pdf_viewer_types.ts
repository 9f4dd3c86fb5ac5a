import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfViewerHandle {
  setPage(page: number): void;
}

export interface PdfViewerProps {
  url: string;
  spacing: number;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<PdfViewerHandle>;
  onLoadComplete: (pageCount: number) => void;
  /** Pages count from 1. The first page is reported too, once the document is drawn. */
  onPageChanged: (page: number) => void;
  onError: (error: unknown) => void;
}
