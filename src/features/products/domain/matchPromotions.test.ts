/** @jest-environment node */
import { OrderUnit, PromotionLimitUnit, Unit } from '@/api/schema/enums';
import { type CountableProduct, countLine } from './countedLine';
import { calculateMatchedPromotions } from './matchPromotions';
import type { PromotionLine } from './promotionLine';
import { makePromotion } from './testPromotion';

/**
 * `Unit` and `Weight` are renamed below because the imported enum and the order unit already hold
 * those names.
 */
const { Pack, Piece, Weight } = OrderUnit;
const { Amount, Unit: Pieces, Weight: Kilos } = PromotionLimitUnit;

/**
 * Has no weight factor, so its pieces weigh 0 kilograms when counted.
 */
const MILK = { id: 'milk', packSize: 6, price: { basePrice: 2, unit: Unit.Piece } };
/** From three on a piece costs less, and three cost less than two did. */
const HAM = { ...MILK, id: 'ham', price2: { price: 1, unit: Unit.Piece, minQuantity: 3 } };
/**
 * The factor is divided by 1000, so a piece weighs 0.21 kilograms. Two pieces are 0.42, raised to
 * 0.5; one kilogram takes 4.76 pieces, raised to 5.
 */
const APPLES = {
  id: 'apples',
  price: { basePrice: 2.5, unit: Unit.Kilogram },
  weightConversionFactor: 210,
};
/**
 * Without a price or a weight the rate is 0, no quantity brings the wanted amount, and the result
 * is Infinity.
 */
const UNKNOWN = { id: 'unknown' };

// For 5 euros of ham the ordinary price suggests 3 pieces, but 3 already cost 1 each and bring
// only 3 euros. The second price then gives 5.
test.each<[string, number, PromotionLimitUnit, CountableProduct, OrderUnit, number]>([
  ['pieces', 3, Pieces, MILK, Piece, 3],
  ['whole packs', 10, Pieces, MILK, Pack, 2],
  ['the weight of so many pieces, in tenths', 2, Pieces, APPLES, Weight, 0.5],
  ['whole pieces of that weight', 1, Kilos, APPLES, Piece, 5],
  ['kilograms', 0.8, Kilos, APPLES, Weight, 0.8],
  ['pieces for so many euros', 15, Amount, MILK, Piece, 8],
  ['the weight for so many euros', 15, Amount, APPLES, Weight, 6],
  ['few pieces at the ordinary price', 4, Amount, HAM, Piece, 2],
  ['many at the second price', 5, Amount, HAM, Piece, 5],
  ['nothing that can be said without a price', 15, Amount, UNKNOWN, Piece, Infinity],
  ['nor without a weight', 1, Kilos, UNKNOWN, Piece, Infinity],
])('a promotion needs %s', (_, minQuantity, promotionUnit, product, orderUnit, minimum) => {
  const promotion = makePromotion({ minQuantity, promotionUnit });
  // No quantity is passed, so it counts as 0 and the whole minimum is still to be reached.
  const [line] = calculateMatchedPromotions([promotion], { product, orderUnit });
  expect(line).toMatchObject({ calculatedMinQuantity: minimum, matched: false });
});

const GROUP = makePromotion({ minQuantity: 4, hasMultipleProducts: true });
/**
 * Only the ham should count along: the apples belong to another promotion, and the 9 milk carry
 * the product's own id, so its own quantity replaces them.
 */
const others = (quantity: number) => [
  countLine({ ...HAM, promotions: [GROUP] }, quantity, Piece),
  countLine({ ...APPLES, promotions: [makePromotion({ promotionId: 'other' })] }, 9, Piece),
  countLine({ ...MILK, promotions: [GROUP] }, 9, Piece),
];

// One ham and one milk make 2 of 4. The 2 that are left come on top of the 1 already there, hence
// 3.
test.each([
  ['what others leave', others(1), 1, { matched: false, calculatedMinQuantity: 3 }],
  ['nothing once all of them together reach it', others(3), 1, { matched: true, highest: true }],
  ['nothing where others reach it alone', others(4), undefined, { matched: true, highest: true }],
  ['nobody knows before the others are known', undefined, 1, { calculatedMinQuantity: Infinity }],
])('a promotion over several products needs %s', (_, lines, quantity, expected) => {
  const line = { product: MILK, orderUnit: Piece, quantity, lines };
  expect(calculateMatchedPromotions([GROUP], line)[0]).toMatchObject(expected);
});

/**
 * A second price is best whenever it is reached, and is left out when the highest minimum is
 * sought. At 4, the tiers from 2 and 4 compete only with each other.
 */
const from = (minQuantity: number, isPrice2 = false) => makePromotion({ minQuantity, isPrice2 });

/** "best" and "passed" are reached, "open" isn't. */
test.each<[string, PromotionLine[], number | undefined, string[]]>([
  ['nothing yet', [from(0), from(2)], 0, ['open', 'open']],
  ['no quantity', [from(0)], undefined, ['open']],
  ['too little', [from(2), from(4)], 1, ['open', 'open']],
  ['the first tier', [from(2), from(4)], 3, ['best', 'open']],
  ['both tiers', [from(2), from(4)], 5, ['passed', 'best']],
  ['two with the same minimum', [from(2), from(2)], 2, ['best', 'best']],
  ['a second price and a tier', [from(2, true), from(4), from(2)], 4, ['best', 'best', 'passed']],
  ['a tier below the second price', [from(6, true), from(2)], 3, ['open', 'best']],
  ['a step down from 0.3, which is not quite 0.2', [from(0.2)], 0.3 - 0.1, ['best']],
])('%s', (_, promotions, quantity, states) => {
  // With no weight factor, a quantity ordered by weight is the same number in pieces and in
  // kilograms, so the minimums compare with it directly.
  const lines = calculateMatchedPromotions(promotions, {
    product: UNKNOWN,
    orderUnit: Weight,
    quantity,
  });
  // `highest` is asked first, since a best line is matched as well and would otherwise read as
  // passed.
  expect(
    lines.map(({ matched, highest }) => (highest ? 'best' : matched ? 'passed' : 'open')),
  ).toEqual(states);
});
