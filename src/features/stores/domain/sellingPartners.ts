import { ShopNameType, StoreTypeV3 as StoreType } from '@/api/schema/enums';
import type { IconSource } from '@/theme/icons/iconSource';
import type { TextKey } from '@/i18n/textKey';
import { getStoreLogoIcon } from './storeLogos';

type SellingPartner = { nameTranslationKey: TextKey; icon: IconSource };

const TERRAVI: SellingPartner = {
  nameTranslationKey: 'Shops.CardTitle.Terravi',
  icon: getStoreLogoIcon(StoreType.Terravi, 'freeform'),
};
const HARVEL: SellingPartner = {
  nameTranslationKey: 'Shops.CardTitle.Harvel',
  icon: getStoreLogoIcon(StoreType.Harvel, 'freeform'),
};

const PARTNERS: Partial<Record<ShopNameType, SellingPartner>> = {
  [ShopNameType.Tervbe]: TERRAVI,
  [ShopNameType.Tervlu]: TERRAVI,
  [ShopNameType.Reduz]: HARVEL,
  [ShopNameType.Redaz]: HARVEL,
};

/** Whose products a place sells. Nothing for shops that aren't shown. */
export const getSellingPartnersData = (shop: ShopNameType) => PARTNERS[shop];

/** A place that sells for the organic shops of Luxembourg alone has nothing to tell. */
export const sellingPartnersAvailable = (partners?: readonly ShopNameType[] | null) =>
  [ShopNameType.Tervbe, ShopNameType.Reduz, ShopNameType.Redaz].some((shop) =>
    partners?.includes(shop),
  );
