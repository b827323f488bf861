import { onlineManager } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react';
import { type GetShoppingListQuery, ListSubTypeV2, Unit } from '@/api/schema';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import type { SendOperation } from '@/app/cache/useRequest';
import { createList } from '../changes/listChanges';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import type { ListableProduct } from '../domain/listableProduct';
import type { ShoppingListItem } from '../domain/listTypes';
import { createListItemsActions } from './createListItemsActions';
import { addItem, changeAmount, swapItem, toggleItem } from './itemActions';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));
jest.mock('./showAddedToList');

const product = (number: string, unitPrice = 1, quantity = 1) =>
  ({
    technicalArticleNumber: number,
    quantity,
    unitCode: Unit.Piece,
    data: { price: { unitPrice } },
  }) as NonNullable<ShoppingListItem['product']>;

const item = (id: string, unitPrice: number) =>
  ({ id, description: id, completedAt: null, product: product(id, unitPrice) }) as ShoppingListItem;

const list = (unitPrice: number, ids = ['a', 'b']) =>
  ({
    list: {
      id: 'dkm',
      subType: ListSubTypeV2.Dkm,
      items: ids.map((id) => item(id, unitPrice)),
    },
  }) as GetShoppingListQuery;

const WITHOUT_STORE = SHOPPINGLISTS_KEYS.shoppinglist({ id: 'dkm' });
const IN_STORE = SHOPPINGLISTS_KEYS.shoppinglist({ id: 'dkm', placeId: 'gent' });
const itemsIn = (key = IN_STORE) => client.getQueryData(key)?.list?.items ?? [];

const request = jest.fn();

beforeEach(() => {
  client.clear();
  request.mockReset().mockResolvedValue({});
  onlineManager.setOnline(true);
  openChangesOf(String(Math.random()));
  sendChangesWith(request as SendOperation);
  client.setQueryData(WITHOUT_STORE, list(1));
  client.setQueryData(IN_STORE, list(2));
});

test('each copy of a list keeps the prices of its own store', () => {
  void toggleItem('dkm', itemsIn(WITHOUT_STORE)[0]!);
  changeAmount('dkm', { ...itemsIn(WITHOUT_STORE)[1]!, product: product('b', 1, 5) });
  for (const [key, unitPrice] of [
    [WITHOUT_STORE, 1],
    [IN_STORE, 2],
  ] as const) {
    expect(itemsIn(key)).toMatchObject([
      { completedAt: expect.any(String), product: { quantity: 1, data: { price: { unitPrice } } } },
      { completedAt: null, product: { quantity: 5, data: { price: { unitPrice } } } },
    ]);
  }
});

test('two quick presses add one item', () => {
  const { createListItem, createTextListItem } = createListItemsActions(
    { listId: 'dkm' },
    jest.fn(),
  );
  const added = { technicalArticleNumber: 'c', longName: 'Cider' } as ListableProduct;
  for (let press = 0; press < 2; press++) {
    createListItem({ variables: { product: added } });
    createTextListItem({ variables: { name: 'candles' } });
  }
  expect(itemsIn().map(({ description }) => description)).toEqual(['candles', 'Cider', 'a', 'b']);
});

test('what is on a list that is still on its way comes no second time', async () => {
  client.clear();
  let arrive!: (answer: GetShoppingListQuery) => void;
  const arrival = client.fetchQuery({
    queryKey: IN_STORE,
    queryFn: () => new Promise<GetShoppingListQuery>((resolve) => (arrive = resolve)),
  });
  const { createListItem } = createListItemsActions({ listId: 'dkm' }, jest.fn());
  for (const number of ['a', 'c', 'c']) {
    createListItem({
      variables: { product: { technicalArticleNumber: number } as ListableProduct },
    });
  }
  arrive(list(2));
  await arrival;
  await waitFor(() =>
    expect(itemsIn().map((each) => each.product?.technicalArticleNumber)).toEqual(['c', 'a', 'b']),
  );
});

test('another product comes with its own price, in the same place', () => {
  void swapItem('dkm', { ...itemsIn()[0]!, product: product('c', 9) });
  expect(itemsIn()[0]).toMatchObject({
    id: 'a',
    product: { technicalArticleNumber: 'c', data: { price: { unitPrice: 9 } } },
  });
});

test('three quick amounts are one request, and a tick right after them comes second', async () => {
  const [first] = itemsIn();
  for (const quantity of [2, 3, 4]) {
    changeAmount('dkm', { ...first!, product: product('a', 1, quantity) });
  }
  await toggleItem('dkm', itemsIn()[0]!).answer;
  const sent = request.mock.calls.map(([, variables]) => variables).filter(({ id }) => id === 'a');
  expect(sent).toMatchObject([
    { completedAt: null, product: { quantity: 4 } },
    { completedAt: expect.any(String) },
  ]);
  // Somebody else may have changed the amount meanwhile.
  expect(request.mock.lastCall[1]).not.toHaveProperty('product');
});

test.each([
  ['keeps the tick of somebody else', null, 'bought'],
  ['takes the tick away from what the customer wants more of', 'now', null],
])('a new amount %s', async (_name, ticked, sent) => {
  const answer = list(1);
  const [first] = answer.list!.items!;
  first!.completedAt = ticked;
  client.clear();
  client.setQueryData(IN_STORE, answer);
  request.mockResolvedValue({ listItems: [{ id: 'a', completedAt: 'bought' }] });
  await changeAmount('dkm', { ...first!, product: product('a', 1, 3) }).answer;
  expect(request.mock.lastCall[1]).toMatchObject({ completedAt: sent, product: { quantity: 3 } });
});

test('a full list shows nothing more, but the server is asked', async () => {
  const ids = Array.from({ length: 250 }, (_, index) => String(index));
  client.setQueryData(IN_STORE, list(1, ids));
  client.removeQueries({ queryKey: WITHOUT_STORE, exact: true });
  const { answer, isListFull } = addItem('dkm', 'melk', product(''));
  expect(isListFull).toBe(true);
  expect(itemsIn()).toHaveLength(250);
  await answer;
  expect(request).toHaveBeenCalledTimes(1);
});

test('a list made offline can be opened and filled at once', () => {
  onlineManager.setOnline(false);
  client.setQueryData(SHOPPINGLISTS_KEYS.shoppinglists({ limit: 25 }), {
    pages: [{ lists: { nodes: [], pageInfo: { page: 1, size: 25, total: 0 } } }],
    pageParams: [undefined],
  });
  createList({ listId: 'new', name: 'Weekend', at: new Date().toISOString() });
  const key = SHOPPINGLISTS_KEYS.shoppinglist({ id: 'new' });
  client.getQueryCache().build(client, { queryKey: key });
  addItem('new', 'haringen', product(''));
  expect(itemsIn(key)).toMatchObject([{ description: 'haringen' }]);
  const overview = client.getQueryData(SHOPPINGLISTS_KEYS.shoppinglists({ limit: 25 }));
  expect(overview?.pages[0]?.lists?.nodes).toMatchObject([{ name: 'Weekend', totalItems: 1 }]);
  expect(request).not.toHaveBeenCalled();
});
