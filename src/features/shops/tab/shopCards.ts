import { StoreTypeV3 as StoreType } from '@/api/schema/enums';

import {
  iconsShopsDkmBackgroundNew,
  iconsShopsPektoBackgroundNew,
  iconsShopsPetrava24Background,
  iconsShopsRiloBackground,
  type ImageAsset,
} from '@/theme/illustrations/pictures';

/** A shop of the group. Its texts are named after `text`. */
export type ShopCardRow = {
  store: StoreType;
  text: 'Harvel' | 'Pekto' | 'Rilo' | 'Petrava24';
  image: ImageAsset;
  flag: 'dkm' | 'pekto' | 'rilo' | 'qztHarvel' | 'qztPekto' | 'mobility';
};

export const BELGIAN_SHOPS: readonly ShopCardRow[] = [
  { store: StoreType.Harvel, text: 'Harvel', image: iconsShopsDkmBackgroundNew, flag: 'dkm' },
  { store: StoreType.Pikwell, text: 'Pekto', image: iconsShopsPektoBackgroundNew, flag: 'pekto' },
  { store: StoreType.Rilo, text: 'Rilo', image: iconsShopsRiloBackground, flag: 'rilo' },
  {
    store: StoreType.Petrava24,
    text: 'Petrava24',
    image: iconsShopsPetrava24Background,
    flag: 'mobility',
  },
];

export const FRENCH_SHOPS: readonly ShopCardRow[] = [
  {
    store: StoreType.QztHarvel,
    text: 'Harvel',
    image: iconsShopsDkmBackgroundNew,
    flag: 'qztHarvel',
  },
  {
    store: StoreType.QztPekto,
    text: 'Pekto',
    image: iconsShopsPektoBackgroundNew,
    flag: 'qztPekto',
  },
];
