import { guardHtml } from './guarded_html';

const image = 'data:image/png;base64,$&AB$1==';

/** What is left of a text. One picture, named "100", belongs to it. */
const written = (html: string) =>
  guardHtml([html], new Map([['100', image]]))
    .slice(guardHtml([]).length)
    .replaceAll(image.replace('&', '&amp;'), 'PICTURE');

test.each([
  ['takes the place of an image', '<img src="100">', '<img src="PICTURE">'],
  ['however it is written', `<IMG alt='a > b' SRC = '&#49;00' />`, '<img alt="a > b" src="PICTURE">'],
  ['but not in a comment', '<!-- <img src="100"> --><img src=100>', '<img src="PICTURE">'],
  ['and of the first one alone', '<img src="100"><img src="100">', '<img src="PICTURE"><img src="100">'],
  [
    'and of no other text',
    '<b title="100">100</b><img src="1001">',
    '<b title="100">100</b><img src="1001">',
  ],
])('a picture %s', (_, html, expected) => expect(written(html)).toBe(expected));

test.each([
  [
    'an unknown element',
    '<p onclick="x"><constructor>Take</constructor> 1 &lt; 2</p>',
    '<p>Take 1 &lt; 2</p>',
  ],
  ['a script', 'a<script>alert("<p>")</script>b', 'ab'],
  ['a foreign page', 'a<iframe src=x><p></iframe><object data=x>b</object>', 'ab'],
  ['a form', '<form action=x><input name=a value=b></form>', '<form><input name="a" value="b"></form>'],
  ['a link that leads away', '<a href="http://x">a</a><a href="#x">b</a>', '<a>a</a><a href="#x">b</a>'],
  ['a drawing given as data', '<img src="data:image/s\nv&#71;+xml,x">', '<img src="">'],
  ['what only a drawing refers to', '<svg><mask><path/></mask><g/></svg>', '<svg><g></g></svg>'],
  [
    'a style sheet in a drawing',
    '<svg><style><![CDATA[</style><img src=x>]]></style></svg>',
    '<svg><style>&lt; /style>&lt;img src=x></style></svg>',
  ],
  [
    'a style sheet',
    '<style media=print nonce=a>p { display: none }</style>',
    '<style media="print">p { display: none }</style>',
  ],
  ['a drawn effect', '<svg><rect filter="url(#x)" x=1 /></svg>', '<svg><rect x="1"></rect></svg>'],
])('%s loses what a written document doesn’t need', (_, html, expected) =>
  expect(written(html)).toBe(expected),
);

test.each([
  ['color: red; columns: 2; margin: 0', 'color: red;; margin: 0'],
  ['color: white; background: url("data:a;b{}") #036', 'color: white; background: none #036'],
  ['fill: url(#a); grid-template-columns: 1fr 1fr', 'fill: url(#a); grid-template-columns: 1fr 1fr'],
  [String.raw`background: u\72 l(x); -webkit-\66ilter/**/: blur(1px)`, ';'],
  ['column/*;*/s: 2; column-count /*{*/: 2', 'column s: 2;'],
  ['a: "/*"; filter: blur(1px); b: "*/"', 'a: " "'],
  [
    String.raw`content: '\2713'; background: linear-gradient(red, blue)`,
    String.raw`content: '\2713'; background: linear-gradient(red, blue)`,
  ],
])('styles neither load nor multiply the work: %s', (css, expected) => {
  expect(written(`<style>${css}</style>`)).toBe(`<style>${expected}</style>`);
  expect(written(`<p style='${css.replaceAll("'", '&#39;')}'>`)).toBe(
    `<p style="${expected.replaceAll('"', '&quot;')}"></p>`,
  );
});

test.each([
  ['a tag closed in the wrong order', '<s><p>Old</s> new</p>', '<s></s><p><s>Old</s> new</p>'],
  [
    'a table without rows',
    '<table><td>a<td>b</table>c',
    '<table><tbody><tr><td>a</td><td>b</td></tr></tbody></table>c',
  ],
  [
    'a choice',
    '<select><option>a<option selected>b</select>',
    '<select><option>a</option><option selected="">b</option></select>',
  ],
  ['a style sheet for paper', '<style media=print>p{}</style>', '<style media="print">p{}</style>'],
  [
    'a logo',
    '<svg><defs><style>.a{}</style><linearGradient id=b gradientUnits=c><stop offset=0 /></linearGradient></defs><g display=none /></svg>',
    '<svg><defs><style>.a{}</style><linearGradient id="b" gradientUnits="c"><stop offset="0"></stop></linearGradient></defs><g display="none"></g></svg>',
  ],
])('%s reads as in a browser', (_, html, expected) => expect(written(html)).toBe(expected));

test.each([
  '<div style="display:none"><table><td><b>',
  '<details>',
  '<template>',
  '<textarea>',
  '<plaintext>',
  '<svg><title>',
  '<p title="',
  '<!--',
  '<style>a{',
])('a text that leaves %s open doesn’t reach into the next', (html) => {
  const chart = '<p>From the chart</p>';
  expect(guardHtml([html, chart])).toBe(guardHtml([html]) + chart);
  expect(guardHtml([html])).not.toMatch(/<(?:template|plaintext|title|!--)/);
});

test('a long picture in the text itself costs no time', () => {
  const picture = `data:image/png;base64,${'A'.repeat(20_000_000)}`;
  expect(written(`<img alt='a' src='${picture}'>`)).toBe(`<img alt="a" src="${picture}">`);
});

test.each([
  ['deep elements', '<div>'.repeat(100_000)],
  [
    'formatting without an end',
    Array.from({ length: 10_000 }, (_, size) => `<p><font size=${size}>a`).join(''),
  ],
])('%s that would stop the app are refused', (_, html) =>
  expect(() => guardHtml([html])).toThrow('too deep'),
);
