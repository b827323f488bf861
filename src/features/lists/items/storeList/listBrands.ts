/*
 * Holds the values by which shared list code tells the two brands apart, from theme and event
 * names to the product screen and the conversion of a product. `as const` keeps the strings as
 * literals, so productScreen fits the screen names that openOverList accepts.
 */
import { ListSubTypeV2, StoreTypeV3 as StoreType } from '@/api/schema/enums';
import {
  DkmTransversalYeltoBasicProduct,
  RiloTransversalYeltoBasicProduct,
} from '@/features/products';

/** What the lists of the two brands differ in, besides their stores. */
export const LIST_BRANDS = {
  dkm: {
    theme: 'dkm',
    subType: ListSubTypeV2.Dkm,
    storeType: StoreType.Harvel,
    /** In the keys of texts. */
    textSegment: 'Dkm',
    trackedName: 'harvel shopping list',
    openedEvent: 'DKMListDetails',
    sortedByRouteEvent: 'DKMListSortedByStoreRoute',
    productScreen: 'DKM_PRODUCT_DETAIL_SCREEN',
    toProduct: DkmTransversalYeltoBasicProduct.fromShoppingListProduct,
  },
  rilo: {
    theme: 'rilo',
    subType: ListSubTypeV2.Rilo,
    storeType: StoreType.Rilo,
    textSegment: 'Rilo',
    trackedName: 'rilo shopping list',
    openedEvent: 'RiloListDetails',
    sortedByRouteEvent: 'RiloListSortedByStoreRoute',
    productScreen: 'RILO_PRODUCT_DETAIL_SCREEN',
    toProduct: RiloTransversalYeltoBasicProduct.fromShoppingListProduct,
  },
} as const;

/**
 * Derived from the object, so a further entry would join the union by itself.
 */
export type ListBrand = (typeof LIST_BRANDS)[keyof typeof LIST_BRANDS];
