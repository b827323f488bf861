import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { usePektoBasketContext, usePektoBasketContextIsDefined } from '@/features/ecommerce/basket';
import { Greeting, useOnboardingVisibility } from '@/features/onboarding';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { PektoOnboardingWelcome } from './PektoOnboardingWelcome';
import { useHandoverPointId } from './useHandoverPointId';
import { useOnboardingNavigation } from './useOnboardingNavigation';

type Props = { children: ReactNode; onClose?: () => void };

/** For what can't be shown before the customer has a handover point. */
export function PektoOnboardedGuard({ children, onClose }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const close = onClose ?? navigation.goBack;
  const { isLoading, refetch } = usePektoBasketContext();
  const isDefined = usePektoBasketContextIsDefined();
  const isOnboarded = Boolean(useHandoverPointId());
  const { openFinder } = useOnboardingNavigation();
  const { isVisible, shouldAnimate } = useOnboardingVisibility({ isOnboarded });

  if (isOnboarded) return children;
  // A point that isn't known yet is not a point that is missing.
  if (isLoading) return <ActivityIndicator />;
  if (!isDefined)
    return (
      <EmptyState
        title={t('pekto:ShopSelection.ErrorState.HeroMessage')}
        body={t('pekto:ShopSelection.ErrorState.BodyCopy')}
      >
        <Button.Tertiary
          title={t('pekto:ShopSelection.ErrorState.TertiaryButton')}
          onPress={refetch}
        />
      </EmptyState>
    );
  if (!isVisible) return null;
  return (
    <Greeting theme="pekto" shouldAnimate={shouldAnimate} onBack={close}>
      <PektoOnboardingWelcome onActionButtonPressed={openFinder} onCancelButtonPressed={close} />
    </Greeting>
  );
}
