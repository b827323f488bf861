/*
 * Checks adding a term, parsing stored text and moving the old history. The first two call pure
 * functions, while the last goes through AppStorage and compares the text that ends up there.
 */
import { AppStorage } from '@/app/storage/appStorage';
import {
  addToHistory,
  DEPRECATED_PRODUCT_SEARCH_HISTORY_KEY,
  migrateDeprecatedProductSearchHistory,
  parseHistory,
  PRODUCT_SEARCH_HISTORY_KEY,
} from './searchHistory';

/**
 * Each letter stands for a term: 'abc' is ['a', 'b', 'c'], the newest first.
 */
const letters = (text: string) => [...text];

// The maximum is 10, so adding 'k' to ten terms drops 'j'. The last row starts with 13: 'n' makes
// 14, and cutting one leaves 13.
test.each([
  ['a new term comes first', 'abc', 'd', 'dabc'],
  ['a known one moves to the front', 'abc', 'c', 'cab'],
  ['another letter case is another term', 'abc', 'B', 'Babc'],
  ['the eleventh drops the oldest', 'abcdefghij', 'k', 'kabcdefghi'],
  ['an inherited longer one shrinks by one', 'abcdefghijklm', 'n', 'nabcdefghijkl'],
])('%s', (_name, history, term, expected) => {
  expect(addToHistory(letters(history), term)).toEqual(letters(expected));
});

test.each([null, '', 'melk', '{}', '"melk"', '[1]', '[null]'])('%j is no history', (text) => {
  expect(parseHistory(text)).toEqual([]);
});

test.each([
  ['is moved whole', '["a","b"]', '["a","b"]'],
  ['that is unreadable leaves the new one alone', 'a, b', '["new"]'],
  ['that is no list leaves the new one alone', '{"a":1}', '["new"]'],
])('an old history %s, once', (_name, deprecated, expected) => {
  AppStorage.setString(PRODUCT_SEARCH_HISTORY_KEY, '["new"]');
  AppStorage.setString(DEPRECATED_PRODUCT_SEARCH_HISTORY_KEY, deprecated);
  migrateDeprecatedProductSearchHistory();
  expect(AppStorage.getString(PRODUCT_SEARCH_HISTORY_KEY)).toBe(expected);

  // The first run has emptied the old key, even where its text was unreadable, so a second run
  // must not touch what was saved since.
  AppStorage.setString(PRODUCT_SEARCH_HISTORY_KEY, '["later"]');
  migrateDeprecatedProductSearchHistory();
  expect(AppStorage.getString(PRODUCT_SEARCH_HISTORY_KEY)).toBe('["later"]');
});
