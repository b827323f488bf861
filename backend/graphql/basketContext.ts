/*
 * Gathers what the app needs to know around the basket: the chosen shop, the handover and its
 * deadlines, the number of lines, and the orders that can still be amended. It reads the
 * customer's basket and orders and changes neither. Without a shop it stops early with a much
 * shorter answer of another type.
 */
import { shopsIn } from '../world/basketPrices.ts';
import { baskets, destinationOf, orders, orderStatus } from '../world/baskets.ts';
import { hasHistory } from '../world/customers.ts';
import { findPoint } from '../world/places.ts';
import { salesRank } from '../world/products.ts';
import { closingTime } from '../world/slots.ts';
import { brandsAt, SHOPS, webId, webProducts } from '../world/webShop.ts';
import { picture, signedIn, type Context } from './context.ts';

/** All about the basket but its prices: its shop, its handover, and how full it is. */
export function answerBasketContext(context: Context) {
  const { sub } = signedIn(context);
  const basket = baskets.get(sub);
  const { shop, lines, point, slot, isAmending } = basket;
  // Customers with a history get the products with a sales rank below 60, each under two numbers;
  // others get an empty list.
  const previouslyBoughtProducts = hasHistory(sub)
    ? webProducts('')
        .filter((product) => salesRank(product) < 60)
        // Lists ask by article number, the web shop by its own.
        .flatMap((product) => [webId(product), product.technicalNumber])
    : [];
  // Everything further down is looked up by shop, so this has to come first. Past it, shop is
  // known to be set.
  if (!shop)
    return {
      __typename: 'UninitialisedPektoBasketContext',
      shopName: null,
      previouslyBoughtProducts,
    };
  // The country of the chosen shop decides which two sister catalogs are offered: LU gives those
  // of REDAZ and TERVLU, any other country those of REDUZ and TERVBE.
  const { country, catalogId } = SHOPS[shop];
  const shops = shopsIn(basket);
  // No point yet counts as not delivered, which leaves the minimum order value and the delivery
  // address null.
  const isDelivered = point !== null && point.service !== 'Collect';
  const place = point && findPoint(point.id);
  const address = destinationOf(sub, basket);
  // For a destination address the point is named after the third and first address lines,
  // otherwise after the place. Both deadlines are the closing time of the slot, and null without a
  // slot.
  return {
    __typename: 'InitialisedPektoBasketContext',
    shopName: shop,
    previouslyBoughtProducts,
    catalogId,
    dkmCatalogId: SHOPS[country === 'LU' ? 'REDAZ' : 'REDUZ'].catalogId,
    terraviCatalogId: SHOPS[country === 'LU' ? 'TERVLU' : 'TERVBE'].catalogId,
    shopsInBasket: shops.length > 1 ? 'MIXED' : shops[0],
    availableShops: brandsAt(point),
    memberSegments: [],
    basketItemsCount: lines.length,
    basketItemsProductImages: lines.map(({ product }) => picture(`products/${product}`, context)),
    minimumOrderValue: isDelivered ? 40 : null,
    handoverPoint: point && {
      id: point.id,
      name: address ? `${address.addressLines[2]} ${address.addressLines[0]}` : place?.name,
      serviceType: point.service,
      timeSlotDate: slot?.date ?? null,
      timeSlotStart: slot?.start ?? null,
      timeSlotEnd: slot?.end ?? null,
    },
    deliveryAddress: isDelivered ? address : null,
    orderableUntil: slot && closingTime(slot).toISOString(),
    amendableUntil: slot && closingTime(slot).toISOString(),
    isAmendingOrder: isAmending,
    amendableOrderIds: orders
      .get(sub)
      .filter((order) => orderStatus(order) === 'IsAmendable')
      .map(({ orderId }) => orderId),
  };
}
