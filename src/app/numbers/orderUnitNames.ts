import { OrderUnit } from '@/api/schema/enums';

/** How analytics calls the measure of a product. */
export const ORDER_UNIT_MAP: Record<OrderUnit, string> = {
  [OrderUnit.Pack]: 'packs',
  [OrderUnit.Person]: 'persons',
  [OrderUnit.Piece]: 'units',
  [OrderUnit.Weight]: 'weight',
};
