export { usePektoServiceCostActions } from './data/usePektoServiceCostActions';
export { useShowDeliveryCostActions } from './data/useShowDeliveryCostActions';
