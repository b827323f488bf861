import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { getShownContext } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { guardUnsavedWork } from '@/platform/unsavedWork';
import type { OrderMethod } from '../conversion/conversion';
import { runs } from '../conversion/underWay';
import { useCloseOrder } from '../conversion/useCloseOrder';

/** An order that was reopened for the products doesn't stay open when the customer leaves without adding them. */
export function useCloseLeftOrder() {
  const { t } = useTranslation();
  const tellFailure = useTellFailure();
  const { readOpenOrder, closeOrder } = useCloseOrder();

  return async (orderId: string) => {
    if (!getShownContext()?.isAmendingOrder) return;
    let isOpen: boolean;
    try {
      isOpen = Boolean(await readOpenOrder(orderId));
    } catch (error) {
      tellFailure(error, {
        message: t('errors:Shops.Pekto.Checkout.RequestFailed'),
        topic: 'something went wrong while submitting your order',
      });
      return;
    }
    // Its failure is told where it happens.
    if (isOpen) await closeOrder(orderId).catch(() => undefined);
  };
}

export function useCloseOrderOnLeaving(orderMethod: OrderMethod | null) {
  const navigation = useNavigation();
  const closeLeftOrder = useCloseLeftOrder();
  const leave = useLatestCallback(async () => {
    if (orderMethod?.method !== 'amendable-order') return;
    // Loaded anew, the page would leave it open.
    const stopGuarding = guardUnsavedWork();
    try {
      // A run that adds the products submits the order too, or shows it to the customer as it is.
      const isAdded = await runs.get(orderMethod);
      if (!isAdded) await closeLeftOrder(orderMethod.orderId);
    } finally {
      stopGuarding();
    }
  });
  useEffect(() => navigation.addListener('beforeRemove', () => void leave()), [leave, navigation]);
}
