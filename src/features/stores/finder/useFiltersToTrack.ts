/*
 * Turns the chosen kind of store and the place filter into a flat list of name and category pairs
 * for search events. Each active choice adds one entry, in a fixed order, and with nothing chosen
 * the list is empty.
 */
import { useMemo } from 'react';
import { PlaceOpenFilter, type StoreTypeV3 as StoreType } from '@/api/schema/enums';
import type { TextKey } from '@/i18n/textKey';
import { useTranslation } from '@/i18n/useTranslation';
import type { PlaceFilter } from '../domain/placeFilter';

export type TrackedFilter = { name: string; category: string };

/** What analytics hears of the filters, in the language of the app. */
export function useFiltersToTrack(storeType?: StoreType, filter?: PlaceFilter): TrackedFilter[] {
  const { t } = useTranslation();
  // Memoised because the finder's header has the result among the dependencies of its search
  // callback: a new array on every render would rebuild that callback and the header with it.
  return useMemo(() => {
    const filters: TrackedFilter[] = [];
    const add = (name: TextKey, category: TextKey) =>
      filters.push({ name: t(name), category: t(category) });

    // The kind goes in as its raw enum value and only the category is translated, so the helper
    // above, which translates both, doesn't fit.
    if (storeType)
      filters.push({
        name: storeType,
        category: t('StoreAndStationFinder.Filter.SectionBreak.Store'),
      });
    if (filter?.open)
      add(
        filter.open === PlaceOpenFilter.IsOpenNow
          ? 'StoreAndStationFinder.Filter.MenuCardTitle.Open.OpenNow'
          : 'StoreAndStationFinder.Filter.MenuCardTitle.Open.OpenOnSunday',
        'StoreAndStationFinder.Filter.SectionBreak.Open',
      );
    // The optional chaining covers a missing filter only; one that is there must carry its fuel
    // and postalService objects.
    if (filter?.fuel.hasCNG)
      add('StoreAndStationFinder.Filter.MenuCardTitle.PETRAVA24.CNG', 'Shops.CardTitle.PETRAVA24');
    if (filter?.fuel.hasHydrogen)
      add(
        'StoreAndStationFinder.Filter.MenuCardTitle.PETRAVA24.Hydrogen',
        'Shops.CardTitle.PETRAVA24',
      );
    if (filter?.postalService.bpost)
      add('StoreAndStationFinder.Filter.MenuCardTitle.Nordo.bpost', 'Shops.CardTitle.Nordo');
    if (filter?.postalService.UPS)
      add('StoreAndStationFinder.Filter.MenuCardTitle.Nordo.UPS', 'Shops.CardTitle.Nordo');
    return filters;
  }, [storeType, filter, t]);
}
