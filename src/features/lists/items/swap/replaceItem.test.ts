import { Unit } from '@/api/schema/enums';
import type { ShoppingListItem } from '../../domain/listTypes';
import { replaceItem } from './replaceItem';

const { Piece, Kilogram, PieceOrKilogram } = Unit;

test.each([
  ['a text', { quantity: 3, unitCode: Piece }, Kilogram, { quantity: 3, unitCode: Piece }],
  ['a weight', { quantity: 2, unitCode: Kilogram }, Piece, { quantity: 2, unitCode: Kilogram }],
  ['an old text', null, Kilogram, { quantity: 1, unitCode: Kilogram }],
  ['an old text, by choice', null, PieceOrKilogram, { quantity: 1, unitCode: Piece }],
])('the amount of %s goes over to the product', (_name, before, orderUnit, after) => {
  const item = {
    id: 'a',
    description: 'melk',
    completedAt: '2026-01-01T10:00:00Z',
    product: before && { technicalArticleNumber: '', ...before },
  } as ShoppingListItem;
  const product = { technicalArticleNumber: '7', longName: 'Valora milk', orderUnit };
  expect(replaceItem(item, product)).toMatchObject({
    id: 'a',
    description: 'Valora milk',
    completedAt: null,
    product: { technicalArticleNumber: '7', data: product, ...after },
  });
});
