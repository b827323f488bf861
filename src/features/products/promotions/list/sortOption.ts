import type { AggregatedPromotionsSort } from '@/api/schema';
import { AggregatedPromotionsSortOption, SortOrder } from '@/api/schema/enums';

/** The greatest discount comes first, and so does the first in the sales ranking. */
export const mapToAggregatedPromotionsSort = ({
  sortOption: option,
}: {
  sortOption: AggregatedPromotionsSortOption;
}): AggregatedPromotionsSort => ({
  option,
  direction:
    option === AggregatedPromotionsSortOption.BenefitPercentage ? SortOrder.Desc : SortOrder.Asc,
});
