/*
 * Shows the entries of one facet as check boxes and writes each press to the filter store. The
 * facet arrives as a route parameter, which is why later counts do not change the list; only the
 * ticks are read live. The choice is still pending here and becomes active through the results
 * button of the frame.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { FlatList } from 'react-native';
import { isNotNullish } from '@/app/helpers/values';
import {
  getFilterName,
  usePektoProductFilterActions,
  usePektoProductFilters,
} from '@/features/ecommerce/storefront';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { FilterCheckboxListItem } from '@/ui/filters/FilterCheckboxListItem';
import { getEntryLabel } from './facetTexts';

/** The values of one kind, of which the customer chooses any. They stay the same while the screen is open. */
export function PektoProductFilterSubcategoryScreen() {
  const { t } = useTranslation();
  const { selectedFilter } =
    useRoute<RouteProp<RouteParameters, 'PEKTO_PRODUCT_FILTER_SUBCATEGORY_SCREEN'>>().params;
  const group = selectedFilter.value ?? '';
  const title = getFilterName(selectedFilter.name ?? '');
  const chosen = usePektoProductFilters()[group];
  const { setFilters } = usePektoProductFilterActions();
  const isUntouched = !chosen;
  useNavHeader(
    useMemo(
      () => ({
        title,
        navButtons: [
          {
            label: t('pekto:ProductSearch.Filter.NavButton.Reset'),
            disabled: isUntouched,
            action: () => setFilters({ [group]: [] }),
          },
        ],
      }),
      [group, isUntouched, setFilters, t, title],
    ),
  );
  // Works on the values handed to the updater, not on those of the last render, so quick presses
  // build on each other. From ['a', 'b'], pressing 'b' leaves ['a'] and pressing 'c' gives ['a',
  // 'b', 'c']; a group not yet there starts empty. Adding at the end keeps the order of choosing,
  // in which the subtitle lists them.
  const toggle = (value: string) =>
    setFilters(({ [group]: values = [] }) => ({
      [group]: values.includes(value)
        ? values.filter((each) => each !== value)
        : [...values, value],
    }));
  return (
    <FlatList
      contentContainerStyle={COLUMN}
      data={selectedFilter.entry?.filter(isNotNullish)}
      keyExtractor={({ value }) => value ?? ''}
      extraData={chosen}
      windowSize={11}
      renderItem={({ item: { label, count, value } }) => {
        // Screen readers get the name alone, without the number. A missing count is shown as 0, as
        // in 'Milk (0)'.
        const name = getEntryLabel(label);
        return (
          <FilterCheckboxListItem
            label={`${name} (${count ?? 0})`}
            accessibilityLabel={name}
            isChecked={chosen?.includes(value ?? '') ?? false}
            onPress={() => toggle(value ?? '')}
          />
        );
      }}
    />
  );
}
