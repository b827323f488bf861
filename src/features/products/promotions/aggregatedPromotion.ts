/*
 * Names the two kinds of node in the mixed list of promotions and products, tells them apart, and
 * turns a promotion's benefits into promotion lines. Benefits that give no line are dropped.
 */
import type { GetDkmAggregatedPromotionsAndProductsQuery } from '@/api/schema';
import { isNotNullish } from '@/app/helpers/values';
import type { PromotionLine } from '../domain/promotionLine';
import { transformProductPromoBenefit } from '../domain/storeProduct';

type Node = NonNullable<
  NonNullable<
    GetDkmAggregatedPromotionsAndProductsQuery['aggregatedPromotionsAndProducts']
  >['nodes']
>[number];

/** A promotion over several products, as lists show it. */
export type AggregatedPromotion = Extract<Node, { promotionId: string }>;
/** A product with a promotion of its own. */
export type PromotedProduct = Extract<Node, { technicalArticleNumber: string }>;

/**
 * Looks at whether the key exists, not at its value: a null promotionId would still pass.
 */
export const isPromotion = (item: object): item is AggregatedPromotion => 'promotionId' in item;
export const isProduct = (item: object): item is PromotedProduct =>
  'technicalArticleNumber' in item;

/**
 * Just the fields that the steps need, so a promotion from a list and the one on the detail screen
 * both fit.
 */
type Tiers = Pick<
  AggregatedPromotion,
  'benefits' | 'promotionId' | 'promotionType' | 'linkedTechnicalArticleNumbers' | 'activeEndDate'
>;

/** One line for each tier. */
export const getPromotionSteps = (promotion?: Tiers | null): PromotionLine[] =>
  (promotion?.benefits ?? [])
    .map((benefit) =>
      transformProductPromoBenefit(
        benefit,
        promotion!.promotionId,
        promotion!.promotionType,
        promotion!.linkedTechnicalArticleNumbers?.length ?? 0,
        promotion!.activeEndDate,
      ),
    )
    .filter(isNotNullish);
