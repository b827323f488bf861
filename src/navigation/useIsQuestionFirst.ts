import {
  getFocusedRouteNameFromRoute,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { UNSAFE_NAV_REF_STATIC } from './containerReference';
import {
  MODAL_LOGGED_IN_MANDATORY_ADDRESS_SCREEN,
  MODAL_LOGGED_IN_MANDATORY_PERSONAL_DATA_SCREEN,
  MODAL_LOGGED_IN_PREFERRED_PHONE_SCREEN,
} from './routes';

/** They let nothing past until they are answered. */
const QUESTIONS: readonly string[] = [
  MODAL_LOGGED_IN_MANDATORY_PERSONAL_DATA_SCREEN,
  MODAL_LOGGED_IN_MANDATORY_ADDRESS_SCREEN,
  MODAL_LOGGED_IN_PREFERRED_PHONE_SCREEN,
];

type State = NavigationState | PartialState<NavigationState> | undefined;

const hasQuestion = (state: State): boolean => {
  const front = state?.routes[state.index ?? state.routes.length - 1];
  if (!front) return false;
  // What isn't drawn yet has no state, but says which screen it is to open.
  const name = getFocusedRouteNameFromRoute(front) ?? front.name;
  return QUESTIONS.includes(name) || hasQuestion(front.state);
};

const follow = (look: () => void) => UNSAFE_NAV_REF_STATIC.addListener('state', look);
const read = () => hasQuestion(UNSAFE_NAV_REF_STATIC.getRootState());

/** Whether the server's questions about the customer are in front: what would open a screen has to wait for the answers. */
export const useIsQuestionFirst = () => useSyncExternalStore(follow, read, read);
