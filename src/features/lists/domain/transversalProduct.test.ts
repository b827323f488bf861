import type { ShoppingListItem } from './listTypes';
import { mapShoppingListItemToTransversalProduct } from './transversalProduct';

const CARROTS = { technicalArticleNumber: '1', data: { longName: 'Harvel Carrots' } };

test.each([
  ['a product by its name in the language of today', 'Harvel Wortelen', CARROTS, 'Harvel Carrots'],
  ['words by themselves', 'Bloemen voor oma', null, 'Bloemen voor oma'],
])('shows %s', (_name, description, product, shown) => {
  const item = { description, product } as ShoppingListItem;
  expect(mapShoppingListItemToTransversalProduct(item).longName).toBe(shown);
});
