import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

export const screens: FeatureScreens = {
  screens: {
    PEKTO_BASKET_PRICE_DETAIL_INFO: lazyScreen(() =>
      import('./screens/PektoBasketPriceDetailInfo').then(
        (file) => file.PektoBasketPriceDetailInfo,
      ),
    ),
  },
};
