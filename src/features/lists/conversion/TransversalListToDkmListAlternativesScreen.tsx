/*
 * Searches the store for the name of one item and lets the customer put a product in its place.
 * Item and list arrive as route parameters, the results come from the search, and a choice is
 * written to the conversion before the screen goes back to where it was opened. The lists
 * themselves aren't changed here.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { ListSubTypeV2, SortOption } from '@/api/schema/enums';
import { SearchResults, useDKMInfiniteProductSearch } from '@/features/search';
import { useDKMTransversalListConversionActions } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { EmptyState } from '@/ui/states/EmptyState';
import { useToast } from '@/ui/toasts/useToast';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useDkmListId } from '../data/shoppingLists';
import { useShoppingListItems } from '../data/shoppingList';
import { getItemName } from '../domain/getItemName';
import type { ListableProduct } from '../domain/listableProduct';
import { getListItem } from '../domain/listItems';
import { replaceItem } from '../items/swap/replaceItem';
import { DKMProductSwapItem } from '../tiles/DKMProductSwapItem';
import { trackProductSwapEvent } from './conversionEvents';

/** Products of the store for something that it doesn't have, or that are only words to it. */
export function TransversalListToDkmListAlternativesScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { showToast } = useToast();
  const { listItem, list } =
    useRoute<RouteProp<RouteParameters, 'DKM_TRANSVERSAL_LIST_TO_DKM_LIST_ALTERNATIVES_SCREEN'>>()
      .params;
  const { swapTransversalConversionItem } = useDKMTransversalListConversionActions();
  // Serves as both the title and the search term, so the customer sees in quotes what was searched
  // for.
  const name = getItemName(listItem);
  useNavTitle(`"${name}"`);

  const search = useDKMInfiniteProductSearch({
    variables: {
      searchTerm: name,
      sortOption: SortOption.Relevance,
      sortOrder: null,
      includePreferenceFilter: false,
    },
    tracking: { searchMethod: 'swap' },
  });
  const { data: dkmListId } = useDkmListId();
  // The brand's list is read as well as the one being converted, because a product may already
  // stand on either.
  const { items } = useShoppingListItems({ listId: dkmListId, listSubType: ListSubTypeV2.Dkm });

  // The item is swapped under its old id before the screen goes back, so the page behind it can
  // already show the product. The message comes last and appears over that page.
  const choose = useLatestCallback((product: ListableProduct) => {
    trackProductSwapEvent({ listId: list.id, replaced: listItem, product });
    swapTransversalConversionItem({
      listItemId: listItem.id,
      alternativeItem: replaceItem(listItem, product),
    });
    navigation.goBack();
    showToast({
      text: t('dkm:TransversalListToDKMList.Steps.Confirm.SwapItem.SuccessAlert.Title'),
      tracking: { topic: 'Successfully swapped item in transversal to dkm list conversion' },
    });
  });
  // Depends on the items of both lists, so that rows are drawn anew once the brand's list has
  // loaded or changed.
  const renderProduct = useCallback(
    (product: ListableProduct) => {
      // The brand's list is asked first and the converted list second; a product on both is shown
      // with its item from the brand's list.
      const id = product.technicalArticleNumber;
      return (
        <DKMProductSwapItem
          product={product}
          // It would stand there twice.
          existingShoppingListItem={
            getListItem({ listItems: items, id }) ?? getListItem({ listItems: list.items, id })
          }
          onSwapButtonPress={() => choose(product)}
        />
      );
    },
    [choose, items, list.items],
  );
  return (
    <SearchResults
      search={search}
      renderProduct={renderProduct}
      empty={
        <EmptyState
          icon="FunctionalSearchQuestion"
          title={t('dkm:Stores.Assortment.Search.EmptyState.HeroMessage')}
          body={t('dkm:Stores.Assortment.Search.EmptyState.BodyCopy')}
        />
      }
    />
  );
}
