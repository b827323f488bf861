/*
 * Joins the second price of a product and its promotions into one list, after turning that price
 * into a line like the others. generatePromotionLines keeps gifts, while promotionsIncludingPrice2
 * drops them and lets the caller choose the end at which the second price goes. Both return a new
 * array, so sorting it leaves the product's own list as it was.
 */
import { PromotionLimitUnit, PromotionType, Unit } from '@/api/schema/enums';
import { createUUID } from '@/app/helpers/createUUID';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import type { ProductPrice2, YeltoBasicProduct } from './product';
import type { PromotionLine } from './promotionLine';

/** All offers on a product, the second price first. */
export function generatePromotionLines(
  product?: Pick<YeltoBasicProduct, 'promotions' | 'price2'> | null,
): PromotionLine[] {
  const promotions = product?.promotions ?? [];
  return product?.price2
    ? [generatePrice2Promotion(product.price2), ...promotions]
    : [...promotions];
}

type Offers = {
  price2?: ProductPrice2 | null;
  promotions?: readonly PromotionLine[] | null;
  price2Position?: 'top' | 'bottom';
};

/** As the web shop shows them: a gift isn't a price, and has a badge of its own. */
export function promotionsIncludingPrice2({
  price2,
  promotions,
  price2Position = 'top',
}: Offers): PromotionLine[] {
  const discounts = (promotions ?? []).filter(
    ({ promotionType }) => promotionType !== PromotionType.FreeProduct,
  );
  if (!price2) return discounts;
  const second = generatePrice2Promotion(price2);
  return price2Position === 'top' ? [second, ...discounts] : [...discounts, second];
}

/**
 * A price of 1.79 from 2 kilograms becomes "€ 1,79" with minQuantity 2 in Weight. A missing price
 * shows as 0 and a missing quantity as 1.
 */
export const generatePrice2Promotion = ({
  price,
  unit,
  minQuantity,
  measurementPrice,
  measurementUnit,
}: ProductPrice2): PromotionLine => ({
  promotionValue: formatPriceAmount({ amount: price ?? 0 }),
  minQuantity: minQuantity ?? 1,
  promotionUnit: unit === Unit.Piece ? PromotionLimitUnit.Unit : PromotionLimitUnit.Weight,
  measurementPrice,
  measurementUnit,
  isPrice2: true,
  promotionId: createUUID(),
});
