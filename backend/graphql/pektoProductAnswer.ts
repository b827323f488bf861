/*
 * Turns a product and its promotions into the answers of the online shop. The catalogue id settles
 * the shop name, which goes along into each promotion of the product. A promotion is answered per
 * tier by a function that also works without a product, as it does here for waived service and
 * delivery costs.
 */
import {
  everyNth,
  measure,
  round,
  secondPrice,
  showContent,
  type Product,
} from '../world/products.ts';
import {
  minimumIn,
  ONLINE_PROMOTIONS,
  onlinePromotionOf,
  onlinePromotionPeriod,
  promotionsOf,
  type OnlineType,
  type Promotion,
  type Tier,
} from '../world/promotions.ts';
import { isAvailableOnline, SHOPS, shopOfCatalog, webId, type ShopName } from '../world/webShop.ts';
import { say, type Context } from './context.ts';
import { productPicture } from './productAnswer.ts';

export const PROMOTION_VERSION = '1';

/** A product as the type `PektoProduct` describes it. */
export function answerPektoProduct(
  product: Product,
  context: Context,
  catalogId = SHOPS.REDUZ.catalogId,
) {
  const { department, shelf, pieceWeight, price, ecoScore, nutriScore } = product;
  const { unit, quantity } = measure(product);
  const second = secondPrice(product, price);
  // The red price is the price itself, and the reference is worked out upwards from it: a price of
  // 2.00 gets 2.30 as reference. Without a red price there is no reference.
  const isRed = everyNth(product, 17);
  const shopName = shopOfCatalog(catalogId);
  const gift = onlinePromotionOf(product, 'FREE_PRODUCT');
  // A free product is listed among the promotions, while the two waived costs get fields of their
  // own.
  const withOrder = gift ? [gift] : [];
  // Takes the first tier only and passes no product, so the minimum in pieces stays null unless
  // the tier counts units. Without such a promotion the field is null.
  const waives = (type: OnlineType) => {
    const promotion = onlinePromotionOf(product, type);
    return promotion ? answerPektoTier(promotion, promotion.tiers[0]!, shopName) : null;
  };
  // Prices per measure divide by the content: 1.50 for a quantity of 0.5 gives 3. A piece weight
  // of 0.25 becomes a conversion factor of 250, and null stays null. Promotions are flattened by
  // tier, so one with two tiers appears twice under the same id.
  return {
    id: webId(product),
    childProductId: `${webId(product)}1`,
    catalogId,
    technicalArticleNumber: product.technicalNumber,
    commercialArticleNumber: product.commercialNumber,
    name: say(product.name, context),
    brand: product.brand,
    description: say(product.name, context),
    volume: showContent(product.content, context.language),
    information: say(department.about, context),
    ficUrl: `${context.origin}/product-sheets/${product.technicalNumber}?language=${context.language}`,
    thumbnailUrl: productPicture(product, context),
    fullImageUrl: productPicture(product, context),
    categoryName: say(shelf.name, context),
    topCategoryName: say(department.name, context),

    isAvailable: isAvailableOnline(product),
    isCommentingAllowed: pieceWeight !== null || department.type === 'HarvelButchery',
    isAlcoholDrink: product.isAlcohol,

    orderUnits: orderUnitsOf(product),
    packSize: product.packSize,
    weightConversionFactor: pieceWeight && pieceWeight * 1000,
    price: {
      basePrice: price,
      isRedPrice: isRed,
      measurementPrice: round(price / quantity),
      referencePrice: isRed ? round(price * 1.15) : null,
    },
    unit: pieceWeight ? 'Kilogram' : 'Piece',
    measurementUnit: unit,
    price2: second && {
      price: second.price,
      unit: 'Piece',
      minQuantity: second.from,
      minQuantityInPieces: second.from,
      measurementPrice: round(second.price / quantity),
      measurementUnit: unit,
    },
    promotions: [...promotionsOf(product), ...withOrder].flatMap((promotion) =>
      promotion.tiers.map((tier) => answerPektoTier(promotion, tier, shopName, product)),
    ),
    serviceCostPromotion: waives('FREE_SERVICE_COST'),
    homeDeliveryCostPromotion: waives('FREE_HOME_DELIVERY_COST'),

    ecoScore: { label: ecoScore, url: `${context.origin}/scores/eco` },
    nutriScore: { label: nutriScore, url: nutriScore && `${context.origin}/scores/nutri` },
  };
}

/** The first is the default. */
function orderUnitsOf({ orderUnit, packSize }: Product) {
  // Pack size matters only to products sold purely by the piece: a pack of 6 gives Piece and Pack,
  // a pack of 1 just Piece.
  if (orderUnit === 'Kilogram') return ['Weight'];
  if (orderUnit === 'PieceOrKilogram') return ['Piece', 'Weight'];
  return packSize > 1 ? ['Piece', 'Pack'] : ['Piece'];
}

/**
 * Translates the unit of a tier into the word used in answers; only Unit gets another name.
 */
export const PROMOTION_UNITS = { Amount: 'Amount', Unit: 'Piece', Weight: 'Weight' } as const;

/** Without a product the minimum stands in its own unit only. */
export function answerPektoTier(
  promotion: Promotion,
  tier: Tier,
  shopName: ShopName,
  product?: Product,
) {
  // One period serves all promotions, whichever is passed in.
  const { start, end } = onlinePromotionPeriod();
  // A minimum of 2 units without a product gives 2 pieces; a minimum by weight gives null, since
  // pieces cannot be derived from it. An amount goes before a percentage, and the discount type
  // tells which of them was used.
  return {
    promotionId: promotion.id,
    version: PROMOTION_VERSION,
    shopName,
    promotionType: promotion.type,
    minQuantity: tier.from,
    minQuantityInPieces: product
      ? minimumIn(product, tier).pieces
      : tier.unit === 'Unit'
        ? tier.from
        : null,
    promotionUnit: PROMOTION_UNITS[tier.unit],
    discount: tier.amount ?? tier.percentage,
    discountType: tier.amount === undefined ? 'Percentage' : 'Amount',
    hasMultipleProducts: promotion.products.length > 1,
    isOnlineOnly: ONLINE_PROMOTIONS.includes(promotion),
    startDate: start,
    endDate: end,
  };
}
