import { OrderUnit, PektoDeliveryCarrierType, ServiceType, Unit } from '@/api/schema/enums';
import { Analytics } from '@/identity/analytics/analytics';
import type { PektoBasket } from '../domain/basketLine';
import { generateTemporaryBasketItem } from '../domain/temporaryLine';
import { handlePektoCartProcessingAnalytics } from './handlePektoCartProcessingAnalytics';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

const trackEvent = jest.spyOn(Analytics, 'trackEvent').mockReturnValue(undefined);

const line = generateTemporaryBasketItem({
  product: { id: 'milk', commercialArticleNumber: '12', price: { basePrice: 1, unit: Unit.Piece } },
  orderUnit: OrderUnit.Piece,
  quantity: 2,
  catalogId: '1',
});
const appliedPromotions = [{ promotionId: 'p1', amountDiscount: 1.5 }, { promotionId: 'p2' }];
const basket = {
  orderId: '40',
  serviceCost: 5.95,
  deliveryCost: 7,
  items: [{ ...line, appliedPromotions, serviceCostPromoId: 's1', homeDeliveryCostPromoId: '' }],
  promotionCode: { code: 'TEN', isValid: false, type: 'PRODUCT', discount: 0 },
} as unknown as PektoBasket;

const track = (eventName: 'cart view' | 'order', context: object, carrier?: 'CardboardBox') => {
  trackEvent.mockClear();
  handlePektoCartProcessingAnalytics({
    eventName,
    pektoBasket: basket,
    basketContext: context,
    selectedCarrierType: carrier && PektoDeliveryCarrierType[carrier],
  });
  return trackEvent.mock.calls[0]?.[0];
};

test('a look at the basket tells of its products and discounts, not of an order', () => {
  const event = track('cart view', { memberSegments: ['VIP', 'F12', 'F1_3'] });
  expect(event).toMatchObject({
    event_name: 'cart view',
    user_order_count: 'F12',
    event_details5: 'foldable box',
    order_discounts: { status: 'invalid', name: 'TEN' },
    products: [
      {
        id: '12',
        position: 1,
        discounts: [
          { id: 'p1', value: '1.5', status: 'applied' },
          { id: 'p2', value: '0' },
          { id: 's1', type: 'FREE_SERVICE_COST' },
        ],
      },
    ],
  });
  expect(event).not.toHaveProperty('order_id');
});

test('an order tells when and how it is handed over', () => {
  const handoverPoint = { id: '9', name: 'Gent', serviceType: ServiceType.HomeDeliveryDriver };
  const slot = { timeSlotDate: '2026-03-05', timeSlotStart: '10:00' };
  expect(
    track('order', { handoverPoint: { ...handoverPoint, ...slot } }, 'CardboardBox'),
  ).toMatchObject({
    order_id: '40',
    order_version: '2',
    order_shipping_method: 'delivery next day driver',
    order_shipping_time: expect.stringMatching(/^2026-03-05T10:00:00/),
    order_shipping_time_end: undefined,
    order_delivery_fee: 7,
    event_details5: 'cardboard box',
  });
});
