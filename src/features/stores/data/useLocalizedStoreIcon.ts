import { useCallback } from 'react';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { getStoreLogoIcon } from '../domain/storeLogos';

type Choice = Parameters<typeof getStoreLogoIcon>;

/** Some logos have words in them. */
export function useLocalizedStoreIcon() {
  const { appLanguage } = useAppLanguage();
  return useCallback(
    (shop: Choice[0], variant: Choice[1]) => getStoreLogoIcon(shop, variant, appLanguage),
    [appLanguage],
  );
}
