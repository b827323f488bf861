import { EnsignCountryCode, ListSubTypeV2 } from '@/api/schema';

export type PreferredStoreIds = { dkm?: string | null; rilo?: string | null };

/**
 * The lists of a brand come with the prices and the aisles of the customer's store. The server prices both brands
 * as the main brand.
 */
export function getQueryVariables(
  id: string,
  preferredStoreIds: PreferredStoreIds,
  subType?: ListSubTypeV2 | null,
) {
  if (subType !== ListSubTypeV2.Dkm && subType !== ListSubTypeV2.Rilo) return { id };
  const placeId = preferredStoreIds[subType];
  return {
    id,
    ...(placeId && { placeId }),
    ensignCountryCode: EnsignCountryCode.HarvelBelgium,
  };
}
