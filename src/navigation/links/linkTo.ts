import { CommonActions, getActionFromState } from '@react-navigation/native';
import { isLoggedIn } from '@/identity/session/predicates';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { UNSAFE_NAV_REF_STATIC } from '../containerReference';
import { getStateFromPath } from './getStateFromPath';
import { findPath } from './ownLinks';
import { getLinkingOptions } from './useLinkingOptions';

const getConfig = () => getLinkingOptions(isLoggedIn(useEncryptedStore.getState())).config;

/** Whether the app has a screen for a web link, and the link is to one of our own sites. */
export function opensInApp(link: string): boolean {
  const path = findPath(link);
  return path !== undefined && getStateFromPath(path, getConfig()) !== undefined;
}

/**
 * Opens the screen that a path ("/home/recipe/42?from=mail") leads to. A path that leads nowhere, for this customer
 * or at all, does nothing. Hand it to `openUrl`, so that links to our websites stay in the app.
 */
export function linkTo(path: string): void {
  if (!UNSAFE_NAV_REF_STATIC.isReady()) return;
  const config = getConfig();
  const state = getStateFromPath(path, config);
  const root = UNSAFE_NAV_REF_STATIC.getRootState();
  const [target] = state?.routes.slice(-1) ?? [];
  if (!state || !target || !root?.routeNames.includes(target.name)) return;
  const action = getActionFromState(state, config) ?? CommonActions.reset(state);
  UNSAFE_NAV_REF_STATIC.dispatch({ ...action, target: root.key });
}

/** The same for a whole link: the app's own scheme, or a page of our websites. */
export function openAppLink(link: string): void {
  const path = findPath(link);
  if (path !== undefined) linkTo(path);
}
