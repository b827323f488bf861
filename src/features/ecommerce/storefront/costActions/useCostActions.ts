import { isNotNullish } from '@/app/helpers/values';
import { useIsChoosingShop } from '@/features/ecommerce/basket';
import { usePektoHomeDeliveryCostActions } from '../data/usePektoHomeDeliveryCostActions';
import { usePektoServiceCostActions } from '../data/usePektoServiceCostActions';
import { PektoCostActionTypes } from './costActionKinds';

type Wanted = { promotionId?: string; version?: string };

/** The actions of one kind, without asking for the other. */
export function useCostActions(type: PektoCostActionTypes, wanted: Wanted = {}) {
  const isService = type === PektoCostActionTypes.ServiceCostAction;
  const service = usePektoServiceCostActions({ ...wanted, enabled: isService });
  const delivery = usePektoHomeDeliveryCostActions({ ...wanted, enabled: !isService });
  const { isLoading, isError, refetch } = isService ? service : delivery;
  const costActions = isService ? service.serviceCostActions : delivery.homeDeliveryCostActions;
  return {
    // What the shop before has would pass for the new one's.
    isLoading: useIsChoosingShop() || isLoading,
    isError,
    refetch,
    costActions: costActions?.filter(isNotNullish),
    selectedCostAction: isService
      ? service.selectedServiceCostAction
      : delivery.selectedHomeDeliveryCostAction,
  };
}
