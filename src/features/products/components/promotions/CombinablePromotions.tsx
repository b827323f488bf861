/*
 * Draws one frame for the second price, if one was matched, and then one for each combinable
 * promotion in the order of the group keys. The tiers inside a frame come from the groups; the
 * matched promotions serve only to find the second price. Each promotion frame ends with an
 * optional button to its products and the validity.
 */
import { View } from 'react-native';
import { isFunction } from '@/app/helpers/functions';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import type { CombinablePromotionGroups } from '../../domain/combinablePromotions';
import type { MatchedPromotionLine } from '../../domain/promotionLine';
import { CombinablePromotionsButton } from './CombinablePromotionsButton';
import { PromotionListItem } from './PromotionListItem';
import type { PromotionsProps } from './Promotions';
import { PromotionValidity } from './PromotionValidity';

type CombinablePromotionsProps = Pick<
  PromotionsProps,
  | 'quantity'
  | 'handlePromotionButtonPressed'
  | 'onPressCombinablePromo'
  | 'showCombinablePromoButton'
> & {
  combinablePromos?: CombinablePromotionGroups<MatchedPromotionLine>;
  matchedPromotions: MatchedPromotionLine[];
};

/** Promotions over several products, each in a frame; the second price comes first. */
export function CombinablePromotions({
  combinablePromos,
  matchedPromotions,
  quantity,
  handlePromotionButtonPressed,
  onPressCombinablePromo,
  showCombinablePromoButton,
}: CombinablePromotionsProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Without groups nothing is drawn, not even a matched second price.
  if (!combinablePromos) return null;

  // Handed straight to map below, so the second argument is the tier's index and becomes the key.
  // The second price is rendered alone and needs none.
  const renderLine = (line: MatchedPromotionLine, index?: number) => (
    <PromotionListItem
      key={index}
      promotion={line}
      currentQuantity={quantity}
      onPromotionButtonPressed={handlePromotionButtonPressed}
      containerStyle={styles.line}
      promotionButtonContainerStyle={styles.lineButton}
    />
  );
  const price2 = matchedPromotions.find(({ isPrice2 }) => isPrice2);
  return (
    <View style={styles.frames}>
      {price2 && <View style={styles.frame}>{renderLine(price2)}</View>}
      {combinablePromos.keys.map((promotionId) => {
        // Every id in keys must have an entry in promotions; a missing one would throw here.
        const { benefits } = combinablePromos.promotions[promotionId]!;
        // The end date is read once per frame, from the first tier; the optional chaining covers a
        // group without tiers. The button needs both a handler and the flag.
        return (
          <View key={promotionId} style={styles.frame}>
            {benefits.map(renderLine)}
            {isFunction(onPressCombinablePromo) && showCombinablePromoButton && (
              <CombinablePromotionsButton
                promotionId={promotionId}
                promotions={benefits}
                handlePress={onPressCombinablePromo}
                containerStyle={styles.combineButton}
              />
            )}
            <PromotionValidity endDate={benefits[0]?.endDate} />
          </View>
        );
      })}
    </View>
  );
}

/**
 * The frame already sets padding and gap, so lines and buttons give up their own margins. With its
 * default margin the combine button would stand two m from the border rather than one.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  frames: { gap: spacing.s },
  frame: {
    gap: spacing.s,
    marginHorizontal: spacing.m,
    padding: spacing.m,
    borderWidth: 1,
    borderRadius: borderRadius.m,
    borderColor: colors.colorNeutral200,
  },
  line: { paddingHorizontal: 0, paddingVertical: 0, backgroundColor: 'transparent' },
  lineButton: { marginHorizontal: 0, marginVertical: 0 },
  combineButton: { marginHorizontal: 0, marginVertical: 0 },
}));
