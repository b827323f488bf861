/*
 * Lays out a search history: a header with a title and a button to clear it, a divider, and below
 * that the terms or an empty state. It neither reads nor stores anything; the terms come in
 * through data, renderItem draws the rows and onClearHistoryPressed does the clearing. Whether
 * data is empty decides both header and body, so the button is there only when there is something
 * to clear.
 */
import type { ReactElement } from 'react';
import { FlatList, View } from 'react-native';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { DISMISS_KEYBOARD_ON_DRAG } from '@/ui/keyboard/scrollSettings';
import { Divider } from '@/ui/lists/Divider';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/text/Text';

export type SearchHistoryTexts = {
  title: string;
  /** Of the button that clears the history. */
  buttonTitle: string;
  emptyStateTitle: string;
  emptyStateBody: string;
};

type SearchHistoryListProps = SearchHistoryTexts & {
  /**
   * Each term may occur only once, since the term itself is the key of its row. addToHistory keeps
   * to this by taking out an equal entry before it puts the new one in front.
   */
  data: readonly string[];
  renderItem: (row: { item: string; index: number }) => ReactElement;
  onClearHistoryPressed: () => void;
};

export function SearchHistoryList({
  title,
  buttonTitle,
  emptyStateTitle,
  emptyStateBody,
  data,
  renderItem,
  onClearHistoryPressed,
}: SearchHistoryListProps) {
  const { styles } = useThemedStyles(themedStyles);
  const isEmpty = data.length === 0;
  // Taps are 'handled' so that a row reacts to the first press while the keyboard is open; by
  // default that press would only close the keyboard.
  return (
    <View style={styles.page}>
      {!isEmpty && (
        <View style={styles.header}>
          <Text.Subtext accessibilityRole="header" style={styles.title}>
            {title}
          </Text.Subtext>
          <PressableArea fingerSized accessibilityRole="button" onPress={onClearHistoryPressed}>
            <Text.Subtext medium style={styles.clear}>
              {buttonTitle}
            </Text.Subtext>
          </PressableArea>
        </View>
      )}
      <Divider />
      {isEmpty ? (
        <EmptyState title={emptyStateTitle} body={emptyStateBody} />
      ) : (
        <FlatList
          data={data}
          renderItem={renderItem}
          keyExtractor={(term) => term}
          keyboardDismissMode={DISMISS_KEYBOARD_ON_DRAG}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={COLUMN}
        />
      )}
    </View>
  );
}

/**
 * The header spreads COLUMN, which the list content uses too, so both keep to the same column.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  header: {
    ...COLUMN,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    padding: spacing.m,
  },
  title: { flex: 1, color: colors.colorNeutral600 },
  clear: { color: colors.colorNeutral600 },
}));
