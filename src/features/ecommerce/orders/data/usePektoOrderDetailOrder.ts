import { selectPektoOrderDetailData } from './orderDetail';

export const usePektoOrderDetailOrder = selectPektoOrderDetailData('order');
