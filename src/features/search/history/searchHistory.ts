import { AppStorage } from '@/app/storage/appStorage';

/** All product searches share one history. */
export const PRODUCT_SEARCH_HISTORY_KEY = 'productSearchHistoryV2';
/** Where earlier versions of the app kept it. */
export const DEPRECATED_PRODUCT_SEARCH_HISTORY_KEY = 'productSearchHistory';

export const MAX_SEARCH_HISTORY_COUNT = 10;

/** Whatever isn't a list of texts counts as no history. */
export function parseHistory(text: string | null | undefined): string[] {
  try {
    const history: unknown = JSON.parse(text || '[]');
    return isListOfTexts(history) ? history : [];
  } catch {
    return [];
  }
}

const isListOfTexts = (value: unknown): value is string[] =>
  Array.isArray(value) && value.every((entry) => typeof entry === 'string');

/** The newest first, each term once. An inherited history that is longer shrinks by one with each new term. */
export function addToHistory(history: readonly string[], term: string): string[] {
  const terms = [term, ...history.filter((entry) => entry !== term)];
  return terms.length > MAX_SEARCH_HISTORY_COUNT ? terms.slice(0, -1) : terms;
}

/** Moves the history of earlier versions, once. What can't be read isn't worth the history that is there. */
export function migrateDeprecatedProductSearchHistory(): void {
  const deprecated = AppStorage.getString(DEPRECATED_PRODUCT_SEARCH_HISTORY_KEY);
  if (!deprecated) return;
  const history = parseHistory(deprecated);
  if (history.length > 0) AppStorage.setString(PRODUCT_SEARCH_HISTORY_KEY, JSON.stringify(history));
  AppStorage.setString(DEPRECATED_PRODUCT_SEARCH_HISTORY_KEY, '');
}
