/**
 * Writes a PDF as text and turns it into bytes at the end. Paragraphs are wrapped at 84 characters
 * and cut into pages, and each page adds two objects, the page and its stream of drawing commands.
 * References between objects are plain numbers, so they must agree with the order of the list:
 * page tree 2, fonts 3 and 4, then page 5 with stream 6, page 7 with stream 8 and so on.
 */
const escaped = (text: string) => text.replace(/[\\()]/g, '\\$&');

const wrapped = (text: string, width: number) =>
  text.split(' ').reduce<string[]>(
    (lines, word) => {
      const last = lines[lines.length - 1]!;
      if (last.length + word.length < width) return [...lines.slice(0, -1), last ? `${last} ${word}` : word];
      return [...lines, word];
    },
    [''],
  );

const shown = (line: string) => `/${/^\d+\. /.test(line) ? 'F2' : 'F1'} 11 Tf (${escaped(line)}) Tj T*`;

/**
 * On the first page the heading moves the start from 710 down to 680, so the last of 41 lines, 15
 * points apart, stands at 680 - 40 * 15 = 80.
 */
const linesOfPage = 41;

/** A PDF file: a title and paragraphs, on as many pages as they need. A line that begins with a number is bold. */
export const pdf = (title: string, paragraphs: string[]) => {
  const lines = paragraphs.flatMap((paragraph) => [...wrapped(paragraph, 84), '']);
  const pages = Array.from({ length: Math.ceil(lines.length / linesOfPage) || 1 }, (_, page) =>
    lines.slice(page * linesOfPage, (page + 1) * linesOfPage),
  );
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, page) => `${5 + page * 2} 0 R`).join(' ')}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold >>',
    ...pages.flatMap((page, index) => {
      const heading = index === 0 ? `/F2 18 Tf (${escaped(title)}) Tj 0 -30 Td ` : '';
      const text = `BT 60 710 Td 15 TL ${heading}${page.map(shown).join('\n')} ET`;
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Resources << /Font << /F1 3 0 R /F2 4 0 R >> >> /Contents ${6 + index * 2} 0 R >>`,
        `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
      ];
    }),
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    // Latin-1 writes one byte for each character, so the length of the text so far is the byte
    // offset that the xref table needs. Another encoding could shift it.
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return String(offset).padStart(10, '0');
  });
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.map((offset) => `${offset} 00000 n \n`).join('')}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  return Buffer.from(file, 'latin1');
};
