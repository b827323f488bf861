import type { OrderUnit } from '@/api/schema';
import { isFunction } from '@/app/helpers/functions';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { generateCombinablePromotions } from '../../domain/combinablePromotions';
import { calculateMatchedPromotions, type PromotedLine } from '../../domain/matchPromotions';
import type { PromotionLine } from '../../domain/promotionLine';
import { CombinablePromotions } from './CombinablePromotions';
import { PromotionListItem } from './PromotionListItem';

export type PromotionsProps = PromotedLine & {
  promotions: readonly PromotionLine[];
  handlePromotionButtonPressed: (quantity: number, orderUnit: OrderUnit) => void;
  /** Opens a promotion over several products; without it such promotions look like all others. */
  onPressCombinablePromo?: (promotionId: string) => void;
  showCombinablePromoButton?: boolean;
};

/** All offers on a product, beside the quantity that the customer has. */
export function Promotions({
  promotions,
  handlePromotionButtonPressed,
  onPressCombinablePromo,
  showCombinablePromoButton = true,
  ...line
}: PromotionsProps) {
  const { styles } = useThemedStyles(themedStyles);
  const matched = calculateMatchedPromotions(promotions, line);
  const groups = isFunction(onPressCombinablePromo)
    ? generateCombinablePromotions({ selectedPromotions: matched })
    : undefined;
  if (groups?.keys.length) {
    return (
      <CombinablePromotions
        combinablePromos={groups}
        matchedPromotions={matched}
        quantity={line.quantity}
        handlePromotionButtonPressed={handlePromotionButtonPressed}
        onPressCombinablePromo={onPressCombinablePromo}
        showCombinablePromoButton={showCombinablePromoButton}
      />
    );
  }
  return matched.map((promotion, index) => (
    <PromotionListItem
      key={index}
      promotion={promotion}
      currentQuantity={line.quantity}
      onPromotionButtonPressed={handlePromotionButtonPressed}
      bottomDivider={promotion.isPrice2 && matched.length > 1}
      containerStyle={styles.row}
    />
  ));
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: { paddingVertical: spacing.xs, paddingRight: 0 },
}));
