/*
 * Cuts the promotions down to two at most, matches those against the basket line and draws each as
 * an equally wide item. The props left after destructuring form that line, and its quantity also
 * goes to the items.
 */
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { calculateMatchedPromotions, type PromotedLine } from '../../domain/matchPromotions';
import type { PromotionLine } from '../../domain/promotionLine';
import { PromotionItem, type PromotionItemProps } from './PromotionItem';

/** The offers on a product, and what else there is that may count with it. */
export type Offers = Pick<PromotedLine, 'product' | 'lines'> & {
  promotions: readonly PromotionLine[];
};

type AmountPickerPromotionsProps = Offers &
  PromotedLine &
  Pick<PromotionItemProps, 'variant' | 'onPromotionButtonPressed'>;

/** The two offers that fit below an amount picker. */
export function AmountPickerPromotions({
  promotions,
  onPromotionButtonPressed,
  variant = 'horizontal',
  ...line
}: AmountPickerPromotionsProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Only what is shown competes for being the best.
  const matched = calculateMatchedPromotions(getPromotionsToShow(promotions), line);
  // Two offers side by side are each drawn vertically, whatever variant was asked for; the prop
  // counts only for a single offer.
  return (
    <View style={styles.row}>
      {matched.map((promotion, index) => (
        <View key={index} style={styles.offer}>
          <PromotionItem
            promotion={promotion}
            currentQuantity={line.quantity}
            onPromotionButtonPressed={onPromotionButtonPressed}
            variant={matched.length > 1 ? 'vertical' : variant}
            showVerticalText
            bodyStyle={styles.text}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * The second price gives way only when there are more than two: [price2, A] stays whole, [price2,
 * A, B] becomes A and B. Two second prices and one other leave just that one.
 */
const getPromotionsToShow = (promotions: readonly PromotionLine[]) =>
  promotions.length <= 2 ? promotions : promotions.filter(({ isPrice2 }) => !isPrice2).slice(0, 2);

const themedStyles = ThemedStyleSheet.create(() => ({
  row: { flex: 1, flexDirection: 'row' },
  offer: { flex: 1 },
  text: { fontSize: 12 },
}));
