/*
 * Shows the payments in a list with a section for each month, and puts a filter button in the
 * header. usePaymentHistory supplies the months and getSections narrows them to the brands in the
 * route's activeFilters. This screen keeps no copy of the filters: the button passes them to the
 * filter screen, which sends a new choice back as params.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { SectionList } from 'react-native';
import type { CommerceIdV2 } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavButtons } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { PaymentHistoryItem } from '../components/PaymentHistoryItem';
import { getSections } from './filterHistory';
import { usePaymentHistory } from './usePaymentHistory';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /** Without filters it shows the payments at all brands. */
    PAYMENTS_HISTORY: { activeFilters?: readonly CommerceIdV2[] } | undefined;
  }
}

/** Everything that was paid with Yelto, month by month. */
export function PaymentsHistoryScreen() {
  const { styles } = useThemedStyles(themedStyles);
  const { params } = useRoute<RouteProp<RouteParameters, 'PAYMENTS_HISTORY'>>();
  const activeFilters = params?.activeFilters;
  const { history, isLoading, isFailed, refetch } = usePaymentHistory();
  // Depends on activeFilters as the route gives it. A fallback array made outside the memo would
  // be new at each render and have the sections worked out again every time.
  const sections = useMemo(
    () => getSections(history, activeFilters ?? []),
    [history, activeFilters],
  );
  // Stands above the early returns to keep the order of the hooks, so the button is also set while
  // the history loads or has failed.
  useFilterButton(activeFilters);

  if (isLoading) return <ActivityIndicator />;
  if (isFailed) return <FailureState onRetry={refetch} />;
  // The index in the key tells apart two payments with the same date and location.
  return (
    <SectionList
      sections={sections}
      keyExtractor={({ date, location }, index) => `${date} ${location} ${index}`}
      renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
      renderItem={({ item }) => <PaymentHistoryItem transaction={item} />}
      // There is nothing to press in it, and the keyboard has to scroll it too.
      tabIndex={0}
      style={styles.screen}
      contentContainerStyle={COLUMN}
    />
  );
}

/**
 * The badge shows how many brands are chosen: two give 2, while a length of 0 becomes undefined,
 * so that all brands give no number.
 */
function useFilterButton(activeFilters: readonly CommerceIdV2[] | undefined) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The array stays the same until the filters, the navigation or the translation change, so
  // useNavButtons doesn't get new buttons at each render.
  const buttons = useMemo(
    () => [
      {
        icon: 'FunctionalFilter' as const,
        badgeValue: activeFilters?.length || undefined,
        accessibilityLabel: t('accessibility:Profile.Payments.History.Filters.NavButton'),
        testID: makeTestID('filterNavButton'),
        action: () =>
          navigation.navigate('PAYMENTS_HISTORY_FILTER', { initialActiveFilters: activeFilters }),
      },
    ],
    [activeFilters, navigation, t],
  );
  useNavButtons(buttons);
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
