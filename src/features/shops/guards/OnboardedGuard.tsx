import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Greeting, useOnboardingVisibility } from '@/features/onboarding';
import type { Brand } from '../brand';
import { StoreInfoContent } from '../storeSelection/StoreInfoContent';
import { useStoreNavigation } from '../storeSelection/useStoreNavigation';
import { UntilBrandKnown } from './UntilBrandKnown';

export type GuardProps = {
  children?: ReactNode;
  /** Until it is known whether the customer may enter. */
  loader?: ReactNode;
  /** The customer doesn't want to enter. Without it the screen closes. */
  onClose?: () => void;
};

/** For what a brand can only show once it knows the customer's store, and the customer has the brand's list. */
export function OnboardedGuard({
  brand,
  loader,
  onClose,
  children,
}: GuardProps & { brand: Brand }) {
  const navigation = useNavigation();
  const close = onClose ?? navigation.goBack;
  const { openFinder, openInfo } = useStoreNavigation(brand);
  const { name, preferredStore, listId, carousel } = brand;
  const { hasPreferredStore, preferredStorePlace, isPlaceLoading } = preferredStore;
  const hasAll = hasPreferredStore && Boolean(listId);
  const isOnboarded = hasAll && !carousel.isDue;
  const { isVisible, shouldAnimate } = useOnboardingVisibility({ isOnboarded });

  const isClosed = hasAll && preferredStorePlace?.isActive === false;
  // Not from under another tab, nor before the server has been asked again.
  const mustLeave = useIsFocused() && isClosed && !isPlaceLoading;
  const leaveClosedStore = useEffectEvent(() => {
    close();
    openInfo();
  });
  useEffect(() => {
    if (mustLeave) leaveClosedStore();
  }, [mustLeave]);

  if (mustLeave) return null;
  return (
    <UntilBrandKnown brand={brand} loader={loader} isWaiting={isClosed}>
      {isOnboarded
        ? children
        : isVisible && (
            <Greeting theme={name} shouldAnimate={shouldAnimate} onBack={close}>
              <StoreInfoContent
                brand={brand}
                onActionButtonPressed={openFinder}
                onClose={onClose}
              />
            </Greeting>
          )}
    </UntilBrandKnown>
  );
}
