import { createQueryKey } from '@/app/cache/queryKeys';

export const AEM_ONBOARDING_KEYS = {
  aemOnboardingScreens: createQueryKey({ name: 'aemOnboardingScreens', languageAware: true }),
};
