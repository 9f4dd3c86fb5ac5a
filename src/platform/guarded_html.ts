import type { Pictures } from './web_page_types';

/**
 * The page needs nothing but its own text, its styles and the pictures in it. A link can't be followed by touch unless
 * it jumps within the page; the web views refuse whatever comes about in other ways.
 */
const HEAD = [
  '<!DOCTYPE html>',
  `<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src data:; style-src 'unsafe-inline'; base-uri 'none'; form-action 'none'">`,
  '<meta name="viewport" content="width=device-width, initial-scale=1">',
  '<style>a:not([href^="#"]), area { pointer-events: none !important }</style>',
].join('');

/**
 * What no text needs, but what connects before the policy is asked, leads away, ends all markup, or draws others again
 * and again until the app stands still. It is renamed wherever its letters stand, so that no markup can hide it.
 */
const UNWANTED =
  /(<\/?)(?:iframe|frame|object|embed|link|base|meta|plaintext|use|pattern|mask|clippath|marker)/gi;

/**
 * A drawing given as data holds the same out of reach. An invisible character spoils the name of its type, and each
 * code that could spell a letter of it in HTML or in styles.
 */
const DRAWING =
  /svg(?:\+xml|&)|&#0*(?:6[5-9]|[7-9]\d|1[012]\d)(?!\d)|&#x0*[4-7][\da-f](?![\da-f])|&bsol|\\(?!0*[1-9a-f][\da-f]{2})/gi;
const INVISIBLE = '\u2060';

/**
 * A whole element, so that no other text is taken for an image's source, or a whole comment. One that never ends takes
 * all the rest, as in a browser; otherwise many of them would be searched to the end, each.
 */
const IMAGE = /<!--(?:-?>|[^]*?(?:--!?>|$))|<img(?=[\s/])(?:[^"'>]+|"[^"]*"|'[^']*')*(?:>|["'][^]*$|$)/gi;
const ATTRIBUTE = /([^\s"'>/=]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+)))?/g;

const putIn = (html: string, pictures: Pictures): string => {
  const waiting = new Map(pictures);
  return html.replace(IMAGE, (image) =>
    image.startsWith('<!')
      ? image
      : image.replace(ATTRIBUTE, (attribute, name: string, ...values: (string | undefined)[]) => {
          const source = values.slice(0, 3).find((value) => value !== undefined) ?? '';
          const picture = name.toLowerCase() === 'src' ? waiting.get(source) : undefined;
          if (picture === undefined) return attribute;
          waiting.delete(source);
          return `src="${picture}"`;
        }),
  );
};

/** Shows nothing, but ends whatever a text leaves open: a tag, a comment, or an element that takes markup for text. */
const END = `<!--"'--><!--]]>--></style></script></title></textarea></xmp></noembed></noframes></template></select></svg></math>`;

/** Texts that are shown as one; none can hide the next. */
export const joinHtml = (...texts: (string | null | undefined)[]): string => texts.filter(Boolean).join(END);

/**
 * HTML that others have written, as a page that may be shown under a patient's name. Each picture goes to the first
 * image whose whole source is its name.
 */
export const guardHtml = (html: string, pictures: Pictures = new Map()): string =>
  HEAD + putIn(html, pictures).replace(UNWANTED, '$1param').replace(DRAWING, `${INVISIBLE}$&`);
