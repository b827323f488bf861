import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { useDKMFavorites } from '@/features/favorites';
import { useDkmListId } from '@/features/lists';
import {
  useDKMActionsForYouProducts,
  useDKMLastReceipt,
  useDKMMostBoughtProducts,
  useDKMSmartShoppingList,
} from '@/features/shops';
import { useTranslation } from '@/i18n/useTranslation';
import { getPageName } from '@/navigation/pageName';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { DISMISS_KEYBOARD_ON_DRAG } from '@/ui/keyboard/scrollSettings';
import { useKeyboardInsets } from '@/ui/keyboard/useKeyboardInsets';
import { SearchOverviewAssortmentView } from '../categories/SearchOverviewAssortmentView';
import { ProductCategoryType, useProductCategories } from '../categories/useProductCategories';
import { DKMProductsSwimlane } from './DKMProductsSwimlane';

/** What the customer may want before typing anything. */
export function DKMSearchOverviewScreen() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { data: listId } = useDkmListId();
  const { rootCategories, isLoading } = useProductCategories({ type: ProductCategoryType.Dkm });
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={DISMISS_KEYBOARD_ON_DRAG}
      contentInset={useKeyboardInsets(8 * theme.metrics.gridSize)}
      style={styles.screen}
    >
      <SearchOverviewAssortmentView
        isLoading={isLoading}
        rootCategories={rootCategories}
        title={t('dkm:Stores.Assortment.FeatureTitle')}
        showAllButtonTitle={t('dkm:Stores.Assortment.Search.Swimlane.ButtonTitle')}
        onPressShowAllButton={() => navigation.navigate('DKM_ASSORTMENT_SCREEN')}
        onSelectAssortment={(id, name) =>
          navigation.navigate('DKM_ASSORTMENT_SCREEN', {
            id,
            trackingName: getPageName('DKM_ASSORTMENT_SCREEN', name),
          })
        }
      />
      {listId && <PersonalProducts />}
    </ScrollView>
  );
}

/** What was put together for this customer. Each strip that has nothing stays away. */
function PersonalProducts() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { favorites, isLoading: isLoadingFavorites } = useDKMFavorites({ limit: 5 });
  const lanes = [
    {
      list: 'actions for you',
      title: t('dkm:Stores.StoreOverview.ActionsForYou.Title'),
      source: useDKMActionsForYouProducts(),
      showAll: () => navigation.navigate('DKM_ACTIONS_FOR_YOU_OVERVIEW_SCREEN'),
    },
    {
      list: 'favorites',
      title: t('dkm:Stores.StoreOverview.Favorites.Title'),
      source: { products: favorites, isLoading: isLoadingFavorites },
      showAll: () =>
        navigation.navigate('DKM_FAVORITES_NAVIGATOR', {
          screen: 'FAVORITES_OVERVIEW_SCREEN',
          params: { shop: 'dkm', themeName: 'dkm' },
        }),
    },
    {
      list: 'last receipt',
      title: t('dkm:Stores.Assortment.LastReceipt.Swimlane.Title'),
      source: useDKMLastReceipt(),
      showAll: () => navigation.navigate('DKM_LAST_RECEIPT_PRODUCTS_SCREEN'),
    },
    {
      list: 'most bought products',
      title: t('dkm:Stores.Assortment.MostBoughtProducts.Swimlane.Title'),
      source: useDKMMostBoughtProducts(),
      showAll: () => navigation.navigate('DKM_MOST_BOUGHT_PRODUCTS_SCREEN'),
    },
    {
      list: 'smart shoppinglist',
      title: t('dkm:Stores.Assortment.SmartShoppingList.Swimlane.Title'),
      source: useDKMSmartShoppingList(),
      showAll: () => navigation.navigate('DKM_SMART_SHOPPING_LIST_PRODUCTS_SCREEN'),
    },
  ];
  return lanes.map(({ list, title, source, showAll }) => (
    <DKMProductsSwimlane
      key={list}
      title={title}
      isLoading={source.isLoading}
      products={source.products}
      navigate={showAll}
      tracking={{ list }}
    />
  ));
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
