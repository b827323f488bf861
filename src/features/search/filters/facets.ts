import type { SearchProductsFacetsQuery } from '@/api/schema';
import { isTextKey, translate } from '@/i18n/engine';
import type { TextKey } from '@/i18n/textKey';

type Facets = NonNullable<NonNullable<SearchProductsFacetsQuery['productSearch']>['facets']>;

/** What products can be told apart by; the filter has a field of the same name for each. */
export type FacetType = Exclude<keyof Facets, 'isBio'>;
export type FacetValue = NonNullable<Facets[FacetType]>[number];
/** A facet with the values that occur among the products found. */
export type ProductFacet = { type: FacetType; children: FacetValue[] };

/** In the order in which the filter screen shows them. */
const FACETS: Record<FacetType, TextKey> = {
  allergens: 'dkm:Stores.Assortment.Search.Filter.Allergens.ListItem.Title',
  brands: 'dkm:Stores.Assortment.Search.Filter.Brands.ListItem.Title',
  categories: 'dkm:Stores.Assortment.Search.Filter.Categories.ListItem.Title',
  ecoScore: 'dkm:Stores.Assortment.Search.Filter.Ecoscore.ListItem.Title',
  lifestyles: 'dkm:Stores.Assortment.Search.Filter.Lifestyles.ListItem.Title',
  nutriScore: 'dkm:Stores.Assortment.Search.Filter.Nutriscore.ListItem.Title',
};

export const getFacetTitle = (type: FacetType): TextKey => FACETS[type];

/** Those that have any values. */
export const createValueFacets = (facets: Facets | null | undefined): ProductFacet[] =>
  (Object.keys(FACETS) as FacetType[])
    .map((type) => ({ type, children: facets?.[type] ?? [] }))
    .filter(({ children }) => children.length > 0);

/** Lifestyles and allergens are named in the app's own words. */
export function getFacetName({ type }: Pick<ProductFacet, 'type'>, { name }: FacetValue): string {
  const prefix = { lifestyles: 'Lifestyle', allergens: 'Allergen' }[type as string];
  const key = `ProductDetail.${prefix}.${name}`;
  return prefix && isTextKey(key) ? translate(key) : (name ?? '');
}

/** Of each facet one value can be chosen; the filter takes a list. */
export const isChosen = (
  chosen: readonly (string | number)[] | null | undefined,
  value: string,
): boolean => chosen?.some((each) => String(each) === value) ?? false;
