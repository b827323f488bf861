import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { UNSAFE_NAV_REF_STATIC } from './containerReference';
import type { RouteParameters } from './routeParameters';
import { LOGGED_IN_APP_NAVIGATOR } from './routes';

/**
 * Closes the modals, and goes back to this screen in the stack that the customer came from: home, the profile and the
 * shops hold some of the same. What the screen was given before stays, but for the parameters named here.
 */
export function returnBelow<Name extends keyof RouteParameters>(
  name: Name,
  params?: RouteParameters[Name],
): void {
  const app = UNSAFE_NAV_REF_STATIC.getRootState()?.routes.find(
    (route) => route.name === LOGGED_IN_APP_NAVIGATOR,
  );
  const target = findStack(app?.state, name);
  if (target === undefined) UNSAFE_NAV_REF_STATIC.goBack();
  else {
    const action = CommonActions.navigate({ name, params, merge: true });
    UNSAFE_NAV_REF_STATIC.dispatch({ ...action, target });
  }
}

type State = NavigationState | PartialState<NavigationState>;

/** The innermost stack in sight that has this screen open. */
function findStack(state: State | undefined, name: string): string | undefined {
  if (!state) return undefined;
  const inFront = state.routes[state.index ?? state.routes.length - 1];
  const isOpen = state.routes.some((route) => route.name === name);
  return findStack(inFront?.state, name) ?? (isOpen ? state.key : undefined);
}
