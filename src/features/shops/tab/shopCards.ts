/*
 * Gives each shop of the group the text stem and the picture of its card. Harvel and QztHarvel
 * share one look object, as do Pikwell and QztPekto, so a change to either look reaches both of
 * its shops.
 */
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import type { GroupShop } from '@/app/configuration/openShops';
import {
  iconsShopsDkmBackgroundNew,
  iconsShopsPektoBackgroundNew,
  iconsShopsPetrava24Background,
  iconsShopsRiloBackground,
  type ImageAsset,
} from '@/theme/illustrations/pictures';

/** How a shop of the group looks. Its texts are named after `text`. */
type ShopCardLook = { text: 'Harvel' | 'Pekto' | 'Rilo' | 'Petrava24'; image: ImageAsset };

const HARVEL: ShopCardLook = { text: 'Harvel', image: iconsShopsDkmBackgroundNew };
const PIKWELL: ShopCardLook = { text: 'Pekto', image: iconsShopsPektoBackgroundNew };

/**
 * The `Record` type makes the compiler ask for a look for each `GroupShop`.
 */
export const SHOP_CARDS: Record<GroupShop, ShopCardLook> = {
  [StoreType.Harvel]: HARVEL,
  [StoreType.Pikwell]: PIKWELL,
  [StoreType.Rilo]: { text: 'Rilo', image: iconsShopsRiloBackground },
  [StoreType.Petrava24]: { text: 'Petrava24', image: iconsShopsPetrava24Background },
  [StoreType.QztHarvel]: HARVEL,
  [StoreType.QztPekto]: PIKWELL,
};
