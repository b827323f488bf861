import { mapOrderUnitToUnit } from '@/features/products';
import type { ConvertedPektoListItem } from './convertedList';

/** Ticks off on the list what the basket took. Words on the list stay: nobody knows whether the product was meant. */
export function mapToUpdateListItem(
  processedProducts: readonly { productId: string }[],
  sentItems: readonly ConvertedPektoListItem[],
  now = new Date().toISOString(),
): ConvertedPektoListItem['listItem'][] {
  return processedProducts.flatMap(({ productId }) => {
    const sent = sentItems.find(({ product }) => product?.id === productId);
    const listProduct = sent?.listItem.product;
    if (!sent || !listProduct?.technicalArticleNumber) return [];
    const { quantity, orderUnit } = sent;
    return {
      ...sent.listItem,
      completedAt: now,
      product: { ...listProduct, quantity, orderUnit, unitCode: mapOrderUnitToUnit(orderUnit) },
    };
  });
}
