import { useEffect, useEffectEvent } from 'react';
import { lookUntilKnown } from '@/app/cache/doOnce';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { useTranslation } from '@/i18n/useTranslation';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { confirmationOf } from '../confirmation/confirmationOf';
import { type Attempt, findPlaced } from './findPlaced';
import { readAnew, takeSentOrder } from './sentOrder';
import { useOrdersAtServer } from './useOrdersAtServer';

/** Finds out what has become of an order for whose answer nobody waits any more, and tells the customer. */
export function OrderInDoubt({ attempt }: { attempt: Attempt }) {
  const { t } = useTranslation();
  const orders = useOrdersAtServer();
  const showOutcome = useShowOutcome();
  const tellFailure = useTellFailure();

  const tell = useEffectEvent((isPlaced: boolean) => {
    // Another tab may have been first.
    const order = takeSentOrder(attempt.order.orderId, { isPlaced });
    if (!order) return;
    readAnew();
    if (isPlaced) showOutcome(confirmationOf(order));
    else
      tellFailure(new Error('The order was not placed'), {
        message: t('errors:Shops.Pekto.Checkout.RequestFailed'),
        topic: 'something went wrong while submitting your order',
      });
  });
  useEffect(() => {
    const left = new AbortController();
    const look = async () => {
      const options = { doubtText: t('pekto:Checkout.InDoubt'), isPatient: true };
      while (!left.signal.aborted) {
        try {
          const placed = await lookUntilKnown(() => findPlaced(attempt, orders), options);
          if (!left.signal.aborted) tell(placed !== undefined);
          return;
        } catch {
          // Out of reach for minutes. The customer still has to hear of it.
        }
      }
    };
    void look();
    return () => left.abort();
  }, [attempt, orders, t]);
  return null;
}
