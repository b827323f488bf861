import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import type { TextKey } from '@/i18n/textKey';

type Titled = Exclude<
  StoreType,
  | typeof StoreType.PektoDeals
  | typeof StoreType.Vinoteq
  | typeof StoreType.QztPekto
  | typeof StoreType.QztHarvel
>;

/** How a kind of shop is called in lists to choose from. The ones without a name there are never offered. */
export const getCardTitle = (storeType: StoreType): TextKey =>
  `Shops.CardTitle.${storeType as Titled}`;
