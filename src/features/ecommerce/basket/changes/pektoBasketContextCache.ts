import type { GetBasketContextQuery } from '@/api/schema';
import type { PektoShopName, ServiceType } from '@/api/schema/enums';
import { isTerraviShopSelected } from '../domain/isTerraviShopSelected';
import { withContext } from './layOverContext';

type Point = { handoverPointId: string; handoverPointName: string; serviceType: ServiceType };

type Window = {
  handoverPointId: string;
  serviceType: ServiceType;
  timeSlotDate: string;
  timeSlotStart: string;
  timeSlotEnd: string;
};

const NO_SLOT = { timeSlotDate: null, timeSlotStart: null, timeSlotEnd: null };

/**
 * How the basket context looks once a shop, a handover or an order was chosen: what a change of these shows in
 * `PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext`.
 */
export const pektoBasketContextCache = {
  /** The catalogue changes with the server's choice: what it answers for the chosen shop is kept under that. */
  handleSetSelectedShop: (
    data: GetBasketContextQuery,
    { shopName }: { shopName: PektoShopName },
    { isAccepted }: { isAccepted: boolean },
  ): GetBasketContextQuery => {
    if (!data.pektoBasketContext) return data;
    const chosen = { pektoBasketContext: { ...data.pektoBasketContext, shopName } };
    return withContext(chosen, ({ catalogId, dkmCatalogId, terraviCatalogId }) => {
      const ownCatalogId = isTerraviShopSelected(shopName) ? terraviCatalogId : dkmCatalogId;
      return { catalogId: (isAccepted && ownCatalogId) || catalogId };
    });
  },

  /** The time slot stays until the server tells what has become of it. */
  handleSelectHandoverPoint: (
    data: GetBasketContextQuery,
    { handoverPointId: id, handoverPointName: name, serviceType }: Point,
  ): GetBasketContextQuery =>
    withContext(data, ({ handoverPoint }) => ({
      handoverPoint: { ...NO_SLOT, ...handoverPoint, id, name, serviceType },
    })),

  handleReserveHandoverWindowMutate: (
    data: GetBasketContextQuery,
    { handoverPointId: id, ...window }: Window,
  ): GetBasketContextQuery =>
    withContext(data, ({ handoverPoint }) => ({
      handoverPoint: { id, name: handoverPoint?.name ?? '', ...window },
    })),

  handleAmendOrder: (data: GetBasketContextQuery): GetBasketContextQuery =>
    withContext(data, () => ({ isAmendingOrder: true })),

  handleCancelOrder: (
    data: GetBasketContextQuery,
    { orderId, isBasket }: { orderId: string; isBasket: boolean },
  ): GetBasketContextQuery =>
    withContext(data, ({ amendableOrderIds }) => ({
      ...(isBasket && { isAmendingOrder: false, amendableUntil: null }),
      amendableOrderIds: amendableOrderIds?.filter((id) => id !== orderId) ?? null,
    })),
};
