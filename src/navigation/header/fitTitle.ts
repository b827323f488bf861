/** Of a letter, for one point of size. Only a word of nothing but "m" is wider. */
const LETTER_WIDTH = 0.6;

/** A title that is smaller doesn't look like one. */
const SMALLEST = 0.75;

/**
 * The size at which the longest word of a title stands on one line: it would be cut before its last letters. The given
 * size where it fits, or where that doesn't help.
 */
export function fitTitle(title: string, { room, size }: { room: number; size: number }): number {
  const longest = Math.max(...title.split(/[\s-]+/).map((word) => word.length));
  const fitting = Math.floor(room / (longest * LETTER_WIDTH));
  return fitting < size * SMALLEST ? size : Math.min(size, fitting);
}
