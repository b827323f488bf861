/*
 * Shows its children once the basket context has a handover point, and otherwise a spinner, an
 * unavailable shop or the invitation to choose a point. The checks go from what is known to what
 * is missing, so their order matters.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import {
  ShopUnavailable,
  usePektoBasketContext,
  usePektoBasketContextIsDefined,
} from '@/features/ecommerce/basket';
import { Greeting, useOnboardingVisibility } from '@/features/onboarding';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { PektoOnboardingWelcome } from './PektoOnboardingWelcome';
import { useHandoverPointId } from './useHandoverPointId';
import { useOnboardingNavigation } from './useOnboardingNavigation';

type Props = { children: ReactNode; onClose?: () => void };

/** For what can't be shown before the customer has a handover point. */
export function PektoOnboardedGuard({ children, onClose }: Props) {
  const navigation = useNavigation();
  const close = onClose ?? navigation.goBack;
  const { isLoading } = usePektoBasketContext();
  const isDefined = usePektoBasketContextIsDefined();
  // Both an unknown point and no point come out as false here. The loading check below tells them
  // apart.
  const isOnboarded = Boolean(useHandoverPointId());
  const { openFinder } = useOnboardingNavigation();
  const { isVisible, shouldAnimate } = useOnboardingVisibility({ isOnboarded });

  // Goes first, so that a reload of the context doesn't replace children that are already showing.
  if (isOnboarded) return children;
  // A point that isn't known yet is not a point that is missing.
  if (isLoading) return <ActivityIndicator />;
  // Loading is over without a context, so asking for a point would be premature.
  if (!isDefined) return <ShopUnavailable />;
  if (!isVisible) return null;
  return (
    <Greeting theme="pekto" shouldAnimate={shouldAnimate} onBack={close}>
      <PektoOnboardingWelcome onActionButtonPressed={openFinder} onCancelButtonPressed={close} />
    </Greeting>
  );
}
