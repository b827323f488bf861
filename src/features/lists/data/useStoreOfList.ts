import { ListSubTypeV2 } from '@/api/schema';
import type { Answer } from '@/app/cache/answer';
import { useDKMPreferredStore, useRiloPreferredStore } from '@/features/stores';

/** Whose prices and aisles a list has: none but those of a brand. Every row of a list asks for it. */
export function useStoreOfList(subType?: ListSubTypeV2 | null): Answer<string> {
  const dkm = useDKMPreferredStore();
  const rilo = useRiloPreferredStore();
  if (subType === ListSubTypeV2.Dkm) return dkm.preferredStoreID;
  return subType === ListSubTypeV2.Rilo ? rilo.preferredStoreID : { is: 'none' };
}
