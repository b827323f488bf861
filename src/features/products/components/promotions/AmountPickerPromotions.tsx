import { View } from 'react-native';
import type { OrderUnit } from '@/api/schema';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { calculateMatchedPromotions } from '../../domain/matchPromotions';
import type { PromotionLine } from '../../domain/promotionLine';
import { PromotionItem, type PromotionItemProps } from './PromotionItem';

type AmountPickerPromotionsProps = Pick<
  PromotionItemProps,
  'variant' | 'onPromotionButtonPressed'
> & {
  promotions: readonly PromotionLine[];
  quantity?: number | null;
  orderUnit: OrderUnit;
  packSize?: number | null;
};

/** The two offers that fit below an amount picker. */
export function AmountPickerPromotions({
  promotions,
  quantity,
  orderUnit,
  packSize,
  onPromotionButtonPressed,
  variant = 'horizontal',
}: AmountPickerPromotionsProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Only what is shown competes for being the best.
  const lines = calculateMatchedPromotions(
    getPromotionsToShow(promotions),
    orderUnit,
    quantity,
    packSize,
  );
  return (
    <View style={styles.row}>
      {lines.map((line, index) => (
        <View key={index} style={styles.offer}>
          <PromotionItem
            promotion={line}
            currentQuantity={quantity}
            onPromotionButtonPressed={onPromotionButtonPressed}
            variant={lines.length > 1 ? 'vertical' : variant}
            showVerticalText
            bodyStyle={styles.text}
          />
        </View>
      ))}
    </View>
  );
}

const getPromotionsToShow = (promotions: readonly PromotionLine[]) =>
  promotions.length <= 2 ? promotions : promotions.filter(({ isPrice2 }) => !isPrice2).slice(0, 2);

const themedStyles = ThemedStyleSheet.create(() => ({
  row: { flex: 1, flexDirection: 'row' },
  offer: { flex: 1 },
  text: { fontSize: 12 },
}));
