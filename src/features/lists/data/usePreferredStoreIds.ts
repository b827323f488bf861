import { useDKMPreferredStore, useRiloPreferredStore } from '@/features/stores';
import type { PreferredStoreIds } from '../domain/listQueryVariables';

/** Every row of a list asks for these, so nothing else about the stores is read. */
export function usePreferredStoreIds(): PreferredStoreIds {
  const { preferredStoreID: dkm } = useDKMPreferredStore();
  const { preferredStoreID: rilo } = useRiloPreferredStore();
  return { dkm, rilo };
}
