import { createQueryKey, type QueryKeyOf } from '@/app/cache/queryKeys';

/** Without variables the key is the beginning of all keys of that name. */
type KeyOfVariables = (variables?: object) => QueryKeyOf;

const inLanguage =
  (name: string): KeyOfVariables =>
  (variables) =>
    createQueryKey({ name, languageAware: true, variables });

/*
 * What the web shop shows depends on the shop, the handover point and the day. Whoever changes one of these empties the
 * queries below, so their keys stand here, to the left of the features that ask them.
 */

export const PEKTO_PRODUCT_SEARCH_KEYS = {
  pektoProductSearchSuggestions: inLanguage('pektoProductSearchSuggestions'),
  pektoSearchProductByBarcode: inLanguage('pektoSearchProductByBarcode'),
  pektoBoostedProductSearchBySearchTerm: inLanguage('pektoBoostedProductSearchBySearchTerm'),
};

export const PEKTO_ASSORTMENT_KEYS = {
  pektoAssortment: inLanguage('pektoAssortment'),
  pektoAssortmentFilters: inLanguage('pektoAssortmentFilters'),
  pektoProductsByCategoryId: inLanguage('pektoProductsByCategoryId'),
};

export const PEKTO_PROMOTIONS_KEYS = {
  pektoActionsForYou: inLanguage('pektoActionsForYou'),
  pektoFreeProductsForYou: inLanguage('pektoFreeProductsForYou'),
  pektoHomeScreenBannersYelto: inLanguage('pektoHomeScreenBannersYelto'),
  pektoPromotionById: inLanguage('pektoPromotionById'),
  pektoServiceCostActions: inLanguage('pektoYeltoServiceCostActions'),
  pektoHomeDeliveryCostActions: inLanguage('pektoHomeDeliveryCostActions'),
};

export const PEKTO_PRODUCT_RETRIEVAL_KEYS = {
  pektoProductAlternatives: inLanguage('pektoProductAlternatives'),
  pektoProductDetail: inLanguage('pektoProductDetail'),
  pektoProductDetailByTechnicalId: inLanguage('pektoProductDetailByTechnicalId'),
  pektoProductsByCommercialArticleNumber: inLanguage('pektoProductsByCommercialArticleNumber'),
};

export const RECIPES_SEARCH_KEYS = {
  recipesSearchByKeyword: inLanguage('recipesSearchByKeyword'),
  recipesSearchSuggestions: inLanguage('recipesSearchSuggestions'),
  recipesSearchFilters: createQueryKey({ name: 'recipesSearchFilters', languageAware: true }),
};

/** What the customer buys again and again. */
export const PEKTO_LISTS_KEYS = {
  pektoFrequentlyPurchasedProducts: inLanguage('pektoFrequentlyPurchasedProducts'),
  pektoLastOrderProducts: inLanguage('pektoLastOrderProducts'),
  listToPektoList: inLanguage('listToPektoList'),
  pektoMarketingLists: inLanguage('pektoMarketingLists'),
};
