import { type CommerceIdV2, StoreTypeV3 as StoreType } from '@/api/schema/enums';

/** The store whose logo stands for the seller of a payment. */
export const COMMERCE_ID_TO_STORE_TYPE: Record<CommerceIdV2, StoreType> = {
  terravi: StoreType.Terravi,
  dkm: StoreType.Harvel,
  pekto: StoreType.Pikwell,
  zovin: StoreType.Zovin,
  petrava: StoreType.Petrava24,
  cradlo: StoreType.Cradlo,
  wondrix: StoreType.Wondrix,
  rilo: StoreType.Rilo,
  nordo: StoreType.Nordo,
};
