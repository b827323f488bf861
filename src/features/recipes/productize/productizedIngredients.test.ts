/*
 * Checks how ingredients are sorted into sections and which unit and quantity are chosen for them
 * at first, both on the same four rows.
 */
import { OrderUnit } from '@/api/schema/enums';
import { chooseIngredients, groupProductizedIngredients } from './productizedIngredients';

const { Piece, Weight, Pack } = OrderUnit;
const proposal = (unit: OrderUnit, quantity: number, orderUnits: OrderUnit[]) => ({
  unit,
  quantity,
  product: { orderUnits },
});

const row = (
  ingredient: string,
  products: ReturnType<typeof proposal>[],
  isPantryStaple = false,
) => ({
  ingredient,
  isPantryStaple,
  products,
});

/**
 * Stardust is a pantry staple without products, which shows that a missing product outweighs being
 * at home. Apples are proposed by weight but list `Piece` first, so the 0.4 gives way to one
 * piece.
 */
const ROWS = [
  row('salt', [proposal(Piece, 2, [Piece])], true),
  row('milk', [proposal(Pack, 3, [Pack])]),
  row('stardust', [], true),
  row('apples', [proposal(Weight, 0.4, [Piece, Weight])]),
];

test('ingredients are grouped by what is to be had, and at home', () => {
  const groups = groupProductizedIngredients(ROWS).map(({ type, data }) => [
    type,
    data.map(({ ingredient }) => ingredient),
  ]);
  expect(groups).toEqual([
    ['notFound', ['stardust']],
    ['available', ['milk', 'apples']],
    ['pantryStaple', ['salt']],
  ]);
});

test.each([
  ['as proposed', 'milk', { orderUnit: Pack, quantity: 3 }],
  ['at home already: left out', 'salt', { orderUnit: Piece, quantity: 0 }],
  ['sold in another unit first: one piece', 'apples', { orderUnit: Piece, quantity: 1 }],
  ['without a product', 'stardust', { orderUnit: Piece, quantity: 1 }],
])('%s', (_name, ingredient, amount) => {
  // `toMatchObject` ignores further fields, so `selectedProduct` isn't compared.
  expect(chooseIngredients(ROWS)[ingredient]).toMatchObject(amount);
});
