import { lazyScreen } from '@/navigation/lazyScreen';

/** What features draw. Its code comes when one of them first greets a customer. */
export const OnboardingCarousel = lazyScreen(
  () => import('./OnboardingCarousel').then((file) => file.OnboardingCarousel),
  { getGoBack: ({ handleBackPress }) => handleBackPress },
);
