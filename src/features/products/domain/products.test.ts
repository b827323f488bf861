/** @jest-environment node */
import type { PektoBasicProductFragment, PektoBasketItemFragment } from '@/api/schema';
import { OrderUnit, PromotionLimitUnit, PromotionType, Unit } from '@/api/schema/enums';
import { DkmTransversalYeltoBasicProduct, DkmTransversalYeltoProduct } from './dkmProduct';
import { PektoYeltoBasicProduct } from './pektoProduct';
import { RiloTransversalYeltoBasicProduct } from './riloProduct';
import type { StoreProductRecord } from './storeProduct';
import { TransversalYeltoProduct } from './transversalProduct';

/**
 * Every field of a tier is optional here, so a test can leave out whatever the server might.
 */
type Benefit = Partial<
  NonNullable<NonNullable<StoreProductRecord['promotions']>[number]['benefitsV2']>[number]
>;

/**
 * Builds a store record with one promotion that has a tier for each benefit passed in. The limit
 * of 2 comes before the spread, so a benefit can replace it, even with null. `more` comes last and
 * replaces whole top-level fields without merging them.
 */
const makeRecord = (benefits: Benefit[] = [], more: Partial<StoreProductRecord> = {}) =>
  ({
    technicalArticleNumber: '300100',
    commercialArticleNumber: '10200',
    longName: 'Harvel Appel Jonagold 1 kg',
    name: 'Appel Jonagold',
    orderUnit: Unit.PieceOrKilogram,
    image: { thumbnail: 'small', original: 'large' },
    price: { unitPrice: 1.99, unit: Unit.Kilogram },
    price2: {
      price: 1.79,
      limitUnit: Unit.Kilogram,
      minLimit: 2,
    },
    promotions: [
      {
        promotionId: 'A1',
        promotionType: PromotionType.FlatDiscount,
        totalLinkedProducts: 3,
        activeEndDate: '2026-03-03',
        benefitsV2: benefits.map((benefit) => ({ minLimit: 2, ...benefit })),
      },
    ],
    ...more,
  }) as StoreProductRecord;

// The expected texts have a comma for decimals, a point for thousands and a non-breaking space
// after the sign, escaped because it looks like a normal one. In the third row the amount of 0
// beats the 10 percent, since only null and undefined count as no amount.
test.each([
  [{ benefitAmount: 0.5 }, '€\u00a00,50'],
  [{ benefitAmount: 1234.5 }, '€\u00a01.234,50'],
  [{ benefitAmount: 0, benefitPercentage: 10 }, '€\u00a00,00'],
  [{ benefitPercentage: 12.5 }, '12,5%'],
])('a tier of %j gives %s', (benefit, promotionValue) => {
  const { promotions } = DkmTransversalYeltoBasicProduct.fromProductItem(makeRecord([benefit]));
  // The 3 linked products of the record make hasMultipleProducts true.
  expect(promotions).toEqual([
    expect.objectContaining({ promotionValue, hasMultipleProducts: true, endDate: '2026-03-03' }),
  ]);
});

test('a tier that says nothing is left out, and no promotions are not the same as none', () => {
  const { fromProductItem } = DkmTransversalYeltoBasicProduct;
  // The first tier has a limit but no benefit, the second a benefit but no limit. Either gap is
  // enough to drop a tier, which leaves an empty list.
  const record = makeRecord([{}, { benefitPercentage: 10, minLimit: null }]);
  expect(fromProductItem(record).promotions).toEqual([]);
  // Without a promotions field the result stays undefined, so a reader can tell "not asked for"
  // from "has none".
  expect(fromProductItem({ ...record, promotions: undefined }).promotions).toBeUndefined();
});

test('the same article for each brand', () => {
  const record = makeRecord([{ benefitPercentage: 10 }]);
  expect(DkmTransversalYeltoProduct.fromProductDetail(record)).toMatchObject({
    id: '300100',
    name: 'Harvel Appel Jonagold 1 kg',
    imageUrl: 'large',
    price: { basePrice: 1.99 },
    price2: { price: 1.79, minQuantity: 2 },
    orderUnits: [OrderUnit.Weight, OrderUnit.Piece],
  });
  // The same record now gives the small picture and an empty commercial number, although it holds
  // 10200: search results of this brand leave that number out.
  expect(RiloTransversalYeltoBasicProduct.fromProductSearchItem(record)).toMatchObject({
    commercialArticleNumber: '',
    imageUrl: 'small',
    promotions: [{ promotionId: 'A1' }],
  });
  expect(TransversalYeltoProduct.fromFavoriteProduct(record)).toMatchObject({ price: {} });
  const acrossBrands = TransversalYeltoProduct.fromProductDetail(record);
  // toHaveProperty also finds a key whose value is undefined, so the mapper has to leave the key
  // out altogether.
  expect(acrossBrands).not.toHaveProperty('price2');
  expect(acrossBrands).not.toHaveProperty('promotions');
  expect(DkmTransversalYeltoBasicProduct.fromShoppingListProduct({ data: null })).toBeUndefined();
});

/**
 * The promotion is a plain object and the result is cast, so rows can use bare strings for enum
 * values and leave fields out.
 */
const makePektoRecord = (promotion: object) =>
  ({
    id: '7300100',
    orderUnits: [OrderUnit.Piece, OrderUnit.Weight],
    promotions: [{ promotionId: 'A1', minQuantity: 2, ...promotion }],
  }) as PektoBasicProductFragment;

// A discount without a type reads as an amount. The last two rows differ on purpose: a gift
// without a discount stays as a line with an empty value, while any other promotion without one
// gives no line.
test.each([
  [{ discountType: 'Percentage', discount: 12.5 }, ['12,5%']],
  [{ discountType: 'Amount', discount: 2 }, ['€\u00a02,00']],
  [{ discount: 0.99 }, ['€\u00a00,99']],
  [{ promotionType: PromotionType.FreeProduct }, ['']],
  [{}, []],
])('the web shop promises %j: %j', (promotion, values) => {
  const { promotions } = PektoYeltoBasicProduct.fromListView(makePektoRecord(promotion));
  expect(promotions!.map(({ promotionValue }) => promotionValue)).toEqual(values);
});

test.each([
  ['Piece', PromotionLimitUnit.Unit],
  ['Weight', PromotionLimitUnit.Weight],
  [null, PromotionLimitUnit.Amount],
])('the web shop counts in %s, the app in %s', (promotionUnit, expected) => {
  // The discount of 1 keeps the promotion in the list; without it the filter would drop the line
  // and there would be no first element to look at.
  const record = makePektoRecord({ discount: 1, promotionUnit });
  expect(PektoYeltoBasicProduct.fromListView(record).promotions![0]!.promotionUnit).toBe(expected);
});

test('an ingredient comes in the unit of its recipe, a basket line with its total', () => {
  const product = makePektoRecord({});
  const { fromBasket, fromRecipeProduct } = PektoYeltoBasicProduct;
  expect(fromRecipeProduct({ product, unit: OrderUnit.Weight }).orderUnits).toEqual(['Weight']);
  // Three pieces at 1.5 make the total of 4.5. The line's basePrice is the price of one piece, so
  // it ends up as measurementUnitPrice, and the total becomes the product's basePrice.
  const line = { productId: '7', totalPrice: 4.5, basePrice: 1.5, articlePriceUnit: 'Piece' };
  expect(fromBasket(line as PektoBasketItemFragment)).toMatchObject({
    technicalArticleNumber: '',
    price: { basePrice: 4.5, measurementUnitPrice: 1.5, measurementUnit: 'Stucks' },
  });
});
