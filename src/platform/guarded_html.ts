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
 * A whole element, so that no other text is taken for an image's source. One that never ends takes all the rest, as in
 * a browser; otherwise many of them would be searched to the end, each.
 */
const IMAGE = /<img(?=[\s/])(?:[^"'>]|"[^"]*"|'[^']*')*(?:>|["'][^]*$|$)/gi;
const ATTRIBUTE = /([^\s"'>/=]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+)))?/g;

const putIn = (html: string, pictures: Pictures): string => {
  const waiting = new Map(pictures);
  return html.replace(IMAGE, (image) =>
    image.replace(ATTRIBUTE, (attribute, name: string, ...values: (string | undefined)[]) => {
      const source = values.slice(0, 3).find((value) => value !== undefined) ?? '';
      const picture = name.toLowerCase() === 'src' ? waiting.get(source) : undefined;
      if (picture === undefined) return attribute;
      waiting.delete(source);
      return `src="${picture}"`;
    }),
  );
};

/**
 * HTML that others have written, as a page that may be shown under a patient's name. Each picture goes to the first
 * image whose whole source is its name.
 */
export const guardHtml = (html: string, pictures: Pictures = new Map()): string =>
  HEAD + putIn(html, pictures);
