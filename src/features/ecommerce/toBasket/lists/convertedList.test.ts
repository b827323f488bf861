import { OrderUnit, Unit } from '@/api/schema/enums';
import {
  changeList,
  type ConvertedList,
  type ConvertedPektoListItem,
  isToOrder,
} from './convertedList';
import { mapToUpdateListItem } from './mapToUpdateListItem';

const item = (
  id: string,
  description: string,
  { product, article }: { product?: string; article?: string } = {},
) =>
  ({
    quantity: 2,
    orderUnit: OrderUnit.Weight,
    product: product ? { id: product, technicalArticleNumber: product, isAvailable: true } : null,
    listItem: { id, description, product: article ? { technicalArticleNumber: article } : null },
  }) as ConvertedPektoListItem;

const LIST: ConvertedList = {
  available: [item('1', 'Milk', { product: 'p1', article: 'a1' })],
  unavailable: [item('2', 'Something for Sunday'), item('3', 'Cheese', { article: 'a3' })],
};
const product = { id: 'p9', technicalArticleNumber: 'a9', isAvailable: true };

test('an alternative comes first, in the amount of what it replaces if it is sold so', () => {
  const { available, unavailable } = changeList(LIST, { description: 'Cheese', product });
  expect(unavailable).toEqual([LIST.unavailable[0]]);
  expect(available[0]).toMatchObject({
    quantity: 2,
    product: { id: 'p9', technicalArticleNumber: '' },
    listItem: { id: '3' },
  });
  expect(changeList(LIST, { description: 'Gone since', product })).toBe(LIST);

  const inPieces = { ...product, orderUnits: [OrderUnit.Piece] };
  const changed = changeList(LIST, { description: 'Cheese', product: inPieces });
  expect(changed.available[0]).toMatchObject({ quantity: 1, orderUnit: OrderUnit.Piece });
});

test('what is left out stays on the screen and isn’t ordered', () => {
  const { available } = changeList(LIST, { itemId: '1', amount: { quantity: 0 } });
  expect(available).toHaveLength(1);
  expect(available.filter(isToOrder)).toEqual([]);
});

test('only what the basket took is ticked off, and words on the list never are', () => {
  const swapped = [
    { description: 'Cheese', product },
    { description: 'Something for Sunday', product: { ...product, id: 'p8' } },
  ].reduce(changeList, LIST);
  const processed = [{ productId: 'p9' }, { productId: 'p8' }];
  expect(mapToUpdateListItem(processed, swapped.available, 'now')).toEqual([
    {
      id: '3',
      description: 'Cheese',
      product: {
        technicalArticleNumber: 'a3',
        quantity: 2,
        orderUnit: OrderUnit.Weight,
        unitCode: Unit.Kilogram,
      },
      completedAt: 'now',
    },
  ]);
});
