/*
 * Shows the PDF viewer with a document made in memory, which needs no network, and once without an
 * address. Each viewer's reports are written out in its footer.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../CustomLabel/CustomLabel';
import { Colors } from '../theme/palette';
import { LabelTypes } from '../theme/typography';
import { ViewPdf } from '../ViewPdf/ViewPdf';

/** A small document of a few pages; a reader rebuilds the table of offsets that it lacks. */
const sample = (pageCount: number) => {
  // Page numbers from 1, from which the object numbers below are derived.
  const numbers = Array.from({ length: pageCount }, (_, index) => index + 1);
  // Objects 1 to 3 are the catalogue, the page tree and the font. Page n then takes two numbers, 2
  // + 2n for itself and 3 + 2n for its content: page 1 has 4 and 5, page 4 has 10 and 11.
  const objects = [
    '1 0 obj <</Type/Catalog/Pages 2 0 R>> endobj',
    `2 0 obj <</Type/Pages/Count ${pageCount}/Kids[${numbers.map((n) => `${2 + n * 2} 0 R`).join(' ')}]>> endobj`,
    '3 0 obj <</Type/Font/Subtype/Type1/BaseFont/Helvetica>> endobj',
    ...numbers.flatMap((n) => {
      // Must stay plain ASCII: `Length` counts bytes but is taken from the number of characters,
      // and `btoa` throws on characters beyond Latin-1.
      const text = `BT /F 40 Tf 60 500 Td (Page ${n} of the agreement) Tj ET`;
      return [
        `${2 + n * 2} 0 obj <</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents ${3 + n * 2} 0 R/Resources<</Font<</F 3 0 R>>>>>> endobj`,
        `${3 + n * 2} 0 obj <</Length ${text.length}>> stream\n${text}\nendstream endobj`,
      ];
    }),
  ];
  return `data:application/pdf;base64,${btoa(`%PDF-1.4\n${objects.join('\n')}\ntrailer <</Root 1 0 R>>\n%%EOF`)}`;
};

const Document = ({ url }: { url: string }) => {
  // A page count replaces the text and a page change is added to it: four pages, then page 1, read
  // '4 pages, 1'. The document without an address ends up showing the error's text.
  const [report, setReport] = useState('Loading');
  return (
    <View style={styles.frame}>
      <ViewPdf
        showNavigation
        documentUrl={url}
        pdfStyle={styles.viewer}
        footer={<CustomLabel type={LabelTypes.BODY_SMALL} text={report} style={styles.report} />}
        onLoadComplete={(count) => setReport(`${count} pages`)}
        onCurrentPageChange={(page) => setReport((before) => `${before}, ${page}`)}
        onError={(error) => setReport(String(error))}
      />
    </View>
  );
};

const Documents = () => (
  <>
    <Document url={sample(4)} />
    <Document url="" />
  </>
);

export const documents = [{ title: 'PDF', Demo: Documents }];

const styles = StyleSheet.create({
  frame: { height: 420, backgroundColor: Colors.corviaCarbon02 },
  viewer: { flex: 1, alignSelf: 'stretch' },
  report: { color: Colors.corviaMist04 },
});
