import type { PromotionLimitUnit } from '@/api/schema';
import type { PromotionLine } from './promotionLine';

type GroupedLine = Pick<PromotionLine, 'promotionId' | 'hasMultipleProducts'>;

export type CombinablePromotionGroup<Line> = {
  /** Null: no limit. */
  maxQuantity: number | null;
  promotionUnit: PromotionLimitUnit | null;
  benefits: Line[];
};

/** Promotions over several products, whose quantities count together. */
export type CombinablePromotionGroups<Line> = {
  promotions: Record<string, CombinablePromotionGroup<Line>>;
  /** In display order; the record has none, since it sorts ids that look like numbers. */
  keys: string[];
};

type Selection<Line> = {
  selectedPromotions?: readonly Line[] | null;
  /** All lines of the product, for the limit of each group. */
  promotions?: readonly PromotionLine[] | null;
};

export function generateCombinablePromotions<Line extends GroupedLine>({
  selectedPromotions,
  promotions,
}: Selection<Line>): CombinablePromotionGroups<Line> | undefined {
  if (!selectedPromotions) return undefined;
  const groups = new Map<string, CombinablePromotionGroup<Line>>();
  for (const line of selectedPromotions.filter(({ hasMultipleProducts }) => hasMultipleProducts)) {
    const group = groups.get(line.promotionId) ?? {
      ...getPromotionLimit(line.promotionId, promotions ?? []),
      benefits: [],
    };
    group.benefits.push(line);
    groups.set(line.promotionId, group);
  }
  return { promotions: Object.fromEntries(groups), keys: [...groups.keys()] };
}

/** The widest limit of its tiers; one tier without a limit lifts it. */
function getPromotionLimit(promotionId: string, promotions: readonly PromotionLine[]) {
  const [first, ...others] = promotions.filter((line) => line.promotionId === promotionId);
  const widest = others.reduce(
    (winner, line) => (width(line) >= width(winner!) && width(winner!) < Infinity ? line : winner),
    first,
  );
  return {
    maxQuantity: widest?.maxQuantity ?? null,
    promotionUnit: widest?.promotionUnit ?? null,
  };
}

const width = ({ maxQuantity = 0 }: PromotionLine) => maxQuantity ?? Infinity;
