/** @jest-environment node */
import { OrderUnit } from '@/api/schema/enums';
import { calculateMatchedPromotions } from './matchPromotions';
import type { PromotionLine } from './promotionLine';
import { makePromotion } from './testPromotion';

const { Pack, Person, Piece, Weight } = OrderUnit;

test.each<[string, Partial<PromotionLine>, OrderUnit, number | undefined, number]>([
  ['pieces as the server counts them', { minQuantityInPieces: 3 }, Piece, undefined, 3],
  ['kilograms as the server weighs them', { minQuantityInKilos: 1.5 }, Weight, undefined, 1.5],
  ['its own threshold without either', { minQuantity: 0.5 }, Weight, undefined, 0.5],
  ['whole pieces, halves up', { minQuantity: 2.5 }, Piece, undefined, 3],
  ['whole pieces, less down', { minQuantity: 0.4 }, Piece, undefined, 0],
  ['whole packs', { minQuantity: 10 }, Pack, 6, 2],
  ['one pack at least', { minQuantity: 1 }, Pack, 4, 1],
  ['its own threshold without a pack size', { minQuantity: 10 }, Pack, undefined, 10],
  ['its own threshold for people', { minQuantity: 2.5 }, Person, undefined, 2.5],
])('a minimum is %s', (_, fields, orderUnit, packSize, minimum) => {
  const [line] = calculateMatchedPromotions([makePromotion(fields)], orderUnit, 1, packSize);
  expect(line).toMatchObject({ calculatedMinQuantity: minimum, orderUnit, packSize });
});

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
  const lines = calculateMatchedPromotions(promotions, OrderUnit.Weight, quantity);
  expect(
    lines.map(({ matched, highest }) => (highest ? 'best' : matched ? 'passed' : 'open')),
  ).toEqual(states);
});
