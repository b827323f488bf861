/*
 * Builds the tab navigator from the TABS list. The list passes two filters, what is switched on
 * and the debug condition, and each remaining entry becomes a Screen whose title, test id and
 * badge travel in its options. The bar drawn by renderTabBar reads those options back for its
 * buttons. Around each tab's content, the screen layout hands down the measured height of the bar.
 */
import { createBottomTabNavigator, useBottomTabBarHeight } from '@react-navigation/bottom-tabs';
import { type ReactElement, useEffect } from 'react';
import { env } from '@/app/buildSettings';
import { useIsDebuggingAllowed } from '@/app/configuration/useDebug';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { afterInteractions } from '@/ui/afterInteractions';
import { getScreenComponent } from '../createNavigators';
import { useWithdrawnLinks } from '../links/useWithdrawnLinks';
import { TABS } from '../manifest/tabs';
import { prefetchScreens } from '../prefetch';
import type { Route } from '../route';
import type { RouteParameters } from '../routeParameters';
import { useSwitchedOn } from '../useSwitchedOn';
import { handleShopsTabPress } from './handleShopsTabPress';
import { renderTabBar } from './TabBar';
import { tabRules } from './tabRules';
import { TabBarHeightContext } from './tabBarHeight';
import { useBadges } from './useBadges';
import { useTabBarOptions } from './useTabBarOptions';

/**
 * Created once for the module: inside MainTabs each render would yield new component types, and
 * React would mount all tabs afresh.
 */
const { Navigator, Screen } = createBottomTabNavigator<RouteParameters, 'main'>();

/** The app's tabs. `app/start` puts them into the signed-in stack, with its gates around them. */
export function MainTabs() {
  const { t } = useTranslation();
  const options = useTabBarOptions();
  const badges = useBadges();
  // The hook stands before the &&, since hooks must run on every render whatever the other
  // condition says.
  const isDebuggable = useIsDebuggingAllowed() && env.canDebug;
  const tabs = useSwitchedOn(TABS).filter(
    ({ route }) => route !== 'DEBUG_NAVIGATOR' || isDebuggable,
  );

  useWithdrawnLinks();
  useEffect(() => {
    // Leaving before the prefetch has begun cancels it.
    const task = afterInteractions(() => prefetchScreens(SOON));
    return () => task.cancel();
  }, []);

  return (
    <Navigator
      id="main"
      initialRouteName="HOME_NAVIGATOR"
      // Going back never changes the tab.
      backBehavior="none"
      UNSTABLE_router={tabRules}
      screenOptions={options}
      tabBar={renderTabBar}
      screenLayout={renderTab}
    >
      {tabs.map(({ route, ...tab }) => (
        <Screen
          key={route}
          name={route}
          component={getScreenComponent(route)}
          options={{
            title: tab.label ? t(tab.label) : tab.fixedLabel,
            tabBarButtonTestID: makeTestID(route),
            tabBarBadge: badges[route] ? '' : undefined,
          }}
          listeners={
            route === 'SHOPS_NAVIGATOR'
              ? ({ navigation }) => ({
                  // The bar sends this event for the focused tab as well, and the handler counts
                  // on that: it acts only while the shops tab is in front.
                  tabPress: (event) => handleShopsTabPress(event, navigation),
                })
              : undefined
          }
        />
      ))}
    </Navigator>
  );
}

/** With the loyalty code, whichever tab the app begins with: at the till there may be no reception. */
const SOON: Route[] = [
  'HOME_YELTO_CODE_SCREEN',
  ...TABS.map(({ route }) => route).filter((route) => route !== 'DEBUG_NAVIGATOR'),
];

type TabProps = { children: ReactElement };

/**
 * The navigator calls this as a plain function, so the hook needs the component below to run in.
 */
const renderTab = ({ children }: TabProps) => <Tab>{children}</Tab>;

const Tab = ({ children }: TabProps) => (
  <TabBarHeightContext value={useBottomTabBarHeight()}>{children}</TabBarHeightContext>
);
