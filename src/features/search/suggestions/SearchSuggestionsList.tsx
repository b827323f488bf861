/*
 * Lists suggestions in a FlatList, under an optional header, and passes the term and the press
 * handler on to each row. It keeps no state: the texts, the term and the progress of the search
 * all come in as props. With no suggestions it shows an empty state, but not before isSearching is
 * false.
 */
import type { ReactElement } from 'react';
import { FlatList } from 'react-native';
import { COLUMN } from '@/theme/column';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { DISMISS_KEYBOARD_ON_DRAG } from '@/ui/keyboard/scrollSettings';
import { EmptyState } from '@/ui/states/EmptyState';
import { SearchSuggestionListItem } from './SearchSuggestionListItem';

type SearchSuggestionsListProps = {
  /**
   * Each text is also the key of its row, so the texts have to differ from one another.
   */
  searchSuggestions: readonly string[];
  /** What was typed; it stands out in the suggestions. */
  searchTerm: string;
  /**
   * While true, an empty list stays blank below its header instead of saying too early that
   * nothing matches.
   */
  isSearching: boolean;
  emptyState: { title: string; body: string; icon?: IconSource; iconColor?: string };
  onItemPressed: (searchSuggestion: string) => void;
  listHeaderComponent?: ReactElement;
};

export function SearchSuggestionsList({
  searchSuggestions,
  searchTerm,
  isSearching,
  emptyState,
  onItemPressed,
  listHeaderComponent,
}: SearchSuggestionsListProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <FlatList
      data={searchSuggestions}
      renderItem={({ item }) => (
        <SearchSuggestionListItem
          searchSuggestion={item}
          searchTerm={searchTerm}
          onItemPressed={onItemPressed}
        />
      )}
      keyExtractor={(suggestion) => suggestion}
      ListHeaderComponent={listHeaderComponent}
      ListEmptyComponent={
        isSearching ? undefined : <EmptyState {...emptyState} contentStyle={styles.empty} />
      }
      keyboardDismissMode={DISMISS_KEYBOARD_ON_DRAG}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * flexGrow lets the content fill the height of the list when there are few rows.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  list: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { ...COLUMN, flexGrow: 1 },
  empty: { paddingVertical: spacing.xl, backgroundColor: colors.colorNeutral000 },
}));
