/*
 * Turns a product's promotions into plain records for analytics. The product's promotion lines are
 * generated first, then matched against the ordered unit and quantity, and each matched line
 * becomes one record.
 */
import type { OrderUnit } from '@/api/schema';
import { isNonEmptyArray } from '@/app/helpers/lists';
import { formatQuantityAmount } from '@/app/numbers/formatQuantity';
import type { CountableProduct } from './countedLine';
import { calculateMatchedPromotions } from './matchPromotions';
import { generatePromotionLines } from './promotionLines';

/** A promotion as analytics knows it, in English whatever the customer reads. */
export type TrackedPromotion = {
  id: string;
  name: string;
  value: string;
  type: string;
  status: 'applied' | 'not applied';
};

export function mapProductPromotionsToTrackedPromotions(
  product: CountableProduct,
  orderUnit: OrderUnit,
  quantity?: number | null,
): TrackedPromotion[] | undefined {
  // A product with a second price but no promotions stops here too, so its price line isn't
  // tracked.
  if (!isNonEmptyArray(product.promotions)) return undefined;
  const lines = calculateMatchedPromotions(generatePromotionLines(product), {
    product,
    orderUnit,
    quantity,
  });
  // A second price is a price and not a reduction, so it gets no minus sign. A line without a
  // promotion type is tracked as 'quantity'.
  return lines.map((line) => ({
    id: line.promotionId,
    name: `${line.isPrice2 ? '' : '-'}${line.promotionValue} from ${formatQuantityAmount(line.minQuantity)} ${line.promotionUnit}`,
    value: line.promotionValue,
    type: line.promotionType ?? 'quantity',
    status: line.matched ? 'applied' : 'not applied',
  }));
}
