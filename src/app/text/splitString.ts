import { escapeForPattern } from './escapeForPattern';

/** Start and end (exclusive) in the text. */
export type HighlightPiece = { start: number; end: number; highlight: boolean };

/** Cuts a text into pieces that are, or are not, the word a customer looks for. */
export function splitString(text: string, searchWord: string): HighlightPiece[] {
  const pieces: HighlightPiece[] = [];
  const add = (start: number, end: number, highlight: boolean) => {
    if (end > start) pieces.push({ start, end, highlight });
  };

  let position = 0;
  if (searchWord.length > 0) {
    const pattern = new RegExp(escapeForPattern(searchWord), 'gi');
    for (const { index, 0: found } of text.matchAll(pattern)) {
      add(position, index, false);
      position = index + found.length;
      add(index, position, true);
    }
  }
  add(position, text.length, false);
  return pieces;
}
