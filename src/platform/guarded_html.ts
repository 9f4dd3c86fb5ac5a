import { defaultTreeAdapter, html as names, parse, type DefaultTreeAdapterTypes } from 'parse5';

import { ELEMENTS, keptStyles, keptValue, SHAPES, UNREAD } from './html_rules';
import type { Pictures } from './web_page_types';

type Element = DefaultTreeAdapterTypes.Element;

const DOCTYPE = '<!DOCTYPE html>';

/** What the rules should let through by mistake still runs nothing, and fetches nothing. */
const HEAD = [
  DOCTYPE,
  `<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src data:; style-src 'unsafe-inline'; base-uri 'none'; form-action 'none'">`,
  '<meta name="viewport" content="width=device-width, initial-scale=1">',
  // A text that hides its page, or stops it from scrolling, would do the same to the text after it.
  '<style>html, body { display: block !important; visibility: visible !important; opacity: 1 !important; overflow: visible !important }</style>',
].join('');

/** Texts that close nothing nest deeply; each element then costs more than the one before. */
const MAX_DEPTH = 5_000;
/** In characters. Formatting that is never closed begins anew with each paragraph. */
const MAX_MARKUP = 20_000_000;

/** Reads a text as browsers do, whatever it leaves open. One that would never end is refused. */
const read = (html: string) => {
  let depth = 0;
  let markup = 0;
  const treeAdapter = {
    ...defaultTreeAdapter,
    onItemPush: ({ attrs }: Element) => {
      markup = attrs.reduce((sum, { value }) => sum + value.length, markup + 20);
      if (++depth > MAX_DEPTH || markup > MAX_MARKUP) throw new Error('The text is nested too deeply');
    },
    onItemPop: () => void depth--,
  };
  return parse(DOCTYPE + html, { treeAdapter, scriptingEnabled: false });
};

const CODES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '"': '&quot;' };
const escaped = (text: string) => text.replace(/[&<"]/g, (character) => CODES[character]!);

const VOID = new Set(['br', 'col', 'hr', 'img', 'input', 'wbr']);
/** A browser gives the attributes of these to the page's own elements, wherever they stand. */
const PAGE = new Set(['html', 'body']);

/** A start tag without what only harms. */
const startTag = ({ tagName, attrs }: Element, waiting: Map<string, string>) => {
  const kept = attrs.flatMap(({ name, value }) => {
    const picture = tagName === 'img' && name === 'src' ? waiting.get(value) : undefined;
    if (picture) waiting.delete(value);
    const written = keptValue(name, picture ?? value);
    return written === undefined ? [] : ` ${name}="${escaped(written)}"`;
  });
  return PAGE.has(tagName) && !kept.length ? '' : `<${tagName}${kept.join('')}>`;
};

/** A parser goes letter by letter, so a long picture in the text waits aside for its image. */
const setAside = (html: string, waiting: Map<string, string>) =>
  html.replace(/[^"']+/g, (quoted) => {
    if (quoted.length < 1000 || !quoted.startsWith('data:image/') || /[<>&]/.test(quoted)) return quoted;
    const name = `data:${waiting.size}`;
    waiting.set(name, quoted);
    return name;
  });

const isDrawn = ({ namespaceURI }: Element) => namespaceURI === names.NS.SVG;

const styleSheet = (element: Element) => {
  const css = keptStyles(element.childNodes.map((text) => ('value' in text ? text.value : '')).join(''));
  // In a drawing, a style sheet is read as markup.
  return isDrawn(element) ? escaped(css) : css;
};

/** One text, rewritten with what written documents need. All that it opened is closed. */
const rewrite = (html: string, waiting: Map<string, string>): string => {
  const written: string[] = [];
  const rest: (DefaultTreeAdapterTypes.Node | string)[] = [read(setAside(html, waiting))];
  for (let part = rest.pop(); part !== undefined; part = rest.pop()) {
    if (typeof part === 'string') written.push(part);
    else if ('value' in part) written.push(escaped(part.value));
    else if (part.nodeName === 'style' && 'tagName' in part)
      written.push(startTag(part, waiting), styleSheet(part), '</style>');
    else if ('childNodes' in part) {
      if ('tagName' in part) {
        const { tagName } = part;
        if (isDrawn(part) ? !SHAPES.has(tagName) : UNREAD.has(tagName)) continue;
        const isKept = isDrawn(part) || ELEMENTS.has(tagName);
        if (isKept || PAGE.has(tagName)) written.push(startTag(part, waiting));
        if (isKept && !VOID.has(tagName)) rest.push(`</${tagName}>`);
      }
      // Not as arguments of one call: a long text has more than a call takes.
      for (let at = part.childNodes.length - 1; at >= 0; at--) rest.push(part.childNodes[at]!);
    }
  }
  return written.join('');
};

/**
 * HTML that others have written, as a page that may be shown under a patient's name. None of the texts reaches into the
 * next. Each picture goes to the first image whose source is its name.
 */
export const guardHtml = (texts: readonly string[], pictures: Pictures = new Map()): string => {
  const waiting = new Map(pictures);
  return HEAD + texts.map((text) => rewrite(text, waiting)).join('');
};
