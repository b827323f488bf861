/*
 * Shows products in a long list with paging, pull to refresh and an optional header with count and
 * sort button. PektoProductList only puts the tiles provider around ProductList, which reads the
 * state of that provider and so has to stay below it. ProductList then chooses between loader,
 * failure, empty state and list, in that order. It holds no data of its own: products, flags and
 * the functions that fetch come in as props.
 */
import { type ReactElement, useCallback } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import {
  HORIZONTAL_TILE_MIN_HEIGHT,
  ProductCountHeader,
  ProductsListContentLoader,
  type YeltoBasicProduct,
} from '@/features/products';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { findRow } from '@/ui/keyboard/findRow';
import {
  KeyboardAwareFlashList,
  type KeyboardAwareFlashListProps,
} from '@/ui/keyboard/KeyboardAwareFlashList';
import { RefreshControl } from '@/ui/keyboard/RefreshControl';
import { NextPageFooter } from '@/ui/lists/NextPageFooter';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailureState } from '@/ui/states/FailureState';
import { useIsPektoFilterActive } from '../filters/productFilterStore';
import { PEKTO_ECO_SCORE_FILTER, PEKTO_NUTRI_SCORE_FILTER } from '../filters/productFilters';
import {
  PektoProductsListItem,
  type PektoProductsListItemProps,
} from '../tiles/PektoProductsListItem';
import {
  PektoProductTilesProvider,
  usePektoProductTiles,
} from '../tiles/PektoProductTilesProvider';

/**
 * The list sets data and renderItem itself, and contentContainerStyle comes back below as a prop
 * of its own. Whatever else the list component takes can be passed through.
 */
type ListViewProps = Omit<
  KeyboardAwareFlashListProps<YeltoBasicProduct>,
  'data' | 'renderItem' | 'contentContainerStyle'
>;

export type PektoProductListProps = Partial<ListViewProps> &
  Pick<
    PektoProductsListItemProps,
    | 'activePromotionId'
    | 'arePromotionsClickable'
    | 'hideAmountPickerPromotions'
    | 'trackedProductList'
  > & {
    /** Of the pages that have come so far. */
    products: readonly YeltoBasicProduct[];
    /** Of all pages. */
    total?: number;
    /** For the first time. */
    isLoading?: boolean;
    /** There is nothing to show because the request has failed. */
    isError?: boolean;
    /**
     * Called when the customer nears the end, and by the retry in the footer. The result is
     * ignored.
     */
    fetchNextPage?: () => unknown;
    isFetchingNextPage?: boolean;
    /**
     * Stops the loading by scrolling until the host clears it; the footer offers the retry.
     */
    isNextPageError?: boolean;
    /** Also what a customer pulls the list down for. */
    refetch?: () => unknown;
    /** With both, the list begins with its count and the sort button. */
    selectedSort?: { title: string; accessibilityLabel?: string; accessibilityHint?: string };
    showSortOrderBottomSheet?: () => void;
    /** For hosts that show the list without products too. */
    emptyState?: { icon?: IconSource; title?: string; body?: string; button?: ReactElement };
    /** Prices are on the screen: the server counts them again with each change. */
    shouldUpdateBasketPrice?: boolean;
    /**
     * Goes to the loader as well as to the list, but not to the empty state.
     */
    contentContainerStyle?: StyleProp<ViewStyle>;
  };

/** A long list of products of the web shop, each with its way into the basket. Who shows it fetches the data. */
export const PektoProductList = ({ shouldUpdateBasketPrice, ...props }: PektoProductListProps) => (
  <PektoProductTilesProvider shouldUpdateBasketPrice={shouldUpdateBasketPrice}>
    <ProductList {...props} />
  </PektoProductTilesProvider>
);

