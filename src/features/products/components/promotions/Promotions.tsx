import type { OrderUnit } from '@/api/schema';
import { isFunction } from '@/app/helpers/functions';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { generateCombinablePromotions } from '../../domain/combinablePromotions';
import { calculateMatchedPromotions } from '../../domain/matchPromotions';
import type { PromotionLine } from '../../domain/promotionLine';
import { CombinablePromotions } from './CombinablePromotions';
import { PromotionListItem } from './PromotionListItem';

export type PromotionsProps = {
  promotions: readonly PromotionLine[];
  /** On the list or in the basket. */
  quantity?: number | null;
  orderUnit: OrderUnit;
  packSize?: number | null;
  handlePromotionButtonPressed: (quantity: number, orderUnit: OrderUnit) => void;
  /** Opens a promotion over several products; without it such promotions look like all others. */
  onPressCombinablePromo?: (promotionId: string) => void;
  showCombinablePromoButton?: boolean;
};

/** All offers on a product, beside the quantity that the customer has. */
export function Promotions({
  promotions,
  quantity,
  orderUnit,
  packSize,
  handlePromotionButtonPressed,
  onPressCombinablePromo,
  showCombinablePromoButton = true,
}: PromotionsProps) {
  const { styles } = useThemedStyles(themedStyles);
  const lines = calculateMatchedPromotions(promotions, orderUnit, quantity, packSize);
  const groups = isFunction(onPressCombinablePromo)
    ? generateCombinablePromotions({ selectedPromotions: lines })
    : undefined;
  if (groups?.keys.length) {
    return (
      <CombinablePromotions
        combinablePromos={groups}
        matchedPromotions={lines}
        quantity={quantity}
        handlePromotionButtonPressed={handlePromotionButtonPressed}
        onPressCombinablePromo={onPressCombinablePromo}
        showCombinablePromoButton={showCombinablePromoButton}
      />
    );
  }
  return lines.map((line, index) => (
    <PromotionListItem
      key={index}
      promotion={line}
      currentQuantity={quantity}
      onPromotionButtonPressed={handlePromotionButtonPressed}
      bottomDivider={line.isPrice2 && lines.length > 1}
      containerStyle={styles.row}
    />
  ));
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: { paddingVertical: spacing.xs, paddingRight: 0 },
}));
