import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStore } from '@/app/store/useStore';
import {
  handlePektoCartProcessingAnalytics,
  isHomeDeliveryService,
  usePektoBasket,
  usePektoBasketContextAmendableUntil,
  usePektoBasketContextHandoverPoint,
  usePektoBasketContextMemberSegments,
} from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import { ScreenSteps } from '@/navigation/ScreenSteps';
import { useKeptState } from '@/navigation/useKeptState';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { afterInteractions } from '@/ui/afterInteractions';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { confirmationOf } from '../confirmation/confirmationOf';
import { useEndOfOrder } from '../order/sentOrder';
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
  const isReplaced = useCloseOnceReplaced();
  useEffect(() => () => useStore.getState().resetPektoCheckoutSlice(), []);
  const steps = useCheckoutSteps();
  const { isUnknown, refetch } = usePektoBasket();
  if (isUnknown) return <FailureState onRetry={refetch} />;
  return steps && !isReplaced ? <ScreenSteps steps={steps} /> : <ActivityIndicator />;
}

/**
 * Put aside or ordered elsewhere, the basket is another one, which nobody has asked to order. Whoever has ordered it, in
 * another tab or before the page was loaded again, sees the confirmation.
 */
function useCloseOnceReplaced(): boolean {
  const { pektoBasket } = usePektoBasket();
  const orderId = pektoBasket?.orderId;
  const [openedFor, setOpenedFor] = useKeptState('opened for', orderId);
  if (!openedFor && orderId) setOpenedFor(orderId);
  const { isAwaited, confirmedElsewhere } = useEndOfOrder(openedFor);
  const showOutcome = useShowOutcome();
  const leave = useLeaveScreen();
  const isReplaced = Boolean(pektoBasket && openedFor) && orderId !== openedFor;
  const isEmptied = !isReplaced && pektoBasket?.items?.length === 0;
  useFrontEffect((isReplaced && !isAwaited) || isEmptied, () => {
    if (isReplaced && confirmedElsewhere) showOutcome(confirmationOf(confirmedElsewhere));
    else leave();
  });
  return isReplaced;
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
