/*
 * Feeds fixed promotion data to the components that show offers: the list on a product, the amount
 * picker, the tile, the basket line and the shop steps. Several examples share the constants at
 * the top, so changing a tier changes more than one of them. Where a press can change the
 * quantity, the example holds it in state and hands over the setter, so the component's press
 * comes back as the new quantity.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { OrderUnit, PromotionLimitUnit, PromotionType, Unit } from '@/api/schema/enums';
import {
  AmountPickerPromotions,
  BasketPromotionLine,
  DiscountLine,
  ProductTilePromotions,
  Promotions,
  ShopsPromotionStep,
  ShopsPromotionValidityListItem,
  ShopsPromotionValidityListItemLoader,
  type PromotionLine,
} from '@/features/products';
import { noop } from '@/app/helpers/functions';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

/**
 * The extra fields are spread last, so they win over the defaults: EUROS replaces both the unit
 * and the type this way. Lines made here share the id 'tiers' unless it is overridden, as steps of
 * a single promotion.
 */
const tier = (minQuantity: number, promotionValue: string, more = {}): PromotionLine => ({
  promotionValue,
  minQuantity,
  promotionUnit: PromotionLimitUnit.Unit,
  isPrice2: false,
  promotionId: 'tiers',
  promotionType: PromotionType.PercentualDiscount,
  endDate: '2031-01-31T12:00:00',
  ...more,
});

/**
 * Has an id of its own, so it stays apart from the tiers when both are in one list. Its price and
 * quantity match OFFER, which gives the same deal to the tile as numbers.
 */
const PRICE2: PromotionLine = {
  promotionValue: '€ 1,49',
  minQuantity: 3,
  promotionUnit: PromotionLimitUnit.Unit,
  isPrice2: true,
  promotionId: 'second price',
};
const PRODUCT = { id: 'product' };
const TIERS = [tier(2, '10%'), tier(4, '12,5%')];
/**
 * Copies of the two tiers with the fields for a promotion over several products. TIERS itself
 * stays unchanged, so the examples for one product aren't affected.
 */
const COMBINABLE = TIERS.map((line) => ({
  ...line,
  hasMultipleProducts: true,
  totalLinkedProducts: 24,
  maxQuantity: 6,
}));
const EUROS = tier(20, '€ 5,00', {
  promotionUnit: PromotionLimitUnit.Amount,
  promotionType: PromotionType.FlatDiscount,
});
const OFFER = {
  price: 1.49,
  unit: Unit.Piece,
  minQuantity: 3,
  measurementPrice: 2.98,
  measurementUnit: 'Kilogram',
} as const;

type Example = { promotions: PromotionLine[]; quantity?: number; combinable?: boolean };

/**
 * The quantity that comes in only seeds the state; later changes come from the component. Left
 * out, it stays undefined until a press sets it. The handler for combinable promotions is either
 * noop or absent, so the component can tell the two cases apart by its presence.
 */
function PromotionsExample({ promotions, quantity: initial, combinable }: Example) {
  const [quantity, setQuantity] = useState(initial);
  return (
    <Promotions
      promotions={promotions}
      product={PRODUCT}
      lines={[]}
      orderUnit={OrderUnit.Piece}
      quantity={quantity}
      handlePromotionButtonPressed={setQuantity}
      onPressCombinablePromo={combinable ? noop : undefined}
    />
  );
}

export const PromotionsOfOneProduct = () => (
  <PromotionsExample promotions={[PRICE2, ...TIERS]} quantity={1} />
);
export const PromotionsOverSeveralProducts = () => (
  <PromotionsExample promotions={[PRICE2, ...COMBINABLE]} combinable />
);
/** Without a price nobody can say how many pieces twenty euros are. */
export const PromotionsFromAnAmount = () => <PromotionsExample promotions={[EUROS]} quantity={2} />;

/**
 * Both rows read and set the same quantity, so a press in one also updates the other. It starts at
 * 3, between the tiers of 2 and 4: the first row has only the tier still ahead, the second has one
 * reached and one not.
 */
export function AmountPickerPromotionsOneAndTwo() {
  const { styles } = useThemedStyles(themedStyles);
  const [quantity, setQuantity] = useState(3);
  const offers = {
    product: PRODUCT,
    orderUnit: OrderUnit.Piece,
    quantity,
    onPromotionButtonPressed: setQuantity,
  };
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <AmountPickerPromotions {...offers} promotions={TIERS.slice(1)} />
      </View>
      <View style={styles.row}>
        <AmountPickerPromotions {...offers} promotions={TIERS} />
      </View>
    </View>
  );
}

export const ProductTilePromotionsInARow = () => <TileExamples isHorizontal />;
export const ProductTilePromotionsOnACard = () => <TileExamples isHorizontal={false} />;

/**
 * Three cases in one layout: plain tiers, combinable tiers that can be pressed, and a single tier
 * next to a second price. When horizontal, the card style becomes false, which React Native skips
 * in a style array.
 */
function TileExamples({ isHorizontal }: { isHorizontal: boolean }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={[styles.column, !isHorizontal && styles.card]}>
      <ProductTilePromotions isHorizontal={isHorizontal} promotions={TIERS} />
      <ProductTilePromotions
        isHorizontal={isHorizontal}
        promotions={COMBINABLE}
        onPressPromotion={noop}
      />
      <ProductTilePromotions
        isHorizontal={isHorizontal}
        promotions={TIERS.slice(0, 1)}
        price2={OFFER}
      />
    </View>
  );
}

/**
 * Gives each line a different input: a total discount, a promotion text, a text with the id of a
 * service cost promotion, and an expired text without any product.
 */
export function BasketPromotionLineAndDiscountLine() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.column}>
      <BasketPromotionLine product={{ appliedPromotionsTotalDiscount: 1.5 }} />
      <BasketPromotionLine product={{ promoLine: '+ 1 for a discount of 10%' }} />
      <BasketPromotionLine product={{ promoLine: 'No service cost', serviceCostPromoId: '1' }} />
      <BasketPromotionLine expiredPromoLine="This promotion is over" />
      <DiscountLine amount="€ 5,95" />
    </View>
  );
}

/**
 * With a minimum of 2, the counts stand for not begun, part of the way (1.5) and past the goal
 * (3). The spoken text isn't capped either, so the last one reads "3 of 2". The steps are returned
 * as an array, hence the keys.
 */
export function ShopsPromotionSteps() {
  const { colors } = useThemedStyles().theme;
  return [0, 1.5, 3].map((count) => (
    <ShopsPromotionStep
      key={count}
      promotionValue="- 10%"
      condition="from 2 Kg"
      minQuantity={2}
      countProductsWithPromotion={count}
      color={colors.colorPromo500}
      accessibilityLabel="- 10% from 2 Kg"
      accessibilityValue={{ text: `${count} of 2` }}
    />
  ));
}

export const ShopsPromotionValidity = () => (
  <>
    <ShopsPromotionValidityListItem label="Valid for any collection of 1 January up to and including 31 January." />
    <ShopsPromotionValidityListItemLoader />
  </>
);

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  column: { gap: spacing.m, padding: spacing.m, backgroundColor: colors.colorNeutral000 },
  card: { width: 164 },
  row: { flexDirection: 'row' },
}));
