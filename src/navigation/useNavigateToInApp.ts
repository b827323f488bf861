import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import {
  LOGGED_IN_APP_NAVIGATOR,
  LOGGED_IN_FEATURE_SPLASH_SCREEN,
  LOGGED_IN_STACK_ID,
} from './routes';

/** Tells whether news about the app is due before the tabs. A hook: it may follow the server. */
type FeatureSplashCheck = () => boolean;

let useShouldShowFeatureSplash: FeatureSplashCheck = () => false;

/** The start of the app hands it in, as soon as there is such a screen. */
export function provideFeatureSplashCheck(check: FeatureSplashCheck): void {
  useShouldShowFeatureSplash = check;
}

/** Leaves the steps that come before the app itself. */
export function useNavigateToInApp() {
  const navigation = useNavigation();
  const shouldShowFeatureSplash = useShouldShowFeatureSplash();

  const handleNavigateToInApp = useCallback(
    () => navigation.navigate(LOGGED_IN_APP_NAVIGATOR),
    [navigation],
  );

  const handleResetNavigationToInApp = useCallback(() => {
    const name = shouldShowFeatureSplash
      ? LOGGED_IN_FEATURE_SPLASH_SCREEN
      : LOGGED_IN_APP_NAVIGATOR;
    // Callers often stand in the modal stack, which has to go as well.
    const signedInStack = navigation.getParent(LOGGED_IN_STACK_ID as never) ?? navigation;
    signedInStack.reset({ index: 0, routes: [{ name }] });
  }, [navigation, shouldShowFeatureSplash]);

  return { handleNavigateToInApp, handleResetNavigationToInApp };
}
