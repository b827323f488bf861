import type { FeatureFlagName } from '@/app/configuration/defaultFeatureFlags';
import type { TextKey } from '@/i18n/textKey';
import type { IconSource } from '@/theme/icons/iconSource';
import type { Route } from '../route';

type TabDefinition<Name extends Route> = {
  route: Name;
  label?: TextKey;
  fixedLabel?: string;
  icon: { focused: IconSource; unfocused: IconSource; testID: string };
  flag?: FeatureFlagName;
};

/** Keeps the names as they are written, so that the type checker knows the tabs. */
const defineTabs = <Name extends Route>(tabs: readonly TabDefinition<Name>[]) => tabs;

/** The bottom bar, from left to right. */
export const TABS = defineTabs([
  {
    route: 'HOME_NAVIGATOR',
    label: 'BottomNavTab.Home',
    icon: {
      focused: 'MainNavHomeActive',
      unfocused: 'MainNavHomeInactive',
      testID: 'navigationHomeImage',
    },
  },
  {
    route: 'SHOPS_NAVIGATOR',
    label: 'BottomNavTab.Shops',
    icon: {
      focused: 'MainNavShopsActive',
      unfocused: 'MainNavShopsInactive',
      testID: 'navigationShopsImage',
    },
  },
  {
    route: 'SHOPPING_LIST_NAVIGATOR',
    label: 'BottomNavTab.Lists',
    icon: {
      focused: 'MainNavListsActive',
      unfocused: 'MainNavListsInactive',
      testID: 'navigationListsImage',
    },
    flag: 'lists',
  },
  {
    route: 'PROFILE_NAVIGATOR',
    label: 'BottomNavTab.Profile',
    icon: {
      focused: 'MainNavProfileActive',
      unfocused: 'MainNavProfileInactive',
      testID: 'navigationProfileImage',
    },
  },
  {
    route: 'DEBUG_NAVIGATOR',
    fixedLabel: 'Debug',
    icon: {
      focused: 'FunctionalSettings',
      unfocused: 'FunctionalSettings',
      testID: 'navigationDebugImage',
    },
  },
]);

export type Tab = (typeof TABS)[number]['route'];
