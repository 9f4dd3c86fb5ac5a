/*
 * Gives `guardHtml` small or extreme texts and compares what it writes with the exact markup
 * expected. Where one text's result matters, `written` cuts off the fixed head, whose length it
 * gets by guarding no texts, and drops the page's own tags. The other tests call `guardHtml`
 * directly, to see how two texts stand side by side or that an excessive one is refused.
 */
import { guardHtml } from './guarded_html';

/**
 * `$&` and `$1` are patterns in a replacement string, so a picture put in by way of one would come
 * out changed.
 */
const image = 'data:image/png;base64,$&AB$1==';

/** What is left of a text. One picture, named "100", belongs to it. */
const written = (html: string) =>
  guardHtml([html], new Map([['100', image]]))
    .slice(guardHtml([]).length)
    .replaceAll(image.replace('&', '&amp;'), 'PICTURE')
    .replace(/<\/?(?:html|head|body)>/g, '');

// The lookup takes the whole `src` as the parser decoded it: `&#49;00` is found as "100", while
// "1001" is not. A picture leaves the waiting map once placed, so the second image keeps its name.
test.each([
  ['takes the place of an image', '<img src="100">', '<img src="PICTURE">'],
  ['however it is written', `<IMG alt='a > b' SRC = '&#49;00' />`, '<img alt="a &gt; b" src="PICTURE">'],
  ['but not in a comment', '<!-- <img src="100"> --><img src=100>', '<img src="PICTURE">'],
  ['and of the first one alone', '<img src="100"><img src="100">', '<img src="PICTURE"><img src="100">'],
  [
    'and of no other text',
    '<b title="100">100</b><img src="1001">',
    '<b title="100">100</b><img src="1001">',
  ],
])('a picture %s', (_, html, expected) => expect(written(html)).toBe(expected));

test.each([
  ['a script', 'a<script>alert("<p>")</script><b onclick="x">b</b>', 'a<b>b</b>'],
  ['a foreign page', 'a<iframe src=x><p></iframe><link href=x>b', 'ab'],
  ['a form', '<form action=x><input name=a></form>', '<form><input name="a"></form>'],
  ['a link that leads away', '<a href="http://x">a</a><a href="#x">b</a>', '<a>a</a><a href="#x">b</a>'],
  ['a drawing given as data', '<img src="data:image/svg+xml,x">', '<img src="data:,x">'],
  ['one in a style', '<style>a{b:url(data:image/svg+xml,x)}</style>', '<style>a{b:url(data:,x)}</style>'],
])('%s loses what harms', (_, html, expected) => expect(written(html)).toBe(expected));

// The doubled line breaks matter: a parser drops the first one after `<pre>`, so it has to be put
// back before writing, or each reading would lose a line and shift the values against their
// labels.
test.each([
  '<p style="color:white;background:#036 url( \'logo.png\' )">Allergic to penicillin</p>',
  `<p style="background:url('data:image/png;base64,${'A'.repeat(2000)}')">a</p>`,
  '<style>td::before { content: attr(data-label) } [data-flag=H]::after { content: "</b>" }</style><p data-label="INR">4.5</p>',
  '<meter min="0" max="10" value="8"></meter><ol reversed=""><li>a</li></ol>',
  '<svg><defs><path id="a"></path></defs><use href="#a"></use><text><textPath href="#a">Mass</textPath></text><image href="data:image/png,x"></image><foreignObject><p>2 cm</p></foreignObject></svg>',
  '<xmp>Sodium   140\nPotassium 5.9</xmp>',
  '<table><tbody><tr><td><pre>\n\nSodium\nPotassium</pre></td><td><pre>\n\n140\n5.9</pre></td></tr></tbody></table>',
  '<svg><path id="a"></path><g id="b"><use href="#a"></use></g></svg><svg id="a"><use href="#b"></use></svg><svg id="c"><use href="#c"></use></svg>',
  '<math><mroot><mi>x</mi><mn>3</mn></mroot></math>',
])('a text keeps what its writer wrote: %#', (html) => expect(written(html)).toBe(html));

test('a drawing whose parts repeat each other without end loses the repetitions', () => {
  // Each group draws the next one twice, so the first alone would draw the last 2^29 times, over
  // 500 million.
  const part = (_: unknown, at: number) =>
    `<g id="a${at}"><use href="#a${at + 1}"></use><use href="#a${at + 1}"></use></g>`;
  const drawing = `<svg fill="#036">${Array.from({ length: 30 }, part).join('')}</svg>`;
  expect(written(drawing)).toBe(drawing.replace(/ href="[^"]*"/g, ''));
});

test('pictures of two texts keep their places', () => {
  // Each is longer than 1,000 characters and so is set aside while its text is parsed. The
  // numbering starts at 0 in both texts, and the different letters would show a mix-up.
  const [a, b, c, d] = ['A', 'B', 'C', 'D'].map((letter) => `data:image/png;base64,${letter.repeat(2000)}`);
  const first = `<img src="${a}"><p style="background:url('${b}')"></p>`;
  const second = `<img src="${c}"><img src="${d}">`;
  const page = guardHtml([first, second]);
  expect(page).toContain(first);
  expect(page).toContain(second);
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
  '<math><style>&lt;div hidden></style></math>',
])('a text that leaves %s open doesn’t reach into the next', (html) => {
  const chart = '<p>From the chart</p>';
  // Guarding both together must give the same as guarding each alone, with the head written once.
  expect(guardHtml([html, chart])).toBe(guardHtml([html]) + guardHtml([chart]).slice(guardHtml([]).length));
  // Within `math`, a `style` holds ordinary text, so its `&lt;` is decoded when read. Written back
  // unescaped, it would open a hidden element around the next text.
  expect(guardHtml([html])).not.toMatch(/<(?:template|plaintext|!--|div hidden)/);
});

test('a long picture in the text itself costs no time', () => {
  // The parser sees only `data:aside-0` in its place.
  const picture = `data:image/png;base64,${'A'.repeat(20_000_000)}`;
  expect(written(`<img alt='a' src='${picture}'>`)).toBe(`<img alt="a" src="${picture}">`);
});

// The first text passes the limit of 5,000 open elements. In the second, each paragraph reopens
// every earlier `font`, as their sizes differ, so the markup grows with the square of the count
// and passes its own limit after some hundreds of paragraphs.
test.each([
  ['deep elements', '<div>'.repeat(100_000)],
  [
    'formatting without an end',
    Array.from({ length: 10_000 }, (_, size) => `<p><font size=${size}>a`).join(''),
  ],
])('%s that would stop the app are refused', (_, html) =>
  expect(() => guardHtml([html])).toThrow('too deep'),
);
