/*
 * Ties the shared carousel to the main brand's flag and to that brand's own completed mark in the
 * store.
 */
import { useStore } from '@/app/store/useStore';
import { useBrandCarousel } from './useBrandCarousel';

export function useDKMOnboardingCarouselScreens() {
  const isCompleted = useStore((state) => state.isAEMOnboardingCompleted);
  const { slides, isDue, isLoading } = useBrandCarousel({ flag: 'dkmAemOnboarding', isCompleted });
  return { dkmOnboardingCarouselScreens: slides, shouldShowDkmOnboardingScreens: isDue, isLoading };
}
