/*
 * Registers the product and promotion screens under their route names, together with a frame for
 * the filter navigator. Each entry loads its module through a dynamic import, so the list can be
 * read without loading the screens. The imports at the top are types only and vanish when
 * compiled; importing a value from one of those modules would load it along with this list.
 */
import type { ComponentProps } from 'react';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens, Frame } from '@/navigation/registry';
import type { FolderBanner } from './promotions/data/useDKMPromotionsFolderBanners';
import type { FilterType } from './promotions/filters/filterStore';

declare module '@/navigation/routeParameters' {
  // Merges with the other declarations of this interface. A key may be declared more than once
  // only if its type is the same each time, so a changed parameter has to change wherever it is
  // declared.
  interface ScreenParameters {
    DKM_AGGREGATED_PROMOTION_FOLDER_BANNER_DETAIL_SCREEN: { folderBanner: FolderBanner };
    DKM_AGGREGATED_PROMOTIONS_FILTER_SELECTION: { type: FilterType };
  }
}

/**
 * The keys are the names that navigation calls use: navigate('DKM_AGGREGATED_PROMOTIONS_SCREEN')
 * ends up at the list screen below. A renamed key must be renamed in those calls as well. Modules
 * export their screen by name, so each import picks that export and gives lazyScreen the component
 * instead of the whole module. The frame's type argument states the props it receives, such as the
 * Stack it has to render.
 */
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
    DKM_AGGREGATED_PROMOTIONS_OVERVIEW_SCREEN: lazyScreen(() =>
      import('./promotions/overview/DKMAggregatedPromotionsOverviewScreen').then(
        (file) => file.DKMAggregatedPromotionsOverviewScreen,
      ),
    ),
    DKM_AGGREGATED_PROMOTIONS_SCREEN: lazyScreen(() =>
      import('./promotions/list/DKMAggregatedPromotionsScreen').then(
        (file) => file.DKMAggregatedPromotionsScreen,
      ),
    ),
    DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN: lazyScreen(() =>
      import('./promotions/combined/DKMAggregatedPromotionDetailScreen').then(
        (file) => file.DKMAggregatedPromotionDetailScreen,
      ),
    ),
    DKM_AGGREGATED_PROMOTION_FOLDER_BANNER_DETAIL_SCREEN: lazyScreen(() =>
      import('./promotions/folder/DKMAggregatedPromotionFolderBannerDetailScreen').then(
        (file) => file.DKMAggregatedPromotionFolderBannerDetailScreen,
      ),
    ),
    DKM_AGGREGATED_PROMOTIONS_FILTER_TYPE_SELECTION: lazyScreen(() =>
      import('./promotions/filters/DKMAggregatedPromotionsFilterTypeSelection').then(
        (file) => file.DKMAggregatedPromotionsFilterTypeSelection,
      ),
    ),
    DKM_AGGREGATED_PROMOTIONS_FILTER_SELECTION: lazyScreen(() =>
      import('./promotions/filters/DKMAggregatedPromotionsFilterSelection').then(
        (file) => file.DKMAggregatedPromotionsFilterSelection,
      ),
    ),
  },
  frames: {
    DKMPromotionsFilterNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./promotions/filters/PromotionsFilterFrame').then(
        (file) => file.PromotionsFilterFrame,
      ),
    ),
  },
};
