import type {
  NavigationAction,
  NavigationState,
  PartialState,
  Router,
} from '@react-navigation/native';

type Wanted = { name?: string; params?: { screen?: string; params?: object; initial?: boolean } };

/**
 * Once the page was loaded again, a tab holds what was open in it, but builds it only when it is looked at. The library
 * forgets a screen that shall open on top of that: so it lies there already.
 */
export const tabRules = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const next = router.getStateForAction(state, action, options);
    const { name, params: { screen, params, initial } = {} }: Wanted = action.payload ?? {};
    if (!next || !screen || initial !== false) return next;
    const routes = next.routes.map((route) =>
      route.name === name && route.state?.stale
        ? { ...route, state: layOnTop(route.state, { name: screen, params }) }
        : route,
    );
    return { ...next, routes } as typeof next;
  },
});

/** One that is open already closes what lies above it, as everywhere. */
function layOnTop(
  { routes, index = routes.length - 1, ...state }: PartialState<NavigationState>,
  screen: { name: string; params?: object },
): PartialState<NavigationState> {
  const open = routes.findIndex(({ name }) => name === screen.name);
  const below = routes.slice(0, open < 0 ? index + 1 : open);
  return { ...state, routes: [...below, screen], index: below.length };
}
