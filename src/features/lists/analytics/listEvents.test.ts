import { ListSubTypeV2, OrderUnit, Unit } from '@/api/schema/enums';
import { Analytics } from '@/identity/analytics/analytics';
import type { ShoppingListItem } from '../domain/listTypes';
import { mapProductToTrackedDkmProduct } from './trackedProduct';
import { trackClearListItemsEvent, trackDeleteListEvent } from './trackListEvents';
import { trackCreateListItemEvent, trackUpdateListItemEvent } from './trackListItemEvents';

const data = { longName: 'Tomaten', price: { unitPrice: 12.5 }, weightConversionFactor: 0.2 };
const PRODUCT = {
  technicalArticleNumber: '7',
  quantity: 3,
  unitCode: Unit.Piece,
  orderUnit: OrderUnit.Piece,
  data: { ...data, orderUnit: Unit.PieceOrKilogram },
} as unknown as NonNullable<ShoppingListItem['product']>;
const TEXT = { ...PRODUCT, technicalArticleNumber: '', data: null };

const sent = jest.spyOn(Analytics, 'trackEvent').mockImplementation(() => undefined);
beforeEach(() => sent.mockClear());
const events = () => sent.mock.calls.map(([event]) => event);

test.each([
  ['weighed, in pieces', { product: PRODUCT, unit: Unit.Piece }, { price: 2.5, quantity: 3 }],
  ['weighed, in kilograms', { product: PRODUCT, unit: Unit.Kilogram }, { price: 12.5 }],
  ['out of a search', { product: { technicalArticleNumber: '7', ...data } }, { quantity: 1 }],
  [
    'typed by the customer',
    { product: TEXT },
    { id: 'generic: melk', type: 'generic', owner: 'harvel', name: 'melk', quantity: 1 },
  ],
  ['nothing but words', { product: null }, { owner: '', measurement: undefined }],
])('a product as it is measured: %s', (_name, product, expected) => {
  const tracked = mapProductToTrackedDkmProduct({ ...product, description: 'melk' } as never);
  expect(tracked).toMatchObject(expected);
});

const { Piece, Kilogram } = Unit;
test.each([
  ['fewer', [3, Piece], [1, Piece], [['list removal', { quantity: 2, new_total_quantity: 1 }]]],
  ['the first', [0, Piece], [2, Piece], [['list addition', { quantity: 2 }]]],
  ['the same', [2, Piece], [2, Piece], []],
  [
    'another unit',
    [2, Piece],
    [1, Kilogram],
    [
      ['list removal', { quantity: 2 }],
      ['list addition', { quantity: 3 }],
    ],
  ],
] as const)(
  'an amount changes: %s',
  (_name, [oldQuantity, oldUnit], [newQuantity, newUnit], all) => {
    const amounts = { oldQuantity, oldUnit, newQuantity, newUnit };
    const tracking = { list_method: 'click: +/-' };
    trackUpdateListItemEvent({ id: 'list', product: PRODUCT, tracking, ...amounts });
    expect(events()).toEqual(
      all.map(([event_name, product]) =>
        expect.objectContaining({
          event_name,
          list_method: 'click: +/-',
          products: [expect.objectContaining(product)],
        }),
      ),
    );
  },
);

test('what the screen knows wins, and only the main brand has a list name of its own', () => {
  const tracking = { list: 'search results' };
  for (const listSubType of [ListSubTypeV2.Dkm, ListSubTypeV2.Rilo]) {
    trackCreateListItemEvent({ id: 'list', product: PRODUCT, listSubType, tracking });
  }
  const products = [expect.objectContaining({ list: 'search results', new_total_quantity: 3 })];
  expect(events()).toEqual([
    expect.objectContaining({ list_name: 'harvel shopping list', products }),
    expect.objectContaining({ list_name: 'user shopping list', products }),
  ]);
});

const item = (completedAt: string | null, product = PRODUCT) =>
  ({ description: 'melk', completedAt, product }) as ShoppingListItem;

test('whole lists are measured by their items', () => {
  const list = { id: 'list', items: [item('2026-01-01'), item(null), item(null, TEXT)] };
  trackClearListItemsEvent({ ...list, completedOnly: true });
  trackDeleteListEvent(list);
  const [clear, deletion] = events() as unknown as { products: { owner: string }[] }[];
  expect(clear!.products).toHaveLength(1);
  // Unlike everywhere else, a text belongs to nobody here.
  expect(deletion!.products.map(({ owner }) => owner)).toEqual(['harvel', 'harvel', '']);
});
