/*
 * Shows product tiles that can really be used, next to badges, scores and loading placeholders.
 * LiveTile is the centre: it keeps a one-line shopping list in its state and connects the tile,
 * its button and the sheet for choosing a quantity. The button opens the sheet, the sheet reports
 * a new quantity, and the changed state flows back to both. HorizontalTiles and VerticalTiles feed
 * it products that differ in price, promotion, name and availability.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import {
  MeasurementUnit,
  NutriScore,
  EcoScore,
  OrderUnit,
  PromotionLimitUnit,
  PromotionType,
  Unit,
} from '@/api/schema/enums';
import {
  EcoScoreImage,
  HorizontalProductTile,
  HorizontalProductTileContentLoader,
  mapOrderUnitToUnit,
  mapUnitToOrderUnit,
  NutriScoreImage,
  ProductBadge,
  ProductButton,
  ProductCountHeader,
  ShopsProductActionSheet,
  ShopsSwapButton,
  VerticalProductTile,
  VerticalProductTileContentLoader,
  type HorizontalProductTileProps,
  type ProductPrice,
  type ProductPrice2,
  type PromotionLine,
  type VerticalProductTileProps,
} from '@/features/products';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

const PICTURE = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 90"><path fill="#e8a33d" d="M20 0h20v20l15 15v55H5V35l15-15Z"/></svg>',
)}`;

/**
 * One piece holds one litre, so the price per piece and the price per litre are equal. LiveTile
 * uses this price unless its caller gives another.
 */
const MILK: ProductPrice = {
  basePrice: 1.29,
  unit: Unit.Piece,
  measurementUnit: MeasurementUnit.Liter,
  measurementUnitPrice: 1.29,
};
/**
 * Sold by weight and marked down by 6.50, from 118.99 to 112.49; the amounts are long enough to
 * test the room for a price.
 */
const MEAT: ProductPrice = {
  basePrice: 112.49,
  isRedPrice: true,
  referencePrice: 118.99,
  unit: Unit.Kilogram,
  measurementUnit: MeasurementUnit.Kilogram,
  measurementUnitPrice: 112.49,
};
/**
 * A lower price from three pieces on: next to MILK, three cost 3 × 1.09 = 3.27 instead of 3 × 1.29
 * = 3.87.
 */
const FROM_THREE: ProductPrice2 = {
  price: 1.09,
  unit: Unit.Piece,
  minQuantity: 3,
  measurementPrice: 1.09,
  measurementUnit: MeasurementUnit.Liter,
};
/**
 * Each line gets the same promotionId, so several of them read as steps of one promotion. A
 * maxQuantity of null means that the line names no upper limit.
 */
const tier = (promotionValue: string, minQuantity: number): PromotionLine => ({
  promotionValue,
  minQuantity,
  maxQuantity: null,
  promotionUnit: PromotionLimitUnit.Unit,
  isPrice2: false,
  promotionId: 'p1',
  promotionType: PromotionType.PercentualDiscount,
});
/**
 * 10% from two pieces and 20% from four.
 */
const TIERS = [tier('10%', 2), tier('20%', 4)];
/**
 * The same steps, spread over twelve linked products. The new maxQuantity comes after the spread,
 * so 24 replaces the null from tier.
 */
const COMBINABLE = TIERS.map((line) => ({
  ...line,
  hasMultipleProducts: true,
  totalLinkedProducts: 12,
  maxQuantity: 24,
}));
const LONG_NAME =
  'Demi-écrémé Bio lait de pâturage entier avec calcium et vitamine D, sans lactose, 6 × 1,5 L';
const nothing = () => undefined;

/** Hearts ask customers without an account to sign in, which needs a way to that screen. */
const WithNavigation = ({ children }: { children: ReactNode }) => (
  <NavigationContainer documentTitle={{ enabled: false }}>{children}</NavigationContainer>
);

/**
 * Asks for the props of both tiles, because the tile is chosen while rendering and gets the same
 * props either way.
 */
type LiveTileProps = HorizontalProductTileProps &
  VerticalProductTileProps & {
    /**
     * Chooses the tile and is passed on to the sheet, which is also rounded when vertical.
     */
    direction?: 'horizontal' | 'vertical';
    /**
     * Offers weight next to pieces, and leaves adding the product to the sheet.
     */
    canChooseUnits?: boolean;
    /**
     * Read once, at the first render; a later change has no effect on the line.
     */
    startQuantity?: number;
    /**
     * Promotions for the sheet alone. They are taken out of the props, so the tile itself goes on
     * showing its own promotions.
     */
    lines?: PromotionLine[];
  };

