/** @jest-environment node */
import { camelCaseToSnakeCase, capitalize, getHumanReadableString, toTitleCase } from './casing';
import {
  getAlphaNumericString,
  parseAscii,
  removeSpacesFromString,
  stripAllNonNumericCharacters,
} from './characters';
import { createInitialsFromFullName } from './createInitialsFromFullName';
import { ellipsize } from './ellipsize';
import { findStringDifference } from './findStringDifference';
import { isEmptyString, isValidString } from './isString';
import { prettyJoinStrings } from './prettyJoinStrings';
import { sanitizeFileName } from './sanitizeFileName';
import { splitString } from './splitString';

// Each row holds a function, its input and the expected result. In "Kerkstraat 12/b GENT" the "Ke"
// shows that the text is written with care, so only words wholly in capitals change: "GENT"
// becomes "Gent" and "12/b" stays. "LPT1.txt" is a reserved name even with its extension, whereas
// "LPT10.txt" has a second digit and passes.
test.each<[(text: string) => string, string, string]>([
  [capitalize, 'hELLO wORLD', 'Hello world'],
  [capitalize, 'ÉLAN', 'élan'],
  [capitalize, '', ''],
  [toTitleCase, 'DE PANNE (CENTRUM)', 'De Panne (Centrum)'],
  [toTitleCase, "JEAN-PIERRE D'OR", "Jean-pierre D'or"],
  [toTitleCase, 'rue des Hêtres 83, Saint-Gilles', 'Rue des Hêtres 83, Saint-Gilles'],
  [toTitleCase, 'Kerkstraat 12/b GENT', 'Kerkstraat 12/b Gent'],
  [camelCaseToSnakeCase, 'ShoppingListId', '_shopping_list_id'],
  [getHumanReadableString, 'shoppingList', 'Shopping List'],
  [parseAscii, 'Tom&#38;Co&#39;s &amp; &#x26;', "Tom&Co's &amp; &#x26;"],
  [stripAllNonNumericCharacters, '+32 (0)470/12.34', '3204701234'],
  [removeSpacesFromString, ' a\u00a0b\tc\n', 'abc'],
  [getAlphaNumericString, 'pro-MO é 10%', 'proMO10'],
  [createInitialsFromFullName, 'jan  de smet', 'JDS'],
  [sanitizeFileName, '...', ''],
  [sanitizeFileName, 'LPT1.txt', ''],
  [sanitizeFileName, 'LPT10.txt', 'LPT10.txt'],
  [sanitizeFileName, 'my file - final.', 'my_file___final'],
  [sanitizeFileName, '../a:b', '..ab'],
  [sanitizeFileName, 'x'.repeat(300), 'x'.repeat(255)],
])('%p of %p', (change, text, expected) => {
  expect(change(text)).toBe(expected);
});

test('a text that reaches the limit is shortened', () => {
  // A length equal to the limit counts as too long: "abc" with a limit of 3 keeps all its
  // characters and still gains the ellipsis.
  expect(['ab', 'abc', 'abcd'].map((text) => ellipsize(text, 3))).toEqual(['ab', 'abc…', 'abc…']);
});

test('valid texts', () => {
  expect([' ', '', 5, undefined, null].map(isValidString)).toEqual([
    true,
    false,
    false,
    false,
    false,
  ]);
  // This function throws for anything but a string, which is why isValidString checks the type
  // before it asks for emptiness.
  expect(() => isEmptyString(5)).toThrow(new TypeError('isEmptyString only accepts strings'));
});

// A single text never meets the separator, and without a separator the commas run on to the last
// text.
test.each([
  [[], 'en', ''],
  [['a'], 'en', 'a'],
  [['a', 'b'], 'en', 'a en b'],
  [['a', 'b', 'c'], 'en', 'a, b en c'],
  [['a', 'b', 'c', 'd'], undefined, 'a, b, c, d'],
])('%p joined with %p', (texts, finalSeparator, expected) => {
  expect(prettyJoinStrings(texts, { finalSeparator })).toBe(expected);
});

/**
 * Writes highlighted pieces between brackets, so that the rows below can show texts instead of
 * offsets.
 */
const marked = (text: string, word: string) =>
  splitString(text, word).map(({ start, end, highlight }) =>
    highlight ? `[${text.slice(start, end)}]` : text.slice(start, end),
  );

// The search ignores case, but the pieces keep the casing of the text. The dot in "a.b" stands for
// itself, so "axb" is no hit. An empty word leaves the text as one piece, and an empty text gives
// no piece at all, since pieces without length are dropped.
test.each([
  ['Melk en melkpoeder', 'melk', ['[Melk]', ' en ', '[melk]', 'poeder']],
  ['50% (a.b)', 'a.b', ['50% (', '[a.b]', ')']],
  ['axb', 'a.b', ['axb']],
  ['Melk', '', ['Melk']],
  ['', 'melk', []],
])('%p searched for %p', (text, word, pieces) => {
  expect(marked(text, word)).toEqual(pieces);
});

// From "Jansen" to "janssen" six letters are shared when case is ignored: 7 - 6 = 1 added and 6 -
// 6 = 0 removed. With case, "J" and "j" differ and five are shared, which gives 2 added and 1
// removed.
test.each([
  ['Jansen', 'janssen', true, 1, 0],
  ['Jansen', 'janssen', false, 2, 1],
  ['', 'abc', false, 3, 0],
  ['Peeters', 'De Smet', true, 4, 4],
])('from %p to %p', (from, to, ignoreCase, totalCharsAdded, totalCharsRemoved) => {
  expect(findStringDifference(from, to, { ignoreCase })).toEqual({
    totalCharsAdded,
    totalCharsRemoved,
  });
});
