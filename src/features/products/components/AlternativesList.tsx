/*
 * Draws products of any type in one of four states: placeholder, failure with a retry, empty
 * message or list of tiles. The caller owns the data and the flags and supplies the tile and the
 * id for each product, so nothing here knows what a product looks like.
 */
import { type ReactElement, useCallback } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailureState } from '@/ui/states/FailureState';
import { ProductCountHeader } from './ProductCountHeader';
import { ProductsListContentLoader } from './tiles/ProductsListContentLoader';
import { HORIZONTAL_TILE_MIN_HEIGHT } from './tiles/tileSizes';

export type AlternativesListProps<Product> = {
  products: readonly Product[];
  /** Keep it the same: every tile is drawn again for a new one. */
  renderProduct: (product: Product) => ReactElement;
  /**
   * Becomes the key of the tile, so it must be unique within the list and stay the same for the
   * same product.
   */
  getId: (product: Product) => string;
  isLoading: boolean;
  isError: boolean;
  onRetry: () => unknown;
};

/** Products that can take the place of another one. */
export function AlternativesList<Product>({
  products,
  renderProduct,
  getId,
  isLoading,
  isError,
  onRetry,
}: AlternativesListProps<Product>) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Changes only with `renderProduct`; a caller that passes an inline function undoes the memo.
  const renderItem = useCallback(
    ({ item }: { item: Product }) => renderProduct(item),
    [renderProduct],
  );
  // Loading wins over an error, so a retry that sets both shows the placeholder. Either flag hides
  // products that are already there.
  if (isLoading) return <ProductsListContentLoader withHeader={false} />;
  if (isError) return <FailureState onRetry={onRetry} />;
  // The count stands above the empty state too, so a screen reader is told about zero results as
  // well.
  return (
    <View style={styles.page}>
      <ProductCountHeader accessibilityLiveRegion="polite" count={products.length} />
      {products.length === 0 ? (
        <EmptyState
          title={t('pekto:ProductAlternatives.EmptyState.Title')}
          body={t('pekto:ProductAlternatives.EmptyState.Body')}
        />
      ) : (
        <KeyboardAwareFlashList
          data={products}
          renderItem={renderItem}
          keyExtractor={getId}
          estimatedItemSize={HORIZONTAL_TILE_MIN_HEIGHT}
        />
      )}
    </View>
  );
}

/**
 * `flex: 1` gives the list a bounded height, which it needs to draw only the tiles near the
 * visible part.
 */
const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral100 },
}));
