/** A row has an amount at its end. */
type Row = { text: string; amount: string; isBold?: boolean };
type Paragraph = string | { heading: string } | Row;
type Line = { text: string; amount?: string; font: 'F1' | 'F2'; size: number; height: number };

/** A plain document: a title and paragraphs, in the letters of Western Europe, on as many pages as it takes. */
export function makePdf(title: string, paragraphs: readonly Paragraph[]): Buffer {
  const pages = layOut(title, paragraphs);
  const objects = pages.flatMap((lines, index) => {
    const content = lines.join('\n');
    return [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents ${FIRST_PAGE + 2 * index + 1} 0 R /Resources << /Font << /F1 3 0 R /F2 4 0 R >> >> >>`,
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    ];
  });
  const kids = pages.map((_, index) => `${FIRST_PAGE + 2 * index} 0 R`).join(' ');
  return assemble([
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${kids}] /Count ${pages.length} >>`,
    describeFont('Helvetica'),
    describeFont('Helvetica-Bold'),
    ...objects,
  ]);
}

/** Number of its object; before it come the catalogue, the list of pages and the fonts. */
const FIRST_PAGE = 5;
const LEFT = 56;
const RIGHT = 539;
const TOP = 780;
const BOTTOM = 56;

function layOut(title: string, paragraphs: readonly Paragraph[]): string[][] {
  const lines: Line[] = [
    { text: title, font: 'F2', size: 22, height: 40 },
    ...paragraphs.flatMap(toLines),
  ];
  const pages: string[][] = [[]];
  let place = TOP;
  for (const { text, amount, font, size, height } of lines) {
    if (place < BOTTOM) {
      pages.push([]);
      place = TOP;
    }
    const write = (words: string, left: number) =>
      pages.at(-1)!.push(`BT /${font} ${size} Tf ${left} ${place} Td (${encode(words)}) Tj ET`);
    write(text, LEFT);
    if (amount !== undefined) write(amount, Math.round(RIGHT - widthOf(amount) * size));
    place -= height;
  }
  return pages;
}

function toLines(paragraph: Paragraph): Line[] {
  if (typeof paragraph === 'string') {
    return [...wrap(paragraph), ''].map((text) => ({ text, font: 'F1', size: 11, height: 16 }));
  }
  if ('heading' in paragraph) {
    return [{ text: paragraph.heading, font: 'F2', size: 14, height: 24 }];
  }
  const { text, amount, isBold } = paragraph;
  return [{ text: text.slice(0, 76), amount, font: isBold ? 'F2' : 'F1', size: 11, height: 18 }];
}

/** In this font, for a size of 1. Digits are all as wide. */
const widthOf = (amount: string) =>
  Array.from(amount).reduce((width, sign) => width + (/[ .,-]/.test(sign) ? 0.29 : 0.556), 0);

/** Longer words are cut. */
const wrap = (text: string): string[] =>
  text.match(/.{1,88}(?:\s|$)|.{88}/g)?.map((line) => line.trim()) ?? [];

const describeFont = (name: string) =>
  `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;

/** What the fonts keep elsewhere than Unicode does. */
const OWN_PLACES: Record<string, string> = {
  '€': '\x80',
  '…': '\x85',
  Œ: '\x8c',
  '‘': "'",
  '’': "'",
  '“': '"',
  '”': '"',
  '–': '\x96',
  '—': '\x97',
  œ: '\x9c',
};

/** One byte for each letter, and none that ends the text early. */
const encode = (text: string) =>
  text
    .normalize('NFC')
    .replace(/[^\x20-\x7e\xa0-\xff]/gu, (letter) => OWN_PLACES[letter] ?? '?')
    .replace(/[\\()]/g, String.raw`\$&`);

/** The objects with the table of where each begins, which readers start from. */
function assemble(objects: readonly string[]): Buffer {
  let body = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = body.length;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const count = objects.length + 1;
  const table = `xref\n0 ${count}\n0000000000 65535 f \n${places.join('')}`;
  const end = `trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
  return Buffer.from(body + table + end, 'latin1');
}
