import { defaultTreeAdapter, parse, serialize, type DefaultTreeAdapterTypes } from 'parse5';

import { stopEndlessDrawings } from './endless_drawings';
import type { Pictures } from './web_page_types';

type Element = DefaultTreeAdapterTypes.Element;
type Attribute = Element['attrs'][number];

const DOCTYPE = '<!DOCTYPE html>';

/** Whatever a text holds, it runs nothing and fetches nothing. */
const HEAD = [
  DOCTYPE,
  `<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src data:; style-src 'unsafe-inline'; base-uri 'none'; form-action 'none'">`,
  '<meta name="viewport" content="width=device-width, initial-scale=1">',
  // The first layer wins over all that a text calls important.
  '<style>@layer {',
  // A text that hides its page, or stops it from scrolling, would do the same to the text after it.
  'html, body { display: block !important; visibility: visible !important; opacity: 1 !important; overflow: visible !important }',
  // These multiply the work of drawing with each element around.
  '* { filter: none !important; backdrop-filter: none !important; columns: auto !important }',
  '}</style>',
].join(' ');

/** Texts that close nothing nest deeply; each element then costs more than the one before. */
const MAX_DEPTH = 5_000;
/** In characters, beyond the text's own. Formatting that is never closed begins anew with each paragraph. */
const MAX_MARKUP = 2_000_000;

/** Reads a text as browsers do, whatever it leaves open. One that would never end is refused. */
const read = (html: string) => {
  let depth = 0;
  let markup = -html.length;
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

/** They run, load, lead away or take the place of the page. No reader sees any of them. */
const UNWANTED = new Set(['base', 'frameset', 'iframe', 'link', 'meta', 'script', 'template']);

const isWanted = (node: DefaultTreeAdapterTypes.Node) =>
  'tagName' in node ? !UNWANTED.has(node.tagName) : 'value' in node;

const isKept = ({ name, value }: Attribute) =>
  name === 'href' ? /^(?:#|data:)/.test(value) : !/^on|^(?:form)?action$/.test(name);

/** A drawing given as data is a page of its own, which nothing here guards. */
const withoutDrawings = (text: string) => text.replace(/data:image\/svg\+xml/gi, 'data:');

/** Takes out what harms, and nothing that a reader would miss. Named pictures go to their images. */
const mend = (page: DefaultTreeAdapterTypes.Document, waiting: Map<string, string>) => {
  const elements: Element[] = [];
  const rest: DefaultTreeAdapterTypes.Node[] = [page];
  for (let node = rest.pop(); node; node = rest.pop()) {
    if ('tagName' in node) {
      // It has no end, and so would take in the next text.
      if (node.tagName === 'plaintext') node.tagName = 'pre';
      node.attrs = node.attrs.filter(isKept);
      for (const attribute of node.attrs) {
        const { name, value } = attribute;
        const picture = node.tagName === 'img' && name === 'src' ? waiting.get(value) : undefined;
        if (picture) waiting.delete(value);
        attribute.value = withoutDrawings(picture ?? value);
      }
      elements.push(node);
    }
    if ('value' in node && node.parentNode?.nodeName === 'style') node.value = withoutDrawings(node.value);
    if ('childNodes' in node) {
      node.childNodes = node.childNodes.filter(isWanted);
      const [first] = node.childNodes;
      // These lose a line break at their start whenever they are read.
      if (first && 'value' in first && 'tagName' in node && /^(?:pre|listing|textarea)$/.test(node.tagName))
        first.value = first.value.replace(/^\n/, '\n\n');
      // Not as arguments of one call: a long text has more than a call takes.
      for (let at = node.childNodes.length - 1; at >= 0; at--) rest.push(node.childNodes[at]!);
    }
  }
  stopEndlessDrawings(elements);
};

/** One text, written anew. All that it opened is closed. */
const rewrite = (html: string, waiting: Map<string, string>): string => {
  // A parser goes letter by letter, so the long pictures in the text wait aside.
  const aside: string[] = [];
  const short = html.replace(/[^"']+/g, (quoted) =>
    quoted.length < 1000 || !/^data:image\/(?!svg)/i.test(quoted) || /[<>&]/.test(quoted)
      ? quoted
      : `data:aside-${aside.push(quoted) - 1}`,
  );
  const page = read(short);
  mend(page, waiting);
  return serialize(page, { scriptingEnabled: false }).replace(
    /data:aside-(\d+)/g,
    (name, index: string) => aside[Number(index)] ?? name,
  );
};

/**
 * HTML that others have written, as a page that may be shown under a patient's name. None of the texts reaches into the
 * next. Each picture goes to the first image whose source is its name.
 */
export const guardHtml = (texts: readonly string[], pictures: Pictures = new Map()): string => {
  const waiting = new Map(pictures);
  return HEAD + texts.map((text) => rewrite(text, waiting)).join('');
};
