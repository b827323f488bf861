import {
  CommonActions,
  type NavigationState,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useHasPassed } from '@/app/helpers/useHasPassed';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import {
  LOGGED_IN_APP_NAVIGATOR,
  LOGGED_IN_BOOT_SCREEN,
  MODAL_LOGGED_IN_MANDATORY_PERSONAL_DATA_SCREEN,
  MODAL_LOGGED_IN_PREFERRED_PHONE_SCREEN,
  MODAL_NAVIGATOR,
} from '@/navigation/routes';
import { useNavigateToInApp } from '@/navigation/useNavigateToInApp';
import { useSelectProfile } from './data/useSelectProfile';
import { isMandatoryDataNeeded, isPreferredNumberNeeded } from './domain/missingData';

/** Customers see where they are before something else opens. */
const DELAY = 1_000;

/** In milliseconds, for news of what is missing. The questions themselves lead on whoever has answered them meanwhile. */
const LONGEST_WAIT = 5_000;

/**
 * Leads customers on from the boot screen, and to the screens for what the server still has to know of them.
 * It runs wherever somebody who is signed in can land.
 */
export function useMandatoryDataCheck(): void {
  const { name: route } = useRoute();
  const navigation = useNavigation();
  const { handleResetNavigationToInApp } = useNavigateToInApp();
  const query = useSelectProfile();
  const profile = query.data?.profile;
  const isDataNeeded = isMandatoryDataNeeded(profile?.missingMandatoryData);
  const isUpdateNeeded = isDataNeeded || isPreferredNumberNeeded(profile?.phone);
  // The customer may have given it on another device since then.
  const isLate = useHasPassed(LONGEST_WAIT);
  const isOutdated = isUpdateNeeded && !isLate && query.isStale && query.isFetching;

  const enterApp = useEffectEvent(() => {
    if (navigation.isFocused()) handleResetNavigationToInApp();
    // A shortcut or a link was faster: what it has opened stays.
    else navigation.dispatch(putAppInPlaceOfBootScreen);
  });
  const [leavesBootScreen] = useState(route === LOGGED_IN_BOOT_SCREEN && !isUpdateNeeded);
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => {
      setIsReady(true);
      if (leavesBootScreen) enterApp();
    }, DELAY);
    return () => clearTimeout(timer);
  }, [leavesBootScreen]);

  const decide = useEffectEvent((isNeeded: boolean) => {
    if (isNeeded && (route === LOGGED_IN_BOOT_SCREEN || route === LOGGED_IN_APP_NAVIGATOR)) {
      const screen = isDataNeeded
        ? MODAL_LOGGED_IN_MANDATORY_PERSONAL_DATA_SCREEN
        : MODAL_LOGGED_IN_PREFERRED_PHONE_SCREEN;
      navigation.navigate(MODAL_NAVIGATOR, { screen });
    } else if (!isNeeded && route === MODAL_LOGGED_IN_PREFERRED_PHONE_SCREEN) {
      handleResetNavigationToInApp();
    }
  });
  const isKnown = isReady && !query.isLoading && !isOutdated;
  useEffect(() => {
    if (isKnown) decide(isUpdateNeeded);
  }, [isKnown, isUpdateNeeded]);
  // Whoever comes back without an answer, before the question could hold them, is asked again.
  useFrontEffect(isKnown && isUpdateNeeded, () => decide(true));
  // What was missing when the app began may be there by now.
  const isSettled = isKnown && !isUpdateNeeded && !leavesBootScreen;
  useFrontEffect(isSettled && route === LOGGED_IN_BOOT_SCREEN, handleResetNavigationToInApp);
}

function putAppInPlaceOfBootScreen(state: NavigationState) {
  const others = state.routes.filter(({ name }) => name !== LOGGED_IN_BOOT_SCREEN);
  const hasApp = others.some(({ name }) => name === LOGGED_IN_APP_NAVIGATOR);
  const routes = hasApp ? others : [{ name: LOGGED_IN_APP_NAVIGATOR }, ...others];
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
}
