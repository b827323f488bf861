import { DEPARTMENTS } from '../world/assortment.ts';
import { hasHistory } from '../world/customers.ts';
import { text, type Text } from '../world/language.ts';
import {
  everyNth,
  findByBarcode,
  findByCommercialNumber,
  findProduct,
  measurePrice,
  salesRank,
  type Product,
} from '../world/products.ts';
import { searchProducts, suggestTerms } from '../world/productSearch.ts';
import {
  findPromotion,
  ONLINE_PROMOTIONS,
  onlinePromotionOf,
  promotionPeriod,
  promotionsOf,
  type OnlineType,
} from '../world/promotions.ts';
import {
  findByWebId,
  SHOPS,
  shopOfCatalog,
  webId,
  webProducts,
  type ShopName,
} from '../world/webShop.ts';
import { favoriteIds } from './favorites.ts';
import { picture, say, signedIn, type Context } from './context.ts';
import { paged } from './paging.ts';
import {
  answerPektoProduct,
  answerPektoTier,
  isAvailableOnline,
  PROMOTION_VERSION,
} from './pektoProductAnswer.ts';
import { bySales } from './productAnswer.ts';
import { isIn, lastReceipt } from './products.ts';
import { richText } from './richText.ts';
import { notFound } from './refusal.ts';

type Listing = {
  catalogId: string;
  orderBy?: 'Alphabetically' | 'MostRelevant' | 'PriceAscending' | 'UnitPriceAscending';
  filterBy?: { groupValue: string; entryValue: string }[];
  filterByPromoType?: string[];
  size?: number;
  page?: number;
};

type Page = { size?: number; page?: number };

