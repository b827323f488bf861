/** One piece of code: whoever opens the first sees the others. */
export { PektoOnboardingHOPFinderScreen } from './PektoOnboardingHOPFinderScreen';
export { PektoOnboardingResultScreen } from './PektoOnboardingResultScreen';
export { PektoOnboardingWelcomeScreen } from './PektoOnboardingWelcomeScreen';
