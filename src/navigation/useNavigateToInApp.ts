import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import {
  LOGGED_IN_APP_NAVIGATOR,
  LOGGED_IN_FEATURE_SPLASH_SCREEN,
  LOGGED_IN_STACK_ID,
} from './routes';

/** Tells whether news about the app is due before the tabs. */
type FeatureSplashCheck = () => boolean;

const NEVER: FeatureSplashCheck = () => false;
let isFeatureSplashDue = NEVER;

/** Handed in once it is known, since nobody waits for it. Returns how to take it back. */
export function provideFeatureSplashCheck(check: FeatureSplashCheck): () => void {
  isFeatureSplashDue = check;
  return () => {
    isFeatureSplashDue = NEVER;
  };
}

/** Leaves the steps that come before the app itself. */
export function useNavigateToInApp() {
  const navigation = useNavigation();

  const handleNavigateToInApp = useCallback(
    () => navigation.navigate(LOGGED_IN_APP_NAVIGATOR),
    [navigation],
  );

  const handleResetNavigationToInApp = useCallback(() => {
    const name = isFeatureSplashDue() ? LOGGED_IN_FEATURE_SPLASH_SCREEN : LOGGED_IN_APP_NAVIGATOR;
    // Callers often stand in the modal stack, which has to go as well.
    const signedInStack = navigation.getParent(LOGGED_IN_STACK_ID as never) ?? navigation;
    signedInStack.reset({ index: 0, routes: [{ name }] });
  }, [navigation]);

  return { handleNavigateToInApp, handleResetNavigationToInApp };
}
