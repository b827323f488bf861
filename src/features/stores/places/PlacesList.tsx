/*
 * Shows places as a scrolling list, or placeholders while they load, or an empty state when there
 * are none. How a row looks is left to renderItem.
 */
import type { ReactElement } from 'react';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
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

export function PlacesList({ data, renderItem, emptyState, loading, extraData }: PlacesListProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Loading goes before the test for emptiness; otherwise the empty state would flash up before
  // the first places arrive.
  if (loading) return <PlaceListItemContentLoaders />;
  if (data.length === 0) return <EmptyState {...emptyState} />;
  // beginning is the ids in order, such as "a,b". It changes when a place comes, goes or moves,
  // not when other data of a place changes.
  return (
    <KeyboardAwareFlashList
      data={data}
      renderItem={renderItem}
      extraData={extraData}
      keyExtractor={getId}
      beginning={data.map(getId).join()}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * Also the key of a row, so an id may occur just once in the data.
 */
const getId = ({ placeId }: ListedPlace) => placeId;

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  // Room for the button that floats over the last row.
  content: { paddingBottom: 80, backgroundColor: colors.colorNeutral000 },
}));
