import { html as names, type DefaultTreeAdapterTypes } from 'parse5';

type Element = DefaultTreeAdapterTypes.Element;
type Attribute = Element['attrs'][number];

/** How often drawings may repeat others that stand within repeated ones. */
const MAX_REPEATS = 100_000;

/** The name of what a drawing repeats by this attribute. */
const targetOf = ({ name, value }: Attribute) =>
  (name === 'href' ? /^#(.+)/ : /url\(["']?#([^"')]+)/).exec(value)?.[1];

const isDrawn = ({ namespaceURI, tagName }: Element) => namespaceURI === names.NS.SVG && tagName !== 'a';

/** Drawings that repeat drawings that repeat others soon come to more than a page can hold. They lose all repetitions. */
export const stopEndlessDrawings = (elements: readonly Element[]): void => {
  const references = elements.filter(isDrawn).flatMap((element) =>
    element.attrs.flatMap((attribute) => {
      const target = targetOf(attribute);
      return target ? { element, attribute, target } : [];
    }),
  );
  if (!references.length) return;

  /** By each name, the first element that has it, as in browsers, and the names of what is repeated within it. */
  const named = new Map<string, { element: Element; targets: string[] }>();
  const idOf = ({ attrs }: Element) => attrs.find(({ name }) => name === 'id')?.value ?? '';
  for (const element of elements) {
    const id = idOf(element);
    if (id && !named.has(id)) named.set(id, { element, targets: [] });
  }
  for (const { element, target } of references) {
    let around: DefaultTreeAdapterTypes.ParentNode | null = element;
    while (around && 'attrs' in around) {
      const id = idOf(around);
      const owner = named.get(id);
      // What repeats itself isn't drawn.
      if (owner?.element === around && id !== target) owner.targets.push(target);
      around = around.parentNode;
    }
  }

  const rest = references.map(({ target }) => target);
  for (let left = references.length + MAX_REPEATS; left && rest.length; left--)
    for (const target of named.get(rest.pop()!)?.targets ?? []) rest.push(target);
  if (!rest.length) return;
  for (const { element, attribute } of references)
    element.attrs = element.attrs.filter((one) => one !== attribute);
};
