import { DEPARTMENTS } from '../world/assortment.ts';
import { isInStock, sells, type Ensign } from '../world/brands.ts';
import { findProduct, fullName, salesRank } from '../world/products.ts';
import { findPromotion, isGroup, PROMOTIONS, star, type Promotion } from '../world/promotions.ts';
import { picture, say, type Context } from './context.ts';
import { paged } from './paging.ts';
import { answerProduct } from './productAnswer.ts';
import { answerPromotionFrame } from './promotionAnswer.ts';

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

const counted = ({ filter = {} }: Listing) =>
  PROMOTIONS.filter(({ products }) =>
    products.some(
      ({ brand, department }) =>
        chosen(filter.brands, brand) && chosen(filter.categories, department.id),
    ),
  );

/** The page is cut from one list; the total and the facets always count promotions and products together. */
function answerList(
  { placeId, page, sort, filter }: Listing,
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
    facets: () => facets(filter, context),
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

/** How many each value would leave; what is chosen of its own kind doesn't count, or a second one could never join. */
function facets({ brands, categories }: NonNullable<Listing['filter']> = {}, context: Context) {
  const count = (filter: Listing['filter']) => counted({ filter }).length;
  const allBrands = new Set(
    PROMOTIONS.flatMap(({ products }) => products.map((each) => each.brand)),
  );
  return {
    brands: [...allBrands]
      .toSorted((one, other) => one.localeCompare(other))
      .map((brand) => ({
        value: brand,
        name: brand,
        count: count({ categories, brands: [brand] }),
      }))
      .filter((facet) => facet.count > 0),
    categories: DEPARTMENTS.map((department) => ({
      value: department.id,
      name: say(department.name, context),
      count: count({ brands, categories: [department.id] }),
    })).filter((facet) => facet.count > 0),
  };
}
