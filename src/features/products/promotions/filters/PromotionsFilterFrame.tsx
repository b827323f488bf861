/*
 * Puts a banner below the stack of filter screens that shows how many promotions the pending
 * filters leave and applies them when pressed. It reads the same store as those screens, so a tick
 * in one of them changes the count here without anything being passed between them.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { Frame } from '@/navigation/registry';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { SearchFilterBottomBanner } from '@/ui/filters/SearchFilterBottomBanner';
import { useDKMAggregatedPromotionsFilters } from '../data/useDKMAggregatedPromotionsFilters';
import { useDkmPromotionsActiveFiltersActions, useDkmPromotionsFilters } from './filterStore';

/** The filters, and below all their screens how much they leave. */
export function PromotionsFilterFrame({ Stack }: ComponentProps<Frame>) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const filter = useDkmPromotionsFilters();
  const { setActiveFilters } = useDkmPromotionsActiveFiltersActions();
  const { promotionsAmount, isLoading, isError, refetch } = useDKMAggregatedPromotionsFilters({
    filter,
  });
  return (
    <ThemeProvider theme="dkm">
      <View style={styles.screen}>
        <Stack />
      </View>
      <SearchFilterBottomBanner
        buttonLabel={t('dkm:Stores.PromotionsFilter.ButtonTitle', { count: promotionsAmount })}
        isButtonLoading={isLoading}
        onButtonPressed={() => {
          // This is the step that makes the pending filters count: they become the active ones
          // before the screen is left.
          setActiveFilters(filter);
          // Unlike the close icon of the type selection, this way back keeps the pending filters,
          // so they still match the active ones.
          navigation.goBack();
        }}
        onRetry={isError ? refetch : undefined}
      />
    </ThemeProvider>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
