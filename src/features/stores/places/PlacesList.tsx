import type { FlashListRef } from '@shopify/flash-list';
import { type ReactElement, useEffect, useRef } from 'react';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { KEEP_SCROLL_OFFSET } from '@/ui/keyboard/scrollSettings';
import { EmptyState, type EmptyStateProps } from '@/ui/states/EmptyState';
import type { ListedPlace } from '../domain/place';
import { PlaceListItemContentLoaders } from './PlaceListItemContentLoaders';

export type PlacesListProps = {
  data: readonly ListedPlace[];
  renderItem: (row: { item: ListedPlace }) => ReactElement;
  emptyState: Pick<EmptyStateProps, 'title' | 'body' | 'children'>;
  loading?: boolean;
  /** Draws the rows again when it changes. */
  extraData?: unknown;
};

export function PlacesList({ emptyState, loading, ...rows }: PlacesListProps) {
  if (loading) return <PlaceListItemContentLoaders />;
  if (rows.data.length === 0) return <EmptyState {...emptyState} />;
  return <Rows {...rows} />;
}

function Rows({
  data,
  renderItem,
  extraData,
}: Pick<PlacesListProps, 'data' | 'renderItem' | 'extraData'>) {
  const { styles } = useThemedStyles(themedStyles);
  const list = useRef<FlashListRef<ListedPlace>>(null);
  // Another search or position has another best place, which stands first.
  const order = data.map(({ placeId }) => placeId).join();
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [order]);
  return (
    <KeyboardAwareFlashList
      listRef={list}
      maintainVisibleContentPosition={KEEP_SCROLL_OFFSET}
      data={data}
      renderItem={renderItem}
      extraData={extraData}
      keyExtractor={({ placeId }) => placeId}
      contentContainerStyle={styles.content}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  // Room for the button that floats over the last row.
  content: { paddingBottom: 80, backgroundColor: colors.colorNeutral000 },
}));
