import {
  isHomeDeliveryService,
  usePektoBasketContextHandoverPoint,
} from '@/features/ecommerce/basket';
import { usePektoDeliveryFeeNotApplicable } from '@/features/ecommerce/orders';

/** Whether promotions that save the delivery cost mean anything to this customer. */
export function useShowDeliveryCostActions(): boolean {
  const { serviceTypes } = usePektoDeliveryFeeNotApplicable();
  const serviceType = usePektoBasketContextHandoverPoint()?.serviceType;
  return !!serviceType && isHomeDeliveryService(serviceType) && !serviceTypes.includes(serviceType);
}
