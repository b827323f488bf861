/** @jest-environment node */
import { OrderUnit, Unit } from '@/api/schema/enums';
import { PROMOTION_LIMITS } from '@/api/schema/promotionLimits';
import { countLine } from './countedLine';
import { getPromotionProgress } from './promotionProgress';
import { makePromotion } from './testPromotion';

// Runs once for each case in the table: its lines are counted first, then measured against a tier
// that starts at `from`.
test.each(PROMOTION_LIMITS)(
  '$promotionId: $what',
  ({ promotionId, from, unit, lines, missing }) => {
    const promotion = makePromotion({ promotionId, minQuantity: from, promotionUnit: unit });
    // A product with a piece weight is priced per kilogram, and its weight goes in as grams: 0.2
    // becomes 200. One without it is priced per piece.
    const counted = lines.map(([product, quantity, orderUnit = OrderUnit.Piece]) =>
      countLine(
        {
          id: product.technicalArticleNumber,
          price: {
            basePrice: product.price,
            unit: product.pieceWeight ? Unit.Kilogram : Unit.Piece,
          },
          price2: product.secondPrice
            ? { price: product.secondPrice, unit: Unit.Piece, minQuantity: 3 }
            : undefined,
          packSize: product.packSize,
          weightConversionFactor: product.pieceWeight && product.pieceWeight * 1000,
          promotions: [promotion],
        },
        quantity,
        orderUnit,
      ),
    );
    // A copy of the first line that belongs to another promotion. If it were counted, less would
    // be missing than the case expects.
    const other = { ...counted[0]!, promotionIds: ['other'] };
    expect(getPromotionProgress([...counted, other], promotion)).toMatchObject({
      amountLeft: missing,
      isReached: missing === 0,
    });
  },
);
