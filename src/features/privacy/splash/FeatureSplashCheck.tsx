import { useEffect } from 'react';
import { provideFeatureSplashCheck } from '@/navigation/useNavigateToInApp';
import { useShouldShowFeatureSplashScreen } from './useFeatureSplashContent';

/** Finds out whether a feature is presented before the tabs. What isn't known when they come counts as no. */
export function FeatureSplashCheck() {
  const isDue = useShouldShowFeatureSplashScreen();
  useEffect(() => provideFeatureSplashCheck(() => isDue), [isDue]);
  return null;
}
