import { DEPARTMENTS } from '../world/assortment.ts';
import { isInStock, sells, type Ensign } from '../world/brands.ts';
import { findProduct, fullName, salesRank } from '../world/products.ts';
import { findPromotion, isGroup, PROMOTIONS, star, type Promotion } from '../world/promotions.ts';
import { picture, say, type Context } from './context.ts';
import { paged } from './paging.ts';
import { answerProduct, answerPromotionFrame } from './productAnswer.ts';

type Listing = {
  placeId?: string | null;
  page?: number;
  ensignCountryCode?: Ensign;
  filter?: { brands?: string[]; categories?: string[] };
  sort?: {
    option: 'Alphabetically' | 'BenefitPercentage' | 'HighestSalesRank';
    direction: 'ASC' | 'DESC';
  };
};

const PAGE = 25;

export const promotionResolvers = {
  aggregatedPromotion: (
    { promotionId, placeId }: { promotionId: string; placeId?: string },
    context: Context,
  ) => {
    const promotion = findPromotion(promotionId);
    return promotion ? answerPromotion(promotion, context, placeId) : null;
  },
  aggregatedPromotions: (listing: Listing, context: Context) =>
    answerList(listing, context, PROMOTIONS.filter(isGroup), counted(listing)),
  aggregatedPromotionsAndProducts: (listing: Listing, context: Context) =>
    answerList(listing, context, counted(listing), counted(listing)),
  aggregatedPromotionsAndProductsByIdsV2: (
    {
      ids,
      placeId,
      ensignCountryCode,
      includeUnavailableProducts,
    }: {
      ids: string[];
      placeId?: string;
      ensignCountryCode: Ensign;
      includeUnavailableProducts?: boolean;
    },
    context: Context,
  ) =>
    ids.flatMap((id): object[] => {
      const promotion = findPromotion(id);
      if (promotion) return [answerPromotion(promotion, context, placeId)];
      const product = findProduct(id);
      const isThere =
        product &&
        sells(ensignCountryCode, product) &&
        (includeUnavailableProducts || isInStock(product, placeId));
      return isThere ? [answerProduct(product, context, placeId)] : [];
    }),
};

const chosen = (values: string[] | undefined, value: string) =>
  !values?.length || values.includes(value);

const counted = ({ filter = {} }: Listing) => {
  return PROMOTIONS.filter(({ products }) =>
    products.some(
      ({ brand, department }) =>
        chosen(filter.brands, brand) && chosen(filter.categories, department.id),
    ),
  );
};

/** The page is cut from one list; the total and the facets always count promotions and products together. */
function answerList(
  { placeId, page, sort }: Listing,
  context: Context,
  listed: readonly Promotion[],
  all: readonly Promotion[],
) {
  const sorted = sortPromotions(
    listed.filter((promotion) => all.includes(promotion)),
    sort,
    context,
  );
  const { nodes, pageInfo } = paged(sorted, { page, limit: PAGE }, (promotion) =>
    isGroup(promotion)
      ? answerPromotion(promotion, context, placeId)
      : answerProduct(promotion.products[0]!, context, placeId),
  );
  return {
    nodes,
    pageInfo: { ...pageInfo, total: all.length },
    facets: () => facets(all, context),
  };
}

const best = (promotion: Promotion) =>
  Math.max(...promotion.tiers.map(({ percentage }) => percentage ?? 0));

function sortPromotions(
  promotions: readonly Promotion[],
  sort: Listing['sort'],
  { language }: Context,
) {
  const compare = {
    Alphabetically: (one: Promotion, other: Promotion) =>
      star(one).name[language].localeCompare(star(other).name[language], language),
    BenefitPercentage: (one: Promotion, other: Promotion) => best(one) - best(other),
    HighestSalesRank: (one: Promotion, other: Promotion) =>
      salesRank(star(one)) - salesRank(star(other)),
  }[sort?.option ?? 'HighestSalesRank'];
  const direction = sort?.direction === 'DESC' ? -1 : 1;
  return promotions.toSorted((one, other) => direction * compare(one, other));
}

function answerPromotion(promotion: Promotion, context: Context, placeId?: string | null) {
  return {
    __typename: 'AggregatedPromotion',
    ...answerPromotionFrame(promotion),
    linkedTechnicalArticleNumbers: promotion.products.map(({ technicalNumber }) => technicalNumber),
    highestSalesRankProduct: {
      imageUrl: picture(`products/${star(promotion).technicalNumber}`, context),
      name: fullName(star(promotion), context.language),
    },
    products: ({ ensignCountryCode, page }: { ensignCountryCode: Ensign; page?: number }) => {
      const sold = promotion.products.filter((product) => sells(ensignCountryCode, product));
      const { nodes, pageInfo } = paged(sold, { page, limit: PAGE }, (product) =>
        answerProduct(product, context, placeId),
      );
      return { nodes, pageInfo: { ...pageInfo, size: Math.max(1, Math.ceil(sold.length / PAGE)) } };
    },
  };
}

function facets(promotions: readonly Promotion[], context: Context) {
  const brands = Map.groupBy(promotions, ({ products }) => products[0]!.brand);
  return {
    brands: [...brands]
      .map(([brand, found]) => ({ value: brand, name: brand, count: found.length }))
      .toSorted((one, other) => one.name.localeCompare(other.name)),
    categories: DEPARTMENTS.map((department) => ({
      value: department.id,
      name: say(department.name, context),
      count: promotions.filter(({ products }) => products[0]!.department === department).length,
    })).filter(({ count }) => count > 0),
  };
}
