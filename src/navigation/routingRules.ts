import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { UNSAFE_NAV_REF_STATIC } from './containerReference';
import { holdsStack } from './manifest';
import type { Route } from './route';
import { getAll, getFront } from './screenHistory';
import { isAboutAnother } from './subjects';

/**
 * `navigate` returns to a screen that is already open and closes what lies above it; `push` opens
 * another copy. The library would open a second copy in both cases. One that is about something else, such as another
 * product, stays below: the way back leads through both.
 *
 * Only a screen in front goes back. The library would close whichever is in front by then, when a cross is pressed
 * twice or an answer comes late.
 */
export const routingRules = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    isFromBehind(action)
      ? state
      : router.getStateForAction(state, closingWhatLiesAbove(state, action), options),
});

type Wanted = { name?: string; params?: object; pop?: boolean; merge?: boolean };

function closingWhatLiesAbove<Action extends NavigationAction>(
  { routes }: NavigationState,
  action: Action,
): Action {
  const { pop, ...wanted }: Wanted = action.payload ?? {};
  if (action.type !== 'NAVIGATE' || pop !== undefined) return action;
  const { name = '', params, merge } = wanted;
  const open = routes.findLast((route) => route.name === name);
  return open && !merge && isAboutAnother(name, open.params, params)
    ? { ...action, type: 'PUSH', payload: { name, params } }
    : { ...action, payload: { ...wanted, pop: true } };
}

const WAYS_BACK = ['GO_BACK', 'POP', 'POP_TO', 'POP_TO_TOP'];

function isFromBehind({ type, source, target }: NavigationAction): boolean {
  // Who names a target means a certain stack: so do a phone's own gestures, which have closed the screen already.
  if (!WAYS_BACK.includes(type) || source === undefined || target !== undefined) return false;
  if (!UNSAFE_NAV_REF_STATIC.isReady()) return false;
  const screens = UNSAFE_NAV_REF_STATIC.getRootState();
  if (getFront(screens).includes(source)) return false;
  // A stack that has only just begun doesn't say yet which screen is in front.
  const front = UNSAFE_NAV_REF_STATIC.getCurrentRoute();
  const isUnknown = front !== undefined && holdsStack(front.name as Route);
  return !isUnknown || getAll(screens).includes(source);
}
