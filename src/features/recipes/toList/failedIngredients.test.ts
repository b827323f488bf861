import { OrderUnit } from '@/api/schema/enums';
import type { StoreProposal } from '../productize/productizedIngredients';
import { getFailedIngredients } from './failedIngredients';
import { generateTemporaryShoppingListItem } from './temporaryListItem';

const amount = { orderUnit: OrderUnit.Piece, quantity: 1 };
const milk = { product: { technicalArticleNumber: '1', longName: 'Milk' } } as StoreProposal;

const sent = [
  generateTemporaryShoppingListItem('0.5 l milk', { ...amount, selectedProduct: milk }),
  generateTemporaryShoppingListItem('stardust', amount),
  generateTemporaryShoppingListItem('moonlight', amount),
];
const listed = (...descriptions: string[]) =>
  descriptions.map((description) => ({
    id: description,
    description,
    product: null,
    completedAt: null,
    createdAt: null,
    updatedAt: null,
  }));

test.each([
  ['all is there', listed('Milk', 'stardust', 'moonlight'), [], []],
  ['a product is refused by its number', listed('stardust', 'moonlight'), ['1'], ['Milk']],
  ['words by what is missing', listed('Milk', 'stardust'), [''], ['moonlight']],
  ['articles of somebody else', listed('Milk', 'stardust', 'moonlight'), ['7'], []],
])('%s', (_name, items, refused, expected) => {
  const unprocessedItems = refused.map((technicalArticleNumber) => ({ technicalArticleNumber }));
  expect(getFailedIngredients(sent, { items, unprocessedItems })).toEqual(expected);
});

test('without an answer nothing counts as added', () => {
  expect(getFailedIngredients(sent, undefined)).toEqual(['Milk', 'stardust', 'moonlight']);
});
