import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useStore } from '@/app/store/useStore';
import {
  handlePektoCartProcessingAnalytics,
  isHomeDeliveryService,
  usePektoBasket,
  usePektoBasketContextAmendableUntil,
  usePektoBasketContextHandoverPoint,
  usePektoBasketContextIsAmendingOrder,
  usePektoBasketContextMemberSegments,
} from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import { ScreenSteps } from '@/navigation/ScreenSteps';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { afterInteractions } from '@/ui/afterInteractions';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { confirmationOf } from '../confirmation/confirmationOf';
import { useOrderPlacedElsewhere } from '../order/sentOrder';
import { useCheckoutSteps } from './useCheckoutSteps';

/** What may have been forgotten, and then the order itself. */
export function PektoCheckoutStepsScreen() {
  const { t } = useTranslation();
  const isHomeDelivery = isHomeDeliveryService(usePektoBasketContextHandoverPoint()?.serviceType);
  useNavTitle(
    t(
      isHomeDelivery
        ? 'pekto:Checkout.Steps.HomeDelivery.FeatureTitle'
        : 'pekto:Checkout.Steps.FeatureTitle',
    ),
  );
  useTrackCheckout();
  useCloseOnceReplaced();
  useEffect(() => () => useStore.getState().resetPektoCheckoutSlice(), []);
  const steps = useCheckoutSteps();
  const { isUnknown, refetch } = usePektoBasket();
  if (isUnknown) return <FailureState onRetry={refetch} />;
  return steps ? <ScreenSteps steps={steps} /> : <ActivityIndicator />;
}

/** Put aside or ordered elsewhere, the basket is another one, which nobody has asked to order. */
function useCloseOnceReplaced() {
  const { orderId, items } = usePektoBasket().pektoBasket ?? {};
  const [openedFor, setOpenedFor] = useState(orderId);
  if (!openedFor && orderId) setOpenedFor(orderId);
  const showOutcome = useShowOutcome();
  // One that is being changed was placed before, and isn't yet again.
  const isAmendingOrder = usePektoBasketContextIsAmendingOrder();
  const placed = useOrderPlacedElsewhere(isAmendingOrder ? undefined : openedFor);
  useFrontEffect(placed !== null, () => {
    if (placed) showOutcome(confirmationOf(placed));
  });
  const isReplaced = Boolean(orderId) && orderId !== openedFor;
  useFrontEffect(isReplaced || items?.length === 0, useLeaveScreen());
}

function useTrackCheckout() {
  const isFocused = useIsFocused();
  const { pektoBasket } = usePektoBasket();
  const amendableUntil = usePektoBasketContextAmendableUntil();
  const handoverPoint = usePektoBasketContextHandoverPoint();
  const memberSegments = usePektoBasketContextMemberSegments();
  useEffect(() => {
    if (!isFocused || !pektoBasket) return undefined;
    const { cancel } = afterInteractions(() =>
      handlePektoCartProcessingAnalytics({
        eventName: 'checkout',
        pektoBasket,
        basketContext: { amendableUntil, handoverPoint, memberSegments },
      }),
    );
    return cancel;
  }, [amendableUntil, handoverPoint, isFocused, memberSegments, pektoBasket]);
}
