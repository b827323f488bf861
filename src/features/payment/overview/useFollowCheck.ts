import { useQueryClient } from '@tanstack/react-query';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { PAYMENTS_KEYS, PAYMENTS_YELTO_PAY_KEYS } from '../data/queryKeys';
import { isActivating, isChangingIban, type PaymentStatus } from '../domain/paymentStatus';

/** Between two looks at the server, in milliseconds. */
const PAUSE = 5_000;

/** The bank mostly needs a minute to check an account: whoever waits here sees when it is done. */
export function useFollowCheck(paymentStatus: PaymentStatus): void {
  const client = useQueryClient();
  useFrontEffect(isActivating(paymentStatus) || isChangingIban(paymentStatus), () => {
    const timer = setInterval(() => {
      void client.invalidateQueries({ queryKey: PAYMENTS_KEYS.paymentStatus });
      void client.invalidateQueries({ queryKey: PAYMENTS_YELTO_PAY_KEYS.paymentMandateDetails });
    }, PAUSE);
    return () => clearInterval(timer);
  });
}
