import { useCallback } from 'react';
import type { GetBasketContextQuery } from '@/api/schema';
import { getInitialisedContext, type InitialisedContext } from './basketContext';
import { useSelectPektoBasketContext } from './useSelectPektoBasketContext';

/** A hook for one value. Without an answer there is none; a screen is drawn again for this value only. */
const createAccessor = <Value>(select: (data: GetBasketContextQuery) => Value) =>
  function useBasketContextValue() {
    return useSelectPektoBasketContext(select).data;
  };

/** The same for a field that exists once a shop has been chosen. */
const createFieldAccessor = <Field extends keyof InitialisedContext>(field: Field) =>
  createAccessor((data) => getInitialisedContext(data)?.[field] ?? null);

export const usePektoBasketContextIsDefined = createAccessor(
  (data) => !!data.pektoBasketContext?.__typename,
);
export const usePektoBasketContextHasShopSelected = createAccessor(
  (data) => !!getInitialisedContext(data),
);
export const usePektoBasketContextHasSelectedHandoverPoint = createAccessor(
  (data) => !!getInitialisedContext(data)?.handoverPoint,
);
export const usePektoBasketContextShopName = createAccessor(
  (data) => data.pektoBasketContext?.shopName ?? null,
);

export const usePektoBasketContextAvailableShops = createFieldAccessor('availableShops');
export const usePektoBasketContextShopsInBasket = createFieldAccessor('shopsInBasket');
export const usePektoBasketContextIsAmendingOrder = createFieldAccessor('isAmendingOrder');
export const usePektoBasketContextAmendableUntil = createFieldAccessor('amendableUntil');
export const usePektoBasketContextOrderableUntil = createFieldAccessor('orderableUntil');
export const usePektoBasketContextAmendableOrderIds = createFieldAccessor('amendableOrderIds');
export const usePektoBasketContextMemberSegments = createFieldAccessor('memberSegments');
export const usePektoBasketContextMinimumOrderValue = createFieldAccessor('minimumOrderValue');
export const usePektoBasketContextHandoverPoint = createFieldAccessor('handoverPoint');
export const usePektoBasketContextDeliveryAddress = createFieldAccessor('deliveryAddress');
export const usePektoBasketContextCatalogId = createFieldAccessor('catalogId');

const selectProductImages = (data: GetBasketContextQuery) =>
  getInitialisedContext(data)?.basketItemsProductImages ?? null;

/** The only value that a caller can keep from being asked for. */
export const usePektoBasketContextBasketItemsProductImages = (options?: { enabled?: boolean }) =>
  useSelectPektoBasketContext(selectProductImages, options).data;

export const usePektoBasketContextCatalogIds = createAccessor((data) => {
  const { catalogId, dkmCatalogId, terraviCatalogId } = getInitialisedContext(data) ?? {};
  return { catalogId, dkmCatalogId, terraviCatalogId };
});

const usePreviouslyBoughtProducts = createAccessor(
  (data) => data.pektoBasketContext?.previouslyBoughtProducts,
);

/** Gives a test of product ids, which is a new one only when the list has changed. */
export function usePektoBasketContextHasPreviouslyBoughtProduct() {
  const productIds = usePreviouslyBoughtProducts();
  return useCallback((productId: string) => productIds?.includes(productId) ?? false, [productIds]);
}
