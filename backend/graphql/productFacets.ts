/*
 * Tests products against a search filter and counts how many products each value of a facet would
 * give. `fits` is the single test for both the results and the counts, so a new filter belongs
 * there. `facets` runs it again for each facet with that facet's own choice lifted, and therefore
 * needs the products as they were before filtering.
 */
import { DEPARTMENTS } from '../world/assortment.ts';
import { text } from '../world/language.ts';
import { lifestylesOf, type Product } from '../world/products.ts';
import { promotionsOf } from '../world/promotions.ts';
import { say, type Context } from './context.ts';

/**
 * A field that is absent or empty doesn't restrict anything. Brands, categories and scores ask for
 * one match out of the list; lifestyles and allergens must hold for every entry.
 */
export type SearchFilter = {
  allergens?: string[];
  brands?: string[];
  categories?: string[];
  ecoScore?: string[];
  lifestyles?: string[];
  nutriScore?: string[];
  isBio?: boolean;
  isInAction?: boolean;
};

/**
 * Passes when nothing is chosen. Once something is, a null value never matches, so a product
 * without an eco-score drops out as soon as a score is chosen.
 */
const oneOf = (chosen: string[] | undefined, ...values: (string | null)[]) =>
  !chosen?.length || values.some((value) => value !== null && chosen.includes(value));

/**
 * All conditions must hold together. A category may be the id of a department or of a shelf.
 */
export function fits(product: Product, filter: SearchFilter): boolean {
  return (
    oneOf(filter.brands, product.brand) &&
    oneOf(filter.categories, product.department.id, product.shelf.id) &&
    oneOf(filter.ecoScore, product.ecoScore) &&
    oneOf(filter.nutriScore, product.nutriScore) &&
    (filter.lifestyles ?? []).every((lifestyle) => lifestylesOf(product).includes(lifestyle)) &&
    // An allergen is chosen to be kept out; its facet counts what is left.
    (filter.allergens ?? []).every((allergen) => !product.allergens.includes(allergen)) &&
    (!filter.isBio || product.maker === 'b') &&
    (!filter.isInAction || promotionsOf(product).length > 0)
  );
}

/** What is chosen of a facet doesn't count for its own values, or nobody could choose another one. */
export function facets(products: readonly Product[], filter: SearchFilter, context: Context) {
  // The undefined comes after the spread and so overrides the choice for this one facet, while the
  // others stay in force.
  const found = (facet: keyof SearchFilter) =>
    products.filter((product) => fits(product, { ...filter, [facet]: undefined }));
  const organic = found('isBio').filter(({ maker }) => maker === 'b').length;
  // `countValues` counts the products that contain an allergen, and the answer turns this round:
  // if 30 of 100 products contain it, the count is 70. An allergen found in none of them isn't
  // listed.
  return {
    allergens: countValues(found('allergens'), ({ allergens }) => allergens).map((facet) => ({
      ...facet,
      count: found('allergens').length - facet.count,
    })),
    brands: countValues(found('brands'), ({ brand }) => [brand]),
    categories: DEPARTMENTS.map((department) => ({
      value: department.id,
      name: say(department.name, context),
      count: found('categories').filter((product) => product.department === department).length,
      type: 'Value',
    })).filter((facet) => facet.count > 0),
    ecoScore: countValues(found('ecoScore'), ({ ecoScore }) => (ecoScore ? [ecoScore] : [])),
    isBio:
      organic > 0
        ? { value: 'true', name: say(ORGANIC, context), count: organic, type: 'Toggle' }
        : null,
    lifestyles: countValues(found('lifestyles'), lifestylesOf),
    nutriScore: countValues(found('nutriScore'), ({ nutriScore }) =>
      nutriScore ? [nutriScore] : [],
    ),
  };
}

const ORGANIC = text('Bio', 'Bio', 'Organic');

/**
 * Counts over the values that occur, so none has a count of zero, and sorts them by name.
 * `valuesOf` must not repeat a value for one product, as each occurrence adds one.
 */
function countValues(
  products: readonly Product[],
  valuesOf: (product: Product) => readonly string[],
) {
  const counts = new Map<string, number>();
  for (const value of products.flatMap(valuesOf)) counts.set(value, (counts.get(value) ?? 0) + 1);
  return [...counts]
    .toSorted(([one], [other]) => one.localeCompare(other))
    .map(([value, amount]) => ({ value, name: value, count: amount, type: 'Value' }));
}
