/*
 * Maps the records of the store brands to the app's product shape. createBasicProduct covers the
 * common fields, with the price and the order units, and multiplies the piece weight by 1000, so
 * 0.2 becomes 200 and a missing weight 0. Offers are separate steps that a brand's mapper calls
 * itself. For promotions, each tier goes through transformProductPromoBenefit, which gets its text
 * from showBenefit.
 */
import type { ProductItemFragment, ProductPromotionFragment } from '@/api/schema';
import { PromotionLimitUnit, type PromotionType } from '@/api/schema/enums';
import { isNotNullish } from '@/app/helpers/values';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { formatQuantityAmount } from '@/app/numbers/formatQuantity';
import { mapToProductOrderUnit } from './orderUnits';
import type { ProductPrice, ProductPrice2, YeltoBasicProduct } from './product';
import type { PromotionLine } from './promotionLine';

type PromotionRecord = Pick<
  ProductPromotionFragment,
  'promotionId' | 'promotionType' | 'totalLinkedProducts' | 'activeEndDate' | 'benefitsV2'
>;

/** A product of a store brand as the server sends it; each operation asks for its own part of it. */
export type StoreProductRecord = Partial<
  Omit<ProductItemFragment, 'technicalArticleNumber' | 'image' | 'promotions'>
> & {
  /**
   * The one field that must be there, because it becomes the id of the product.
   */
  technicalArticleNumber: string;
  image?: { thumbnail?: string | null; original?: string | null } | null;
  /**
   * Null and undefined both lead to undefined promotions on the product; an empty list stays an
   * empty list.
   */
  promotions?: PromotionRecord[] | null;
};

/** What all store brands have in common. The picture, the offers and the rest are up to each source. */
export const createBasicProduct = (record: StoreProductRecord): YeltoBasicProduct => ({
  id: record.technicalArticleNumber,
  technicalArticleNumber: record.technicalArticleNumber,
  commercialArticleNumber: record.commercialArticleNumber,
  name: record.longName,
  description: record.name,
  volume: record.content,
  information: record.description,
  brand: record.brand,
  price: transformProductPrice(record),
  orderUnits: mapToProductOrderUnit(record.orderUnit),
  weightConversionFactor: (record.weightConversionFactor ?? 0) * 1000,
  isAvailable: record.isAvailable,
  isPreferred: record.isPreferred,
  isFood: record.isFood,
  channelAvailability: record.channelAvailabilityV2,
  ageRestrictionAttributes: record.ageRestrictionAttributes,
  ecoScoreUrl: record.ecoScoreUrl,
  ecoScoreLabel: record.ecoScoreLabel,
  ecoScoreValue: record.ecoScoreValue,
  ecoScoreL1Attributes: record.ecoScoreL1Attributes,
  ecoScoreL2Attributes: record.ecoScoreL2Attributes,
  nutriScoreUrl: record.nutriScoreUrl,
  nutriScoreLabel: record.nutriScoreLabel,
});

/**
 * Gives an object even without a price, with all its fields undefined, so readers can always look
 * inside.
 */
export const transformProductPrice = ({
  price,
}: Pick<StoreProductRecord, 'price'>): ProductPrice => ({
  basePrice: price?.unitPrice,
  isRedPrice: price?.isRedPrice,
  measurementUnitPrice: price?.measurementUnitPrice,
  referencePrice: price?.referencePrice,
  unit: price?.unit,
  measurementUnit: price?.measurementUnit,
});

/**
 * Has to give undefined when there is no second price, because generatePromotionLines makes a line
 * of any object it finds here.
 */
export const transformProductPrice2 = ({
  price2,
}: Pick<StoreProductRecord, 'price2'>): ProductPrice2 | undefined =>
  price2
    ? {
        unit: price2.limitUnit,
        measurementPrice: price2.measurementPrice,
        measurementUnit: price2.measurementUnit,
        price: price2.price,
        minQuantity: price2.minLimit,
      }
    : undefined;

/** One line for each tier of each promotion. */
export const transformProductPromotions = ({
  promotions,
}: Pick<StoreProductRecord, 'promotions'>): PromotionLine[] | undefined =>
  promotions?.flatMap(
    ({ benefitsV2, promotionId, promotionType, totalLinkedProducts, activeEndDate }) =>
      (benefitsV2 ?? [])
        .map((benefit) =>
          transformProductPromoBenefit(
            benefit,
            promotionId,
            promotionType,
            totalLinkedProducts,
            activeEndDate,
          ),
        )
        .filter(isNotNullish),
  );

/**
 * Nothing here reads defaultListUnit, so tiers that were fetched without it fit too.
 */
type Benefit = Omit<NonNullable<ProductPromotionFragment['benefitsV2']>[number], 'defaultListUnit'>;

/** Nothing for a tier that doesn't say what it gives, or from when. */
export function transformProductPromoBenefit(
  benefit: Benefit,
  promotionId: string,
  promotionType?: PromotionType | null,
  totalLinkedProducts?: number | null,
  endDate?: string | null,
): PromotionLine | undefined {
  const { benefitAmount, benefitPercentage, minLimit } = benefit;
  const promotionValue = showBenefit(benefitAmount, benefitPercentage);
  // An amount of 0 gives the text "€ 0,00", which is not empty, so that tier stays. A limit of 0
  // stays as well, because the limit is only tested for null and undefined.
  if (!promotionValue || !isNotNullish(minLimit)) return undefined;
  // A tier without a unit counts pieces, whereas a web shop promotion without one counts money.
  // Any number of linked products above 0 makes hasMultipleProducts true, even 1.
  return {
    promotionValue,
    minQuantity: minLimit,
    maxQuantity: benefit.maxLimit,
    promotionUnit: benefit.limitUnit ?? PromotionLimitUnit.Unit,
    isPrice2: false,
    promotionId,
    promotionType,
    hasMultipleProducts: (totalLinkedProducts ?? 0) > 0,
    totalLinkedProducts,
    endDate,
  };
}

/** "€ 1,50" or "12,5%"; an amount of 0 is one too. */
export function showBenefit(amount?: number | null, percentage?: number | null) {
  // The amount wins when both are given: 0 with 10 percent shows "€ 0,00". A caller that wants the
  // percentage must pass null or undefined first.
  if (isNotNullish(amount)) return formatPriceAmount({ amount });
  return isNotNullish(percentage) ? `${formatQuantityAmount(percentage)}%` : undefined;
}
