/*
 * Offers a stored search history as a list, with actions to change it. The actions don't touch the
 * list that was drawn: they edit what is in storage and write it back, and the new text is what
 * brings the change to the screen.
 */
import { useEffect, useMemo } from 'react';
import { AppStorage } from '@/app/storage/appStorage';
import { useAppStorageString } from '@/app/storage/useAppStorage';
import {
  addToHistory,
  migrateDeprecatedProductSearchHistory,
  parseHistory,
  PRODUCT_SEARCH_HISTORY_KEY,
} from './searchHistory';

/** What was searched lately on this device. Everybody who reads it follows each change. */
export function useSearchHistory({ historyStorageKey }: { historyStorageKey: string }) {
  const [text] = useAppStorageString(historyStorageKey);
  // Unchanged text gives the same array again, so it can be compared by reference.
  const searchHistory = useMemo(() => parseHistory(text), [text]);

  // Only the history of product searches has an older key to move from. This runs after the first
  // drawing, which can therefore still lack the moved terms.
  useEffect(() => {
    if (historyStorageKey === PRODUCT_SEARCH_HISTORY_KEY) migrateDeprecatedProductSearchHistory();
  }, [historyStorageKey]);

  const actions = useMemo(() => {
    // Read anew each time: two presses can come before a drawing.
    const change = (edit: (history: string[]) => string[]) =>
      AppStorage.setArray(
        historyStorageKey,
        edit(parseHistory(AppStorage.getString(historyStorageKey))),
      );
    return {
      saveSearchHistory: (term: string) => change((history) => addToHistory(history, term)),
      // toSpliced leaves its input as it is. An index past the end removes nothing, but -1 would
      // remove the oldest term.
      removeItemFromSearchHistory: (index: number) =>
        change((history) => history.toSpliced(index, 1)),
      clearSearchHistory: () => change(() => []),
    };
  }, [historyStorageKey]);

  return { searchHistory, ...actions };
}
