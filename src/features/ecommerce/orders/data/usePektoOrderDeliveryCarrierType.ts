import { selectPektoOrderDetailData } from './orderDetail';

/** The boxes that an order comes in. */
export const usePektoOrderDeliveryCarrierType = selectPektoOrderDetailData('deliveryCarrierType');
