import { useEffect, useEffectEvent } from 'react';
import { lookUntilKnown } from '@/app/cache/doOnce';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { useTranslation } from '@/i18n/useTranslation';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import type { PlacedOrder } from '../checkoutParameters';
import { confirmationOf } from '../confirmation/confirmationOf';
import { findPlaced } from './placeOrder';
import { readAnew, takeSentOrder } from './sentOrder';
import { useReadOrder } from './useReadOrder';

/** Finds out what has become of an order for whose answer nobody waits any more, and tells the customer. */
export function OrderInDoubt({ order }: { order: PlacedOrder }) {
  const { t } = useTranslation();
  const readOrder = useReadOrder();
  const showOutcome = useShowOutcome();
  const tellFailure = useTellFailure();

  const tell = useEffectEvent((isPlaced: boolean) => {
    // Another tab may have been first.
    if (!takeSentOrder(order.orderId, { isPlaced })) return;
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
      const doubtText = t('pekto:Checkout.InDoubt');
      while (!left.signal.aborted) {
        try {
          const placed = await lookUntilKnown(() => findPlaced(order, readOrder), { doubtText });
          if (!left.signal.aborted) tell(placed !== undefined);
          return;
        } catch {
          // Out of reach for minutes. The customer still has to hear of it.
        }
      }
    };
    void look();
    return () => left.abort();
  }, [order, readOrder, t]);
  return null;
}
