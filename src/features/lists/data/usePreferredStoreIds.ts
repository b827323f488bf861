import type { PreferredStoreIds } from '../domain/listQueryVariables';

const NONE: PreferredStoreIds = {};

/** Until the preferred stores are there, lists come without a store's prices. */
export const usePreferredStoreIds = (): PreferredStoreIds => NONE;
