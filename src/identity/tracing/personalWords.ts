import { escapeForPattern } from '@/app/text/escapeForPattern';

type GetWords = () => readonly (string | null | undefined)[];

let getWords: GetWords = () => [];

/** Name, street and birth date look like any other text: the features know which ones are the customer's. */
export function providePersonalWords(provided: GetWords): void {
  getWords = provided;
}

export function hidePersonalWords(text: string, replacement: string): string {
  const words = getWords().filter((word) => word && word.trim().length > 1);
  if (words.length === 0) return text;
  const pattern = words.map((word) => escapeForPattern(word!.trim())).join('|');
  return text.replace(new RegExp(`(?<!\\p{L})(?:${pattern})(?!\\p{L})`, 'giu'), replacement);
}
