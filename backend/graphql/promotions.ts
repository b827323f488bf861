import { DEPARTMENTS } from '../world/assortment.ts';
import { isInStock, sells, soldBy, type Ensign } from '../world/brands.ts';
import { text, type Text } from '../world/language.ts';
import { everyNth, findProduct, fullName, salesRank, type Product } from '../world/products.ts';
import { findPromotion, promotionPeriod, PROMOTIONS, type Promotion } from '../world/promotions.ts';
import { picture, say, type Context } from './context.ts';
import { paged } from './paging.ts';
import { answerProduct, answerPromotionFrame, bySales } from './productAnswer.ts';
import { richText } from './richText.ts';
import { thematicRecipes, weeklyMenu } from './recipes.ts';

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

  AEMData: (_: object, context: Context) => ({
    actionBanners: () =>
      ACTION_BANNERS.map(({ scene, title, subtitle }) => ({
        image: picture(`scenes/${scene}`, context),
        labelImage: null,
        title: richText(say(title, context)),
        subTitle: richText(say(subtitle, context)),
      })),
    notifications: [],
    thematicRecipes: () => thematicRecipes(context),
    thematicProducts: () =>
      THEMES.map(({ title, subtitle, holds }) => ({
        assortmentTitle: say(title, context),
        subTitle: say(subtitle, context),
        products: ({
          placeId,
          ensignCountryCode,
        }: {
          placeId: string;
          ensignCountryCode: Ensign;
        }) =>
          soldBy([ensignCountryCode])
            .filter(holds)
            .toSorted(bySales)
            .slice(0, 24)
            .map((product) => answerProduct(product, context, placeId)),
      })),
    folderBanners: () => folders(context),
    weeklyMenu: () => weeklyMenu(context),
  }),
};

const isGroup = ({ products }: Promotion) => products.length > 1;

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

/** The best-selling product stands for its promotion. */
const star = ({ products }: Promotion) => products.toSorted(bySales)[0]!;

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

const ACTION_BANNERS = [
  {
    scene: 'offers-fresh',
    title: text('Vers van het seizoen', 'Frais et de saison', 'Fresh and in season'),
    subtitle: text(
      'Tot 30 % op groenten en fruit',
      'Jusqu’à 30 % sur les fruits et légumes',
      'Up to 30% off fruit and vegetables',
    ),
  },
  {
    scene: 'offers-breakfast',
    title: text('Een goed begin', 'Bien commencer la journée', 'A good start'),
    subtitle: text(
      'Acties op alles voor het ontbijt',
      'Des actions sur tout le petit-déjeuner',
      'Offers on everything for breakfast',
    ),
  },
  {
    scene: 'offers-party',
    title: text('Samen aan tafel', 'Tous à table', 'Around the table'),
    subtitle: text(
      'Voor het aperitief en daarna',
      'Pour l’apéritif et la suite',
      'For drinks and what follows',
    ),
  },
];

const THEMES: { title: Text; subtitle: Text; holds: (product: Product) => boolean }[] = [
  {
    title: text('Plantaardig', 'Végétal', 'Plant-based'),
    subtitle: text('Lekker zonder vlees', 'Savoureux sans viande', 'Tasty without meat'),
    holds: ({ shelf }) => shelf.id === '1763' || shelf.id === '1822',
  },
  {
    title: text('Bio van Terravi', 'Bio de Terravi', 'Organic from Terravi'),
    subtitle: text(
      'Van telers die we kennen',
      'De producteurs que nous connaissons',
      'From growers we know',
    ),
    holds: ({ maker }) => maker === 'b',
  },
  {
    title: text('Nieuw in het rek', 'Nouveau en rayon', 'New on the shelf'),
    subtitle: text('Ontdek ze als eerste', 'À découvrir en premier', 'Be the first to try them'),
    holds: (product) => everyNth(product, 29),
  },
];

function folders(context: Context) {
  const { start, end } = promotionPeriod();
  const folder = (scene: string, title: Text, intro: Text, promotions: readonly Promotion[]) => ({
    title: richText(say(title, context)),
    validPeriod: { startDate: start, endDate: end },
    image: picture(`scenes/${scene}`, context),
    heroImage: picture(`scenes/${scene}`, context),
    productIds: promotions.map((promotion) =>
      isGroup(promotion) ? promotion.id : star(promotion).technicalNumber,
    ),
    intro: richText(say(intro, context)),
    disclaimer: richText(
      say(
        text('Zolang de voorraad strekt.', 'Jusqu’à épuisement du stock.', 'While stocks last.'),
        context,
      ),
    ),
  });
  return [
    folder(
      'folder-week',
      text('De folder van deze week', 'Le dépliant de la semaine', 'This week’s leaflet'),
      text(
        'Alle acties van jouw winkel bij elkaar.',
        'Toutes les actions de votre magasin réunies.',
        'All the offers of your store in one place.',
      ),
      PROMOTIONS.filter(isGroup).slice(0, 12),
    ),
    folder(
      'folder-stock',
      text('Voorraad voordelig', 'Faites des réserves', 'Stock up and save'),
      text(
        'Neem er meer en betaal minder.',
        'Prenez-en plus, payez moins.',
        'Take more and pay less.',
      ),
      PROMOTIONS.filter(({ type }) => type !== 'PERCENTUAL_DISCOUNT').slice(0, 14),
    ),
  ];
}
