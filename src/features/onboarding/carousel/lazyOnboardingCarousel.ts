import type { ComponentType } from 'react';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { OnboardingCarouselProps } from './OnboardingCarousel';

/** What features draw. Its code comes when one of them first greets a customer. */
export const OnboardingCarousel = lazyScreen(() =>
  import('./OnboardingCarousel').then((file) => file.OnboardingCarousel as ComponentType),
) as ComponentType<OnboardingCarouselProps>;
