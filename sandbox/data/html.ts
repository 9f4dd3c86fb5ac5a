/**
 * Turns plain texts and rows into HTML strings. Callers run escaped on raw text first, once,
 * because list and table insert what they get unchanged. The ampersand has to be replaced before
 * the other characters, or the entities made for them would be escaped again.
 */
export const escaped = (text: string) =>
  text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/"/g, '&quot;');

export const list = (items: string[]) =>
  items.length ? `<ul>${items.map((item) => `<li>${item}</li>`).join('')}</ul>` : '';

type Attributes = Record<string, string>;

const open = (name: string, attributes: Attributes = {}) =>
  `<${name}${Object.entries(attributes)
    .map(([key, value]) => ` ${key}="${value}"`)
    .join('')}>`;

interface TableOptions {
  head?: string[];
  className?: string;
  /** Of the cells of each column. */
  classes?: string[];
}

/** Of texts that are HTML already. Without a row there is no table. */
export const table = (rows: string[][], { head, className, classes = [] }: TableOptions = {}) => {
  if (!rows.length) return '';
  // Classes go by column and apply to head and body cells alike; an empty or missing one leaves
  // the attribute out.
  const row = (cells: string[], name: string) =>
    `<tr>${cells
      .map((cell, nth) => `${open(name, classes[nth] ? { class: classes[nth] } : {})}${cell}</${name}>`)
      .join('')}</tr>`;
  return [
    open('table', className ? { class: className } : {}),
    head ? row(head, 'th') : '',
    ...rows.map((cells) => row(cells, 'td')),
    '</table>',
  ].join('');
};
