import type { PektoYeltoServiceCostActionsQuery } from '@/api/schema';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import {
  PEKTO_PROMOTIONS_KEYS,
  usePektoBasketContext,
  usePektoBasketContextCatalogId,
} from '@/features/ecommerce/basket';
import { pektoYeltoServiceCostActionsDocument } from '../operations';

type Options = { promotionId?: string; version?: string; enabled?: boolean };

const selectActions = (data: PektoYeltoServiceCostActionsQuery) =>
  data.pektoYeltoServiceCostActions ?? undefined;

/** The promotions that save the service cost, and the one that is asked for. */
export function usePektoServiceCostActions({ promotionId, version, enabled = true }: Options = {}) {
  const { isLoading: isContextLoading } = usePektoBasketContext();
  const catalogId = usePektoBasketContextCatalogId();
  const { data: serviceCostActions, isLoading } = useCreateQuery({
    document: pektoYeltoServiceCostActionsDocument,
    queryKey: PEKTO_PROMOTIONS_KEYS.pektoServiceCostActions,
    variables: { catalogId: catalogId ?? '' },
    enabled: enabled && !isContextLoading && !!catalogId,
    select: selectActions,
  });
  const selectedServiceCostAction =
    promotionId && version
      ? serviceCostActions?.find(
          (action) => action?.promotionId === promotionId && action.version === version,
        )
      : undefined;
  return { isLoading, serviceCostActions, selectedServiceCostAction };
}
