import { OrderUnit } from '@/api/schema/enums';
import {
  changeOrder,
  type ConvertedPektoOrderProduct,
  groupPektoOrderItemBasket,
} from './orderProducts';

const entry = (
  id: string,
  categoryName: string | null,
  isAvailable = true,
): ConvertedPektoOrderProduct => ({
  id,
  quantity: 3,
  orderUnit: OrderUnit.Piece,
  product: { id, technicalArticleNumber: id, categoryName, isAvailable },
});

const group = (products: ConvertedPektoOrderProduct[]) =>
  groupPektoOrderItemBasket(products).map(({ type, data }) => [type, data.map(({ id }) => id)]);

test('what can’t be had comes first, and nothing that will be ordered is hidden', () => {
  const order = [
    entry('milk', 'Dairy'),
    entry('apple', 'Aardappelen'),
    entry('gone', 'Dairy', false),
    entry('odd', null),
  ];
  expect(group(order)).toEqual([
    ['notFound', ['gone']],
    ['', ['odd']],
    ['Aardappelen', ['apple']],
    ['Dairy', ['milk']],
  ]);
  const { product } = entry('oat', 'Elsewhere');
  const swapped = changeOrder(order, { previousProductId: 'gone', product });
  expect(group(swapped)).toContainEqual(['Dairy', ['milk', 'gone']]);
  expect(swapped[2]).toMatchObject({ quantity: 3, product: { id: 'oat' } });
  const byWeight = { ...product, orderUnits: [OrderUnit.Weight] };
  const [, , weighed] = changeOrder(order, { previousProductId: 'gone', product: byWeight });
  expect(weighed).toMatchObject({ quantity: 1, orderUnit: OrderUnit.Weight });
});
