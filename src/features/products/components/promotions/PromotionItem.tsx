import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { OrderUnit } from '@/api/schema';
import { makeTestID } from '@/app/testing/testId';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import type { MatchedPromotionLine } from '../../domain/promotionLine';
import { PromotionButton } from './PromotionButton';
import { useMatchedPromotion } from './useMatchedPromotion';

export type PromotionItemProps = {
  promotion: MatchedPromotionLine;
  /** Gets the whole quantity that the line asks for, not what is missing. */
  onPromotionButtonPressed: (quantity: number, orderUnit: OrderUnit) => void;
  currentQuantity?: number | null;
  /** The button beside the texts, or below them. */
  variant?: 'horizontal' | 'vertical';
  /** The two texts one below the other. */
  showVerticalText?: boolean;
  /** Its font size is the height of the lines too. */
  bodyStyle?: StyleProp<TextStyle>;
  promotionListItemContainer?: StyleProp<ViewStyle>;
  promotionButtonContainerStyle?: StyleProp<ViewStyle>;
};

/** One offer: what it gives, from when, and a button that fills up to there. */
export function PromotionItem({
  promotion,
  onPromotionButtonPressed,
  currentQuantity,
  variant = 'horizontal',
  showVerticalText = false,
  bodyStyle,
  promotionListItemContainer,
  promotionButtonContainerStyle,
}: PromotionItemProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { promotionValue, minQuantityLabel, promotionButtonTitle, promoTextColor } =
    useMatchedPromotion(promotion, currentQuantity);
  const { calculatedMinQuantity, orderUnit, matched, highest } = promotion;
  const isVertical = variant === 'vertical';
  const textStyle = [
    bodyStyle,
    { color: promoTextColor, lineHeight: StyleSheet.flatten(bodyStyle)?.fontSize ?? 16 },
  ];
  return (
    <View style={isVertical ? styles.vertical : [styles.horizontal, promotionListItemContainer]}>
      <View style={[styles.texts, !showVerticalText && styles.textsInRow]}>
        <Text.Body medium adjustsFontSizeToFit style={textStyle}>
          {promotionValue}
        </Text.Body>
        <Text.Body adjustsFontSizeToFit style={textStyle}>
          {minQuantityLabel}
        </Text.Body>
      </View>
      {Number.isFinite(calculatedMinQuantity) && (
        <PromotionButton
          title={promotionButtonTitle}
          matched={matched}
          highest={highest}
          onPress={() => onPromotionButtonPressed(calculatedMinQuantity, orderUnit)}
          accessibilityHint={`${promotionValue} ${minQuantityLabel}`}
          testID={makeTestID('promotionButton')}
          containerStyle={[isVertical && styles.buttonBelow, promotionButtonContainerStyle]}
        />
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  horizontal: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 32,
  },
  vertical: { alignItems: 'flex-start' },
  texts: { flexShrink: 1, gap: spacing.xs },
  textsInRow: { flexDirection: 'row', flexWrap: 'wrap' },
  buttonBelow: { marginLeft: 0, marginRight: spacing.xl },
}));
