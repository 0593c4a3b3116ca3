/*
 * Writes a PDF by hand, as one string that becomes bytes at the very end. The title, fields and
 * sections are wrapped into lines, and `paginate` places these as drawing commands on pages. The
 * letterhead is added afterwards, because its footer needs the total number of pages. Finally the
 * objects are joined, and their offsets are noted in the table that readers use to find them.
 */
import { today, writeDay } from '@/core/dates';

export type PdfContent = {
  title: string;
  /** Who and what the document is about: `['Paciente', 'Ana Ruiz Mora']`. Fields without a value are left out. */
  fields?: [label: string, value: string | number | null | undefined][];
  sections?: { heading: string; lines: string[] }[];
};

/**
 * `gap` is extra space above the line, in points like `size`.
 */
type Line = { text: string; size: number; bold: boolean; gap: number };

const [width, height, margin] = [595, 842, 56];
/**
 * PDF measures y from the bottom edge, so text runs down from 722 to 80.
 */
const [top, bottom] = [height - 120, 80];

const wrapped = (text: string, size: number, bold = false, gap = 0): Line[] => {
  // Takes 0.62 of the font size as the width of a letter: at size 11 a row holds 70. Longer words
  // are cut, and an empty text still takes up one row.
  const letters = Math.floor((width - 2 * margin) / (size * 0.62));
  const rows = text.match(new RegExp(`\\S.{0,${letters - 1}}(?=\\s|$)|\\S{${letters}}`, 'g')) ?? [''];
  return rows.map((row, i) => ({ text: row, size, bold, gap: i ? 0 : gap }));
};

/** The standard fonts know Latin-1, which has all of Spanish. */
const literal = (text: string) => `(${text.replace(/[^\x20-\xff]/g, '?').replace(/[\\()]/g, '\\$&')})`;
const draw = (text: string, size: number, bold: boolean, y: number) =>
  `BT /${bold ? 'Bold' : 'Book'} ${size} Tf ${margin} ${y} Td ${literal(text)} Tj ET`;

const paginate = (lines: Line[]) => {
  const pages: string[][] = [[]];
  let y = top;
  for (const { text, size, bold, gap } of lines) {
    y -= gap + Math.round(size * 1.5);
    // A line that would fall below the limit opens a new page and starts at its top, without its
    // gap.
    if (y < bottom) {
      pages.push([]);
      y = top;
    }
    pages.at(-1)!.push(draw(text, size, bold, y));
  }
  return pages;
};

/**
 * A fill colour holds until the next one is set, so the order matters: blue band, white name, dark
 * body, grey footer.
 */
const withLetterhead = (body: string[], page: number, pages: number) =>
  [
    `0 0.44 0.81 rg 0 ${height - 84} ${width} 84 re f 1 g`,
    draw('Halbo', 26, true, height - 52),
    '0.07 0.14 0.3 rg',
    ...body,
    '0.4 g',
    draw(`Documento de ejemplo, sin validez médica. ${writeDay(today())}. Página ${page} de ${pages}`, 9, false, 44),
  ].join('\n');

/** An A4 document on the network's letterhead, as the answer of a handler. */
export const pdf = ({ title, fields = [], sections = [] }: PdfContent) => {
  // The index is taken after the filter, so the gap of 12 goes above the first field that is
  // actually shown.
  const pages = paginate([
    ...wrapped(title, 20, true),
    ...fields
      .filter(([, value]) => value)
      .flatMap(([label, value], i) => wrapped(`${label}: ${value}`, 11, false, i ? 0 : 12)),
    ...sections.flatMap(({ heading, lines }) => [
      ...wrapped(heading, 13, true, 16),
      ...lines.flatMap((line) => wrapped(line, 11)),
    ]),
  ]);

  const font = (name: string) => `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  // Objects 1 to 4 are the catalogue, the page list and the two fonts. Each page then takes two
  // numbers, itself and its content: the third page is 9 and 10.
  const pageObject = (index: number) => 5 + 2 * index;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, i) => `${pageObject(i)} 0 R`).join(' ')}] >>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    ...pages.flatMap((body, i) => {
      const content = withLetterhead(body, i + 1, pages.length);
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}] /Resources << /Font << /Book 3 0 R /Bold 4 0 R >> >> /Contents ${pageObject(i) + 1} 0 R >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ];
    }),
  ];

  // One character is one byte, so lengths of texts are offsets in the file.
  let file = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [i, object] of objects.entries()) {
    // The offset has to be read before the object is appended. Each entry must be exactly 20
    // bytes, which is why a space precedes the line break.
    table += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${i + 1} 0 obj\n${object}\nendobj\n`;
  }
  // `file.length` is read before this text is appended, so it is the offset at which the table
  // begins.
  file += `${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  // Latin-1 keeps one byte per character; UTF-8 would make two of an accented letter and shift the
  // offsets.
  return new Response(new Uint8Array(Buffer.from(file, 'latin1')), { headers: { 'Content-Type': 'application/pdf' } });
};
