/*
 * Draws products and the headers between them as one virtualised list, taking both kinds of row
 * from the same array. The component picks one of three views: a loader, an empty state or the
 * list itself. In the list, `renderRow` tells a header from a product by `isProduct` and hands
 * products to the `Item` component, while `getRowType` sorts rows by the same test. The list and
 * the component that scrolls to the active item share `listRef`, so a tile's index must be its
 * position in `data`.
 */
import type { FlashListRef, ListRenderItemInfo } from '@shopify/flash-list';
import { type ComponentType, useRef } from 'react';
import { View } from 'react-native';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { HORIZONTAL_TILE_MIN_HEIGHT, ProductsListContentLoader } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import {
  KeyboardAwareFlashList,
  type KeyboardAwareFlashListProps,
} from '@/ui/keyboard/KeyboardAwareFlashList';
import { RefreshControl } from '@/ui/keyboard/RefreshControl';
import { NextPageFooter } from '@/ui/lists/NextPageFooter';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { EmptyState } from '@/ui/states/EmptyState';
import type { ListableProduct } from '../domain/listableProduct';
import { ShoppingListScrollToActiveItemIndex } from '../state/ShoppingListScrollToActiveItemIndex';
import type { ProductsListItemProps } from './useProductOnList';

export type ProductsSection = {
  title?: string | null;
  subtitle?: string | null;
  icon?: IconSource;
};
/**
 * No field names the kind of a row. `isProduct` goes by the key `technicalArticleNumber`, so a
 * section must not carry that key.
 */
type Row = ListableProduct | ProductsSection;

/**
 * The three omitted props are set by the component itself; the others reach the list through
 * `listProps`.
 */
type ListViewProps = Omit<KeyboardAwareFlashListProps<Row>, 'data' | 'renderItem' | 'listRef'>;

export type StoreBrandProductsListProps = Partial<ListViewProps> &
  Pick<ProductsListItemProps, 'tracking' | 'isPromotionClickable'> & {
    /** Products, and headers between them. */
    data?: readonly Row[] | null;
    /** For the first time. */
    isLoading?: boolean;
    /**
     * Called at the end of the list and by the retry in the footer. Its result is ignored.
     */
    fetchNextPage?: () => unknown;
    isFetchingNextPage?: boolean;
    isNextPageError?: boolean;
    /**
     * Without it the list has no pull-to-refresh.
     */
    refetch?: () => unknown;
    /**
     * Each part falls back on its own. An empty icon name is replaced as well, but a text only
     * when it is null or undefined.
     */
    emptyState?: { icon?: IconSource | ''; title?: string; body?: string };
    /** In place of opening the product. */
    onItemPressed?: (product: ListableProduct) => void;
    showPrices?: boolean;
  };

type Brand = {
  /** The customer's list of the brand. Until it is known, products can't be drawn. */
  listId?: string;
  /**
   * Should keep its identity between renders: React mounts every row anew when the component type
   * changes.
   */
  Item: ComponentType<ProductsListItemProps>;
  /**
   * Optional among the list's own props, but required here, so the two types together demand it.
   */
  onItemPressed: (product: ListableProduct) => void;
};

/** A long list of one brand's products, each with its place on the customer's list. Who shows it fetches the data. */
export function StoreBrandProductsList({
  listId,
  Item,
  data,
  isLoading = false,
  fetchNextPage,
  isFetchingNextPage = false,
  isNextPageError = false,
  refetch,
  emptyState,
  onItemPressed,
  tracking,
  isPromotionClickable = true,
  showPrices = true,
  ...listProps
}: StoreBrandProductsListProps & Brand) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { isInternetReachable } = useInternetStatus();
  const listRef = useRef<FlashListRef<Row>>(null);

  const notAvailable = { text: t('ProductDetail.Badge.NotAvailable') };

  // `index` counts headers too: in [header, A, B] product A has index 1. That is the position the
  // list needs for scrolling to a row.
  const renderRow = ({ item: row, index }: ListRenderItemInfo<Row>) => {
    if (!isProduct(row)) {
      return row.title ? (
        <SectionHeader
          title={row.title}
          subtitle={row.subtitle ?? undefined}
          icon={row.icon}
          iconColor={theme.colors.colorNeutral600}
        />
      ) : null;
    }
    // Headers are drawn already while the list id is unknown; products follow when it arrives.
    if (!listId) return null;
    // Strictly `false`: a product whose availability is null or undefined counts as available and
    // gets no badge.
    const isMissing = row.isAvailable === false;
    return (
      <Item
        listId={listId}
        product={row}
        index={index}
        onItemPress={({ product }) => onItemPressed(product)}
        tracking={tracking}
        isPromotionClickable={isPromotionClickable}
        isAvailableProduct={!isMissing}
        badge={isMissing ? notAvailable : undefined}
        showPrice={showPrices}
      />
    );
  };

  // Comes before the check for emptiness, so that an empty array during the first load doesn't
  // show the empty state.
  if (isLoading) {
    return (
      <View style={styles.loader}>
        <ProductsListContentLoader withHeader={false} />
      </View>
    );
  }
  // Only an array without rows counts as empty. Null or undefined data goes on to the list below.
  if (data?.length === 0) {
    return (
      <EmptyState
        icon={emptyState?.icon || 'FunctionalErrorCircle'}
        title={emptyState?.title ?? t('dkm:Stores.Assortment.Swimlane.EmptyState.HeroMessage')}
        body={emptyState?.body ?? t('dkm:Stores.Assortment.Swimlane.EmptyState.BodyCopy')}
      />
    );
  }
  // `listProps` is spread last, so a caller's `contentContainerStyle` or footer replaces the one
  // set here as a whole.
  return (
    <>
      <KeyboardAwareFlashList
        listRef={listRef}
        data={data}
        renderItem={renderRow}
        getItemType={getRowType}
        estimatedItemSize={HORIZONTAL_TILE_MIN_HEIGHT}
        contentContainerStyle={styles.content}
        onEndReached={() => {
          // The end can be reached again while a page is loading, which must not start a second
          // request. After a failure scrolling no longer asks; the retry in the footer does.
          if (!isFetchingNextPage && !isNextPageError) void fetchNextPage?.();
        }}
        refreshControl={
          refetch && <RefreshControl enabled={isInternetReachable} onRefresh={refetch} />
        }
        ListFooterComponent={
          <NextPageFooter
            isFetching={isFetchingNextPage}
            hasFailed={isNextPageError}
            onRetry={fetchNextPage}
          />
        }
        {...listProps}
      />
      <ShoppingListScrollToActiveItemIndex listRef={listRef} />
    </>
  );
}

/**
 * Tests that the key is there, not that it has a value.
 */
const isProduct = (row: Row): row is ListableProduct => 'technicalArticleNumber' in row;

/** A row is used again for one of its kind, which changes less of it. */
const getRowType = (row: Row) =>
  isProduct(row) ? (row.promotions?.length ? 'offer' : 'product') : 'section';

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  loader: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { padding: 0 },
}));
