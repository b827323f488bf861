/*
 * Decides what a press on the shops tab does while that tab is already in front. If the open
 * section has an entry in SHOP_HOMES and its home isn't showing, the press leads there; otherwise
 * the library's default goes ahead.
 */
import type { EventArg, NavigationProp } from '@react-navigation/native';
import { getCurrentRoute, getCurrentTabNavigator, getSection } from '../navigationState';
import type { RouteParameters } from '../routeParameters';

type TabNavigation = Pick<NavigationProp<RouteParameters>, 'getState' | 'navigate'>;

/** Shops with a home of their own, by section: the first press leads there, the next one to all shops. */
const SHOP_HOMES = new Map([
  ['PEKTO', { screen: 'PEKTO_NAVIGATOR', params: { screen: 'PEKTO_HOME_SCREEN' } } as const],
  ['DKM', { screen: 'DKM_NAVIGATOR', params: { screen: 'DKM_HOME_SCREEN' } } as const],
]);

export function handleShopsTabPress(
  event: Pick<EventArg<'tabPress', true>, 'preventDefault'>,
  navigation: TabNavigation,
) {
  if (getCurrentTabNavigator() !== 'SHOPS_NAVIGATOR') return;
  const state = navigation.getState();
  const home = SHOP_HOMES.get(getSection(state) ?? '');
  const current = getCurrentRoute(state)?.name;
  if (!home || current === home.screen || current === home.params.screen) return;

  // Without this, a stack of the library inside the tab would also answer the press, by returning
  // to its first screen.
  event.preventDefault();
  navigation.navigate('SHOPS_NAVIGATOR', home);
}
