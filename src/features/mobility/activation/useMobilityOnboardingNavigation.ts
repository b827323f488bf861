/*
 * Moves the customer between the steps of the mobility set-up and back to where they came from.
 * Each of the returned functions runs its move through `showOutcome`. The forward steps share
 * `open`, which decides between replacing the current screen, stacking on it and going through the
 * map's navigator. The way back looks for a mobility screen that is still open and falls back to
 * the current tab, the overview or the fuelling page.
 */
import { CommonActions, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import { getCurrentTabNavigator } from '@/navigation/navigationState';
import {
  HOME_NAVIGATOR,
  MOBILITY_ACTIVATION_RESULT_SCREEN,
  MOBILITY_ONBOARDING_SCREEN,
  MOBILITY_SECURE_YOUR_DEVICE,
  MODAL_ENERGY_STATION_NAVIGATOR,
  MODAL_PAYMENTS_ACCELERATED_DIGITEAL_RESULT_SCREEN,
  SHOPS_NAVIGATOR,
} from '@/navigation/routes';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { findLastMobilityRoute, isValidMobilityRoute } from './mobilityRoutes';

/**
 * Merged into the shared parameter list, so that the result screen can't be opened without its
 * outcome.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    MOBILITY_ACTIVATION_RESULT_SCREEN: { activationResult: boolean };
  }
}

/**
 * Only these two navigators can be given to `open`, each with its own parameters.
 */
type Targets = Pick<
  ReactNavigation.RootParamList,
  'MOBILITY_ONBOARDING_NAVIGATOR' | 'FUELLING_NAVIGATOR'
>;

/** The steps towards fuelling and charging. They move only a customer who still looks at the calling screen. */
export function useMobilityOnboardingNavigation() {
  const navigation = useNavigation();
  const { name: current } = useRoute();
  const showOutcome = useShowOutcome();
  const { hasMobilityOnboardingEnabled, hasMobilityTransactionsHistoryEnabled } =
    isMobilityEnabled();

  /** Steps that are done give their place to the next one, so that the way back doesn't lead through them. */
  const open = <Name extends keyof Targets>(
    name: Name,
    params: Targets[Name],
    doneSteps: readonly string[],
  ) => {
    // This check comes first, so `doneSteps` plays no part when the customer comes from the bank's
    // result screen.
    if (current === MODAL_PAYMENTS_ACCELERATED_DIGITEAL_RESULT_SCREEN) openMap(name, params);
    else if (doneSteps.includes(current)) {
      // From the onboarding screen with that screen among the done steps, the new screen takes its
      // place. With an empty list the current screen stays beneath.
      navigation.dispatch(StackActions.replace(name, params));
    } else navigation.dispatch(CommonActions.navigate(name, params));
  };

  /** The bank leads back to a screen beside the map, and in a browser to a page on which no map is open any more. */
  const openMap = (screen: keyof Targets, params: object | undefined) => {
    // A navigator without state counts as having no routes, which leads to the replacement below.
    const { routes = [] } = navigation.getState() ?? {};
    // With the map's navigator among the routes, the screen is opened through it by `navigate`.
    // With only the result screen there, that screen is replaced by the map's navigator, which
    // then holds the target.
    const isOpen = routes.some(({ name }) => name === MODAL_ENERGY_STATION_NAVIGATOR);
    const show = isOpen ? CommonActions.navigate : StackActions.replace;
    navigation.dispatch(show(MODAL_ENERGY_STATION_NAVIGATOR, { screen, params }));
  };

  const openFuelling = (doneSteps: readonly string[]) =>
    open('FUELLING_NAVIGATOR', { screen: 'FUELLING_HOMEPAGE_SCREEN' }, doneSteps);

  return {
    navigateBackToMobility: () =>
      showOutcome(() => {
        // These two screens look for the map among the routes of the parent navigator, because
        // they are opened inside the onboarding navigator. Other screens search their own
        // navigator's routes.
        const isStepOfMap =
          current === MOBILITY_ACTIVATION_RESULT_SCREEN || current === MOBILITY_SECURE_YOUR_DEVICE;
        // The two searches differ: the parent's takes the first matching name and doesn't look
        // into nested state, while `findLastMobilityRoute` takes the last and descends into the
        // map's navigator.
        const target = isStepOfMap
          ? navigation
              .getParent()
              ?.getState()
              ?.routes.find(({ name }) => isValidMobilityRoute(name))
          : findLastMobilityRoute(navigation.getState()?.routes);
        const tab = getCurrentTabNavigator();

        // The order matters: a place that is still open wins and gets the parameters it already
        // had. Only without one does the tab decide, and the map is opened afresh from home or
        // shops.
        if (target) navigation.dispatch(CommonActions.navigate(target.name, target.params));
        else if (tab === HOME_NAVIGATOR || tab === SHOPS_NAVIGATOR) {
          navigation.navigate('MODAL_NAVIGATOR', {
            state: {
              routes: [
                {
                  name: 'MODAL_ENERGY_STATION_NAVIGATOR',
                  params: { screen: 'ENERGY_STATION_FINDER_SCREEN' },
                },
              ],
            },
          });
        } else if (hasMobilityTransactionsHistoryEnabled) {
          // The overview stands in the profile, and the customer perhaps above it.
          navigation.navigate('LOGGED_IN_APP_NAVIGATOR', {
            screen: 'PROFILE_NAVIGATOR',
            params: {
              screen: 'MOBILITY_OVERVIEW_NAVIGATOR',
              initial: false,
              params: { screen: 'MOBILITY_OVERVIEW_SCREEN' },
            },
          });
        } else openFuelling([MOBILITY_ACTIVATION_RESULT_SCREEN]);
      }),
    navigateToSecuritySetup: () =>
      showOutcome(() => {
        const doneSteps = [MOBILITY_ONBOARDING_SCREEN];
        // Without onboarding there is no screen for this step, so the customer lands on the
        // fuelling page instead.
        if (!hasMobilityOnboardingEnabled) openFuelling(doneSteps);
        else {
          open(
            'MOBILITY_ONBOARDING_NAVIGATOR',
            { screen: ' MOBILITY_SECURE_YOUR_DEVICE' },
            doneSteps,
          );
        }
      }),
    navigateToPaymentSetup: () =>
      showOutcome(() => {
        // Both earlier screens may be the current one, as a device that is already secured skips
        // the first step. Either is replaced, so going back from linking an account doesn't show
        // it again.
        const doneSteps = [MOBILITY_SECURE_YOUR_DEVICE, MOBILITY_ONBOARDING_SCREEN];
        if (!hasMobilityOnboardingEnabled) openFuelling(doneSteps);
        else {
          open(
            'MOBILITY_ONBOARDING_NAVIGATOR',
            { screen: 'PAYMENTS_NAVIGATOR', params: { screen: 'PAYMENTS_LINK_ACCOUNT' } },
            doneSteps,
          );
        }
      }),
    // The empty list means that nothing is replaced, except on the way from the bank, which `open`
    // handles before it looks at the list.
    navigateToMobilityActivationResult: (activationResult: boolean) =>
      showOutcome(() =>
        open(
          'MOBILITY_ONBOARDING_NAVIGATOR',
          { screen: 'MOBILITY_ACTIVATION_RESULT_SCREEN', params: { activationResult } },
          [],
        ),
      ),
  };
}
