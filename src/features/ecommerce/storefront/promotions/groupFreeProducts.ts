import type { PromotionLine, YeltoBasicProduct } from '@/features/products';
import { findFreeProductPromo } from '../domain/promotionFinders';

export type FreeProductGroup = {
  startDate: string;
  /** Of the last product in the group. */
  promotion: PromotionLine;
  products: YeltoBasicProduct[];
};

/** Gifts by the day from which they are given, the earliest first. */
export function groupFreeProducts(products: readonly YeltoBasicProduct[]): FreeProductGroup[] {
  const groups = new Map<string, FreeProductGroup>();
  for (const product of products) {
    const promotion = findFreeProductPromo(product.promotions);
    const startDate = promotion?.startDate;
    if (!startDate) continue;
    const group = groups.get(startDate);
    groups.set(startDate, {
      startDate,
      promotion,
      products: [...(group?.products ?? []), product],
    });
  }
  return [...groups.values()].toSorted(
    (one, other) => Date.parse(one.startDate) - Date.parse(other.startDate),
  );
}
