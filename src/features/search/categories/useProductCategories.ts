/*
 * Fetches the product categories for one brand or for all together, and picks out the roots. The
 * type is first turned into ensign country codes, a preferred store and a maintenance flag; these
 * shape the query and decide whether it may run. Callers get the full list and the roots side by
 * side, with the state of the query.
 */
import { useMemo } from 'react';
import { EnsignCountryCode, type GetProductCategoriesQuery } from '@/api/schema';
import { whenKnown } from '@/app/cache/answer';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_TWO_WEEKS } from '@/app/configuration/appConstants';
import {
  isDKMInMaintenanceMode,
  isRiloInMaintenanceMode,
} from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { PRODUCT_KEYS } from '@/features/products';
import { useDKMPreferredStore, useRiloEnsign, useRiloPreferredStore } from '@/features/stores';
import { getProductCategoriesDocument } from '../operations';

/** Whose categories: those of all brands together, or of one with what its store sells. */
export const ProductCategoryType = { Transversal: 0, Dkm: 1, Rilo: 2 } as const;
/**
 * The union 0 | 1 | 2, taken from the object above so that values and type can't drift apart.
 */
export type ProductCategoryType = (typeof ProductCategoryType)[keyof typeof ProductCategoryType];

export type ProductCategory = NonNullable<GetProductCategoriesQuery['categories']>[number];

type Options = { type: ProductCategoryType; enabled?: boolean };

/**
 * One shared array instead of a new [] at each render: the memo below compares by reference and
 * would otherwise filter again each time while there is no data.
 */
const NONE: ProductCategory[] = [];

/** The tree of categories as a flat list: each one names its children. */
export function useProductCategories({ type, enabled = true }: Options) {
  // A brand in maintenance blocks the query even if the caller enables it.
  const { ensignCountryCodes, store, isClosed } = useTree(type);
  const { data, isLoading, isRefetching, refetch } = useCreateQuery({
    document: getProductCategoriesDocument,
    queryKey: PRODUCT_KEYS.productCategories,
    variables: whenKnown(store, (placeId) => ({ ensignCountryCodes, placeId })),
    enabled: enabled && !isClosed,
    // Lists are ordered by them, also where there is no network.
    meta: { keepFor: TIME_TWO_WEEKS },
  });
  const categories = data?.categories ?? NONE;
  const rootCategories = useMemo(() => categories.filter(({ isRoot }) => isRoot), [categories]);
  return { categories, rootCategories, isLoading, isRefetching, refetch };
}

/**
 * Calls the hooks of both brands whatever the type, since React needs the same hooks in the same
 * order at each render. The switch only picks from their results.
 */
function useTree(type: ProductCategoryType) {
  const dkm = useDKMPreferredStore();
  const rilo = useRiloPreferredStore();
  const riloEnsign = useRiloEnsign();
  const isDkmClosed = useRemoteConfig(isDKMInMaintenanceMode);
  const isRiloClosed = useRemoteConfig(isRiloInMaintenanceMode);
  switch (type) {
    case ProductCategoryType.Dkm:
      return {
        ensignCountryCodes: [EnsignCountryCode.HarvelBelgium],
        store: dkm.preferredStoreID,
        isClosed: isDkmClosed,
      };
    case ProductCategoryType.Rilo:
      return {
        ensignCountryCodes: [riloEnsign],
        store: rilo.preferredStoreID,
        isClosed: isRiloClosed,
      };
    // All brands together: no store is involved, and maintenance of a single brand doesn't close
    // this list.
    default:
      return {
        ensignCountryCodes: [EnsignCountryCode.HarvelBelgium, EnsignCountryCode.TerraviBelgium],
        store: { is: 'none' } as const,
        isClosed: false,
      };
  }
}
