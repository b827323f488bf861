/*
 * Turns a product of the catalogue into the answer that clients get, for one customer and
 * optionally one store. `answerProduct` works out the price and promotions once and hands them to
 * the helpers for prices and promotions, so these parts agree with each other. Without a `placeId`
 * the fields that depend on a store's stock or layout are null. Without a registered customer the
 * prices are null and the promotions empty. `suitability` adds how the product relates to the
 * customer's allergens and lifestyles.
 */
import { ENSIGNS, isInStock, priceAt, sells, walkingOrder } from '../world/brands.ts';
import { foodPreferences } from '../world/preferences.ts';
import {
  everyNth,
  fullName,
  hasPicture,
  lifestylesOf,
  measure,
  round,
  secondPrice,
  showContent,
  tracesOf,
  type Product,
} from '../world/products.ts';
import { promotionsOf } from '../world/promotions.ts';
import { isSoldOnline } from '../world/webShop.ts';
import { picture, say, type Context } from './context.ts';
import { ecoParts, ecoPoints, lifeCycle } from './ecoScoreAnswer.ts';
import { answerProductPromotion } from './promotionAnswer.ts';

/** A product as the type `Product` describes it; the store decides on price, stock and promotions. */
export function answerProduct(product: Product, context: Context, placeId?: string | null) {
  const { department, shelf, pieceWeight, ecoScore, nutriScore } = product;
  // Also feeds `isInPromo`, which needs neither a store nor an account. A product can therefore be
  // marked as in promotion while its list of promotions is empty.
  const promotions = promotionsOf(product);
  const price = priceAt(product, placeId);
  // Prices are for customers with an account.
  const isRegistered = context.customer?.registered ?? false;
  return {
    __typename: 'Product',
    technicalArticleNumber: product.technicalNumber,
    commercialArticleNumber: product.commercialNumber,
    GTIN: product.barcode,
    ficCode: product.technicalNumber,
    longName: fullName(product, context.language),
    name: say(product.name, context),
    brand: product.brand,
    content: showContent(product.content, context.language),
    description: `${say(product.name, context)}. ${say(department.about, context)}`,
    image: {
      thumbnail: productPicture(product, context),
      original: productPicture(product, context),
    },
    ficUrl: `${context.origin}/product-sheets/${product.technicalNumber}?language=${context.language}`,

    topCategoryId: department.id,
    topCategoryName: say(department.name, context),
    categories: [department, shelf].map((category) => ({
      id: category.id,
      name: say(category.name, context),
    })),
    walkRouteSequenceNumber: placeId ? walkingOrder(product, placeId) : null,

    isAvailable: placeId ? isInStock(product, placeId) : null,
    channelAvailabilityV2: channels(product),
    isDiscontinued: false,
    isNew: everyNth(product, 29),
    isPrivateLabel: product.maker !== 'm',
    isBio: product.maker === 'b',
    isFood: product.isFood,
    isAlcoholDrink: product.isAlcohol,
    alcoholVolume: product.isAlcohol ? (department.type === 'Wine' ? 12.5 : 5.2) : null,
    ageRestrictionAttributes: product.isAlcohol
      ? { ageRestrictionUnit: 'Year', minimumAge: 16, maximumAge: null }
      : null,

    orderUnit: product.orderUnit,
    isWeightArticle: pieceWeight !== null,
    weightConversionFactor: pieceWeight ?? 1,
    isPriceAvailable: isRegistered,
    price: isRegistered ? answerPrice(product, price) : null,
    price2: isRegistered ? answerSecondPrice(product, price) : null,
    isInPromo: promotions.length > 0,
    // Given as a function, so the promotions are only worked out when the field is asked for. It
    // needs both a store and a registered customer.
    promotions: () =>
      placeId && isRegistered
        ? promotions.map((promotion) => answerProductPromotion(promotion, product, price))
        : [],

    ...suitability(product, context),

    ecoScoreLabel: ecoScore,
    ecoScoreValue: ecoScore && ecoPoints(product),
    ecoScoreUrl: `${context.origin}/scores/eco`,
    agribalyseUrl: `${context.origin}/scores/eco`,
    // A product without an eco-score gets empty lists here, where its label is null, and
    // `ecoParts` and `lifeCycle` are not called for it.
    ecoScoreL1Attributes: () => (ecoScore ? ecoParts(product) : []),
    ecoScoreL2Attributes: () => (ecoScore ? lifeCycle(product) : []),
    nutriScoreLabel: nutriScore,
    nutriScoreUrl: nutriScore && `${context.origin}/scores/nutri`,
  };
}

