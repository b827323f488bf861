import { UNSAFE_NAV_REF_STATIC } from '@/navigation/containerReference';
import { getCurrentTabNavigator } from '@/navigation/navigationState';
import { LOGGED_IN_APP_NAVIGATOR, PROFILE_NAVIGATOR } from '@/navigation/routes';

/** Closes the map and the session above it, and leaves the customer on the tab where it all began. */
export const useHandleBackToMobilityEntrypoint = () => backToEntrypoint;

function backToEntrypoint() {
  const tab = getCurrentTabNavigator();
  const open = UNSAFE_NAV_REF_STATIC.getRootState();
  const tabs = open?.routes.find(({ name }) => name === LOGGED_IN_APP_NAVIGATOR);
  // They stay as they are: so the browser's way back goes on from there.
  if (open && tabs) UNSAFE_NAV_REF_STATIC.resetRoot({ ...open, index: 0, routes: [tabs] });
  else UNSAFE_NAV_REF_STATIC.resetRoot({ routes: [{ name: LOGGED_IN_APP_NAVIGATOR }] });
  if (tab === PROFILE_NAVIGATOR) {
    UNSAFE_NAV_REF_STATIC.navigate('LOGGED_IN_APP_NAVIGATOR', {
      screen: 'PROFILE_NAVIGATOR',
      params: { screen: 'MOBILITY_OVERVIEW_NAVIGATOR', initial: false },
    });
  }
}
