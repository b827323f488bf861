/*
 * Draws a list of a thousand made-up products, built once when the module loads, so that scrolling
 * can be measured on the same data each time. Indexes 0, 3, 6 and so on carry the offer, 334 in
 * total, and the list sorts its rows into two types by it. The tiles' handlers do nothing.
 */
import { NavigationContainer } from '@react-navigation/native';
import { View } from 'react-native';
import { MeasurementUnit, PromotionLimitUnit, PromotionType, Unit } from '@/api/schema/enums';
import { DKMProductTile, type ListableProduct } from '@/features/lists';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';

/**
 * Two steps of discount, worked out from the limit: 2 units give 20 percent, 4 give 40. Products
 * with an offer share this one array.
 */
const OFFERS = [
  {
    promotionId: 'offer',
    promotionType: PromotionType.PercentualDiscount,
    totalLinkedProducts: 12,
    benefitsV2: [2, 4].map((minLimit) => ({
      benefitPercentage: 10 * minLimit,
      minLimit,
      minLimitInUnits: minLimit,
      limitUnit: PromotionLimitUnit.Unit,
    })),
  },
] as unknown as ListableProduct['promotions'];

/** As they come from the server: every third has an offer. */
const PRODUCTS = Array.from(
  { length: 1000 },
  (_, index) =>
    ({
      technicalArticleNumber: String(index),
      longName: `Product ${index + 1}`,
      orderUnit: index % 5 ? Unit.Piece : Unit.PieceOrKilogram,
      price: {
        unitPrice: 1 + index / 100,
        unit: Unit.Piece,
        measurementUnit: MeasurementUnit.Liter,
        measurementUnitPrice: 2 + index / 100,
      },
      promotions: index % 3 ? [] : OFFERS,
    }) as unknown as ListableProduct,
);
/**
 * One function for every handler, so these props stay the same from render to render.
 */
const nothing = () => undefined;

/** `npm run bench` scrolls through them. */
export function ProductTilesByTheThousand() {
  // The list draws just the rows near its window, for which it needs a bounded height, here 600.
  // It reuses a row for another item of the same type, so tiles with and without an offer are kept
  // apart. The container leaves the document's title alone.
  return (
    <NavigationContainer documentTitle={{ enabled: false }}>
      <View style={{ height: 600 }}>
        <KeyboardAwareFlashList
          testID="thousandTiles"
          data={PRODUCTS}
          keyExtractor={({ technicalArticleNumber }) => technicalArticleNumber}
          getItemType={({ promotions }) => (promotions?.length ? 'offer' : 'product')}
          renderItem={({ item }) => (
            <DKMProductTile
              product={item}
              onCreate={nothing}
              onUpdate={nothing}
              onDelete={nothing}
              onFavorite={nothing}
              onPress={nothing}
            />
          )}
        />
      </View>
    </NavigationContainer>
  );
}
