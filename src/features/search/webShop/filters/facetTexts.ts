import { isNotNullish } from '@/app/helpers/values';
import { isTextKey, translate } from '@/i18n/engine';
import type { ProductFacet } from './useProductFacets';

/** Some entries have names of our own; all others come as customers may read them. */
export function getEntryLabel(label: string | null | undefined): string {
  const key = `pekto:ProductSearch.Filter.Labels.${label}`;
  return isTextKey(key) ? translate(key) : (label ?? '');
}

/** What was chosen, in the order of choosing. */
export const getFilterSubtitle = (
  { entry }: ProductFacet,
  chosen: readonly string[] = [],
): string =>
  chosen
    .map((value) => entry?.find((each) => each?.value === value))
    .filter(isNotNullish)
    .map(({ label }) => getEntryLabel(label))
    .join(', ');
