/*
 * Describes how products are found: by typed search, by barcode and through filters. Most of these
 * flows exist once per shop, with a transversal version for search and barcode that leads on to
 * product screens of several shops. The stacks repeat the same shapes, so a change to one usually
 * calls for a look at its counterparts.
 */
import { defineStack } from './definitions';

/**
 * The search screen is given autoFocus: true as a parameter. The modal variant lists the same
 * route without it, so the screen has to cope with its absence.
 */
export const TransversalSearchNavigator = defineStack({
  screens: [
    { route: 'TRANSVERSAL_PRODUCT_SEARCH_SCREEN', parameters: { autoFocus: true } },
    {
      route: 'SEARCH_RANKING_INFO_SCREEN',
      title: 'Global.ProductSearch.RankingInfo.Header.Title',
    },
    { route: 'TRANSVERSAL_PRODUCT_DETAIL_SCREEN', header: 'plain' },
    { route: 'TRANSVERSAL_SEARCH_ONBOARDING_SCREEN', header: 'hidden' },
    { route: 'PEKTO_NAVIGATOR', header: 'hidden' },
    { route: 'RILO_PRODUCT_DETAIL_SCREEN', header: 'plain' },
  ],
  soon: ['TRANSVERSAL_PRODUCT_DETAIL_SCREEN'],
});

/**
 * A shorter form of the search above, without the onboarding, PEKTO_NAVIGATOR and
 * RILO_PRODUCT_DETAIL_SCREEN entries. Links to those from the shared search screen have no entry
 * in this stack.
 */
export const ModalTransversalSearchNavigator = defineStack({
  screens: [
    { route: 'TRANSVERSAL_PRODUCT_SEARCH_SCREEN', presentation: 'modal' },
    {
      route: 'SEARCH_RANKING_INFO_SCREEN',
      title: 'Global.ProductSearch.RankingInfo.Header.Title',
    },
    { route: 'TRANSVERSAL_PRODUCT_DETAIL_SCREEN', header: 'plain' },
  ],
  soon: ['TRANSVERSAL_PRODUCT_DETAIL_SCREEN'],
});

/**
 * Scanning and typing a barcode both use transition 'none', so swapping between them shows no
 * slide.
 */
export const TransversalBarcodeNavigator = defineStack({
  header: 'plain',
  screens: [
    { route: 'PEKTO_NAVIGATOR', header: 'hidden' },
    {
      route: 'TRANSVERSAL_PRODUCT_SEARCH_BY_BARCODE_SCREEN',
      header: 'hidden',
      transition: 'none',
    },
    {
      route: 'TRANSVERSAL_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN',
      header: 'divided',
      transition: 'none',
    },
    { route: 'TRANSVERSAL_PRODUCT_DETAIL_SCREEN' },
    { route: 'DKM_PRODUCT_DETAIL_SCREEN' },
    { route: 'DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN' },
    { route: 'ECO_SCORE_DETAIL_SCREEN' },
    { route: 'WEBVIEW_SCREEN' },
    { route: 'PEKTO_PRODUCT_DETAIL_SCREEN' },
    { route: 'PEKTO_PRODUCT_SWAP_SCREEN' },
    { route: 'PEKTO_COMBINE_PROMOTIONS_SCREEN' },
    { route: 'PEKTO_COST_ACTION_SCREEN' },
  ],
});

/**
 * Detail screens set no header and take the stack's 'plain'.
 */
export const DKMBarcodeNavigator = defineStack({
  header: 'plain',
  screens: [
    { route: 'DKM_PRODUCT_SEARCH_BY_BARCODE_SCREEN', header: 'hidden', transition: 'none' },
    {
      route: 'DKM_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN',
      header: 'divided',
      transition: 'none',
    },
    { route: 'DKM_PRODUCT_DETAIL_SCREEN' },
    { route: 'DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN' },
    { route: 'ECO_SCORE_DETAIL_SCREEN' },
    { route: 'WEBVIEW_SCREEN' },
  ],
});

/**
 * This stack sets no default header, so the detail screen has to ask for 'plain' itself.
 */
export const PektoBarcodeNavigator = defineStack({
  screens: [
    { route: 'PEKTO_PRODUCT_SEARCH_BY_BARCODE_SCREEN', header: 'hidden', transition: 'none' },
    { route: 'PEKTO_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN', transition: 'none' },
    { route: 'PEKTO_PRODUCT_DETAIL_SCREEN', header: 'plain' },
  ],
});

/**
 * Has the web page and eco score entries that the PEKTO version lacks.
 */
export const RiloBarcodeNavigator = defineStack({
  screens: [
    { route: 'RILO_PRODUCT_SEARCH_BY_BARCODE_SCREEN', header: 'hidden', transition: 'none' },
    { route: 'RILO_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN', transition: 'none' },
    { route: 'RILO_PRODUCT_DETAIL_SCREEN', header: 'plain' },
    { route: 'ECO_SCORE_DETAIL_SCREEN' },
    { route: 'WEBVIEW_SCREEN' },
  ],
});

/**
 * The detail screen is the next step after a search, and soon names it.
 */
export const RiloProductSearchNavigator = defineStack({
  screens: [
    { route: 'RILO_PRODUCT_SEARCH_SCREEN' },
    { route: 'RILO_PRODUCT_DETAIL_SCREEN', header: 'plain' },
  ],
  soon: ['RILO_PRODUCT_DETAIL_SCREEN'],
});

/**
 * The filter opens as a modal; its subcategory screen is a further step within it.
 */
export const DKMProductFilterNavigator = defineStack({
  screens: [
    { route: 'DKM_PRODUCT_FILTER_SCREEN', presentation: 'modal' },
    { route: 'DKM_PRODUCT_SUBCATEGORY_FILTER_SCREEN' },
  ],
  soon: ['DKM_PRODUCT_SUBCATEGORY_FILTER_SCREEN'],
});

/**
 * Search and assortment each have their own modal filter screen, and both share one subcategory
 * screen.
 */
export const PektoProductFilterNavigator = defineStack({
  screens: [
    { route: 'PEKTO_PRODUCT_FILTER_SEARCH_SCREEN', presentation: 'modal' },
    { route: 'PEKTO_PRODUCT_FILTER_ASSORTMENT_SCREEN', presentation: 'modal' },
    { route: 'PEKTO_PRODUCT_FILTER_SUBCATEGORY_SCREEN' },
  ],
  soon: ['PEKTO_PRODUCT_FILTER_SUBCATEGORY_SCREEN'],
});

/**
 * Type selection comes first, then the choices within that type.
 */
export const DKMPromotionsFilterNavigator = defineStack({
  screens: [
    { route: 'DKM_AGGREGATED_PROMOTIONS_FILTER_TYPE_SELECTION', presentation: 'modal' },
    { route: 'DKM_AGGREGATED_PROMOTIONS_FILTER_SELECTION' },
  ],
  soon: ['DKM_AGGREGATED_PROMOTIONS_FILTER_SELECTION'],
});
