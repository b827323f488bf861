import type { CreateOrUpdateListItemsItem } from '@/api/schema';
import { mapOrderUnitToUnit } from '@/features/products';
import type { ConvertedPektoListItem } from './convertedList';

/** Ticks off on the list what the basket took. Words on the list stay: nobody knows whether the product was meant. */
export function mapToUpdateListItem(
  processedProducts: readonly { productId: string }[],
  sentItems: readonly ConvertedPektoListItem[],
  now = new Date().toISOString(),
): CreateOrUpdateListItemsItem[] {
  return processedProducts.flatMap(({ productId }) => {
    const sent = sentItems.find(({ product }) => product?.id === productId);
    const technicalArticleNumber = sent?.listItem.product?.technicalArticleNumber;
    if (!sent || !technicalArticleNumber) return [];
    return {
      id: sent.listItem.id,
      description: sent.listItem.description,
      product: {
        technicalArticleNumber,
        quantity: sent.quantity,
        unitCode: mapOrderUnitToUnit(sent.orderUnit),
      },
      createdAt: now,
      completedAt: now,
    };
  });
}
