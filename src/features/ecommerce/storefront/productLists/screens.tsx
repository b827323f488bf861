/*
 * Three screens that show a product list by category: frequently purchased products, the last
 * order and a marketing list. The first two fetch all pages and leave loading, failure and layout
 * to ProductsScreen. The marketing list has its own path, because it must first find its list by
 * name among all the lists and may not find it.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { PektoSectionListContentLoader } from '@/features/ecommerce/basket';
import { ProductCountHeader, type YeltoBasicProduct } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { UniversalSearchResultsHeader } from '@/ui/search/UniversalSearchResultsHeader';
import { FailureState } from '@/ui/states/FailureState';
import { usePektoFrequentlyPurchasedProducts } from '../data/usePektoFrequentlyPurchasedProducts';
import { usePektoLastOrderProducts } from '../data/usePektoLastOrderProducts';
import { usePektoMarketingLists } from '../data/usePektoMarketingLists';
import { PektoProductsPerCategorySectionList } from './PektoProductsPerCategorySectionList';

export function PektoFrequentlyPurchasedProductsScreen() {
  // What remains in query after the products are taken out, such as isLoading, isError and
  // refetch, is passed on as it is to ProductsScreen.
  const { frequentlyPurchasedProducts, ...query } = usePektoFrequentlyPurchasedProducts({
    fetchAllPages: true,
  });
  return (
    <ProductsScreen
      {...query}
      products={frequentlyPurchasedProducts}
      trackedProductList="most bought products"
    />
  );
}

export function PektoLastOrderProductsScreen() {
  const { lastOrderProducts, ...query } = usePektoLastOrderProducts({ fetchAllPages: true });
  return (
    <ProductsScreen {...query} products={lastOrderProducts} trackedProductList="last receipt" />
  );
}

export function PektoMarketingListProductsScreen() {
  const { params } = useRoute<RouteProp<RouteParameters, 'PEKTO_MARKETING_LIST_PRODUCTS_SCREEN'>>();
  const { t } = useTranslation();
  // An empty listName also falls through to listId, which || does and ?? would not. The result is
  // both the title and the key for the search below.
  const name = params.listName || params.listId || '';
  useNavTitle(name);
  const { marketingLists, isLoading, isError, refetch } = usePektoMarketingLists();
  // Compared with listName even when the name came from listId. If two lists have the same name,
  // the first is taken; if none has, the header says so above an empty list.
  const list = marketingLists.find(({ listName }) => listName === name);
  if (isLoading) return <PektoSectionListContentLoader />;
  if (isError) return <FailureState onRetry={refetch} />;
  return (
    <PektoProductsPerCategorySectionList
      products={list?.products ?? NONE}
      trackedProductList="smart shoppinglist"
      ListHeaderComponent={
        list ? (
          <ProductCountHeader count={list.products.length} />
        ) : (
          // An old link can lead here.
          <UniversalSearchResultsHeader title={t('pekto:MarketingList.NotFound')} />
        )
      }
    />
  );
}

/**
 * One array for all renders. A literal [] in the JSX would be new each time and make the section
 * list group again.
 */
const NONE: YeltoBasicProduct[] = [];

type ProductsScreenProps = {
  products: readonly YeltoBasicProduct[];
  isLoading: boolean;
  isError: boolean;
  refetch: () => unknown;
  trackedProductList: string;
};

/** The list grows under its count until all pages are there. */
function ProductsScreen({
  products,
  isLoading,
  isError,
  refetch,
  trackedProductList,
}: ProductsScreenProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Loading is tested before failure, so a retry that sets isLoading shows the loader again. A
  // failure replaces the whole list, including products that had already arrived.
  if (isLoading) return <PektoSectionListContentLoader />;
  if (isError) return <FailureState onRetry={refetch} />;
  return (
    <View style={styles.screen}>
      <ProductCountHeader count={products.length} />
      <PektoProductsPerCategorySectionList
        products={products}
        trackedProductList={trackedProductList}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
