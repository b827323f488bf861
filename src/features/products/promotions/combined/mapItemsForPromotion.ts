/*
 * Turns items of the shopping list into what promotion progress is counted from: quantity, weight
 * factor and total price.
 */
import { Unit } from '@/api/schema/enums';
import type { ShoppingListItem } from '@/features/lists';
import type { PromotionBasketItem } from '../../domain/promotionProgress';

/** Three apples at € 2,49 a kilogram don't cost € 7,47. */
export const mapItemsForPromotion = (items: readonly ShoppingListItem[]): PromotionBasketItem[] =>
  items.map(({ product }) => {
    const { data, orderUnit, technicalArticleNumber } = product ?? {};
    const quantity = product?.quantity ?? 0;
    // The default of 1 is for a missing factor alone; null gets past it and becomes 0 below.
    const { weightConversionFactor = 1 } = data ?? {};
    // Without a weight, pieces can't count towards one.
    const conversionFactor = weightConversionFactor ?? 0;
    // Priced by the kilogram but counted in pieces: 3 × 0.2 kg × 2.49 comes to about 1.49.
    const isWeighed = data?.price?.unit === Unit.Kilogram && product?.unitCode === Unit.Piece;
    return {
      productId: technicalArticleNumber ?? '',
      quantity,
      conversionFactor,
      totalPrice: (data?.price?.unitPrice ?? 0) * quantity * (isWeighed ? conversionFactor : 1),
      orderUnit,
    };
  });
