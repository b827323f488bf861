import { OrderUnit, PektoShopName, Unit } from '@/api/schema/enums';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import { Analytics } from '@/identity/analytics/analytics';
import { PEKTO_BASKET_CONTEXT_KEYS } from '../data/queryKeys';
import type { LineUpdate } from '../changes/updateLine';
import { generateTemporaryBasketItem } from '../domain/temporaryLine';
import { trackUpdate } from './trackBasketChange';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

const trackEvent = jest.spyOn(Analytics, 'trackEvent').mockReturnValue(undefined);
beforeEach(() => trackEvent.mockClear());

const enter = (shopName: PektoShopName, isAmendingOrder = false) =>
  client.setQueryData(PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext, {
    pektoBasketContext: {
      __typename: 'InitialisedPektoBasketContext',
      catalogId: '1',
      shopName,
      isAmendingOrder,
    },
  } as never);

const before = generateTemporaryBasketItem({
  product: { id: 'milk', commercialArticleNumber: '12', price: { basePrice: 1, unit: Unit.Piece } },
  orderUnit: OrderUnit.Piece,
  quantity: 2,
  catalogId: '1',
});

const change = (orderUnit: OrderUnit, quantity: number) => {
  const tracking = { cartMethod: 'click: +/-', productList: 'basket', productPosition: 0 };
  trackUpdate({ productId: 'milk', orderUnit, quantity, tracking } as LineUpdate, {
    before,
    orderId: '40',
  });
  return trackEvent.mock.calls.map(([event]) => event);
};

test('another quantity is one event about the difference', () => {
  enter(PektoShopName.Tervlu);
  expect(change(OrderUnit.Piece, 5)).toMatchObject([
    {
      event_name: 'cart addition',
      products: [{ id: '12', quantity: 3, position: 1, owner: 'harvel', price: 1, list: 'basket' }],
    },
  ]);
});

test('another unit takes the old out and puts the new in, also in a placed order', () => {
  enter(PektoShopName.Tervbe, true);
  expect(change(OrderUnit.Weight, 1.5)).toMatchObject([
    {
      event_name: 'order amend removal',
      order_id: '40',
      order_version: '3',
      products: [{ quantity: 2, measurement: 'units', owner: 'terravi' }],
    },
    { event_name: 'order amend addition', products: [{ quantity: 1.5, measurement: 'weight' }] },
  ]);
});
