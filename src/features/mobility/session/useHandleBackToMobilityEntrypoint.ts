import type { NavigationState, PartialState } from '@react-navigation/native';
import { UNSAFE_NAV_REF_STATIC } from '@/navigation/containerReference';
import { getCurrentTabNavigator } from '@/navigation/navigationState';
import {
  HOME_NAVIGATOR,
  LOGGED_IN_APP_NAVIGATOR,
  MOBILITY_OVERVIEW_NAVIGATOR,
  PROFILE_DETAIL,
  PROFILE_NAVIGATOR,
} from '@/navigation/routes';

type State = PartialState<NavigationState>;

const OVERVIEW: State = {
  index: 1,
  routes: [{ name: PROFILE_DETAIL }, { name: MOBILITY_OVERVIEW_NAVIGATOR }],
};

/** Closes the map and the session above it, and leaves the customer on the tab where it all began. */
export const useHandleBackToMobilityEntrypoint = () => backToEntrypoint;

function backToEntrypoint() {
  const tab = getCurrentTabNavigator() ?? HOME_NAVIGATOR;
  const state: State = {
    routes: [tab === PROFILE_NAVIGATOR ? { name: tab, state: OVERVIEW } : { name: tab }],
  };
  UNSAFE_NAV_REF_STATIC.resetRoot({ routes: [{ name: LOGGED_IN_APP_NAVIGATOR, state }] });
}
