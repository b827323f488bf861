import type { PektoFilterBy } from '@/api/schema';
import { translate } from '@/i18n/engine';

/** The chosen values by the group they belong to, as the server names both. */
export type ProductFilters = Readonly<Record<string, readonly string[]>>;

export const PEKTO_ECO_SCORE_FILTER = 'ads_f11001_ntk_cs';
export const PEKTO_NUTRI_SCORE_FILTER = 'ads_f10006_ntk_cs';

const listChosen = (filters: ProductFilters) =>
  Object.entries(filters).flatMap(([group, values]) => values.map((value) => ({ group, value })));

export const calculateNumberOfFiltersEnabled = (filters: ProductFilters): number =>
  listChosen(filters).length;

/** As a query sends them; without any choice it sends nothing. */
export function transformFilters(filters: ProductFilters): PektoFilterBy[] | undefined {
  const chosen = listChosen(filters);
  return chosen.length > 0
    ? chosen.map(({ group, value }) => ({ entryValue: value, groupValue: group }))
    : undefined;
}

export const createFiltersToTrack = (filters: ProductFilters) =>
  listChosen(filters).map(({ group, value }) => ({ name: value, category: group }));

const CATEGORIES = 'ParentCatalogGroup';

/** The server names all groups but one for customers. */
export const getFilterName = (name: string): string =>
  name === CATEGORIES ? translate('pekto:ProductSearch.Filter.ParentCatalogGroup.Title') : name;
