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
import {
  minimumIn,
  promotionPeriod,
  promotionsOf,
  type Promotion,
  type Tier,
} from '../world/promotions.ts';
import { isSoldOnline } from '../world/webShop.ts';
import { picture, say, type Context } from './context.ts';

/** A product as the type `Product` describes it; the store decides on price, stock and promotions. */
export function answerProduct(product: Product, context: Context, placeId?: string | null) {
  const { department, shelf, pieceWeight, ecoScore, nutriScore } = product;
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
    promotions: () =>
      placeId && isRegistered
        ? promotions.map((promotion) => answerProductPromotion(promotion, product, price))
        : [],

    ...suitability(product, context),

    ecoScoreLabel: ecoScore,
    ecoScoreValue: ecoScore && ecoPoints(product),
    ecoScoreUrl: `${context.origin}/scores/eco`,
    agribalyseUrl: `${context.origin}/scores/eco`,
    ecoScoreL1Attributes: () => (ecoScore ? ecoParts(product) : []),
    ecoScoreL2Attributes: () => (ecoScore ? lifeCycle(product) : []),
    nutriScoreLabel: nutriScore,
    nutriScoreUrl: nutriScore && `${context.origin}/scores/nutri`,
  };
}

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
  const { unit, quantity } = measure(product);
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

function answerSecondPrice(product: Product, price: number) {
  const second = secondPrice(product, price);
  if (!second) return null;
  const { unit, quantity } = measure(product);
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

/** A tier in its own unit; `minimum` says how much of one product reaches it. */
function answerTier(
  { from, unit, percentage, amount }: Tier,
  index: number,
  minimum?: { pieces: number; kilos: number },
) {
  return {
    benefitPercentage: percentage ?? null,
    benefitAmount: amount ?? null,
    limitUnit: unit,
    minLimit: from,
    minLimitInUnits: minimum?.pieces ?? (unit === 'Unit' ? from : null),
    minLimitInKilos: minimum?.kilos ?? (unit === 'Weight' ? from : null),
    maxLimit: null,
    defaultListUnit: unit === 'Weight' ? 'Kilogram' : 'Piece',
    sequence: index + 1,
  };
}

function answerProductPromotion(promotion: Promotion, product: Product, price: number) {
  const benefits = promotion.tiers.map((tier, index) =>
    answerTier(tier, index, minimumIn(product, tier, price)),
  );
  return {
    ...answerPromotionFrame(promotion),
    benefits,
    benefitsV2: benefits,
    totalLinkedProducts: promotion.products.length > 1 ? promotion.products.length : 0,
  };
}

/** What a promotion says about itself, whichever way it is listed. */
export function answerPromotionFrame(promotion: Promotion) {
  const { start, end } = promotionPeriod();
  return {
    promotionId: promotion.id,
    promotionType: promotion.type,
    promotionKind: 'YELTO',
    activeStartDate: start,
    activeEndDate: end,
    publicationStartDate: start,
    publicationEndDate: end,
    benefitsV2: promotion.tiers.map((tier, index) => answerTier(tier, index)),
    hasMultipleProducts: promotion.products.length > 1,
    isPersonalized: promotion.isPersonal,
    maxTimes: null,
  };
}

function suitability(product: Product, { customer }: Context) {
  const { allergens, lifestyles } = foodPreferences(customer?.sub);
  const fitsLifestyles = lifestylesOf(product);
  const suits =
    product.allergens.every((allergen) => !allergens.has(allergen)) &&
    [...lifestyles].every((lifestyle) => fitsLifestyles.includes(lifestyle));
  const hasWishes = allergens.size + lifestyles.size > 0;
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

const ecoPoints = ({ ecoScore, index }: Product) =>
  ({ A: 82, B: 64, C: 48, D: 30, E: 12 })[ecoScore!]! + (index % 8);

/** Points that labels, origin and packaging add to the life-cycle analysis, or take away. The app draws no scale that begins at 0. */
function ecoParts(product: Product) {
  const bonus = [
    { title: 'Labels', value: product.maker === 'b' ? 15 : 0, minValue: -5, maxValue: 20 },
    { title: 'IngredientTransport', value: (product.index * 3) % 9, minValue: -5, maxValue: 15 },
    { title: 'IngredientCradle', value: (product.index % 6) - 2, minValue: -5, maxValue: 5 },
    { title: 'Packaging', value: -((product.index * 5) % 11), minValue: -15, maxValue: 5 },
    { title: 'Endangered', value: product.index % 4 === 0 ? -10 : 0, minValue: -10, maxValue: 5 },
  ];
  const sum = bonus.reduce((all, { value }) => all + value, 0);
  return [
    {
      title: 'LifecycleAnalysis',
      subTitle: null,
      value: Math.min(100, Math.max(0, ecoPoints(product) - sum)),
      minValue: 0,
      maxValue: 100,
    },
    { title: 'BonusMalus', subTitle: null, value: sum, minValue: -30, maxValue: 40 },
    ...bonus.map((part) => ({ ...part, subTitle: null })),
  ];
}

/** Shares of the steps between the field and the table, in per cent. */
function lifeCycle({ index }: Product) {
  const farming = 58 + (index % 20);
  const rest = 100 - farming;
  const shares = {
    Agriculture: farming,
    Processing: rest * 0.4,
    Packaging: rest * 0.25,
    Transportation: rest * 0.2,
    Distribution: rest * 0.1,
    Consumption: rest * 0.05,
  };
  return Object.entries(shares).map(([title, value]) => ({
    title,
    value: round(value),
    minValue: 1,
    maxValue: 100,
  }));
}
