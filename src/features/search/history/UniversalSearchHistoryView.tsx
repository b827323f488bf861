/*
 * Joins a stored search history to the list that shows it. useSearchHistory supplies the terms and
 * the actions; the list gets the one that clears, each row the one that removes. A change goes to
 * storage and comes back as a new searchHistory, so no copy is held here.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { Profiler } from '@/identity/tracing/Profiler';
import { SearchHistoryList, type SearchHistoryTexts } from './SearchHistoryList';
import { SearchHistoryListItem } from './SearchHistoryListItem';
import { useSearchHistory } from './useSearchHistory';

type UniversalSearchHistoryViewProps = SearchHistoryTexts & {
  /**
   * Views that are given the same key show and change the same history.
   */
  historyStorageKey: string;
  /** Whether this counts as a search is up to the caller. */
  onItemPressed: (term: string) => void;
};

/** The terms that were searched lately, each ready to be searched again or forgotten. */
export function UniversalSearchHistoryView({
  historyStorageKey,
  onItemPressed,
  ...texts
}: UniversalSearchHistoryViewProps) {
  const { t } = useTranslation();
  const { searchHistory, removeItemFromSearchHistory, clearSearchHistory } = useSearchHistory({
    historyStorageKey,
  });
  // The index of a row goes straight to removeItemFromSearchHistory, so sorting or filtering data
  // here would delete the wrong term.
  return (
    <Profiler name="UNIVERSAL_SEARCH_HISTORY_LIST" updateProps={{ searchHistory }}>
      <SearchHistoryList
        {...texts}
        data={searchHistory}
        onClearHistoryPressed={clearSearchHistory}
        renderItem={({ item, index }) => (
          <SearchHistoryListItem
            item={item}
            index={index}
            onItemPressed={onItemPressed}
            onDeletePressed={removeItemFromSearchHistory}
            accessibilityLabelClose={t('accessibility:Global.Search.Forget', { term: item })}
          />
        )}
      />
    </Profiler>
  );
}
