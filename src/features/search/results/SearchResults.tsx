import type { FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type ReactNode, useCallback, useRef } from 'react';
import { View } from 'react-native';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { ShoppingListScrollToActiveItemIndex } from '@/features/lists';
import { ProductCountHeader, ProductsListContentLoader } from '@/features/products';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { NextPageFooter } from '@/ui/lists/NextPageFooter';
import type { UniversalSearchResultsHeaderProps } from '@/ui/search/UniversalSearchResultsHeader';
import { FailureState } from '@/ui/states/FailureState';

/** As `useProductPages` gives it. */
export type ProductSearch<Product> = {
  products: readonly Product[];
  total: number;
  isLoading: boolean;
  isError: boolean;
  isNextPageError: boolean;
  isFetchingNextPage: boolean;
  fetchNextPage?: () => unknown;
  refetch: () => unknown;
};

type SearchResultsProps<Product> = Pick<
  UniversalSearchResultsHeaderProps,
  'buttonProps' | 'onPressInfo'
> & {
  search: ProductSearch<Product>;
  /** Keep it the same while nothing changes: rows are drawn again for a new one. */
  renderProduct: (product: Product, index: number) => ReactElement | null;
  /** Offers the term itself for a list. */
  termItem?: ReactElement;
  /** The search has worked, and found nothing. */
  empty?: ReactNode;
};

/** What a search has found, however long, with all that can happen on the way there. */
export function SearchResults<Product extends { technicalArticleNumber: string }>({
  search,
  renderProduct,
  termItem,
  empty,
  ...header
}: SearchResultsProps<Product>) {
  const { styles } = useThemedStyles(themedStyles);
  const hasLists = useFeatureFlag('lists');
  const listRef = useRef<FlashListRef<Product>>(null);
  const renderItem = useCallback(
    ({ item, index }: { item: Product; index: number }) => renderProduct(item, index),
    [renderProduct],
  );
  const { products, total, isFetchingNextPage, isNextPageError, fetchNextPage } = search;
  const term = hasLists ? termItem : undefined;

  if (search.isLoading) {
    return (
      <View style={styles.page}>
        <ProductsListContentLoader />
      </View>
    );
  }
  if (search.isError) {
    return (
      <View style={styles.page}>
        {term}
        <FailureState onRetry={search.refetch} />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <ProductCountHeader {...header} accessibilityLiveRegion="polite" count={total} />
      {products.length === 0 ? (
        <>
          {term}
          {empty}
        </>
      ) : (
        <KeyboardAwareFlashList
          listRef={listRef}
          data={products}
          renderItem={renderItem}
          keyExtractor={getKey}
          beginning={products.slice(0, DEFAULT_PAGE_SIZE).map(getKey).join()}
          ListHeaderComponent={term}
          ListFooterComponent={
            <NextPageFooter
              isFetching={isFetchingNextPage}
              hasFailed={isNextPageError}
              onRetry={fetchNextPage}
            />
          }
          onEndReached={() => {
            if (!isFetchingNextPage && !isNextPageError) void fetchNextPage?.();
          }}
          contentContainerStyle={styles.list}
        />
      )}
      <ShoppingListScrollToActiveItemIndex listRef={listRef} />
    </View>
  );
}

const getKey = ({ technicalArticleNumber }: { technicalArticleNumber: string }) =>
  technicalArticleNumber;

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  list: { backgroundColor: colors.colorNeutral000 },
}));
