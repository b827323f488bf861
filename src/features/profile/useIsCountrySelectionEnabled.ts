import { useFeatureFlag } from '@/app/configuration/featureFlags';

/** There is a choice only while the app is open to a second country. */
export function useIsCountrySelectionEnabled(): boolean {
  const isFranceOpen = useFeatureFlag('yeltoFrance');
  const isSelectionOn = useFeatureFlag('countrySelection');
  return isFranceOpen && isSelectionOn;
}