/** With a list of its own: add, change, remove. */
function LiveTile({
  direction = 'horizontal',
  canChooseUnits = false,
  startQuantity,
  lines,
  ...props
}: LiveTileProps) {
  const { styles } = useThemedStyles(themedStyles);
  // A quantity that is undefined or 0 means that the product isn't on the list. The cast widens
  // the type of the unit, so that the sheet can later store a unit other than Piece.
  const [line, setLine] = useState({ quantity: startQuantity, unit: Unit.Piece as Unit });
  const [isOpen, setIsOpen] = useState(false);
  const promotions = lines ?? props.promotions;
  const [isFavorite, setIsFavorite] = useState(false);
  const Tile = direction === 'vertical' ? VerticalProductTile : HorizontalProductTile;
  // The order of the props matters. The picture and the price stand before the spread, so a caller
  // can replace them, even with null as for the sold-out tile. What follows the spread belongs to
  // LiveTile and can't be overridden. The sheet exists only while isOpen is true, so each opening
  // starts from the current line. It works in order units and the state in units, so the unit is
  // mapped on the way in and back again on the way out.
  return (
    <Tile
      imageUrl={PICTURE}
      price={MILK}
      {...props}
      isFavorite={isFavorite}
      onPressFavorite={() => setIsFavorite(!isFavorite)}
      onPress={nothing}
      style={styles.row}
      hasQuantityPickerOpen={isOpen}
      renderButtonComponent={
        <ProductButton
          isExistingListItem={Boolean(line.quantity)}
          {...line}
          onPressProductButton={() => setIsOpen(true)}
          onCreate={() => {
            // With pieces alone, the first press already adds one and then opens the sheet to
            // adjust it. With a choice of units, as for the apples, nothing is added until the
            // sheet calls onUpdate.
            if (!canChooseUnits) setLine({ quantity: 1, unit: Unit.Piece });
            setIsOpen(true);
          }}
        />
      }
      renderActionsheetComponent={
        isOpen && (
          <ShopsProductActionSheet
            orderUnits={canChooseUnits ? [OrderUnit.Weight, OrderUnit.Piece] : [OrderUnit.Piece]}
            canChooseUnits={canChooseUnits}
            initialQuantity={line.quantity}
            initialOrderUnit={line.quantity ? mapUnitToOrderUnit(line.unit) : undefined}
            offers={promotions ? { promotions, product: { id: 'product' }, lines: [] } : undefined}
            direction={direction}
            promotionsVariant={direction}
            rounded={direction === 'vertical'}
            onUpdate={(quantity, orderUnit) =>
              setLine({ quantity, unit: mapOrderUnitToUnit(orderUnit) })
            }
            onDelete={() => setLine({ quantity: undefined, unit: Unit.Piece })}
            onClose={() => setIsOpen(false)}
          />
        )
      }
    />
  );
}

/**
 * The count in the header is written by hand and matches the five tiles below it. The tile with
 * the long name starts with 12 pieces, past the second step of its promotion at 4 and under its
 * limit of 24, so it opens as a product that is already on the list.
 */
export function HorizontalTiles() {
  return (
    <WithNavigation>
      <ProductCountHeader count={5} buttonProps={{ title: 'Most purchased', onPress: nothing }} />
      <LiveTile productName="Semi-skimmed milk 1 L" nutriScoreLabel={NutriScore.B} />
      <LiveTile productName="Apples" canChooseUnits promotions={TIERS} ecoScoreLabel={EcoScore.A} />
      <LiveTile
        productName={LONG_NAME}
        promotions={COMBINABLE}
        onPressPromotion={nothing}
        badge={{ text: 'Recently Purchased' }}
        startQuantity={12}
      />
      <LiveTile productName="Fillet of beef" price={MEAT} price2={FROM_THREE} />
      <LiveTile
        productName="Sold out"
        imageUrl={null}
        isAvailable={false}
        badge={{ text: 'Not available in this store', icon: 'FunctionalErrorCircle' }}
        renderSubheaderComponent={<ShopsSwapButton onPress={nothing} />}
      />
    </WithNavigation>
  );
}

/**
 * The gap and the padding are set on the content of the ScrollView, so they scroll along with the
 * tiles.
 */
export function VerticalTiles() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <WithNavigation>
      <ScrollView horizontal contentContainerStyle={styles.strip}>
        <LiveTile direction="vertical" productName="Semi-skimmed milk 1 L" promotions={TIERS} />
        <LiveTile direction="vertical" productName="Apples" canChooseUnits price2={FROM_THREE} />
        <LiveTile
          direction="vertical"
          productName={LONG_NAME}
          promotions={COMBINABLE}
          onPressPromotion={nothing}
          badge={{ text: 'Recently Purchased' }}
          startQuantity={12}
        />
      </ScrollView>
    </WithNavigation>
  );
}

/**
 * Each kind of score is drawn once with a value and once without, to show what is left when a
 * product has none.
 */
export function BadgesAndScores() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.inset}>
      <ProductBadge text="Recently Purchased" />
      <ProductBadge
        text="Only online"
        icon="FunctionalThumbsUp"
        pressableIcon="FunctionalMoreInfo"
        onIconPressed={nothing}
      />
      <View style={styles.scores}>
        <NutriScoreImage score={NutriScore.A} />
        <NutriScoreImage />
        <EcoScoreImage score={EcoScore.C} />
        <EcoScoreImage />
      </View>
    </View>
  );
}

export function TileSkeletons() {
  return (
    <View>
      <HorizontalProductTileContentLoader />
      <VerticalProductTileContentLoader />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: { paddingHorizontal: spacing.m },
  strip: { gap: spacing.s, padding: spacing.m },
  inset: { gap: spacing.s, padding: spacing.m },
  scores: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.m },
}));
