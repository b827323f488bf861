/*
 * Answers the queries about online promotions: one promotion by its id, and the lists of actions
 * that waive the service or delivery cost. Both paths compare a promotion's products with what the
 * web shop sells in the given catalog, so the same promotion can answer differently per catalog.
 * The lists share one function that differs only in the promotion type, and the dates come from
 * the common online period.
 */
import { listProducts } from './storefrontListing.ts';
import { text } from '../world/language.ts';
import {
  findPromotion,
  ONLINE_PROMOTIONS,
  onlinePromotionPeriod,
  type OnlineType,
  type Promotion,
} from '../world/promotions.ts';
import { shopOfCatalog, webId, webProducts, type ShopName } from '../world/webShop.ts';
import { picture, say, type Context } from './context.ts';
import { answerPektoTier, PROMOTION_VERSION } from './pektoProductAnswer.ts';
import { richText } from './richText.ts';

export const storefrontPromotionResolvers = {
  pektoPromotionById: (
    {
      promotionId,
      shopName,
      catalogId,
    }: { promotionId: string; shopName: ShopName; catalogId: string },
    context: Context,
  ) => {
    const promotion = findPromotion(promotionId);
    if (!promotion) return null;
    const { start, end } = onlinePromotionPeriod();
    // `includes` compares by identity, so both lists must hold the very same product objects; a
    // copy with equal fields would be dropped. The steps above all stay, even when no product is
    // left.
    const products = promotion.products.filter((product) =>
      webProducts(catalogId).includes(product),
    );
    return {
      startDate: start,
      endDate: end,
      steps: promotion.tiers.map((tier) => answerPektoTier(promotion, tier, shopName)),
      productIds: products.map(webId),
      // A function, so the listing is made only when it is called, with its own page and limit. It
      // works on the products already narrowed to the catalog.
      products: ({ limit, page }: { limit?: number; page?: number }) =>
        listProducts(products, { size: limit, page }, context, catalogId),
    };
  },
  pektoYeltoServiceCostActions: serviceCostActions,
  pektoServiceCostActions: serviceCostActions,
  pektoHomeDeliveryCostActions: ({ catalogId }: { catalogId: string }, context: Context) =>
    answerCostActions('FREE_HOME_DELIVERY_COST', catalogId, context),
};

/**
 * This has to stay a function declaration: the object above reads it while the module loads, when
 * a `const` down here would not be set yet.
 */
function serviceCostActions({ catalogId }: { catalogId: string }, context: Context) {
  return answerCostActions('FREE_SERVICE_COST', catalogId, context);
}

function answerCostActions(type: OnlineType, catalogId: string, context: Context) {
  const { start, end } = onlinePromotionPeriod();
  const sold = webProducts(catalogId);
  // Each shop has the actions of its own products.
  const isThere = ({ products }: Promotion) => products.some((product) => sold.includes(product));
  return ONLINE_PROMOTIONS.filter((promotion) => promotion.type === type && isThere(promotion)).map(
    ({ id, products, tiers }) => {
      // `isThere` has found at least one product, so the first one exists. It speaks for the whole
      // promotion, even if this shop sells only another of its products.
      const { brand, shelf } = products[0]!;
      // This counts on at least one tier. Its `from` is both the number in the description and
      // `minQuantity`: 3 gives "With 3 products of" and the brand.
      const { from } = tiers[0]!;
      const what = {
        nl: shelf.name.nl.toLowerCase(),
        fr: shelf.name.fr.toLowerCase(),
        en: shelf.name.en.toLowerCase(),
      };
      return {
        promotionId: id,
        version: PROMOTION_VERSION,
        shopName: shopOfCatalog(catalogId),
        title: say(type === 'FREE_SERVICE_COST' ? FREE_SERVICE : FREE_DELIVERY, context),
        description: richText(
          say(
            text(
              `Bij ${from} producten van ${brand} (${what.nl})`,
              `Pour ${from} produits ${brand} (${what.fr})`,
              `With ${from} products of ${brand} (${what.en})`,
            ),
            context,
          ),
        ),
        image: picture(`posters/${id}`, context),
        brand,
        minQuantity: from,
        startDate: start,
        endDate: end,
      };
    },
  );
}

const FREE_SERVICE = text('Gratis servicekosten', 'Frais de service offerts', 'No service cost');
const FREE_DELIVERY = text(
  'Gratis thuislevering',
  'Livraison à domicile offerte',
  'Free home delivery',
);
