/** @jest-environment node */
import { generateCombinablePromotions } from './combinablePromotions';
import { makePromotion } from './testPromotion';

/**
 * Leaving out `maxQuantity` passes undefined, which isn't the same as null, the mark of no limit.
 */
const combinable = (promotionId: string, maxQuantity?: number | null) =>
  makePromotion({ promotionId, maxQuantity, hasMultipleProducts: true });

test('promotions over several products are grouped in the order in which they come', () => {
  const lines = [combinable('200'), makePromotion({ promotionId: '50' }), combinable('100')];
  // The first line comes twice, so group 200 must collect two benefits under a single key.
  const groups = generateCombinablePromotions({ selectedPromotions: [...lines, lines[0]!] })!;
  // A plain object would list these number-like ids as 100, 200; `keys` has to keep the order of
  // arrival.
  expect(groups.keys).toEqual(['200', '100']);
  expect(groups.promotions['200']!.benefits).toHaveLength(2);
  expect(generateCombinablePromotions({ selectedPromotions: [makePromotion()] })!.keys).toEqual([]);
  expect(generateCombinablePromotions({})).toBeUndefined();
});

test.each([
  ['the widest', [3, 6], 6],
  ['none as soon as one tier has none', [6, null, 9], null],
  ['none when nobody says so', [undefined, undefined], null],
])('the limit of a group is %s', (_, limits, expected) => {
  // Only the first tier of '1' is selected, so 6 can only come from the full list, and the 99 of
  // the other promotion must not leak in.
  const promotions = [combinable('other', 99), ...limits.map((limit) => combinable('1', limit))];
  const groups = generateCombinablePromotions({
    selectedPromotions: promotions.slice(1, 2),
    promotions,
  })!;
  expect(groups.promotions['1']!.maxQuantity).toBe(expected);
});
