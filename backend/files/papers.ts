import { makePdf } from '../pages/pdf.ts';
import { rect } from '../pictures/drawing.ts';
import { euro, showDay } from '../world/language.ts';
import { findSeededPaper, type Paper } from '../world/papers.ts';

/** The photo or PDF of a paper that was there from the beginning. */
export async function drawPaper(file: string) {
  const seeded = findSeededPaper(file);
  if (!seeded) return undefined;
  const { paper, ...about } = seeded;
  if (about.type === 'application/pdf') {
    const title = 'productName' in paper ? paper.productName : paper.storeName;
    const lines = [{ text: paper.storeName, amount: euro(paper.totalPrice.amount) }];
    return { ...about, body: makePdf(title, [showDay(new Date(paper.createdAt), 'nl'), ...lines]) };
  }
  const { renderAsync } = await import('@resvg/resvg-js');
  return { ...about, body: Buffer.from((await renderAsync(drawSlip(paper))).asPng()) };
}

/** A slip of paper on a wooden table. */
function drawSlip({ storeName, totalPrice, createdAt }: Paper): string {
  const line = (y: number, words: string, size = 34) =>
    `<text x="450" y="${y}" font-family="monospace" font-size="${size}" text-anchor="middle" fill="#333">${words}</text>`;
  const planks = [0, 1, 2, 3, 4].map((index) =>
    rect(0, index * 240, 900, 236, index % 2 ? '#b98a5e' : '#c39468'),
  );
  const rows = [0, 1, 2, 3].map((index) =>
    rect(230, 480 + index * 60, 440 - index * 50, 14, '#ccc'),
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 900 1200">
    <rect width="900" height="1200" fill="#8a6038"/>${planks.join('')}
    <g transform="rotate(-3 450 600)">
      ${rect(192, 132, 540, 960, '#00000033')}${rect(180, 120, 540, 960, '#fdfcf7')}
      ${line(240, storeName, 40)}${line(320, showDay(new Date(createdAt), 'nl'))}
      ${rows.join('')}${rect(230, 800, 440, 4, '#333')}${line(900, `EUR ${totalPrice.amount.toFixed(2)}`, 56)}
    </g></svg>`;
}
