/*
 * Watches the deadline of the basket while the home has focus and shows an alert when the
 * countdown range is reached. The effect looks at once and then on a timer, and remindInTime
 * decides whether it is time. Once the alert is shown, the shared flag turns isDue off, which also
 * stops the timer.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo } from 'react-native';
import {
  formatHandoverPointDateTime,
  isHomeDeliveryService,
  usePektoBasketContextAmendableUntil,
  usePektoBasketContextHandoverPoint,
  usePektoBasketContextIsAmendingOrder,
  usePektoBasketContextOrderableUntil,
} from '@/features/ecommerce/basket';
import {
  getSecondsLeft,
  isCountdownShown,
  toMinutes,
  usePektoOrderDeadlineAlertShown,
} from '@/features/ecommerce/orders';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';

/**
 * In milliseconds. While the timer runs, the alert comes about ten seconds after the range begins
 * at the latest.
 */
const LOOK_EVERY = 10_000;

/** Reminds the customer once that the reserved time closes soon. After an order has been placed it may come again. */
export function usePektoOrderDeadlineAlert() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const showAlert = useAlert();
  const { errorForeground } = useThemedStyles().theme.colors;
  const { isOrderDeadlineAlertShown, setIsOrderDeadlineAlertShown } =
    usePektoOrderDeadlineAlertShown();
  const isAmending = usePektoBasketContextIsAmendingOrder();
  const amendableUntil = usePektoBasketContextAmendableUntil();
  const orderableUntil = usePektoBasketContextOrderableUntil();
  const handoverPoint = usePektoBasketContextHandoverPoint();
  // An order that is being changed has its own deadline; the texts below follow the same choice.
  const deadline = isAmending ? amendableUntil : orderableUntil;

  // As an effect event it reads the latest translation, handover point and amending state, without
  // any of them starting the timer anew.
  const remindInTime = useEffectEvent((until: string) => {
    // Counted from the clock and not from the number of ticks, so a late tick still gives the
    // right minutes.
    const minutes = toMinutes(getSecondsLeft(until, Date.now()));
    if (!isCountdownShown(minutes)) return;
    const isHomeDelivery = isHomeDeliveryService(handoverPoint?.serviceType);
    const kind = isAmending ? 'Aort' : 'Port';
    const description = t(
      isHomeDelivery
        ? (`pekto:Home.OrderDeadlineAlert.${kind}.HomeDelivery.Body` as const)
        : (`pekto:Home.OrderDeadlineAlert.${kind}.Body` as const),
      {
        datetime: formatHandoverPointDateTime(handoverPoint, {
          useTimeUnit: t('Global.TimeUnit'),
        }),
        minutesUntilOrderDeadline: minutes,
        count: minutes,
      },
    );
    AccessibilityInfo.announceForAccessibility(description);
    showAlert({
      icon: 'FunctionalWarningCircle',
      iconColor: errorForeground,
      title: t(
        isHomeDelivery
          ? 'pekto:Home.OrderDeadlineAlert.HomeDelivery.Title'
          : 'pekto:Home.OrderDeadlineAlert.Title',
      ),
      description,
      buttons: [
        {
          text: t('pekto:Home.OrderDeadlineAlert.PrimaryButton'),
          style: 'primary',
          onPress: () => navigation.navigate('PEKTO_BASKET_SCREEN'),
        },
      ],
      tracking: { topic: 'Order deadline is within range alert' },
    });
    // Set only here, after the alert: a look that came too early has returned above and leaves the
    // next tick free to try again.
    setIsOrderDeadlineAlertShown(true);
  });
  const isFocused = useIsFocused();
  const isDue = isFocused && !isOrderDeadlineAlertShown;
  // A new deadline or a change of focus clears the old timer first, so there are never two at
  // once.
  useEffect(() => {
    if (!isDue || !deadline) return undefined;
    remindInTime(deadline);
    // Whoever stays here is reminded too. It looks at the clock each time: a phone in a pocket doesn't tick.
    const timer = setInterval(() => remindInTime(deadline), LOOK_EVERY);
    return () => clearInterval(timer);
  }, [deadline, isDue]);
}
