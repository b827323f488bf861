import {
  isHomeDeliveryService,
  usePektoBasketContextHandoverPoint,
} from '@/features/ecommerce/basket';
import { usePektoDeliveryFeeNotApplicable } from '@/features/ecommerce/orders';

/** Whether promotions that save the delivery cost mean anything to this customer. */
export function useShowDeliveryCostActions(): boolean {
  const free = usePektoDeliveryFeeNotApplicable();
  const serviceType = usePektoBasketContextHandoverPoint()?.serviceType;
  if (!serviceType || !isHomeDeliveryService(serviceType)) return false;
  return free.is === 'none' || (free.is === 'some' && !free.value.includes(serviceType));
}