export const storefrontResolvers = {
  pektoCategoriesFlat: (
    { catalogId, parentCategoryId }: { catalogId: string; parentCategoryId?: string },
    context: Context,
  ) => {
    const products = webProducts(catalogId);
    const categories = DEPARTMENTS.filter((department) =>
      products.some((product) => product.department === department),
    ).flatMap((department) => {
      const shelves = department.shelves.filter((shelf) =>
        products.some((product) => product.shelf === shelf),
      );
      return [
        {
          id: department.id,
          name: department.name,
          parentIdsV2: [],
          subCategoriesIds: shelves.map(({ id }) => id),
        },
        ...shelves.map(({ id, name }) => ({
          id,
          name,
          parentIdsV2: [department.id],
          subCategoriesIds: [],
        })),
      ];
    });
    return categories
      .filter(
        ({ parentIdsV2 }) => !parentCategoryId || parentIdsV2.some((id) => id === parentCategoryId),
      )
      .map(({ name, ...category }) => ({ ...category, categoryName: say(name, context) }));
  },
  pektoProductsByCategoryId: (
    { categoryId, ...listing }: Listing & { categoryId: string },
    context: Context,
  ) =>
    answerListing(
      webProducts(listing.catalogId)
        .filter((product) => isIn(product, categoryId))
        .toSorted(bySales),
      listing,
      context,
    ),
  pektoProductDetailById: (
    { catalogId, productId }: { catalogId: string; productId: string },
    context: Context,
  ) => answerOne(findByWebId(productId), catalogId, context),
  pektoProductDetailByTechnicalId: (
    { catalogId, technicalId }: { catalogId: string; technicalId: string },
    context: Context,
  ) => answerOne(findProduct(technicalId), catalogId, context),
  pektoProductAlternatives: (
    { catalogId, productId }: { catalogId: string; productId: string },
    context: Context,
  ) => {
    const product = findByWebId(productId);
    const others = webProducts(catalogId).filter(
      (other) => other.shelf === product?.shelf && other !== product && isAvailableOnline(other),
    );
    // The same article of another maker fits best.
    const near = (other: Product) => Number(other.name.nl !== product?.name.nl);
    return answerListing(
      others.toSorted((one, other) => near(one) - near(other)),
      { catalogId },
      context,
    );
  },
  pektoProductsByCommercialArticleNumbers: (
    {
      catalogId,
      commercialArticleNumbers,
    }: { catalogId: string; commercialArticleNumbers: string[] },
    context: Context,
  ) => {
    const products = commercialArticleNumbers
      .map(findByCommercialNumber)
      .filter((product) => product !== undefined);
    return list(products, { size: 200 }, context, catalogId);
  },

  pektoProductSearchByBarcode: (
    { catalogId, barcode }: { catalogId: string; barcode: string },
    context: Context,
  ) => answerOne(findByBarcode(barcode), catalogId, context) ?? notFound('product'),
  pektoProductSearchSuggestions: (
    { catalogId, searchTerm }: { catalogId: string; searchTerm: string },
    { language }: Context,
  ) => suggestTerms(webProducts(catalogId), searchTerm, language),
  pektoBoostedProductSearchBySearchTerm: (
    {
      searchTerm,
      favoritesId,
      ...listing
    }: Listing & { searchTerm: string; favoritesId: string[] },
    context: Context,
  ) => {
    const isFavorite = (product: Product) => Number(favoritesId.includes(webId(product)));
    const found = searchProducts(webProducts(listing.catalogId), searchTerm);
    return {
      autoCorrectedTo: null,
      ...answerListing(
        found.toSorted((one, other) => isFavorite(other) - isFavorite(one)),
        listing,
        context,
      ),
    };
  },
  pektoProductSearchBySearchTerm: (
    { searchTerm, ...listing }: Listing & { searchTerm: string },
    context: Context,
  ) => answerListing(searchProducts(webProducts(listing.catalogId), searchTerm), listing, context),
  pektoProductBoostData: (_: object, context: Context) => ({
    favoritesId: favoriteProducts(context).map(webId),
    top250Ids: webProducts('')
      .filter((product) => salesRank(product) < 250)
      .map(webId),
  }),

  pektoFrequentlyPurchasedProducts: (page: Page, context: Context) =>
    list(
      hasHistory(signedIn(context).sub)
        ? webProducts('')
            .filter((product) => salesRank(product) < 60)
            .toSorted(bySales)
        : [],
      page,
      context,
    ),
  pektoLastOrderProducts: (page: Page, context: Context) =>
    list(hasHistory(signedIn(context).sub) ? lastReceipt(webProducts('')) : [], page, context),
  pektoMarketingLists: (_: object, context: Context) => [
    {
      listName: say(text('Babybox', 'Coffret bébé', 'Baby box'), context),
      listType: 'BABYBOX',
      products: list(
        webProducts('').filter(({ department }) => department.type === 'Baby'),
        {},
        context,
      ),
    },
    {
      listName: say(
        text('Barbecue met vrienden', 'Barbecue entre amis', 'Barbecue with friends'),
        context,
      ),
      listType: 'MERCHANDISER',
      products: list(
        webProducts('').filter(({ shelf }) => ['1742', '1803', '1884'].includes(shelf.id)),
        {},
        context,
      ),
    },
  ],
  pektoForgottenFavorites: (_: object, context: Context) =>
    list(favoriteProducts(context).slice(0, 6), {}, context),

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
    const { start, end } = promotionPeriod();
    const products = promotion.products.filter((product) =>
      webProducts(catalogId).includes(product),
    );
    return {
      startDate: start,
      endDate: end,
      steps: promotion.tiers.map((tier) => answerPektoTier(promotion, tier, shopName)),
      productIds: products.map(webId),
      products: ({ limit, page }: { limit?: number; page?: number }) =>
        list(products, { size: limit, page }, context, catalogId),
    };
  },
  pektoYeltoServiceCostActions: serviceCostActions,
  pektoServiceCostActions: serviceCostActions,
  pektoHomeDeliveryCostActions: ({ catalogId }: { catalogId: string }, context: Context) =>
    answerCostActions('FREE_HOME_DELIVERY_COST', catalogId, context),
};

const answerOne = (product: Product | undefined, catalogId: string, context: Context) =>
  product && webProducts(catalogId).includes(product)
    ? answerPektoProduct(product, context, catalogId)
    : null;

const list = (
  products: readonly Product[],
  { size, page }: Page,
  context: Context,
  catalogId = SHOPS.REDUZ.catalogId,
) =>
  paged(
    products,
    { page, limit: size },
    (product) => answerPektoProduct(product, context, catalogId),
    100,
  );

const favoriteProducts = (context: Context) =>
  favoriteIds
    .get(signedIn(context).sub)
    .map(findProduct)
    .filter((product) => product !== undefined)
    .filter((product) => webProducts('').includes(product));

const hasOnline = (type: OnlineType) => (product: Product) =>
  onlinePromotionOf(product, type) !== undefined;

