import { ListSubTypeV2 } from '@/api/schema/enums';
import { UNSAFE_NAV_REF_STATIC as navigation } from '@/navigation/containerReference';

type List = {
  /** A brand has one list only. */
  listId?: string;
  listSubType?: ListSubTypeV2 | null;
};

const openTab = (params: ReactNavigation.RootParamList['LOGGED_IN_APP_NAVIGATOR']) =>
  navigation.navigate('LOGGED_IN_APP_NAVIGATOR', params);

/**
 * In a brand's shop its own list opens there; otherwise the list opens in its tab, with the overview behind it.
 * Whatever lies over the tabs is closed.
 */
export function openList({ listId, listSubType }: List, navigator?: string): void {
  if (navigator === 'DKM_NAVIGATOR') {
    openTab({
      screen: 'SHOPS_NAVIGATOR',
      params: { screen: 'DKM_NAVIGATOR', params: { screen: 'DKM_SHOPPING_LIST_ITEMS_SCREEN' } },
    });
  } else if (navigator === 'RILO_NAVIGATOR' || navigator === 'RILO_PRODUCT_SEARCH_NAVIGATOR') {
    openTab({
      screen: 'SHOPS_NAVIGATOR',
      params: { screen: 'RILO_NAVIGATOR', params: { screen: 'RILO_SHOPPING_LIST_ITEMS_SCREEN' } },
    });
  } else {
    const name = ITEMS_SCREENS[listSubType ?? ListSubTypeV2.Transversal];
    openTab({
      screen: 'SHOPPING_LIST_NAVIGATOR',
      params: {
        state: {
          index: 1,
          routes: [{ name: 'SHOPPING_LIST_OVERVIEW' }, { name, params: { listId } }],
        },
      },
    });
  }
}

const ITEMS_SCREENS = {
  [ListSubTypeV2.Dkm]: 'DKM_SHOPPING_LIST_ITEMS_SCREEN',
  [ListSubTypeV2.Rilo]: 'RILO_SHOPPING_LIST_ITEMS_SCREEN',
  [ListSubTypeV2.Transversal]: 'TRANSVERSAL_SHOPPING_LIST_ITEMS_SCREEN',
  [ListSubTypeV2.Favorite]: 'TRANSVERSAL_SHOPPING_LIST_ITEMS_SCREEN',
} as const;
