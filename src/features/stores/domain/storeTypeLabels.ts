import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import type { TextKey } from '@/i18n/textKey';

/** How shops are called. The main brand's two shops in France have no name of their own. */
export const STORE_TYPE_LABELS: Partial<Record<StoreType, TextKey>> = {
  [StoreType.Terravi]: 'GlobalComponents.Store.Terravi',
  [StoreType.Pikwell]: 'GlobalComponents.Store.Pekto',
  [StoreType.Harvel]: 'GlobalComponents.Store.HarvelLong',
  [StoreType.Petrava24]: 'GlobalComponents.Store.Petrava24',
  [StoreType.Cradlo]: 'GlobalComponents.Store.Cradlo',
  [StoreType.Wondrix]: 'GlobalComponents.Store.Wondrix',
  [StoreType.Rilo]: 'GlobalComponents.Store.Rilo',
  [StoreType.Nordo]: 'GlobalComponents.Store.Nordo',
  [StoreType.PektoDeals]: 'GlobalComponents.Store.PektoDeals',
  [StoreType.Zovin]: 'GlobalComponents.Store.Zovin',
  [StoreType.Vinoteq]: 'GlobalComponents.Store.Vinoteq',
};
