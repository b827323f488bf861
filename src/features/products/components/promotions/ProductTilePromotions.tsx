/*
 * Chooses and draws the offers of a product tile. The promotions are first reduced to tile lines,
 * which are then grouped by the promotions that span several products. If there are groups, each
 * becomes a block that may be pressed; otherwise the lines share one plain block. The second price
 * follows only while fewer than two lines were chosen. As the tile is memoized, callers that pass
 * a new array or handler each time make it draw again.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { isFunction } from '@/app/helpers/functions';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';
import {
  generateCombinablePromotions,
  type CombinablePromotionGroup,
} from '../../domain/combinablePromotions';
import type { ProductPrice2 } from '../../domain/product';
import type { PromotionLine, TilePromotionLine } from '../../domain/promotionLine';
import { getMaxQuantityLabel } from '../../domain/promotionTexts';
import { generatePromotionLinesForProductTile } from '../../domain/tilePromotionLines';
import { Price2TilePromotion } from './Price2TilePromotion';
import { promoConditionFontSize, promoFontSize } from './tilePromotionStyles';

export type ProductTilePromotionsProps = {
  /** Without the second price. */
  promotions?: PromotionLine[];
  /**
   * Left out once two lines are chosen, so passing it doesn't mean it is shown.
   */
  price2?: ProductPrice2;
  /** In a row, not on a card. */
  isHorizontal: boolean;
  /** Opens a promotion over several products. */
  onPressPromotion?: (promotionId: string) => void;
  showCombineText?: boolean;
};

/** What a tile has room for: two lines, or one and the second price. */
export const ProductTilePromotions = memo(function ProductTilePromotions({
  promotions,
  price2,
  isHorizontal,
  onPressPromotion,
  showCombineText = true,
}: ProductTilePromotionsProps) {
  // The lines hold words: a new language draws them again.
  useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Its length, not the number of blocks drawn, decides below whether the second price still fits:
  // two lines in a single group leave no room for it.
  const lines = generatePromotionLinesForProductTile({ promotions });
  // Takes the chosen lines as well as the full list. The result can be undefined or have no keys,
  // and hasGroups treats both alike.
  const groups = generateCombinablePromotions({ selectedPromotions: lines, promotions });
  const hasGroups = Boolean(groups?.keys.length);
  // Groups and the plain block exclude each other, so no line is drawn twice. With one line the
  // second price comes below it with a margin; with no lines containerStyle is false, which React
  // Native ignores, and the price starts at the top.
  return (
    <View style={styles.column}>
      {groups?.keys.map((promotionId, index) => (
        <CombinableProductTilePromotions
          // Lists use a tile again for the next product: its offers then take the places of these.
          key={index}
          group={groups.promotions[promotionId]!}
          isHorizontal={isHorizontal}
          showCombineText={showCombineText}
          onPress={isFunction(onPressPromotion) ? () => onPressPromotion(promotionId) : undefined}
        />
      ))}
      {!hasGroups && lines.length > 0 && (
        <View style={styles.block}>
          <PromoLines lines={lines} isHorizontal={isHorizontal} />
        </View>
      )}
      {price2 && lines.length < 2 && (
        <Price2TilePromotion
          price2={price2}
          isHorizontal={isHorizontal}
          containerStyle={lines.length > 0 && styles.belowLines}
        />
      )}
    </View>
  );
});

type GroupProps = {
  group: CombinablePromotionGroup<TilePromotionLine>;
  isHorizontal: boolean;
  showCombineText: boolean;
  /**
   * Already bound to the promotion id by the tile. Without it the block shows the same offers, but
   * has no button role, no chevron and no reaction to a press.
   */
  onPress?: () => void;
};

function CombinableProductTilePromotions({
  group,
  isHorizontal,
  showCombineText,
  onPress,
}: GroupProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // May be empty; the brackets are added only when there is a label. It is part of the combine
  // text, so hiding that text hides the limit too.
  const limit = getMaxQuantityLabel(group);
  // Stays a Pressable when there is no handler, merely disabled, so the layout is the same in both
  // cases.
  return (
    <Pressable
      accessibilityRole={onPress ? 'button' : undefined}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.block, styles.group]}
    >
      <View style={styles.lines}>
        <PromoLines lines={group.benefits} isHorizontal={isHorizontal} />
        {showCombineText && (
          <Text.Subtext
            style={[styles.combineText, { fontSize: promoConditionFontSize(isHorizontal) }]}
          >
            {t('Product.Promotions.Combinable')}
            {limit && ` (${limit})`}
          </Text.Subtext>
        )}
      </View>
      {onPress && <Icon source="FunctionalChevronRight" color={theme.colors.colorPromo500} />}
    </Pressable>
  );
}

type PromoLinesProps = { lines: TilePromotionLine[]; isHorizontal: boolean };

/**
 * Returns a bare array without a wrapper, so the lines become direct children of the caller's view
 * and take their stacking from it.
 */
const PromoLines = ({ lines, isHorizontal }: PromoLinesProps) =>
  lines.map((line, index) => <PromoLine key={index} line={line} isHorizontal={isHorizontal} />);

/**
 * The minus is added here, so promotionValue has to come without one: "10%" is drawn as "- 10%".
 * Value and condition get separate font sizes, both depending on isHorizontal.
 */
function PromoLine({ line, isHorizontal }: { line: TilePromotionLine; isHorizontal: boolean }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.line}>
      <Text.Subtext medium style={[styles.promo, { fontSize: promoFontSize(isHorizontal) }]}>
        {`- ${line.promotionValue}`}
      </Text.Subtext>
      <Text.Subtext style={[styles.promo, { fontSize: promoConditionFontSize(isHorizontal) }]}>
        {line.condition}
      </Text.Subtext>
    </View>
  );
}

/**
 * Only groups have a bottom margin, which separates several of them; the plain block leaves the
 * distance to belowLines. The lines may shrink so that a long condition wraps and leaves the
 * chevron its place.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  column: { marginBottom: spacing.m },
  block: {
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.s,
    borderRadius: borderRadius.s,
    backgroundColor: colors.colorPromo100,
  },
  group: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spacing.xs,
  },
  lines: { flexShrink: 1 },
  // Large letters, or a narrow card: the condition goes below the value.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.xs },
  promo: { color: colors.colorPromo500 },
  combineText: {
    marginBottom: spacing.xs,
    // In line with the offers above it.
    marginLeft: -spacing.xs,
    padding: spacing.xs,
    color: colors.colorPromo500,
    textDecorationLine: 'underline',
  },
  belowLines: { marginTop: spacing.s },
}));
