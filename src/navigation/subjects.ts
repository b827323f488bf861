import type { Route } from './route';

type Parameters = {
  product?: { id?: string; technicalArticleNumber?: string | null };
  recipeSummary?: { id?: string };
  [name: string]: unknown;
};

const productOf = ({ product, productId }: Parameters) =>
  product?.id ?? product?.technicalArticleNumber ?? productId;
const promotionOf = ({ promotionId }: Parameters) => promotionId;

/** What a screen is about. One of these leads on to others of its kind. */
const SUBJECTS: { readonly [Name in Route]?: (parameters: Parameters) => unknown } = {
  DKM_PRODUCT_DETAIL_SCREEN: productOf,
  RILO_PRODUCT_DETAIL_SCREEN: productOf,
  PEKTO_PRODUCT_DETAIL_SCREEN: productOf,
  TRANSVERSAL_PRODUCT_DETAIL_SCREEN: productOf,
  DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN: promotionOf,
  PEKTO_COMBINE_PROMOTIONS_SCREEN: promotionOf,
  PEKTO_COST_ACTION_SCREEN: promotionOf,
  PEKTO_LANDING_PAGE_SCREEN: ({ landingPageId }) => landingPageId,
  PURCHASE_STATISTICS_CATEGORY: ({ monthIndex, parentId }) => `${monthIndex} ${parentId}`,
  RECIPE_DETAIL: ({ recipeId, recipeSummary }) => recipeId ?? recipeSummary?.id,
  WEBVIEW_SCREEN: ({ url }) => url,
};

/** The same screen about something else has a place of its own on the way back. */
export function isAboutAnother(
  name: string,
  shown: object | undefined,
  wanted: object | undefined,
) {
  const subjectOf = SUBJECTS[name as Route];
  return subjectOf !== undefined && subjectOf({ ...shown }) !== subjectOf({ ...wanted });
}
