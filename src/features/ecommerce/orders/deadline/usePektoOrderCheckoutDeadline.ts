import { useEffect, useEffectEvent, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import type { PektoHandoverPoint } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { getSecondsLeft, isCountdownShown, toMinutes } from './countdown';
import { usePektoOrderNotAmendableAlert } from './usePektoOrderNotAmendableAlert';
import { usePektoOrderNotOrderableAlert } from './usePektoOrderNotOrderableAlert';

type Options = {
  /** Until then the basket can be ordered, or the order be changed. */
  deadline: string | null | undefined;
  isAmendingOrder: boolean;
  handoverPoint: PektoHandoverPoint | null | undefined;
  orderId: string | null | undefined;
};

/** The web shop can be open in several tabs of the app. One alert is enough. */
let lastEnded = '';

/** Counts the last half hour down, and tells the customer when the time is over. */
export function usePektoOrderCheckoutDeadline({
  deadline,
  isAmendingOrder,
  handoverPoint,
  orderId,
}: Options) {
  const { t } = useTranslation();
  const showNotAmendable = usePektoOrderNotAmendableAlert({ orderId, handoverPoint });
  const showNotOrderable = usePektoOrderNotOrderableAlert();
  const minutesUntilOrderDeadline = useMinutesLeft(deadline, () => {
    const ended = `${orderId} ${deadline}`;
    if (lastEnded === ended) return;
    lastEnded = ended;
    if (isAmendingOrder) showNotAmendable();
    else showNotOrderable();
  });
  const showOrderDeadlineCountdown = isCountdownShown(minutesUntilOrderDeadline);

  useEffect(() => {
    if (!showOrderDeadlineCountdown) return;
    AccessibilityInfo.announceForAccessibility(
      t('pekto:Basket.Footer.OrderCountdown', { minutes: minutesUntilOrderDeadline }),
    );
  }, [minutesUntilOrderDeadline, showOrderDeadlineCountdown, t]);

  return { minutesUntilOrderDeadline, showOrderDeadlineCountdown };
}

/** Read from the clock each time: a phone in a pocket doesn't tick. */
function useMinutesLeft(deadline: string | null | undefined, onEnd: () => void): number {
  const [minutes, setMinutes] = useState(() => toMinutes(getSecondsLeft(deadline, Date.now())));
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const look = () => {
      const seconds = getSecondsLeft(deadline, Date.now());
      setMinutes(toMinutes(seconds));
      return seconds;
    };
    if (look() === 0) return undefined;
    const timer = setInterval(() => {
      if (look() > 0) return;
      clearInterval(timer);
      end();
    }, 1_000);
    return () => clearInterval(timer);
  }, [deadline]);
  return minutes;
}
