/** @jest-environment node */
import { changeControl, now, resetControl } from '../control/state.ts';
import { closeDatabase, openDatabase } from '../database.ts';
import { baskets, orders } from '../world/baskets.ts';
import { addressOf, deliveryTo } from '../world/contacts.ts';
import { findCustomer, SEED_CUSTOMERS } from '../world/customers.ts';
import { PLACES } from '../world/places.ts';
import { atLocal, localDay } from '../world/localTime.ts';
import { fullName, type Product } from '../world/products.ts';
import { onlinePromotionOf } from '../world/promotions.ts';
import { closingTime } from '../world/slots.ts';
import { isAvailableOnline, SHOPS, webId, webProducts } from '../world/webShop.ts';
import { basketResolvers } from './basket.ts';
import type { Context, Resolvers } from './context.ts';
import { deliveryAddressResolvers } from './deliveryAddresses.ts';
import { handoverResolvers } from './handover.ts';
import { listItemResolvers } from './listItems.ts';
import { listResolvers } from './lists.ts';
import { orderResolvers } from './orders.ts';
import { profileResolvers } from './profile.ts';

const { sub } = SEED_CUSTOMERS[0]!;
const context = { customer: findCustomer(sub), language: 'en', origin: '' } as Context;
const resolvers = {
  ...basketResolvers,
  ...deliveryAddressResolvers,
  ...handoverResolvers,
  ...listItemResolvers,
  ...listResolvers,
  ...orderResolvers,
  ...profileResolvers,
} as Resolvers;
const ask = (name: string, input: object = {}): any => resolvers[name]!(input as never, context);

beforeEach(() => {
  openDatabase();
  baskets.change(sub, (basket) => void (basket.lines = []));
});
afterAll(closeDatabase);

const HARVEL = SHOPS.REDUZ.catalogId;
const TERRAVI = SHOPS.TERVBE.catalogId;
const harvel = webProducts(HARVEL).find(({ packSize }) => packSize > 1)!;
const terravi = webProducts(TERRAVI)[0]!;

const add = (product: Product, catalogId: string, orderUnit = 'Piece', quantity = 1) =>
  ask('pektoAddProductToBasket', { catalogId, productId: webId(product), orderUnit, quantity });

const withType = (type: string, more: object = {}) =>
  expect.objectContaining({ extensions: expect.objectContaining({ type, ...more }) });

function collectWhereOnly(partner: string) {
  const { branchId } = PLACES.find(
    ({ storeType, sellingPartners }) =>
      storeType === 'Pikwell' && sellingPartners.join() === partner,
  )!;
  return { handoverPointId: branchId, handoverPointService: 'Collect' };
}

test('a basket holds products of both brands, and pays a service for each', () => {
  ask('pektoReserveHandoverWindow', { ...firstSlot(), serviceType: 'Collect' });
  add(harvel, HARVEL);
  const { serviceCost } = ask('pektoBasket');
  add(terravi, TERRAVI);
  expect(ask('pektoBasketContext')).toMatchObject({ shopsInBasket: 'MIXED', basketItemsCount: 2 });
  const basket = ask('pektoBasket');
  expect(basket.items.map(({ shopName }: { shopName: string }) => shopName)).toEqual([
    'REDUZ',
    'TERVBE',
  ]);
  expect(basket.serviceCost).toBeCloseTo(2 * serviceCost);
});

test('a product has one line, in whatever units it was added', () => {
  add(harvel, HARVEL, 'Pack');
  const added = add(harvel, HARVEL, 'Piece', 2);
  expect(added.quantity).toBe(harvel.packSize + 2);
  expect(ask('pektoBasket').items).toHaveLength(1);
});

test('the first piece of a gift is free', () => {
  const gift = webProducts(HARVEL).find((product) => onlinePromotionOf(product, 'FREE_PRODUCT'))!;
  add(gift, HARVEL, 'Piece', 2);
  const [line] = ask('pektoBasket').items;
  expect(line.appliedPromotionsTotalDiscount).toBeGreaterThanOrEqual(gift.price);
});

