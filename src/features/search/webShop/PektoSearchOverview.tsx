/*
 * Fills the search page before anything is typed: the categories first, then strips of products.
 * Each section reads its data through its own hook and opens its own full screen, so their loading
 * states stay apart. Everything but the categories is drawn by one shared strip, which fixes
 * preview length, tracking name and spacing. The number of strips is not fixed, since the
 * marketing lists add one for each list.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import {
  usePektoBasketContextCatalogIds,
  usePektoBasketContextShopName,
} from '@/features/ecommerce/basket';
import {
  PektoProductsSwimlane,
  usePektoFrequentlyPurchasedProducts,
  usePektoLastOrderProducts,
  usePektoMarketingLists,
  usePektoProductCategories,
} from '@/features/ecommerce/storefront';
import { usePektoFavorites } from '@/features/favorites';
import { useTranslation } from '@/i18n/useTranslation';
import { getPageName } from '@/navigation/pageName';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { MAX_PREVIEW_ITEMS } from '../categories/previewSizes';
import { SearchOverviewAssortmentView } from '../categories/SearchOverviewAssortmentView';
import { SearchOverviewPage } from '../views/SearchOverviewPage';

/** What the customer may want before typing anything. Each strip reads its own products, and stays away without any. */
export function PektoSearchOverview() {
  return (
    <SearchOverviewPage>
      <Assortment />
      <Favorites />
      <FrequentlyPurchasedProducts />
      <LastOrderProducts />
      <MarketingLists />
    </SearchOverviewPage>
  );
}

function Assortment() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The basket context may have no catalogue ids to give; the id is then undefined and goes to the
  // category query like that.
  const { catalogId } = usePektoBasketContextCatalogIds() ?? {};
  const shopName = usePektoBasketContextShopName();
  const { categories, isLoading, refetch } = usePektoProductCategories({ catalogId, shopName });
  // Serves both the button for everything and a single category. Spreading an undefined category
  // adds nothing, so the button opens the screen with a tracking name alone; a category '12' named
  // 'Dairy' adds categoryId '12' and name 'Dairy' to it.
  const openCategory = (name: string, category?: { categoryId: string; name: string }) =>
    navigation.navigate('PEKTO_ASSORTMENT_SCREEN', {
      ...category,
      trackingName: getPageName('PEKTO_ASSORTMENT_SCREEN', name),
    });
  return (
    <SearchOverviewAssortmentView
      isLoading={isLoading}
      rootCategories={categories}
      onRetry={refetch}
      title={t('pekto:Assortment.FeatureTitle')}
      showAllButtonTitle={t('pekto:Assortment.ShowAll')}
      onPressShowAllButton={() => openCategory(t('pekto:Assortment.FeatureTitle'))}
      onSelectAssortment={(categoryId, name) => openCategory(name, { categoryId, name })}
    />
  );
}

function Favorites() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { catalogId, terraviCatalogId } = usePektoBasketContextCatalogIds() ?? {};
  // Both ids can be null as well as undefined; the favorites hook gets undefined in either case.
  const { favorites, isLoading } = usePektoFavorites({
    dkmCatalogId: catalogId ?? undefined,
    terraviCatalogId: terraviCatalogId ?? undefined,
  });
  return (
    <Strip
      title={t('pekto:ProductsSwimlane.Favorites')}
      products={favorites}
      isLoading={isLoading}
      onPressHeader={() =>
        navigation.navigate('PEKTO_FAVORITES_NAVIGATOR', {
          screen: 'FAVORITES_OVERVIEW_SCREEN',
          params: { shop: 'pekto' },
        })
      }
    />
  );
}

function FrequentlyPurchasedProducts() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { frequentlyPurchasedProducts, isLoading } =
    usePektoFrequentlyPurchasedProducts(FIRST_PAGE);
  return (
    <Strip
      title={t('pekto:Lists.FrequentlyPurchasedProducts.Title')}
      products={frequentlyPurchasedProducts}
      isLoading={isLoading}
      onPressHeader={() => navigation.navigate('PEKTO_FREQUENTLY_PURCHASED_PRODUCTS_SCREEN')}
    />
  );
}

function LastOrderProducts() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { lastOrderProducts, isLoading } = usePektoLastOrderProducts(FIRST_PAGE);
  return (
    <Strip
      title={t('pekto:Lists.LastOrderProducts.Title')}
      products={lastOrderProducts}
      isLoading={isLoading}
      onPressHeader={() => navigation.navigate('PEKTO_LAST_ORDER_PRODUCTS_SCREEN')}
    />
  );
}

function MarketingLists() {
  const navigation = useNavigation();
  // No loading state is passed on here, because the strips themselves come from the answer: an
  // empty array draws nothing at all. The name of a list is its title, its React key and the
  // parameter by which its screen is opened, so two lists of the same name would clash.
  const { marketingLists } = usePektoMarketingLists();
  return marketingLists.map(({ listName, products }) => (
    <Strip
      key={listName}
      title={listName}
      products={products}
      onPressHeader={() =>
        navigation.navigate('PEKTO_MARKETING_LIST_PRODUCTS_SCREEN', { listName })
      }
    />
  ));
}

/**
 * Picked from the swimlane's own props, so that a change of their types there shows up here when
 * compiling.
 */
type StripProps = Pick<
  ComponentProps<typeof PektoProductsSwimlane>,
  'title' | 'products' | 'isLoading' | 'onPressHeader'
>;

/**
 * The shared values stand after the spread and so win over anything of the same name in the props.
 */
function Strip(props: StripProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <PektoProductsSwimlane
      {...props}
      numberOfProductsToShow={MAX_PREVIEW_ITEMS}
      trackedProductList="thematic swimlane"
      style={styles.lane}
    />
  );
}

/**
 * Shared by the frequent purchases and the last order. Up to 50 products are asked for, while the
 * strip sets its own limit with MAX_PREVIEW_ITEMS. As a constant of the module it is the same
 * object at each render.
 */
const FIRST_PAGE = { size: 50, page: 1 };

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  lane: { marginBottom: spacing.m },
}));