function ProductList({
  products,
  total = 0,
  isLoading = false,
  isError = false,
  fetchNextPage,
  isFetchingNextPage = false,
  isNextPageError = false,
  refetch,
  selectedSort,
  showSortOrderBottomSheet,
  emptyState,
  trackedProductList,
  activePromotionId,
  arePromotionsClickable,
  hideAmountPickerPromotions,
  contentContainerStyle,
  ...listProps
}: Omit<PektoProductListProps, 'shouldUpdateBasketPrice'>) {
  const { styles } = useThemedStyles(themedStyles);
  const { isInternetReachable } = useInternetStatus();
  // While an amendment is being requested the loader takes the place of the list. The active
  // product is the one whose row the list is given to scroll to.
  const { isRequestingAmendOrder, activeProductId } = usePektoProductTiles();
  // The two score labels are shown on the items only while the filter for that score is on.
  const showEcoScoreLabel = useIsPektoFilterActive(PEKTO_ECO_SCORE_FILTER);
  const showNutriScoreLabel = useIsPektoFilterActive(PEKTO_NUTRI_SCORE_FILTER);
  // Keeps the same function until one of these values changes, so that a new page or a flag
  // doesn't make the rows draw again for nothing.
  const renderItem = useCallback(
    ({ item, index }: { item: YeltoBasicProduct; index: number }) => (
      <PektoProductsListItem
        product={item}
        position={index}
        trackedProductList={trackedProductList}
        activePromotionId={activePromotionId}
        arePromotionsClickable={arePromotionsClickable}
        hideAmountPickerPromotions={hideAmountPickerPromotions}
        showEcoScoreLabel={showEcoScoreLabel}
        showNutriScoreLabel={showNutriScoreLabel}
      />
    ),
    [
      activePromotionId,
      arePromotionsClickable,
      hideAmountPickerPromotions,
      showEcoScoreLabel,
      showNutriScoreLabel,
      trackedProductList,
    ],
  );

  // One without the other gives no header, in the loader too, so nothing jumps when the products
  // arrive.
  const hasHeader = Boolean(selectedSort && showSortOrderBottomSheet);
  if (isLoading || isRequestingAmendOrder) {
    return (
      <View style={[styles.page, contentContainerStyle]}>
        <ProductsListContentLoader withHeader={hasHeader} />
      </View>
    );
  }
  // Comes after the loader, so a retry that sets isLoading shows the loader again. Without refetch
  // there is nothing to retry with, and a failure without products ends at the empty state.
  if (isError && refetch) return <FailureState onRetry={refetch} />;
  // With no products the header keeps its count but loses the sort button. The beginning is the
  // ids of the first page joined together: another sort order usually changes it, while a page
  // added behind a full first one doesn't. The props of the host come last on the list and so win
  // over those set here; a host that passes onEndReached replaces the paging.
  return (
    <View style={styles.page}>
      {selectedSort && showSortOrderBottomSheet && (
        <ProductCountHeader
          accessibilityLiveRegion="polite"
          count={total}
          buttonProps={
            products.length > 0
              ? {
                  title: selectedSort.title,
                  accessibilityLabel: selectedSort.accessibilityLabel,
                  accessibilityHint: selectedSort.accessibilityHint,
                  onPress: showSortOrderBottomSheet,
                }
              : undefined
          }
        />
      )}
      {products.length === 0 ? (
        <EmptyState
          icon={emptyState?.icon ?? 'FunctionalErrorCircle'}
          title={emptyState?.title}
          body={emptyState?.body}
        >
          {emptyState?.button}
        </EmptyState>
      ) : (
        <KeyboardAwareFlashList
          data={products}
          renderItem={renderItem}
          keyExtractor={getId}
          beginning={hasHeader ? products.slice(0, DEFAULT_PAGE_SIZE).map(getId).join() : undefined}
          estimatedItemSize={HORIZONTAL_TILE_MIN_HEIGHT}
          scrollIndex={findRow(products, ({ id }) => id === activeProductId)}
          onEndReachedThreshold={0.8}
          onEndReached={() => {
            // The end can be reached again while a page is still on its way, which would ask for
            // it twice. After a failure, scrolling would otherwise repeat the request over and
            // over.
            if (!isFetchingNextPage && !isNextPageError) void fetchNextPage?.();
          }}
          scrollEventThrottle={16}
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
          contentContainerStyle={StyleSheet.flatten([styles.list, contentContainerStyle])}
          {...listProps}
        />
      )}
    </View>
  );
}

/**
 * Outside the component, so the list gets the same function on each render.
 */
const getId = ({ id }: YeltoBasicProduct) => id;

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  list: { backgroundColor: colors.colorNeutral000 },
}));
