/*
 * Feeds useBrandCarousel the second brand's flag and completed mark, so finishing one brand's
 * slides leaves the other's still due.
 */
import { useStore } from '@/app/store/useStore';
import { useBrandCarousel } from './useBrandCarousel';

export function useRiloOnboardingCarouselScreens() {
  const isCompleted = useStore((state) => state.isRiloAEMOnboardingCompleted);
  const { slides, isDue, isLoading } = useBrandCarousel({ flag: 'riloAemOnboarding', isCompleted });
  return {
    riloOnboardingCarouselScreens: slides,
    shouldShowRiloOnboardingScreens: isDue,
    isLoading,
  };
}
