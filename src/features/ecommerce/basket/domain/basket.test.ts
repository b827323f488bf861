/*
 * Checks the pure functions that arrange, price and label basket lines. The lines are made by
 * `generateTemporaryBasketItem` and then overridden field by field, so a change to its defaults
 * reaches nearly all these tests. Sections are flattened to short strings, which makes both their
 * order and their contents part of what is compared.
 */
import { OrderUnit, PektoArticlePriceUnit, PektoShopName, Unit } from '@/api/schema/enums';
import type { YeltoBasicProduct } from '@/features/products';
import type { PektoBasketItem } from './basketLine';
import { findProductIndexInVisualizedBasket } from './findProductIndexInVisualizedBasket';
import { groupBasketItemsByShopAndCategory } from './groupBasketItems';
import { withPromoLine } from './promoLine';
import { generateTemporaryBasketItem, sortLines } from './temporaryLine';
import { mapUpdatedBasketItemToBasketItem } from './updatedLine';

/**
 * It has no price, so a line made from it costs 0 and counts as priced by the kilogram unless a
 * test overrides that.
 */
const product: YeltoBasicProduct = { id: 'milk', name: 'Milk', categoryName: 'Dairy' };
const line = (fields: Partial<PektoBasketItem>): PektoBasketItem => ({
  ...generateTemporaryBasketItem({
    product,
    orderUnit: OrderUnit.Piece,
    quantity: 1,
    catalogId: '',
  }),
  childProductId: 'child',
  ...fields,
});

describe('sections', () => {
  const { Reduz, Tervbe } = PektoShopName;
  // The order matters: category A of the first shop is met before B, so B must end up above it,
  // while products 1 and 3 keep their own order within A.
  const lines = [
    line({ productId: '1', shopName: Reduz, categoryName: 'A' }),
    line({ productId: '2', shopName: Reduz, categoryName: 'B' }),
    line({ productId: '3', shopName: Reduz, categoryName: 'A' }),
    line({ productId: '4', shopName: Tervbe, categoryName: 'A', isAvailable: false }),
    line({ productId: '5', shopName: Tervbe, categoryName: null }),
    line({ productId: '6', shopName: null, categoryName: 'A' }),
  ];
  // A section with neither shop nor category name leaves an empty middle part, hence the two
  // spaces in `unavailable  4`.
  const read = (isAmending: boolean) =>
    groupBasketItemsByShopAndCategory(lines, isAmending).map(
      ({ type, shopName, categoryName, data }) =>
        [type, shopName ?? categoryName ?? '', ...data.map(({ id }) => id)].join(' '),
    );

  test('by shop and category, with what is sold out on top', () => {
    expect(read(false)).toEqual([
      'unavailable  4',
      // Charged, so they are shown, whatever isn't known of them.
      'category A 6',
      'shop REDUZ',
      'category B 2',
      'category A 1 3',
      'shop TERVBE',
      'category  5',
    ]);
    // With the order being changed, product 4 is back in its shop. Its category was met before the
    // nameless one, so it comes after it.
    expect(read(true).slice(4)).toEqual(['shop TERVBE', 'category  5', 'category A 4']);
  });

  test('positions count as the customer sees them', () => {
    // Read from the top the products are 4, 6, 2, 1, 3, 5. Product 1 is therefore at 3, and an
    // unknown one gets 6, the number of products.
    const sections = groupBasketItemsByShopAndCategory(lines, false);
    expect(findProductIndexInVisualizedBasket(sections, '1')).toBe(3);
    expect(findProductIndexInVisualizedBasket(sections, 'none')).toBe(6);
    expect(sections[4]!.position).toEqual({ 1: 3, 3: 4 });
  });
});

/**
 * The text holds a character reference for the euro sign, to show that it is decoded before the
 * customer reads it.
 */
const price2 = (minQuantity: number | null) =>
  ({ minQuantity, strapLine: 'from 3: &#8364; 1' }) as PektoBasketItem['missedPrice2'];
const promotions = (...minimums: number[]) =>
  minimums.map((minQuantity) => ({ minQuantity })) as PektoBasketItem['missedPromotions'];

// The second price wins only when its minimum is strictly lower: 3 against 3 leaves the server's
// text, 2 against 3 doesn't. No minimum counts as 0. An empty list of promotions clears the text,
// but `null` keeps it.
test.each([
  ['the promotion is as near', price2(3), promotions(3), 'server'],
  ['the second price is nearer', price2(2), promotions(3), 'from 3: € 1'],
  ['the second price says no minimum', price2(null), promotions(1), 'from 3: € 1'],
  ['only a second price', price2(9), null, 'from 3: € 1'],
  ['nothing is missed', null, [], null],
  ['the server says nothing of promotions', null, null, 'server'],
])('promotion text: %s', (_, missedPrice2, missedPromotions, text) => {
  const read = withPromoLine(line({ missedPrice2, missedPromotions, promoLine: 'server' }));
  expect(read.promoLine).toBe(text);
  // Reading a line that was already read must change nothing.
  expect(withPromoLine(read).promoLine).toBe(text);
});

// The last case is a weighed article ordered by the piece: 3 pieces of 250 grams at 4 a kilo are 4
// × 3 × 0.25 = 3.
test.each([
  [{ basePrice: 1.99, unit: Unit.Piece }, OrderUnit.Piece, 3, {}, 1.99 * 3, 'Piece'],
  [{ basePrice: 0.5, unit: Unit.Piece }, OrderUnit.Pack, 2, { packSize: 6 }, 6, 'Piece'],
  [{ basePrice: 4, unit: Unit.PieceOrKilogram }, OrderUnit.Weight, 0.5, {}, 2, 'Kilogram'],
  [
    { basePrice: 4, unit: Unit.Kilogram },
    OrderUnit.Piece,
    3,
    { weightConversionFactor: 250 },
    3,
    'Kilogram',
  ],
])('a new line at %j by %s × %s costs %j → %s', (price, orderUnit, quantity, more, total, unit) => {
  const made = generateTemporaryBasketItem({
    product: { ...product, ...more, price },
    orderUnit,
    quantity,
    catalogId: '',
  });
  expect(made).toMatchObject({ totalPrice: total, articlePriceUnit: unit });
});

const costs = (fields: Partial<PektoBasketItem>, quantity: number) =>
  mapUpdatedBasketItemToBasketItem({
    basketItem: line(fields),
    updatedItem: { quantity, orderUnit: OrderUnit.Piece },
  }).totalPrice;

// Plain multiplication gives 0.8999999999999999 for 0.3 × 3, so this also checks the rounding. The
// second line is priced by the kilogram, and its old total gives 0.8 / 2 = 0.4 apiece.
test('another quantity costs what the old one did, times more', () => {
  const articlePriceUnit = PektoArticlePriceUnit.Piece;
  expect(costs({ basePrice: 0.3, articlePriceUnit }, 3)).toBe(0.9);
  // Apples at € 2 a kilo: one of them is € 0.40.
  expect(costs({ basePrice: 2, totalPrice: 0.8, quantity: 2 }, 3)).toBe(1.2);
});

test('after an addition, what has no category comes first, then by category and name', () => {
  const names = [
    { categoryName: 'Z', name: 'a' },
    { categoryName: 'A', name: 'b' },
    { categoryName: 'A', name: 'a' },
    { categoryName: null, name: 'z' },
  ];
  expect(sortLines(names.map(line)).map(({ categoryName, name }) => [categoryName, name])).toEqual([
    [null, 'z'],
    ['A', 'a'],
    ['A', 'b'],
    ['Z', 'a'],
  ]);
});
