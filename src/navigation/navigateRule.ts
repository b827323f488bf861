import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/**
 * `navigate` returns to a screen that is already open and closes what lies above it; `push` opens
 * another copy. The library would open a second copy in both cases.
 */
export const returnToOpenScreen = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    router.getStateForAction(state, closingWhatLiesAbove(action), options),
});

function closingWhatLiesAbove<Action extends NavigationAction>(action: Action): Action {
  const payload: { pop?: boolean } = action.payload ?? {};
  if (action.type !== 'NAVIGATE' || payload.pop !== undefined) return action;
  return { ...action, payload: { ...payload, pop: true } };
}
