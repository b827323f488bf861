/** Writes PNG files with a palette: flat drawings need few colours, and the files get about four times smaller. */
import { crc32, deflateSync } from 'node:zlib';

const MAX_COLORS = 256;
type Color = { r: number; g: number; b: number; a: number; count: number };

function chunk(type: string, data: Uint8Array) {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const frame = Buffer.alloc(body.length + 8);
  frame.writeUInt32BE(data.length, 0);
  body.copy(frame, 4);
  frame.writeUInt32BE(crc32(body), body.length + 4);
  return frame;
}

/** Median cut: halve the box with the widest spread of weight until there are enough boxes. */
function palette(colors: Color[]) {
  const channels = ['r', 'g', 'b', 'a'] as const;
  const measure = (box: Color[]) => {
    const spreads = channels.map((channel) => {
      let low = 255;
      let high = 0;
      for (const color of box) {
        low = Math.min(low, color[channel]);
        high = Math.max(high, color[channel]);
      }
      return high - low;
    });
    const widest = Math.max(...spreads);
    const weight = box.reduce((sum, color) => sum + color.count, 0);
    return {
      box,
      channel: channels[spreads.indexOf(widest)]!,
      score: widest * widest * Math.log2(weight + 1),
    };
  };
  const boxes = [measure(colors)];
  while (boxes.length < MAX_COLORS) {
    const index = boxes.reduce(
      (best, { score }, at) => (score > boxes[best]!.score ? at : best),
      0,
    );
    const { box, channel, score } = boxes[index]!;
    if (score === 0) break;
    box.sort((a, b) => a[channel] - b[channel]);
    // Cut in the middle of the range rather than of the weight: large flat areas keep their exact colour.
    const middle = (box[0]![channel] + box[box.length - 1]![channel]) / 2;
    const cut = Math.max(
      1,
      box.findIndex((color) => color[channel] > middle),
    );
    boxes.splice(index, 1, measure(box.slice(0, cut)), measure(box.slice(cut)));
  }
  return boxes.map(({ box }) => box);
}

export function encodePng(pixels: Uint8Array, width: number, height: number) {
  const view = new DataView(pixels.buffer, pixels.byteOffset, pixels.byteLength);
  const counts = new Map<number, number>();
  for (let offset = 0; offset < pixels.length; offset += 4) {
    const key = view.getUint32(offset);
    counts.set(key, (counts.get(key) ?? 0) + 1);
  }
  const colors = [...counts].map(([key, count]) => ({
    r: key >>> 24,
    g: (key >>> 16) & 255,
    b: (key >>> 8) & 255,
    a: key & 255,
    count,
  }));
  const boxes = palette(colors);
  const indexOf = new Map<number, number>();
  const table = Buffer.alloc(boxes.length * 3);
  const alpha = Buffer.alloc(boxes.length);
  boxes.forEach((box, index) => {
    // A box speaks with the voice of its most frequent colour, so that flat areas stay true.
    const chosen = box.reduce((best, color) => (color.count > best.count ? color : best));
    table.set([chosen.r, chosen.g, chosen.b], index * 3);
    alpha[index] = chosen.a;
    for (const { r, g, b, a } of box)
      indexOf.set(((r << 24) | (g << 16) | (b << 8) | a) >>> 0, index);
  });
  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y += 1)
    for (let x = 0; x < width; x += 1)
      rows[y * (width + 1) + x + 1] = indexOf.get(view.getUint32((y * width + x) * 4))!;
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3, 0, 0, 0], 8);
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('PLTE', table),
    ...(alpha.some((value) => value < 255) ? [chunk('tRNS', alpha)] : []),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', new Uint8Array()),
  ]);
}
