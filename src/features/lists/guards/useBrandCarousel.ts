import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useOnboardingScreens } from '@/features/onboarding';

type Brand = { flag: 'dkmAemOnboarding' | 'riloAemOnboarding'; isCompleted: boolean };

/** The slides that greet a customer in a brand's shop, once. Both brands show the same ones. */
export function useBrandCarousel({ flag, isCompleted }: Brand) {
  const isOn = useFeatureFlag(flag);
  const { isInternetReachable } = useInternetStatus();
  const { onboardingScreens, isLoading } = useOnboardingScreens({ enabled: isOn });
  const slides = (onboardingScreens?.dkmOnboardingScreens ?? []).map(
    ({ image, icon, title, description }) => ({ image, icon, title, body: description }),
  );
  return {
    slides,
    isDue: !isCompleted && slides.length > 0 && isOn && isInternetReachable,
    isLoading,
  };
}
