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
  ['and of the first one alone', '<img src="100"><img src="100">', '<img src="PICTURE"><img src="100">'],
])('a picture %s', (_, html, expected) => expect(withPicture(html)).toBe(expected));

test.each([
  'Take 100 mg <b title="100">100</b>',
  '<img src="1001"><img src="a/100">',
  '<img data-src="100" alt="src=100">',
  '<image src="100"><img',
])('no other text gives way to a picture: %s', (html) => expect(withPicture(html)).toBe(html));
