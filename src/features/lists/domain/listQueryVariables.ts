import { EnsignCountryCode, ListSubTypeV2 } from '@/api/schema';

/**
 * The lists of a brand come with the prices and the aisles of the customer's store. The server prices both brands
 * as the main brand.
 */
export function getQueryVariables(
  id: string,
  subType?: ListSubTypeV2 | null,
  /** Of the brand's store. */
  placeId?: string,
) {
  if (subType !== ListSubTypeV2.Dkm && subType !== ListSubTypeV2.Rilo) return { id };
  return {
    id,
    ...(placeId && { placeId }),
    ensignCountryCode: EnsignCountryCode.HarvelBelgium,
  };
}
