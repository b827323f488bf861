import type { RecipesSearchByKeywordQuery, RecipesSearchFiltersQuery } from '@/api/schema';
import { prettyJoinStrings } from '@/app/text/prettyJoinStrings';

type Found = NonNullable<RecipesSearchByKeywordQuery['recipesSearchByKeyword']>;
/** One thing that recipes can be told apart by, with how many have which value. */
export type RecipeFacet = NonNullable<Found['availableFilters']>[number];
export type FilterNames = NonNullable<RecipesSearchFiltersQuery['recipesSearchFilters']>;

/** The chosen filters by facet, in the order of choosing. */
export type RecipeFilters = Readonly<Record<string, readonly string[]>>;

export const listFilters = (filters: RecipeFilters): string[] => Object.values(filters).flat();

export const getTranslatedFilterName = (names: FilterNames, id: string): string | undefined =>
  names.find((name) => name.id === id)?.label ?? undefined;

/** "Fish, Pasta" */
export const getFilterSubtitle = (
  { id: facetId, entry }: RecipeFacet,
  filters: RecipeFilters,
  names: FilterNames,
): string =>
  prettyJoinStrings(
    (filters[facetId] ?? [])
      .filter((chosen) => entry?.some(({ id }) => id === chosen))
      .flatMap((chosen) => getTranslatedFilterName(names, chosen) ?? []),
  );

/** As measurements know them. What the last answer didn't offer is left out. */
export const createFiltersToTrack = (
  filters: RecipeFilters,
  names: FilterNames,
  facets: readonly RecipeFacet[],
) =>
  Object.entries(filters).flatMap(([facetId, chosen]) => {
    const facet = facets.find(({ id }) => id === facetId);
    return chosen
      .filter((filter) => facet?.entry?.some(({ id }) => id === filter))
      .map((filter) => ({
        name: getTranslatedFilterName(names, filter) ?? '',
        category: facet?.label,
      }));
  });
