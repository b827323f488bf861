import type { PektoCostActionFragment } from '@/api/schema';
import { mapAnswer } from '@/app/cache/answer';
import { useBasketCatalogue } from '@/features/ecommerce/basket';

export type CostActionOptions = { promotionId?: string; version?: string; enabled?: boolean };

/** Both kinds are asked of the customer's catalogue, once it is known. */
export function useCostActionCatalogue({ enabled = true }: CostActionOptions) {
  const catalogue = useBasketCatalogue();
  return { variables: mapAnswer(catalogue, ({ catalogId }) => ({ catalogId })), enabled };
}

export const findCostAction = (
  actions: readonly (PektoCostActionFragment | null)[] | undefined,
  { promotionId, version }: CostActionOptions,
) =>
  promotionId && version
    ? actions?.find((action) => action?.promotionId === promotionId && action.version === version)
    : undefined;
