import type { PektoYeltoServiceCostActionsQuery } from '@/api/schema';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { PEKTO_PROMOTIONS_KEYS } from '@/features/ecommerce/basket';
import { pektoYeltoServiceCostActionsDocument } from '../operations';
import { type CostActionOptions, findCostAction, useCostActionCatalogue } from './costActionQuery';

const selectActions = (data: PektoYeltoServiceCostActionsQuery) =>
  data.pektoYeltoServiceCostActions ?? [];

/** The promotions that save the service cost, and the one that is asked for. */
export function usePektoServiceCostActions(options: CostActionOptions = {}) {
  const query = useCreateQuery({
    document: pektoYeltoServiceCostActionsDocument,
    queryKey: PEKTO_PROMOTIONS_KEYS.pektoServiceCostActions,
    ...useCostActionCatalogue(options),
    select: selectActions,
  });
  return {
    ...getAnswerState(query),
    serviceCostActions: query.data,
    selectedServiceCostAction: findCostAction(query.data, options),
  };
}
