import type { GenericNavigation } from '@react-navigation/native';
import type { RouteParameters } from '@/navigation/routeParameters';

type Target =
  | 'DKM_PRODUCT_DETAIL_SCREEN'
  | 'DKM_PRODUCT_SWAP_SCREEN'
  | 'DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN'
  | 'RILO_PRODUCT_DETAIL_SCREEN'
  | 'RILO_PRODUCT_SEARCH_NAVIGATOR';

/**
 * Opens a screen over a store's list. The second brand's list stands in two tabs, and neither has all that can be
 * opened from it: the other one opens then, with the list below the screen, so that the way back leads to the list.
 */
export function openOverList<Name extends Target>(
  navigation: GenericNavigation<ReactNavigation.RootParamList>,
  name: Name,
  params?: RouteParameters[Name],
): void {
  const target = { name, params };
  if (navigation.getState()?.routeNames.includes(name)) {
    navigation.dispatch({ type: 'NAVIGATE', payload: target });
    return;
  }
  const list = { name: 'RILO_SHOPPING_LIST_ITEMS_SCREEN' };
  const tab = name.startsWith('RILO')
    ? {
        screen: 'SHOPS_NAVIGATOR',
        params: pile([
          { name: 'SHOPS_SCREEN' },
          { name: 'RILO_NAVIGATOR', params: pile([{ name: 'RILO_HOME_SCREEN' }, list, target]) },
        ]),
      }
    : {
        screen: 'SHOPPING_LIST_NAVIGATOR',
        params: pile([{ name: 'SHOPPING_LIST_OVERVIEW' }, list, target]),
      };
  navigation.dispatch({
    type: 'NAVIGATE',
    payload: { name: 'LOGGED_IN_APP_NAVIGATOR', params: tab },
  });
}

/** The last one is on top. */
const pile = (routes: { name: string; params?: object }[]) => ({
  state: { index: routes.length - 1, routes },
});
