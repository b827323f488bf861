import type { PromotionLimitUnit } from '@/api/schema';
import { OrderUnit, Unit } from '@/api/schema/enums';
import { fixNumberPrecisionErrors, raiseToDecimals } from '@/app/numbers/precision';
import type { YeltoBasicProduct } from './product';

/** The same amount in pieces, kilograms and euros: each promotion counts one of them. */
type Counted = Record<PromotionLimitUnit, number>;

/** A line of a list or a basket, as promotions count it. */
export type CountedLine = Counted & { productId: string; promotionIds: readonly string[] };

/** What has to be known of a product to count it. */
export type CountableProduct = Pick<
  YeltoBasicProduct,
  'id' | 'packSize' | 'price' | 'price2' | 'promotions' | 'weightConversionFactor'
>;

export const countLine = (
  product: CountableProduct,
  quantity: number,
  orderUnit: OrderUnit,
): CountedLine => ({
  productId: product.id,
  promotionIds: (product.promotions ?? []).map(({ promotionId }) => promotionId),
  ...count(product, quantity, orderUnit),
});

/** The least of a product that brings so much. Infinite where its price or its weight isn't known. */
export function getQuantityFor(
  wanted: number,
  unit: PromotionLimitUnit,
  product: CountableProduct,
  orderUnit: OrderUnit,
): number {
  const one = weigh(product, 1, orderUnit);
  const { price, price2 } = product;
  const rates =
    unit === 'Amount'
      ? [price?.basePrice, price2?.price].map((each) => (each ?? 0) * one[limitOf(price?.unit)])
      : [one[unit]];
  // The field for an amount holds tenths of a kilogram, and nobody sells half a piece.
  const decimals = orderUnit === OrderUnit.Weight ? 1 : 0;
  const quantities = rates.map((rate) => raiseToDecimals(wanted / rate, decimals));
  // So many may cost less each that together they no longer bring it.
  return quantities.find((each) => count(product, each, orderUnit)[unit] >= wanted) ?? Infinity;
}

function count(product: CountableProduct, quantity: number, orderUnit: OrderUnit): Counted {
  const { price, price2 } = product;
  const amount = weigh(product, quantity, orderUnit);
  const isCheaper = price2 && amount[limitOf(price2.unit)] >= (price2.minQuantity ?? 1);
  const each = (isCheaper ? price2.price : price?.basePrice) ?? 0;
  // Each line is paid in whole cents.
  return { ...amount, Amount: Math.round(each * amount[limitOf(price?.unit)] * 100) / 100 };
}

function weigh(
  { packSize, weightConversionFactor }: CountableProduct,
  quantity: number,
  orderUnit: OrderUnit,
) {
  const kilosPerPiece = (weightConversionFactor ?? 0) / 1000;
  if (orderUnit === OrderUnit.Weight)
    return { Unit: fixNumberPrecisionErrors(quantity / (kilosPerPiece || 1)), Weight: quantity };
  const pieces = orderUnit === OrderUnit.Pack ? quantity * (packSize || 1) : quantity;
  return { Unit: pieces, Weight: fixNumberPrecisionErrors(pieces * kilosPerPiece) };
}

const limitOf = (unit?: Unit | null) => (unit === Unit.Piece ? 'Unit' : 'Weight');