test('what has sold out since stays in the basket, and costs nothing', () => {
  add(harvel, HARVEL);
  const { totalPrice } = ask('pektoBasket');
  const soldOut = webProducts(HARVEL).find((product) => !isAvailableOnline(product))!;
  baskets.change(sub, ({ lines }) => {
    lines.push({ ...lines[0]!, id: 'gone', product: soldOut.technicalNumber });
  });
  const basket = ask('pektoBasket');
  expect(basket.items).toHaveLength(2);
  expect(basket.totalPrice).toBe(totalPrice);
});

test('a point that hands over one brand refuses the other', () => {
  add(harvel, HARVEL);
  const onlyTerravi = collectWhereOnly('Tervbe');
  expect(() => ask('pektoSelectHandoverPoint', onlyTerravi)).toThrow(
    withType('UNAVAILABLE_PRODUCTS', { orderItems: [expect.any(String)] }),
  );
  const orderItemsToDelete = baskets.get(sub).lines.map(({ id }) => id);
  ask('pektoSelectHandoverPoint', { ...onlyTerravi, orderItemsToDelete });
  expect(() => add(harvel, HARVEL)).toThrow(withType('TERV_ONLY_HOP'));
  ask('pektoSelectHandoverPoint', collectWhereOnly('Reduz'));
  expect(() => add(terravi, TERRAVI)).toThrow(withType('DKM_ONLY_HOP'));
});

test('a reopened order asks before it gets dearer, and gives the basket back', () => {
  add(terravi, TERRAVI);
  const { orderId } = orders.get(sub)[0]!;
  ask('pektoAmendOrder', { orderId });
  const dearer = baskets.get(sub).lines.find(({ agreedPrice }) => agreedPrice)!;
  const update = { orderItemId: dearer.id, orderUnit: 'Piece', quantity: 3 };
  expect(() =>
    ask('pektoUpdateProductFromBasket', { ...update, shouldCheckPrinceIncrease: true }),
  ).toThrow('PRICE_INCREASE');
  ask('pektoUpdateProductFromBasket', { ...update, shouldCheckPrinceIncrease: false });
  ask('pektoCheckoutOrder');
  expect(baskets.get(sub).lines).toMatchObject([{ product: terravi.technicalNumber }]);
});

test('the address that groceries go to is the one that shows as chosen', () => {
  const address = { nickName: 'alternative', zipCode: '1500', city: 'Halle', country: 'BE' };
  ask('pektoCreateContactPerson', { ...address, addressLines: ['1', '', 'Markt'] });
  const findChosen = () =>
    ask('pektoContactPerson').find(({ isPrimary }: { isPrimary: boolean }) => isPrimary).nickName;
  const handoverPointId = '5200';
  ask('pektoSelectHandoverPoint', {
    handoverPointId,
    handoverPointService: 'HomeDelivery',
    contactNickname: 'Alternative',
  });
  expect(findChosen()).toBe('alternative');
  const { zipCode } = addressOf(sub, 'yelto')!;
  ask('pektoValidateHandoverWindow', { ...firstSlot(), serviceType: 'HomeDelivery', zipCode });
  expect(findChosen()).toBe('yelto');
  expect(ask('pektoBasketContext').deliveryAddress).toMatchObject({ zipCode });
});

test('a basket that goes home needs a new time after a move, and another place where nobody goes', () => {
  const { zipCode } = addressOf(sub, 'yelto')!;
  ask('pektoReserveHandoverWindow', { ...firstSlot(), serviceType: 'HomeDelivery', zipCode });
  const { handoverPointId: id } = deliveryTo('3000', 'BE')!;
  moveTo('3000');
  expect(ask('pektoBasketContext').handoverPoint).toMatchObject({ id, timeSlotStart: null });
  moveTo('9999');
  expect(ask('pektoBasketContext').handoverPoint).toBeNull();
  // From a phone that still shows the times of before.
  ask('pektoReserveHandoverWindow', { ...firstSlot(), serviceType: 'HomeDelivery' });
  expect(ask('pektoBasketContext').handoverPoint).toBeNull();
});

test('an order goes where it was sent after a move, unless it gets another address', () => {
  const { orderId } = orders.get(sub).find(({ point }) => point?.address)!;
  const { deliveryAddress } = ask('pektoOrderDetail', { orderId });
  moveTo('3000');
  expect(ask('pektoOrderDetail', { orderId })).toMatchObject({ deliveryAddress });
  ask('pektoAmendOrder', { orderId });
  const slot = { ...firstSlot(), serviceType: 'HomeDelivery' };
  ask('pektoValidateHandoverWindow', slot);
  expect(ask('pektoBasketContext')).toMatchObject({ deliveryAddress });
  ask('pektoValidateHandoverWindow', { ...slot, zipCode: '3000' });
  expect(ask('pektoBasketContext')).toMatchObject({ deliveryAddress: { zipCode: '3000' } });
});

