/*
 * True for either of two shops, false when none is chosen.
 */
import { PektoShopName } from '@/api/schema/enums';

export const isTerraviShopSelected = (shopName: PektoShopName | null | undefined) =>
  shopName === PektoShopName.Tervbe || shopName === PektoShopName.Tervlu;
