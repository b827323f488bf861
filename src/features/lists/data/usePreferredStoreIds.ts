import { ListSubTypeV2 } from '@/api/schema';
import { useDKMPreferredStore, useRiloPreferredStore } from '@/features/stores';

/** Every row of a list asks for these, so nothing else about the stores is read. */
export function usePreferredStoreIds(subType?: ListSubTypeV2 | null) {
  const dkm = useDKMPreferredStore();
  const rilo = useRiloPreferredStore();
  const own = { [ListSubTypeV2.Dkm]: dkm, [ListSubTypeV2.Rilo]: rilo }[subType as string];
  return {
    preferredStoreIds: { dkm: dkm.preferredStoreID, rilo: rilo.preferredStoreID },
    /** It will be known in a moment whose prices to ask for. */
    isStoreLoading: own ? own.isLoading || own.isPlaceLoading : false,
  };
}