test('a basket that is too heavy says what is too much', () => {
  const heavy = webProducts(HARVEL).filter(({ content }) => content === '6 x 1.5 L');
  for (const product of heavy.slice(0, 2)) add(product, HARVEL, 'Piece', 50);
  const { warnings, items } = ask('pektoBasket');
  expect(warnings).toMatchObject([{ code: 'ORDER_LIMITS_EXCEEDED_COLLECT' }]);
  expect(items.some((line: { hasExceededOrderLimit: boolean }) => line.hasExceededOrderLimit)).toBe(
    true,
  );
});

test('an order that is being changed closes at its deadline, and the basket before is back', () => {
  add(terravi, TERRAVI);
  const [order] = orders.get(sub);
  ask('pektoAmendOrder', { orderId: order!.orderId });
  add(harvel, HARVEL);
  changeControl({ clockOffset: closingTime(order!.slot!).getTime() - Date.now() });
  expect(ask('pektoBasket').items).toMatchObject([
    { technicalArticleNumber: terravi.technicalNumber },
  ]);
  const closed = ask('pektoOrderDetail', { orderId: order!.orderId });
  expect(closed).toMatchObject({ status: 'IsBeingPrepared', isAmendable: false });
  expect(closed.items).toHaveLength(order!.lines.length + 1);
  resetControl();
});

test('what the web shop doesn’t have of a list is named in the language of today', () => {
  const soldOut = webProducts(HARVEL).find(
    (product) => !isAvailableOnline(product) && product.name.nl !== product.name.en,
  )!;
  const description = fullName(soldOut, 'nl');
  const product = { technicalArticleNumber: soldOut.technicalNumber, quantity: 1 };
  const item = { id: 'sold-out', description, createdAt: now().toISOString(), product };
  ask('createListItem', { listId: 'list-week', ...item });
  const { unavailableProducts } = ask('listToPektoList', { id: 'list-week', catalogId: HARVEL });
  expect(unavailableProducts).toContainEqual(
    expect.objectContaining({
      listItem: expect.objectContaining({ id: 'sold-out', description: fullName(soldOut, 'en') }),
      pektoProduct: expect.objectContaining({ id: webId(soldOut), name: soldOut.name.en }),
    }),
  );
});

test('what is fetched next comes first, and after it what was fetched last', () => {
  changeControl({ clockOffset: atLocal(localDay(), '22:45').getTime() - Date.now() });
  const { nodes } = ask('pektoOrderByStatus');
  resetControl();
  const timesOf = (isPast: boolean): string[] =>
    nodes
      .filter(({ status }: { status: string }) => (status === 'IsCollected') === isPast)
      .map(({ handoverPoint: point }: any) => `${point.timeSlotDate} ${point.timeSlotStart}`);
  expect(timesOf(false)).toEqual(timesOf(false).toSorted());
  expect(timesOf(true)).toEqual(timesOf(true).toSorted().toReversed());
});

test('the first day to choose from has times, also before a holiday', () => {
  const christmasEve = atLocal(`${localDay().slice(0, 4)}-12-24`, '12:00');
  changeControl({ clockOffset: christmasEve.getTime() - Date.now() });
  const [first] = ask('pektoGetAvailableHandoverWindows', {
    handoverPointId: '5200',
    serviceType: 'Collect',
  });
  resetControl();
  expect(first.timeSlots).not.toEqual([]);
});

function moveTo(postalCode: string) {
  const address = { countryCode: 'BE', postalCode, locationName: 'Town', streetName: 'Kerkstraat' };
  ask('updateProfile', { profile: { address } });
}

function firstSlot() {
  const handoverPointId = '5200';
  const days = ask('pektoGetAvailableHandoverWindows', { handoverPointId, serviceType: 'Collect' });
  for (const { date, timeSlots } of days)
    for (const { start, end, available } of timeSlots)
      if (available) return { handoverPointId, date, startTime: start, endTime: end };
  throw new Error('No time slot is left');
}
