import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import {
  usePektoBasketContextHasShopSelected,
  usePektoBasketContextIsDefined,
} from '../../data/basketContextSelectors';
import { usePektoBasketContext } from '../../data/usePektoBasketContext';
import { ShopChoice } from './ShopChoice';

/** The web shop sells from two shops. Its screens are seen once one of them is chosen. */
export function PektoShopSelection({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const { isLoading, refetch } = usePektoBasketContext();
  const isDefined = usePektoBasketContextIsDefined();
  const hasShop = usePektoBasketContextHasShopSelected();
  if (isLoading) return <ActivityIndicator />;
  if (!isDefined)
    return (
      <EmptyState
        isPage
        title={t('pekto:ShopSelection.ErrorState.HeroMessage')}
        body={t('pekto:ShopSelection.ErrorState.BodyCopy')}
      >
        <Button.Tertiary
          testID="retryButton"
          title={t('pekto:ShopSelection.ErrorState.TertiaryButton')}
          onPress={refetch}
        />
      </EmptyState>
    );
  return hasShop ? children : <ShopChoice />;
}
