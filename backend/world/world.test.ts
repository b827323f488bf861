/** @jest-environment node */
import { PROMOTION_LIMITS } from '../../src/api/schema/promotionLimits.ts';
import { closeDatabase, openDatabase } from '../database.ts';
import { priceLines, sumUp } from './basketPrices.ts';
import type { Basket, OrderUnit } from './baskets.ts';
import { atLocal } from './localTime.ts';
import { findPlace, openingOn } from './places.ts';
import { measure, measurePrice, priceOfEach, PRODUCTS, secondPrice } from './products.ts';
import { discountLines } from './discounts.ts';
import { minimumIn, PROMOTIONS, promotionsOf } from './promotions.ts';
import { searchProducts } from './productSearch.ts';
import { drawProduct } from '../pictures/packages.ts';

beforeEach(() => openDatabase());
afterAll(closeDatabase);

test('the time in Brussels follows summer and winter', () => {
  // Brussels is two hours ahead of UTC in summer and one in winter, so the same 08:00 becomes
  // 06:00 or 07:00 UTC.
  expect(atLocal('2026-07-01', '08:00').toISOString()).toBe('2026-07-01T06:00:00.000Z');
  expect(atLocal('2026-12-01', '08:00').toISOString()).toBe('2026-12-01T07:00:00.000Z');
  // The night on which clocks go forward.
  expect(atLocal('2026-03-29', '08:00').toISOString()).toBe('2026-03-29T06:00:00.000Z');
});

// A closed day has no periods, and isUnusual tells a holiday from an ordinary closing day: both 25
// December and Sunday the 27th are closed, but just the first is unusual.
test.each([
  ['2026-12-24', [['08:00', '18:00']], true],
  ['2026-12-25', [], true],
  ['2026-12-26', [['08:00', '20:00']], false],
  ['2026-12-27', [], false],
])('Harvel on %s', (day, periods, isUnusual) => {
  // Further fields are ignored here, but arrays must match in full, so an empty list does demand a
  // closed day.
  expect(openingOn(findPlace('6001')!, day)).toMatchObject({ periods, isUnusual });
});

test('every product can be compared, drawn and found by its own name', () => {
  for (const product of PRODUCTS) {
    expect(measure(product).quantity).toBeGreaterThan(0);
    expect(measurePrice(product)).toBeGreaterThan(0);
    // The dot matches no line break, so a drawing has to be one single line.
    expect(drawProduct(product)).toMatch(/^<svg.*<\/svg>$/);
    // The very object from PRODUCTS must be among the results, at whatever rank.
    expect(searchProducts(PRODUCTS, `${product.brand} ${product.name.fr}`)).toContain(product);
  }
  expect(new Set(PRODUCTS.map(({ barcode }) => barcode)).size).toBe(PRODUCTS.length);
});

/**
 * The product's number doubles as the line's id, so a basket built with this should hold a product
 * once.
 */
const line = (product: string, quantity: number, unit: OrderUnit = 'Piece') => ({
  id: product,
  product,
  quantity,
  unit,
  comment: null,
  isCommentSaved: false,
});

test('products of one promotion count together', () => {
  // The first tier must give 50 percent, and a second product is needed to show that different
  // articles fill it together.
  const promotion = PROMOTIONS.find(
    ({ products, tiers }) => products.length > 1 && tiers[0]!.percentage === 50,
  )!;
  const [one, other] = promotion.products as [(typeof PRODUCTS)[number], (typeof PRODUCTS)[number]];
  const alone = priceLines([line(one.technicalNumber, 1)])[0]!;
  expect(alone.missed).toContainEqual({ promotion, missing: 1 });
  const together = priceLines([line(one.technicalNumber, 1), line(other.technicalNumber, 1)]);
  // The first line gets half of its own price off, whatever the other article costs: 1.25 on 2.50.
  expect(together[0]!.applied[0]).toMatchObject({
    promotion,
    discount: Math.round(one.price * 50) / 100,
  });
});

