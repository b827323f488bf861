/** A plain document of one page: a title and paragraphs, in the letters of Western Europe. */
export function makePdf(title: string, paragraphs: readonly string[]): Buffer {
  const lines = [
    write('F2', 22, 780, title),
    ...paragraphs
      .flatMap((text) => [...wrap(text), ''])
      .map((line, index) => write('F1', 11, 740 - index * 16, line)),
  ].join('\n');
  return assemble([
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R /F2 6 0 R >> >> >>',
    `<< /Length ${Buffer.byteLength(lines, 'latin1')} >>\nstream\n${lines}\nendstream`,
    describeFont('Helvetica'),
    describeFont('Helvetica-Bold'),
  ]);
}

const LINE_LENGTH = 88;

const wrap = (text: string): string[] =>
  text.match(new RegExp(`.{1,${LINE_LENGTH}}(?:\\s|$)`, 'g'))?.map((line) => line.trim()) ?? [];

const describeFont = (name: string) =>
  `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;

const write = (font: string, size: number, height: number, text: string) =>
  `BT /${font} ${size} Tf 56 ${height} Td (${escape(text)}) Tj ET`;

const escape = (text: string) => text.replace(/’/g, "'").replace(/[\\()]/g, String.raw`\$&`);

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
