import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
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
import { DISMISS_KEYBOARD_ON_DRAG } from '@/ui/keyboard/scrollSettings';
import { useKeyboardInsets } from '@/ui/keyboard/useKeyboardInsets';
import { MAX_PREVIEW_ITEMS } from '../categories/previewSizes';
import { SearchOverviewAssortmentView } from '../categories/SearchOverviewAssortmentView';

/** What the customer may want before typing anything. Each strip that has nothing stays away. */
export function PektoSearchOverview() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { catalogId, terraviCatalogId } = usePektoBasketContextCatalogIds() ?? {};
  const shopName = usePektoBasketContextShopName();
  const { categories, isLoading } = usePektoProductCategories({ catalogId, shopName });
  const favorites = usePektoFavorites({
    dkmCatalogId: catalogId ?? undefined,
    terraviCatalogId: terraviCatalogId ?? undefined,
  });
  const frequent = usePektoFrequentlyPurchasedProducts({ size: PAGE_SIZE, page: 1 });
  const lastOrder = usePektoLastOrderProducts({ size: PAGE_SIZE, page: 1 });
  const { marketingLists } = usePektoMarketingLists();
  const lane = {
    numberOfProductsToShow: MAX_PREVIEW_ITEMS,
    trackedProductList: 'thematic swimlane',
    style: styles.lane,
  };
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={DISMISS_KEYBOARD_ON_DRAG}
      contentInset={useKeyboardInsets(8 * theme.metrics.gridSize)}
      style={styles.screen}
    >
      <SearchOverviewAssortmentView
        isLoading={isLoading}
        rootCategories={categories}
        title={t('pekto:Assortment.FeatureTitle')}
        showAllButtonTitle={t('pekto:Assortment.ShowAll')}
        onPressShowAllButton={() =>
          navigation.navigate('PEKTO_ASSORTMENT_SCREEN', {
            trackingName: getPageName(
              'PEKTO_ASSORTMENT_SCREEN',
              t('pekto:Assortment.FeatureTitle'),
            ),
          })
        }
        onSelectAssortment={(categoryId, name) =>
          navigation.navigate('PEKTO_ASSORTMENT_SCREEN', {
            categoryId,
            name,
            trackingName: getPageName('PEKTO_ASSORTMENT_SCREEN', name),
          })
        }
      />
      <PektoProductsSwimlane
        {...lane}
        title={t('pekto:ProductsSwimlane.Favorites')}
        products={favorites.favorites}
        isLoading={favorites.isLoading}
        onPressHeader={() =>
          navigation.navigate('PEKTO_FAVORITES_NAVIGATOR', {
            screen: 'FAVORITES_OVERVIEW_SCREEN',
            params: { shop: 'pekto' },
          })
        }
      />
      <PektoProductsSwimlane
        {...lane}
        title={t('pekto:Lists.FrequentlyPurchasedProducts.Title')}
        products={frequent.frequentlyPurchasedProducts}
        isLoading={frequent.isLoading}
        onPressHeader={() => navigation.navigate('PEKTO_FREQUENTLY_PURCHASED_PRODUCTS_SCREEN')}
      />
      <PektoProductsSwimlane
        {...lane}
        title={t('pekto:Lists.LastOrderProducts.Title')}
        products={lastOrder.lastOrderProducts}
        isLoading={lastOrder.isLoading}
        onPressHeader={() => navigation.navigate('PEKTO_LAST_ORDER_PRODUCTS_SCREEN')}
      />
      {marketingLists.map(({ listName, products }) => (
        <PektoProductsSwimlane
          {...lane}
          key={listName}
          title={listName}
          products={products}
          onPressHeader={() =>
            navigation.navigate('PEKTO_MARKETING_LIST_PRODUCTS_SCREEN', { listName })
          }
        />
      ))}
    </ScrollView>
  );
}

const PAGE_SIZE = 50;

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  lane: { marginBottom: spacing.m },
}));