/**
 * Null tells the client that there is no picture, so it gets no address that leads nowhere.
 */
export const productPicture = (product: Product, context: Context) =>
  hasPicture(product) ? picture(`products/${product.technicalNumber}`, context) : null;

/** Every brand that sells the article does so in its stores; the larger ones also take orders. */
const channels = (product: Product) =>
  ENSIGNS.filter((ensign) => sells(ensign, product)).flatMap((ensign) =>
    ensign.startsWith('Rilo') || !isSoldOnline(product)
      ? [`${ensign}Store`]
      : [`${ensign}Store`, `${ensign}CollectNextDay`, `${ensign}HomeDelivery`],
  );

function answerPrice(product: Product, price: number) {
  // `quantity` is the content in `unit`, by which the price is divided to compare packs: a price
  // of 3 for 0.75 of a unit gives 4 per unit.
  const { unit, quantity } = measure(product);
  // A red price comes with a reference price 15% higher, so a price of 2 is set against 2.3. Other
  // products have null there.
  const isRed = everyNth(product, 17);
  return {
    unitPrice: price,
    unit: product.pieceWeight ? 'Kilogram' : 'Piece',
    isRedPrice: isRed,
    referencePrice: isRed ? round(price * 1.15) : null,
    measurementUnitPrice: round(price / quantity),
    measurementUnit: unit,
    measurementUnitQuantityPrice: null,
    quantityPrice: null,
    quantityPriceQuantity: null,
    recommendedQuantity: product.pieceWeight ?? 1,
  };
}

/**
 * Gives the lower limit and the price that goes with it, or null for a product without a second
 * price. `price` must be the one for the same store as in `answerPrice`, or the two prices don't
 * belong together.
 */
function answerSecondPrice(product: Product, price: number) {
  const second = secondPrice(product, price);
  if (!second) return null;
  const { unit, quantity } = measure(product);
  // The limit is counted in pieces. It becomes kilos only when the content is measured in
  // kilograms: from 3 pieces of 0.5 kilogram the limit is 1.5 kilos, while for another unit it
  // stays 3.
  return {
    price: second.price,
    limitUnit: 'Piece',
    minLimit: second.from,
    minLimitInKilos: second.from * (unit === 'Kilogram' ? quantity : 1),
    minLimitInUnits: second.from,
    defaultListUnit: 'Piece',
    measurementPrice: round(second.price / quantity),
    measurementUnit: unit,
  };
}

/**
 * Judges the product against the customer's wishes and marks which allergens and lifestyles are
 * the customer's own.
 */
function suitability(product: Product, { customer }: Context) {
  // Also called without a customer, in which case `sub` is undefined.
  const { allergens, lifestyles } = foodPreferences(customer?.sub);
  const fitsLifestyles = lifestylesOf(product);
  // The product may contain none of the customer's allergens and must have every lifestyle the
  // customer chose. Traces don't count against it; they are only reported under `mayContain`.
  const suits =
    product.allergens.every((allergen) => !allergens.has(allergen)) &&
    [...lifestyles].every((lifestyle) => fitsLifestyles.includes(lifestyle));
  const hasWishes = allergens.size + lifestyles.size > 0;
  // Has three outcomes: true, false, or null when there is nothing to judge. For a customer who
  // avoids one allergen, food containing it gives false, other food true, and an article that
  // isn't food null. The product search depends on this difference, as it drops only false.
  const judged = product.isFood && hasWishes ? suits : null;
  return {
    isPreferred: judged,
    matchesUserPreferences: judged,
    lifestyle: fitsLifestyles.map((lifestyle) => ({
      lifestyle,
      isUserLifestyle: lifestyles.has(lifestyle),
    })),
    allergenAttributes: {
      contains: product.allergens.map((allergen) => ({
        allergen,
        isUserAllergy: allergens.has(allergen),
      })),
      mayContain: tracesOf(product).map((allergen) => ({
        allergen,
        isUserAllergy: allergens.has(allergen),
      })),
    },
  };
}
