/** @jest-environment node */
import { OrderUnit, Unit } from '@/api/schema/enums';
import { type ConversionItem, EMPTY_CONVERSION, swapItem, updateItem } from './listConversion';

const item = (id: string, product: object | null = null) =>
  ({ id, description: id, product }) as ConversionItem;

test('a found product comes first, in the unit it is sold in, and its amount can be changed', () => {
  const apples = { data: { longName: 'Jonagold', orderUnit: Unit.Kilogram } };
  const swapped = swapItem(
    {
      ...EMPTY_CONVERSION,
      availableItems: [item('bread', {})],
      textItems: [item('apples'), item('milk')],
    },
    { listItemId: 'apples', alternativeItem: item('apples', apples) },
  );
  expect(swapped.textItems.map(({ id }) => id)).toEqual(['milk']);
  expect(swapped.availableItems.map(({ id }) => id)).toEqual(['apples', 'bread']);
  expect(swapped.availableItems[0]).toMatchObject({
    description: 'Jonagold',
    product: { quantity: 1, unitCode: Unit.Kilogram, orderUnit: OrderUnit.Weight },
  });

  const change = { listItemId: 'apples', quantity: 3, orderUnit: OrderUnit.Piece };
  const [first, second] = updateItem(swapped, change).availableItems;
  expect(first?.product).toMatchObject({
    quantity: 3,
    unitCode: Unit.Piece,
    orderUnit: OrderUnit.Piece,
  });
  expect(second).toBe(swapped.availableItems[1]);
});