/** The kinds of promotion that a list can be limited to. */
const HAS_PROMOTION: Record<string, (product: Product) => boolean> = {
  Yelto: (product) => promotionsOf(product).length > 0,
  RedPrice: (product) => everyNth(product, 17),
  FreeProduct: hasOnline('FREE_PRODUCT'),
  ServiceCost: hasOnline('FREE_SERVICE_COST'),
  All: (product) =>
    Object.entries(HAS_PROMOTION).some(([type, holds]) => type !== 'All' && holds(product)),
};

const OFFER_LABELS = {
  Yelto: 'YELTOOFFER',
  FreeProduct: 'FREEPRODUCTOFFER',
  ServiceCost: 'FREESERVICEOFFER',
};

function serviceCostActions({ catalogId }: { catalogId: string }, context: Context) {
  return answerCostActions('FREE_SERVICE_COST', catalogId, context);
}

function answerCostActions(type: OnlineType, catalogId: string, context: Context) {
  const { start, end } = promotionPeriod();
  return ONLINE_PROMOTIONS.filter((promotion) => promotion.type === type).map(
    ({ id, products, tiers }) => {
      const { brand, technicalNumber, shelf } = products[0]!;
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
        image: picture(`products/${technicalNumber}`, context),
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

/** The groups by which a list can be narrowed, as the app knows them. */
const GROUPS: {
  value: string;
  name: Text | string;
  valuesOf: (product: Product, context: Context) => string[];
}[] = [
  {
    value: 'parentCatgroup_id_search',
    name: 'ParentCatalogGroup',
    valuesOf: ({ shelf }, context) => [say(shelf.name, context)],
  },
  {
    value: 'manufacturer',
    name: text('Merk', 'Marque', 'Brand'),
    valuesOf: ({ brand }) => [brand],
  },
  {
    value: 'ads_f10006_ntk_cs',
    name: text('Nutri-score', 'Nutri-score', 'Nutri-score'),
    valuesOf: ({ nutriScore }) => (nutriScore ? [nutriScore] : []),
  },
  {
    value: 'ads_f11001_ntk_cs',
    name: text('Eco-score', 'Éco-score', 'Eco-score'),
    valuesOf: ({ ecoScore }) => (ecoScore ? [ecoScore] : []),
  },
  {
    value: 'y_offers',
    name: text('Acties', 'Actions', 'Offers'),
    valuesOf: (product) =>
      Object.entries(OFFER_LABELS).flatMap(([type, label]) =>
        HAS_PROMOTION[type]!(product) ? [label] : [],
      ),
  },
];

function answerListing(products: readonly Product[], listing: Listing, context: Context) {
  const { filterBy = [], filterByPromoType = [], orderBy, page, size, catalogId } = listing;
  const chosen = Map.groupBy(filterBy, ({ groupValue }) => groupValue);
  const kept = products
    .filter((product) =>
      [...chosen].every(([group, entries]) => {
        const values =
          GROUPS.find(({ value }) => value === group)?.valuesOf(product, context) ?? [];
        return entries.some(({ entryValue }) => values.includes(entryValue));
      }),
    )
    .filter(
      (product) =>
        filterByPromoType.length === 0 ||
        filterByPromoType.some((type) => HAS_PROMOTION[type]?.(product)),
    );
  const compare = {
    Alphabetically: (one: Product, other: Product) =>
      one.name[context.language].localeCompare(other.name[context.language], context.language),
    PriceAscending: (one: Product, other: Product) => one.price - other.price,
    UnitPriceAscending: (one: Product, other: Product) => measurePrice(one) - measurePrice(other),
    MostRelevant: () => 0,
  }[orderBy ?? 'MostRelevant'];
  return {
    ...paged(kept.toSorted(compare), { page, limit: size }, (product) =>
      answerPektoProduct(product, context, catalogId),
    ),
    availableFilters: () =>
      GROUPS.map(({ value, name, valuesOf }) => {
        const entries = Map.groupBy(
          kept.flatMap((product) => valuesOf(product, context)),
          (entry) => entry,
        );
        return {
          value,
          name: typeof name === 'string' ? name : say(name, context),
          entry: [...entries]
            .map(([entry, found]) => ({ value: entry, label: entry, count: found.length }))
            .toSorted((one, other) => one.label.localeCompare(other.label)),
        };
      }).filter(({ entry }) => entry.length > 0),
  };
}
