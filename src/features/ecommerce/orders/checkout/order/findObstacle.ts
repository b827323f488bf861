import type { PektoHandoverPoint } from '@/features/ecommerce/basket';

export type BasketToCheck = {
  totalPriceWithoutDiscounts: number | null | undefined;
  handoverPoint: PektoHandoverPoint | null | undefined;
  minimumOrderValue: number | null | undefined;
  unavailableItems: readonly { id: string }[] | undefined;
  orderLimitExceededMessage: string | null | undefined;
};

export type Obstacle = 'order limit' | 'minimum value' | 'time slot' | 'unavailable products';

/** The first thing that keeps a basket from being ordered. */
export function findObstacle({
  totalPriceWithoutDiscounts,
  handoverPoint,
  minimumOrderValue,
  unavailableItems,
  orderLimitExceededMessage,
}: BasketToCheck): Obstacle | undefined {
  if (orderLimitExceededMessage) return 'order limit';
  if (
    typeof minimumOrderValue === 'number' &&
    (totalPriceWithoutDiscounts ?? 0) < minimumOrderValue
  )
    return 'minimum value';
  if (!handoverPoint?.timeSlotStart || !handoverPoint.timeSlotEnd) return 'time slot';
  return unavailableItems?.length ? 'unavailable products' : undefined;
}
