import { guardHtml } from './guarded_html';

const image = 'data:image/png;base64,$&AB$1==';

/** Puts one picture, named "100", into the HTML. */
const withPicture = (html: string) => {
  const empty = guardHtml('');
  const page = guardHtml(html, new Map([['100', image]]));
  expect(page.startsWith(empty)).toBe(true);
  return page.slice(empty.length).replaceAll(image, 'PICTURE');
};

test.each([
  ['takes the place of an image', '<img src="100">', '<img src="PICTURE">'],
  ['however it is written', `<IMG alt='a > b' SRC = '100' />`, `<IMG alt='a > b' src="PICTURE" />`],
  ['without quotes, too', '<img src=100 width=90>', '<img src="PICTURE" width=90>'],
  [
    'but not in a comment',
    '<!-- <img src="100"> --><img src="100">',
    '<!-- <img src="100"> --><img src="PICTURE">',
  ],
  ['and of the first one alone', '<img src="100"><img src="100">', '<img src="PICTURE"><img src="100">'],
])('a picture %s', (_, html, expected) => expect(withPicture(html)).toBe(expected));

test.each([
  'Take 100 mg <b title="100">100</b>',
  '<img src="1001"><img src="a/100">',
  '<img data-src="100" alt="src=100">',
  '<image src="100"><img',
])('no other text gives way to a picture: %s', (html) => expect(withPicture(html)).toBe(html));

test('a picture of any size may stand in the text itself', () => {
  const html = `<img src=data:image/png;base64,${'A'.repeat(12_000_000)}>`;
  expect(guardHtml(html).endsWith(html)).toBe(true);
});

test.each([
  ['an element', '<p title="<IFRAME/src=x>"></iframe>', '<p title="<param/src=x>"></param>'],
  ['a drawing', 'data:image/SVG+xml,', 'data:image/|SVG+xml,'],
  ['a drawing written in codes', '&#115;v&#x0067g&#43;xml', '|&#115;v|&#x0067g&#43;xml'],
  ['a drawing with a coded plus', 'svg&plus;xml', '|svg&plus;xml'],
  [
    'a drawing in a style',
    String.raw`\73vg \000076 &bsol;67 &#92;67`,
    String.raw`|\73vg |\000076 |&bsol;67 |&#92;67`,
  ],
])('%s that could stop the app never comes to life', (_, html, expected) =>
  expect(guardHtml(html).slice(guardHtml('').length).replaceAll('\u2060', '|')).toBe(expected),
);

test('other codes stay as they are', () => {
  const html = String.raw`&#38; &#39; &#x2F; &#61; &#160; &#8217; &#x2019; &amp; \2713 <b>svg</b> <svg><path/></svg>`;
  expect(guardHtml(html).endsWith(html)).toBe(true);
});
