import { useCallback } from 'react';
import {
  type PektoBasketContextRecord,
  useSelectPektoBasketContext,
} from './useSelectPektoBasketContext';

type Context = NonNullable<PektoBasketContextRecord['pektoBasketContext']>;
/** The context of a customer who has chosen a shop. */
export type InitialisedContext = Extract<Context, { __typename: 'InitialisedPektoBasketContext' }>;

export type PektoHandoverPoint = NonNullable<InitialisedContext['handoverPoint']>;
export type PektoDeliveryAddress = NonNullable<InitialisedContext['deliveryAddress']>;

export const getInitialisedContext = (
  record: PektoBasketContextRecord | undefined,
): InitialisedContext | undefined =>
  record?.pektoBasketContext?.__typename === 'InitialisedPektoBasketContext'
    ? record.pektoBasketContext
    : undefined;

/** A hook for one value. Without an answer there is none; a screen is drawn again for this value only. */
const createAccessor = <Value>(select: (record: PektoBasketContextRecord) => Value) =>
  function useBasketContextValue() {
    return useSelectPektoBasketContext(select).data;
  };

/** The same for a field that exists once a shop has been chosen. */
const createFieldAccessor = <Field extends keyof InitialisedContext>(field: Field) =>
  createAccessor((record) => getInitialisedContext(record)?.[field] ?? null);

export const usePektoBasketContextIsDefined = createAccessor(
  (record) => !!record.pektoBasketContext?.__typename,
);
export const usePektoBasketContextHasShopSelected = createAccessor(
  (record) => !!getInitialisedContext(record),
);
export const usePektoBasketContextHasSelectedHandoverPoint = createAccessor(
  (record) => !!getInitialisedContext(record)?.handoverPoint,
);
export const usePektoBasketContextShopName = createAccessor(
  (record) => record.pektoBasketContext?.shopName ?? null,
);

export const usePektoBasketContextAvailableShops = createFieldAccessor('availableShops');
export const usePektoBasketContextShopsInBasket = createFieldAccessor('shopsInBasket');
export const usePektoBasketContextIsAmendingOrder = createFieldAccessor('isAmendingOrder');
export const usePektoBasketContextAmendableUntil = createFieldAccessor('amendableUntil');
export const usePektoBasketContextOrderableUntil = createFieldAccessor('orderableUntil');
export const usePektoBasketContextAmendableOrderIds = createFieldAccessor('amendableOrderIds');
export const usePektoBasketContextMemberSegments = createFieldAccessor('memberSegments');
export const usePektoBasketContextMinimumOrderValue = createFieldAccessor('minimumOrderValue');
export const usePektoBasketContextBasketItemsCount = createFieldAccessor('basketItemsCount');
export const usePektoBasketContextHandoverPoint = createFieldAccessor('handoverPoint');
export const usePektoBasketContextDeliveryAddress = createFieldAccessor('deliveryAddress');
export const usePektoBasketContextCatalogId = createFieldAccessor('catalogId');

const selectProductImages = (record: PektoBasketContextRecord) =>
  getInitialisedContext(record)?.basketItemsProductImages ?? null;

/** The only value that a caller can keep from being asked for. */
export const usePektoBasketContextBasketItemsProductImages = (options?: { enabled?: boolean }) =>
  useSelectPektoBasketContext(selectProductImages, options).data;

export const usePektoBasketContextCatalogIds = createAccessor((record) => {
  const { catalogId, dkmCatalogId, terraviCatalogId } = getInitialisedContext(record) ?? {};
  return { catalogId, dkmCatalogId, terraviCatalogId };
});

const usePreviouslyBoughtProducts = createAccessor(
  (record) => record.pektoBasketContext?.previouslyBoughtProducts,
);

/** Gives a test of product ids, which is a new one only when the list has changed. */
export function usePektoBasketContextHasPreviouslyBoughtProduct() {
  const productIds = usePreviouslyBoughtProducts();
  return useCallback((productId: string) => productIds?.includes(productId) ?? false, [productIds]);
}
