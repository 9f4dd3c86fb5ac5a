/*
 * Shows a PDF in the browser by downloading it, opening it with pdf.js and drawing its pages on
 * canvases inside a scroll view. A new address starts the download; the pages it yields are laid
 * out by the width of the frame, and the scroll offset then decides which of them are drawn and
 * which one is reported as current. One worker is shared by all viewers and outlives each
 * document.
 */
import type { PDFDocumentProxy, PDFPageProxy, PDFWorker } from 'pdfjs-dist';
import { useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PdfViewerProps } from './pdf_viewer_types';

type Size = { width: number; height: number };

let worker: PDFWorker | undefined;

/** The reader is large and few screens need it, so it is fetched with the first document. */
const loadReader = async () => {
  const { getDocument, PDFWorker } = await import('pdfjs-dist/legacy/build/pdf.mjs');
  // Ours to keep: one that the reader chooses is ended with its document, while the next document is being opened.
  worker ??= PDFWorker.create({
    // The bundler answers an absolute path. `import.meta.url` is known only to modules that run at the app's start.
    port: new Worker(new URL('pdfjs-dist/legacy/build/pdf.worker.min.mjs', document.baseURI)),
  });
  return (data: Uint8Array) => getDocument({ data, worker });
};

/** `no-cache` asks the server each time whether the kept copy still holds. */
const download = async (url: string, signal: AbortSignal) => {
  const response = await fetch(url, { cache: 'no-cache', signal });
  if (!response.ok) throw new Error(`The document could not be loaded (${response.status})`);
  return new Uint8Array(await response.arrayBuffer());
};

const Page = ({ page, size, visible }: { page: PDFPageProxy; size: Size; visible: boolean }) => {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [text, setText] = useState('');

  // The drawing has the screen's real pixels while the style keeps the layout size. A page 600
  // wide in a frame of 300 at a pixel ratio of 2 gets scale 1: 600 pixels shown across 300.
  useEffect(() => {
    if (!visible || !canvas.current) return;
    const scale = (size.width / page.getViewport({ scale: 1 }).width) * window.devicePixelRatio;
    const drawing = page.render({ canvas: canvas.current, viewport: page.getViewport({ scale }) });
    drawing.promise.catch(() => undefined); // cancelled by the next drawing
    return () => drawing.cancel();
  }, [page, size.width, visible]);

  // The page's text becomes the label of its canvas, since a screen reader can't read a drawing.
  // Items without text count as blanks.
  useEffect(() => {
    if (!visible) return;
    page
      .getTextContent()
      .then(({ items }) => setText(items.map((item) => ('str' in item ? item.str : '')).join(' ')))
      .catch(() => undefined);
  }, [page, visible]);

  // Far pages give up their canvas, which holds many pixels. The surrounding view keeps its size,
  // so nothing shifts.
  if (!visible) return null;
  const pixels = {
    width: size.width * window.devicePixelRatio,
    height: size.height * window.devicePixelRatio,
  };
  return <canvas ref={canvas} role="img" aria-label={text} style={size} {...pixels} />;
};

/** Shows the PDF document of an address. */
export const PdfViewer = ({
  url,
  spacing,
  style,
  ref,
  onLoadComplete,
  onPageChanged,
  onError,
}: PdfViewerProps) => {
  const scroller = useRef<ScrollView>(null);
  const [pages, setPages] = useState<PDFPageProxy[]>([]);
  const [frame, setFrame] = useState<Size>({ width: 0, height: 0 });
  const [offset, setOffset] = useState(0);
  // Holds the latest callbacks, so that new functions from the parent don't download the document
  // again.
  const reports = useRef({ onLoadComplete, onPageChanged, onError });
  useEffect(() => {
    reports.current = { onLoadComplete, onPageChanged, onError };
  });

  useEffect(() => {
    const abort = new AbortController();
    let opened: PDFDocumentProxy | undefined;
    const open = async () => {
      const [read, data] = await Promise.all([loadReader(), download(url, abort.signal)]);
      const document = await read(data).promise;
      // Kept before the pages are fetched, so that a cleanup in the meantime can end the document.
      opened = document;
      const { numPages } = document;
      const all = await Promise.all(Array.from({ length: numPages }, (_, i) => document.getPage(i + 1)));
      // A cleanup that ran before the document was opened found nothing to end, so it is ended
      // here.
      if (abort.signal.aborted) return void document.loadingTask.destroy();
      setPages(all);
      reports.current.onLoadComplete(numPages);
    };
    open().catch((error: unknown) => {
      if (!abort.signal.aborted) reports.current.onError(error);
    });
    return () => {
      abort.abort();
      setPages([]);
      void opened?.loadingTask.destroy();
    };
  }, [url]);

  // In a frame 300 wide with spacing 10, pages of 600 by 800 become 400 high and start at 0, 410
  // and 820. With a frame 500 high scrolled to 200, the middle is at 450, so page 2 is current.
  const placed = useMemo(() => {
    let top = 0;
    return pages.map((page) => {
      const natural = page.getViewport({ scale: 1 });
      const size = { width: frame.width, height: (frame.width * natural.height) / natural.width };
      const place = { page, size, top };
      top += size.height + spacing;
      return place;
    });
  }, [pages, frame.width, spacing]);

  /** The page that covers the middle of the frame. */
  const current = placed.findLastIndex(({ top }) => top <= offset + frame.height / 2) + 1;
  // Zero means that no page is laid out yet, and isn't reported.
  useEffect(() => {
    if (current > 0) reports.current.onPageChanged(current);
  }, [current]);

  useImperativeHandle(ref, () => ({
    setPage: (page) =>
      scroller.current?.scrollTo({ y: placed[Math.max(page, 1) - 1]?.top ?? 0, animated: true }),
  }));

  // Pages within one frame's height above or below the visible part are drawn as well. Until the
  // layout is known the height is 0 and none is.
  return (
    <ScrollView
      ref={scroller}
      style={[styles.frame, style]}
      scrollEventThrottle={50}
      onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}
      onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.y)}
    >
      {placed.map(({ page, size, top }) => (
        <View key={page.pageNumber} style={[styles.page, size, { marginBottom: spacing }]}>
          <Page
            page={page}
            size={size}
            visible={top < offset + 2 * frame.height && top + size.height > offset - frame.height}
          />
        </View>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  frame: { alignSelf: 'stretch' },
  page: { backgroundColor: '#FFFFFF' },
});
