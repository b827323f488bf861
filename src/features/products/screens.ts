import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

export const screens: FeatureScreens = {
  screens: {
    DKM_PRODUCT_DETAIL_SCREEN: lazyScreen(() =>
      import('./detail/storeBrand/DKMProductDetailScreen').then(
        (file) => file.DKMProductDetailScreen,
      ),
    ),
    RILO_PRODUCT_DETAIL_SCREEN: lazyScreen(() =>
      import('./detail/storeBrand/RiloProductDetailScreen').then(
        (file) => file.RiloProductDetailScreen,
      ),
    ),
    TRANSVERSAL_PRODUCT_DETAIL_SCREEN: lazyScreen(() =>
      import('./detail/acrossBrands/TransversalProductDetailScreen').then(
        (file) => file.TransversalProductDetailScreen,
      ),
    ),
    ECO_SCORE_DETAIL_SCREEN: lazyScreen(() =>
      import('./detail/ecoScore/EcoScoreDetailScreen').then((file) => file.EcoScoreDetailScreen),
    ),
    MODAL_PRODUCT_IMAGE_SCREEN: lazyScreen(() =>
      import('./detail/picture/ProductImageScreen').then((file) => file.ProductImageScreen),
    ),
  },
};
