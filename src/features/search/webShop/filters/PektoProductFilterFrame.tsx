/*
 * Sets a stack of filter screens above one results button. The two share no props: the filter
 * store carries the total, the loading state and the retry function down to the button. The store
 * also holds two sets of filters, those being chosen and those active, and a press on the button
 * turns the first into the second before going back.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  createFiltersToTrack,
  usePektoProductFilterActions,
  usePektoProductFilterStore,
} from '@/features/ecommerce/storefront';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import type { Frame } from '@/navigation/registry';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { SearchFilterBottomBanner } from '@/ui/filters/SearchFilterBottomBanner';

/** One button stands below all filter screens. */
export const PektoProductFilterFrame: Frame = ({ Stack }) => (
  <ThemeProvider theme="pekto">
    <View style={styles.frame}>
      <View style={styles.frame}>
        <Stack />
      </View>
      <FilterResultsButton />
    </View>
  </ThemeProvider>
);

/** Tells how much the filters would leave, and applies them. Whoever leaves without it has changed nothing. */
function FilterResultsButton() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const total = usePektoProductFilterStore((state) => state.total);
  const isLoading = usePektoProductFilterStore((state) => state.isLoading);
  const onRetry = usePektoProductFilterStore((state) => state.onRetry);
  const { clearUnactiveFilters, setActiveFilters, setIsLoading } = usePektoProductFilterActions();
  // Until the screen above has begun to count.
  useLayoutEffect(() => setIsLoading(true), [setIsLoading]);
  // The callback does nothing on focus and returns clearUnactiveFilters as the cleanup, which runs
  // on blur or unmount. Without useCallback there would be a new effect at each render, and its
  // cleanup would clear the customer's choice in the middle of choosing.
  useFocusEffect(useCallback(() => clearUnactiveFilters, [clearUnactiveFilters]));

  const showResults = () => {
    // Read at the moment of the press, so the button need not render again for each filter ticked.
    const { filters, activeFilters } = usePektoProductFilterStore.getState();
    // The lengths tell the event apart: 3 active and 2 chosen make a 'list filter removal', while
    // 2 and 2 make a 'list filter', even if the values differ.
    const chosen = createFiltersToTrack(filters);
    const active = createFiltersToTrack(activeFilters);
    Analytics.trackEvent({
      event_name: active.length > chosen.length ? 'list filter removal' : 'list filter',
      list_name: 'search results',
      search_result: total,
      list_filters: chosen,
      active_list_filters: active,
    });
    // Has to come before going back, because leaving runs the cleanup above for filters that are
    // not active.
    setActiveFilters(filters);
    navigation.goBack();
  };
  // Disabled only while loading with a total of 0. During a recount an earlier total, say 12,
  // keeps it enabled, and so does a finished count of 0.
  return (
    <SearchFilterBottomBanner
      buttonLabel={
        total > 0
          ? t('pekto:ProductSearch.Filter.PrimaryButton.Results', { count: total })
          : t('pekto:ProductSearch.Filter.PrimaryButton.NoResults')
      }
      isButtonLoading={isLoading}
      isButtonDisabled={isLoading && total === 0}
      onButtonPressed={showResults}
      onRetry={onRetry}
    />
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