test.each(PROMOTION_LIMITS)('$promotionId: $what', ({ promotionId, lines, missing }) => {
  // What follows the product in a row is its quantity and, where given, its unit; without one,
  // line takes pieces.
  const priced = priceLines(
    lines.map(([product, ...amount]) => line(product.technicalArticleNumber, ...amount)),
  );
  // The limits carry prices of their own. Should these differ from the assortment, the test stops
  // here instead of failing on a puzzling count below.
  expect(priced.map(({ product }) => product.price)).toEqual(lines.map(([{ price }]) => price));
  // A promotion that is not among the missed ones counts as missing 0, and every line of the
  // basket has to agree on the number.
  for (const { missed } of priced)
    expect(missed.find(({ promotion }) => promotion.id === promotionId)?.missing ?? 0).toBe(
      missing,
    );
});

test('of two promotions the better one counts, not both', () => {
  const takes = PRODUCTS.filter((product) => promotionsOf(product).length > 1).map((product) => ({
    product,
    pieces: 4,
    kilos: 4,
    total: 4 * product.price,
  }));
  // Without a product in two promotions the loop would check nothing and still pass.
  expect(takes.length).toBeGreaterThan(0);
  for (const taken of takes) {
    // Four pieces of 2.00 make 8.00, so at most 4.01 may come off; the extra cent leaves room for
    // rounding.
    expect(discountLines([taken])[0]!.amount).toBeLessThanOrEqual(taken.total / 2 + 0.01);
  }
});

test('whoever takes as much as a promotion names gets it, whatever the pieces then cost', () => {
  const [promotion] = PROMOTIONS.filter(({ tiers }) => tiers[0]!.unit === 'Amount');
  for (const product of promotion!.products) {
    const { pieces } = minimumIn(product, promotion!.tiers[0]!);
    // One or two pieces more can lower the price of each, and with it the total. Say an amount of
    // 10.00 is reached by two pieces of 5.00: three at 3.00 cost 9.00, yet the promotion must
    // still hold.
    for (const taken of [pieces, pieces + 1, pieces + 2]) {
      const total = taken * priceOfEach(product, product.price, taken);
      const [discount] = discountLines([{ product, pieces: taken, kilos: taken, total }]);
      expect(discount!.missed.map((missed) => missed.promotion)).not.toContain(promotion);
    }
  }
});

test('a basket keeps the promise of a lower price from the third piece on', () => {
  const product = PRODUCTS.find((candidate) => secondPrice(candidate, candidate.price))!;
  // Two and three pieces lie on either side of the step.
  const priced = [2, 3].map((pieces) => priceLines([line(product.technicalNumber, pieces)])[0]!);
  const { price } = secondPrice(product, product.price)!;
  // From the third piece on the lower price holds for all the pieces, not just for the third.
  expect(priced.map(({ unitPrice }) => unitPrice)).toEqual([product.price, price]);
  expect(priced[1]!.total).toBeCloseTo(3 * price);
});

test('the total is what its parts say', () => {
  const basket: Basket = {
    orderId: '1',
    shop: 'REDUZ',
    lines: PRODUCTS.slice(0, 40).map(({ technicalNumber }, index) =>
      line(technicalNumber, 1 + (index % 4)),
    ),
    promotionCode: 'yelto5',
    carrier: 'PektoBox',
    point: { id: '5200', service: 'HomeDelivery', address: 'yelto' },
    slot: { date: '2026-03-04', start: '10:00', end: '12:00' },
    isAmending: false,
  };
  const sum = sumUp(basket);
  expect(sum.code).toMatchObject({ isValid: true });
  // The signs differ: totalDiscount is added, so a reduction in it has to be negative, while the
  // code's discount is a positive amount taken off.
  expect(sum.totalPrice).toBeCloseTo(
    sum.totalPriceWithoutDiscounts +
      sum.totalDiscount +
      sum.serviceCost +
      sum.deliveryCost! -
      sum.code!.discount,
  );
  // Without a slot neither cost is charged, even though carrier and point are still set.
  expect(sumUp({ ...basket, slot: null })).toMatchObject({ serviceCost: 0, deliveryCost: 0 });
});
