import type { NavigationState, PartialState } from '@react-navigation/native';
import { isNumber } from '@/app/numbers/isNumber';
import { UNSAFE_NAV_REF_STATIC } from './containerReference';
import type { Tab } from './manifest/tabs';
import { LOGGED_IN_APP_NAVIGATOR, MODAL_NAVIGATOR } from './routes';

/** A link gives a state that the stacks haven't completed yet. */
type State = NavigationState | PartialState<NavigationState>;
type StateRoute = State['routes'][number];

/** The name decides, not what the route shows. */
const isNavigatorName = (name: string) => name.includes('NAVIGATOR');

const getIndex = ({ index }: State) => (isNumber(index) ? index : 0);

export const hasRoutes = (state?: State): state is State =>
  state !== undefined && (isNumber(state.index) || state.routes?.length === 1);

/**
 * The names from the outermost stack to the innermost. A level of navigators gives the focused one,
 * a stack with screens in it gives all it holds.
 */
export function getTree(state?: State, prefix: readonly string[] = []): string[] {
  if (!hasRoutes(state)) return [...prefix];
  const focused = state.routes[getIndex(state)];
  const names = state.routes.map(({ name }) => name);
  const own = names.every(isNavigatorName) ? names.slice(getIndex(state)).slice(0, 1) : names;
  return getTree(focused?.state, [...prefix, ...own]);
}

export const getBreadcrumb = (state?: State, prefix?: readonly string[]): string[] =>
  getTree(state, prefix).filter((name) => !isNavigatorName(name));

export const getParentNavigator = (state?: State, prefix?: readonly string[]): string | undefined =>
  getTree(state, prefix).findLast(isNavigatorName);

/** The part of the app, as analytics counts it. */
export const getSection = (state?: State, prefix?: readonly string[]): string | undefined =>
  getParentNavigator(state, prefix)?.replace('_NAVIGATOR', '');

export function getCurrentRoute(state?: State): StateRoute | null {
  if (!hasRoutes(state)) return null;
  const child = state.routes[getIndex(state)]?.state;
  return child?.routes ? getCurrentRoute(child) : (state.routes.at(-1) ?? null);
}

/** Home and profile hold some of the same screens: open them where the customer is. */
export function getCurrentTabNavigator(): Tab | null {
  const rootState: State | undefined = UNSAFE_NAV_REF_STATIC.getRootState();
  const tabs = rootState?.routes.find(({ name }) => name === LOGGED_IN_APP_NAVIGATOR)?.state;
  if (!tabs?.routes) return null;

  const [visited] = (tabs.history ?? []) as { key?: string }[];
  const focused = visited?.key
    ? tabs.routes.find(({ key }) => key === visited.key)
    : isNumber(tabs.index) && tabs.routes[tabs.index];
  return focused ? (focused.name as Tab) : null;
}

export const isModalNavigator = (route?: { name: string }): boolean =>
  route?.name === MODAL_NAVIGATOR;
