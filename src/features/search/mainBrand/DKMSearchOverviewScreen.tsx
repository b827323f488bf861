import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, useMemo } from 'react';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useDKMFavorites } from '@/features/favorites';
import { useDkmListId } from '@/features/lists';
import {
  useDKMActionsForYouProducts,
  useDKMLastReceipt,
  useDKMMostBoughtProducts,
  useDKMSmartShoppingList,
} from '@/features/shops';
import type { TextKey } from '@/i18n/textKey';
import { useTranslation } from '@/i18n/useTranslation';
import { getPageName } from '@/navigation/pageName';
import { SearchOverviewAssortmentView } from '../categories/SearchOverviewAssortmentView';
import { ProductCategoryType, useProductCategories } from '../categories/useProductCategories';
import { SearchOverviewPage } from '../views/SearchOverviewPage';
import { DKMProductsSwimlane } from './DKMProductsSwimlane';

/** What the customer may want before typing anything. */
export function DKMSearchOverviewScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { data: listId } = useDkmListId();
  const { rootCategories, isLoading, refetch } = useProductCategories({
    type: ProductCategoryType.Dkm,
  });
  return (
    <SearchOverviewPage>
      <SearchOverviewAssortmentView
        isLoading={isLoading}
        rootCategories={rootCategories}
        onRetry={refetch}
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
      {listId && <ActionsForYou />}
      {listId && <Favorites />}
      {listId && <LastReceipt />}
      {listId && <MostBoughtProducts />}
      {listId && <SmartShoppingList />}
    </SearchOverviewPage>
  );
}

// What was put together for this customer. Each strip comes with its own products, and stays away without any.

function ActionsForYou() {
  const navigation = useNavigation();
  return (
    <Strip
      list="actions for you"
      title="dkm:Stores.StoreOverview.ActionsForYou.Title"
      {...useDKMActionsForYouProducts()}
      onPressShowAll={() => navigation.navigate('DKM_ACTIONS_FOR_YOU_OVERVIEW_SCREEN')}
    />
  );
}

function Favorites() {
  const navigation = useNavigation();
  const { favorites, isLoading } = useDKMFavorites({ limit: 5 });
  return (
    <Strip
      list="favorites"
      title="dkm:Stores.StoreOverview.Favorites.Title"
      products={favorites}
      isLoading={isLoading}
      onPressShowAll={() =>
        navigation.navigate('DKM_FAVORITES_NAVIGATOR', {
          screen: 'FAVORITES_OVERVIEW_SCREEN',
          params: { shop: 'dkm', themeName: 'dkm' },
        })
      }
    />
  );
}

function LastReceipt() {
  const navigation = useNavigation();
  return (
    <Strip
      list="last receipt"
      title="dkm:Stores.Assortment.LastReceipt.Swimlane.Title"
      {...useDKMLastReceipt()}
      onPressShowAll={() => navigation.navigate('DKM_LAST_RECEIPT_PRODUCTS_SCREEN')}
    />
  );
}

function MostBoughtProducts() {
  const navigation = useNavigation();
  return (
    <Strip
      list="most bought products"
      title="dkm:Stores.Assortment.MostBoughtProducts.Swimlane.Title"
      {...useDKMMostBoughtProducts()}
      onPressShowAll={() => navigation.navigate('DKM_MOST_BOUGHT_PRODUCTS_SCREEN')}
    />
  );
}

function SmartShoppingList() {
  const navigation = useNavigation();
  return (
    <Strip
      list="smart shoppinglist"
      title="dkm:Stores.Assortment.SmartShoppingList.Swimlane.Title"
      {...useDKMSmartShoppingList()}
      onPressShowAll={() => navigation.navigate('DKM_SMART_SHOPPING_LIST_PRODUCTS_SCREEN')}
    />
  );
}

type StripProps = Pick<ComponentProps<typeof DKMProductsSwimlane>, 'products' | 'isLoading'> & {
  /** As measurements know it. */
  list: string;
  title: TextKey;
  onPressShowAll: () => void;
};

function Strip({ list, title, products, isLoading, onPressShowAll }: StripProps) {
  const { t } = useTranslation();
  return (
    <DKMProductsSwimlane
      title={t(title)}
      isLoading={isLoading}
      products={products}
      navigate={useLatestCallback(onPressShowAll)}
      tracking={useMemo(() => ({ list }), [list])}
    />
  );
}
