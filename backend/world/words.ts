/** What customers type and what things are called, made comparable in all three languages. */

/** `plain` has single letters only, `stem` is the same for singular and plural. */
export type Word = { written: string; plain: string; stem: string };

/** "Œufs à l’huile" → oeufs, a, l, huile */
export const split = (text: string): Word[] =>
  text
    .toLowerCase()
    .replaceAll('œ', 'oe')
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .split(/[^\p{L}\p{N}]+/u)
    .filter((word) => word !== '')
    .map((written) => {
      const plain = written.replace(/(\p{L})\1/gu, '$1');
      return { written, plain, stem: stemOf(plain) };
    });

/** One form for tomaat and tomaten, druif and druiven, berry and berries; double letters are gone already. */
const stemOf = (plain: string) =>
  plain
    .replace(/(?<=..)eren$|(?<=...)(?:en|es|e|s|x)$/, '')
    .replace(/v$/, 'f')
    .replace(/z$/, 's')
    .replace(/y$/, 'i');

export const has = (words: readonly Word[], wanted: Word) =>
  words.some(({ stem }) => stem === wanted.stem);

export const begins = (words: readonly Word[], wanted: Word) =>
  words.some(({ plain }) => plain.startsWith(wanted.plain));

/** Dutch puts together what a thing is and, at the end, of which kind: basmatirijst. But "bœuf" is no "œuf". */
export const ends = (words: readonly Word[], wanted: Word) => {
  const end = wanted.stem.length > 3 ? wanted.stem : wanted.plain;
  const isEndOf = (word: string) => word.length >= end.length + 3 && word.endsWith(end);
  return end.length > 2 && words.some(({ plain, stem }) => isEndOf(plain) || isEndOf(stem));
};

/** The first known word that a mistyped one may stand for. */
export const mend = (vocabulary: readonly Word[], { written: typed }: Word): Word | undefined =>
  typed.length < 4 ? undefined : vocabulary.find(({ written }) => isOneErrorAway(written, typed));

/** A letter too many, too few or wrong, or two that changed places. */
function isOneErrorAway(one: string, other: string): boolean {
  const shorter = Math.min(one.length, other.length);
  let start = 0;
  while (start < shorter && one[start] === other[start]) start += 1;
  let end = 0;
  while (end < shorter - start && one.at(-1 - end) === other.at(-1 - end)) end += 1;
  const [left, right] = [one, other].map((word) => word.slice(start, word.length - end)) as [
    string,
    string,
  ];
  return (
    Math.max(left.length, right.length) <= 1 ||
    (left.length === 2 && right === `${left[1]}${left[0]}`)
  );
}
