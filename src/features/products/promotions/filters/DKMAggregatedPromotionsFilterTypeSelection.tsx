/*
 * Offers the two kinds of filter as rows that lead to the selection screen, and shows in the
 * header how many filters are chosen. It reads the pending filters from the store and uses the
 * facets that go with them to decide which rows can be opened. The header can also undo the choice
 * in two ways, which differ in what they leave behind.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { ScrollView } from 'react-native';
import { isEmptyArray } from '@/app/helpers/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { FilterListItem } from '@/ui/filters/FilterListItem';
import { useDKMAggregatedPromotionsFilters } from '../data/useDKMAggregatedPromotionsFilters';
import {
  getAmountOfFilters,
  useDkmPromotionsActiveFiltersActions,
  useDkmPromotionsFilters,
} from './filterStore';

/** Filter by what? */
export function DKMAggregatedPromotionsFilterTypeSelection() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const filter = useDkmPromotionsFilters();
  // Two brands and one category make a total of 3, which the header button shows as (3); at 0 the
  // number is left out and the button is disabled.
  const { total } = getAmountOfFilters(filter);
  const { clearFilters, resetFilters } = useDkmPromotionsActiveFiltersActions();
  const facets = useDKMAggregatedPromotionsFilters({ filter });
  useNavHeader(
    useMemo(
      () => ({
        title: t('dkm:Stores.PromotionsFilter.Title'),
        backButtonIcon: 'FunctionalClose' as const,
        // Going back with the close icon drops the pending choice but leaves the active filters,
        // so the list of promotions keeps what it showed. The header button uses resetFilters
        // instead, which empties both.
        onBackPress() {
          clearFilters();
          navigation.goBack();
        },
        navButtons: [
          {
            label:
              t('dkm:Stores.PromotionsFilter.Header.NavButton') + (total > 0 ? ` (${total})` : ''),
            disabled: total === 0,
            action: resetFilters,
          },
        ],
      }),
      [clearFilters, navigation, resetFilters, t, total],
    ),
  );
  // A type without facets can't be opened. That also holds before the first answer, when both
  // lists are still empty.
  const renderType = (type: 'categories' | 'brands', title: string) => (
    <FilterListItem
      title={title}
      disabled={isEmptyArray(facets[type])}
      onPress={() => navigation.navigate('DKM_AGGREGATED_PROMOTIONS_FILTER_SELECTION', { type })}
    />
  );
  return (
    <ScrollView style={styles.screen} contentContainerStyle={COLUMN}>
      {renderType('categories', t('dkm:Stores.PromotionsFilter.Types.Categories'))}
      {renderType('brands', t('dkm:Stores.PromotionsFilter.Types.Brands'))}
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral100 },
}));
