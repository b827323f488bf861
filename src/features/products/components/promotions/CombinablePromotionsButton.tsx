/*
 * Renders a bordered row that hands its promotion id to the given handler when pressed. It holds
 * an underlined text, a badge with the number of linked products if that is known, and a chevron.
 * Whether the button appears at all is up to the caller; the tiers are needed only for the count.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';
import type { PromotionLine } from '../../domain/promotionLine';

type CombinablePromotionsButtonProps = {
  promotionId: string;
  /** The tiers of that promotion. */
  promotions: readonly PromotionLine[];
  /**
   * Gets the id back as an argument, so one handler can serve the buttons of several promotions.
   */
  handlePress: (promotionId: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Leads to all products that count towards a promotion. */
export function CombinablePromotionsButton({
  promotionId,
  promotions,
  handlePress,
  containerStyle,
}: CombinablePromotionsButtonProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // Read from the first tier alone, so the tiers are taken to share one count. An empty list gives
  // undefined, which hides the badge just as 0 does. The Boolean() around it matters: a bare 0
  // would be rendered as text outside a Text element, which React Native rejects.
  const numberOfProducts = promotions[0]?.totalLinkedProducts;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => handlePress(promotionId)}
      style={[styles.button, containerStyle]}
    >
      <View style={styles.texts}>
        <Text.Subtext style={styles.combine}>{t('Product.Promotions.Combinable')}</Text.Subtext>
        {Boolean(numberOfProducts) && (
          <View style={styles.variants}>
            <View style={styles.badge}>
              <Text.Label medium style={styles.count}>
                {numberOfProducts}
              </Text.Label>
            </View>
            <Text.Subtext medium>{t('Product.Promotions.Variants')}</Text.Subtext>
          </View>
        )}
      </View>
      <Icon source="FunctionalChevronRight" color={theme.colors.colorNeutral500} />
    </Pressable>
  );
}

/**
 * The texts take all the free width, which keeps the chevron at the far edge; when both don't fit,
 * the badge wraps below the first text. The outer margins are defaults that containerStyle,
 * applied later, can override.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    marginVertical: spacing.xs,
    marginHorizontal: spacing.m,
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.m,
    borderWidth: 1,
    borderRadius: borderRadius.m,
    borderColor: colors.colorNeutral200,
  },
  texts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s,
  },
  combine: { textDecorationLine: 'underline' },
  variants: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  badge: {
    paddingVertical: spacing.xxs,
    paddingHorizontal: spacing.s,
    borderRadius: borderRadius.max,
    backgroundColor: colors.colorPromo500,
  },
  count: { color: colors.colorPromo050 },
}));
