import { text, type Text } from '../world/language.ts';
import { everyNth, measurePrice, type Product } from '../world/products.ts';
import { onlinePromotionOf, promotionsOf, type OnlineType } from '../world/promotions.ts';
import { SHOPS } from '../world/webShop.ts';
import { say, type Context } from './context.ts';
import { paged } from './paging.ts';
import { answerPektoProduct } from './pektoProductAnswer.ts';

export type Listing = {
  catalogId: string;
  orderBy?: 'Alphabetically' | 'MostRelevant' | 'PriceAscending' | 'UnitPriceAscending';
  filterBy?: { groupValue: string; entryValue: string }[];
  filterByPromoType?: string[];
  size?: number;
  page?: number;
};

export function answerListing(products: readonly Product[], listing: Listing, context: Context) {
  const { filterBy = [], filterByPromoType = [], orderBy, page, size, catalogId } = listing;
  const chosen = Map.groupBy(filterBy, ({ groupValue }) => groupValue);
  const promoted = products.filter(
    (product) =>
      filterByPromoType.length === 0 ||
      filterByPromoType.some((type) => HAS_PROMOTION[type]?.(product)),
  );
  /** What is chosen of a group doesn't count for its own values, or a second one could never join. */
  const keep = (without?: string) =>
    promoted.filter((product) =>
      [...chosen].every(([group, entries]) => {
        const values =
          GROUPS.find(({ value }) => value === group)?.valuesOf(product, context) ?? [];
        return group === without || entries.some(({ entryValue }) => values.includes(entryValue));
      }),
    );
  const compare = {
    Alphabetically: (one: Product, other: Product) =>
      one.name[context.language].localeCompare(other.name[context.language], context.language),
    PriceAscending: (one: Product, other: Product) => one.price - other.price,
    UnitPriceAscending: (one: Product, other: Product) => measurePrice(one) - measurePrice(other),
    MostRelevant: () => 0,
  }[orderBy ?? 'MostRelevant'];
  return {
    ...paged(keep().toSorted(compare), { page, limit: size }, (product) =>
      answerPektoProduct(product, context, catalogId),
    ),
    availableFilters: () =>
      GROUPS.map(({ value, name, valuesOf }) => {
        const entries = Map.groupBy(
          keep(value).flatMap((product) => valuesOf(product, context)),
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

export const listProducts = (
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

export type Page = { size?: number; page?: number };
