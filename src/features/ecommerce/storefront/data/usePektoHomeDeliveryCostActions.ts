import type { PektoHomeDeliveryCostActionsQuery } from '@/api/schema';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { PEKTO_PROMOTIONS_KEYS } from '@/features/ecommerce/basket';
import { pektoHomeDeliveryCostActionsDocument } from '../operations';
import { type CostActionOptions, findCostAction, useCostActionCatalogue } from './costActionQuery';

const selectActions = (data: PektoHomeDeliveryCostActionsQuery) =>
  data.pektoHomeDeliveryCostActions ?? [];

/** The promotions that save the delivery cost, and the one that is asked for. */
export function usePektoHomeDeliveryCostActions(options: CostActionOptions = {}) {
  const query = useCreateQuery({
    document: pektoHomeDeliveryCostActionsDocument,
    queryKey: PEKTO_PROMOTIONS_KEYS.pektoHomeDeliveryCostActions,
    ...useCostActionCatalogue(options),
    select: selectActions,
  });
  return {
    ...getAnswerState(query),
    homeDeliveryCostActions: query.data,
    selectedHomeDeliveryCostAction: findCostAction(query.data, options),
  };
}
