/*
 * Lists the products whose ids came with an advertisement, inside the theme and the maintenance
 * and onboarding wrappers. The ids are split from one route parameter and looked up by a query,
 * and each product is drawn together with the customer's list id. A product that isn't available
 * can send the customer on to a search for alternatives.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import {
  type ListableProduct,
  ShoppingListScrollToActiveItemIndex,
  useDkmListId,
} from '@/features/lists';
import { HORIZONTAL_TILE_MIN_HEIGHT, ProductsListContentLoader } from '@/features/products';
import { DkmOnboardedGuard, DKMMaintenanceWrapper } from '@/features/shops';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { FailureState } from '@/ui/states/FailureState';
import { splitProductIds } from './advertisedProducts';
import { DKMProductsByAdScreenItem } from './DKMProductsByAdScreenItem';
import { NoAdvertisedProducts } from './NoAdvertisedProducts';
import { useDKMProductsByAd } from './useDKMProductsByAd';

/** What an advertisement promotes, at the main brand. */
export const GuardedDKMProductsByAdScreen = () => (
  <ThemeProvider theme="dkm">
    <DKMMaintenanceWrapper>
      <DkmOnboardedGuard>
        <DKMProductsByAdScreen />
      </DkmOnboardedGuard>
    </DKMMaintenanceWrapper>
  </ThemeProvider>
);

function DKMProductsByAdScreen() {
  const { params } = useRoute<RouteProp<RouteParameters, 'HOME_DKM_PRODUCTS_BY_AD_SCREEN'>>();
  useNavTitle(params?.title ?? '');
  const navigation = useNavigation();
  // Connects the list with ShoppingListScrollToActiveItemIndex, which is drawn next to it and gets
  // no other handle on it.
  const listRef = useRef<FlashListRef<ListableProduct>>(null);
  const productIds = splitProductIds(params?.productIds);
  const { data: listId, isLoading: isListLoading } = useDkmListId();
  const { products, isLoading, isError, refetch } = useDKMProductsByAd({
    variables: { productIds, includeUnavailableProducts: true },
  });
  // Rows need both the products and the list id, so either one loading keeps the placeholders up.
  // There are as many as ids asked for: "29522,29688" gives two.
  if (isLoading || isListLoading) {
    return <ProductsListContentLoader withHeader={false} numberOfProducts={productIds.length} />;
  }
  if (isError) return <FailureState onRetry={refetch} />;
  // Besides catching an empty answer, this narrows listId to a real value, which the rows below
  // require.
  if (!products?.length || !listId) return <NoAdvertisedProducts onRetry={refetch} />;

  const findAlternatives = ({ brand, topCategoryId }: ListableProduct) => {
    // A category such as "12" becomes categories: [12]; a missing or unreadable one gives NaN, and
    // the filter then holds the brand alone.
    const category = Number.parseInt(topCategoryId ?? '', 10);
    navigation.navigate('HOME_DKM_PRODUCTS_ALTERNATIVES_SCREEN', {
      longName: brand ?? '',
      searchFilter: {
        brands: [brand ?? ''],
        ...(Number.isNaN(category) ? {} : { categories: [category] }),
      },
    });
  };
  return (
    <>
      <KeyboardAwareFlashList
        listRef={listRef}
        data={products}
        keyExtractor={({ technicalArticleNumber }) => technicalArticleNumber}
        estimatedItemSize={HORIZONTAL_TILE_MIN_HEIGHT}
        renderItem={({ item, index }) => (
          <DKMProductsByAdScreenItem
            item={item}
            index={index}
            listId={listId}
            onFindAlternatives={findAlternatives}
          />
        )}
      />
      <ShoppingListScrollToActiveItemIndex listRef={listRef} />
    </>
  );
}
