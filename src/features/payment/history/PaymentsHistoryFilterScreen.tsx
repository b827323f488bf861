/*
 * Lets the customer pick brands and hands the choice to the history screen. The choice starts from
 * the route's initialActiveFilters and then lives in local state, which the rows change. An empty
 * array stands for all brands, as it does in getSections, so there is no separate flag for it.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CommerceIdV2 } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { PaymentHistoryFilterItem } from './PaymentHistoryFilterItem';
import { usePaymentHistory } from './usePaymentHistory';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    PAYMENTS_HISTORY_FILTER: { initialActiveFilters?: readonly CommerceIdV2[] } | undefined;
  }
}

/** The brands of which the history shows the payments. Only the button applies the choice. */
export function PaymentsHistoryFilterScreen() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParameters, 'PAYMENTS_HISTORY_FILTER'>>();
  // The params count at the first render only; later ones don't overwrite a choice that is being
  // made.
  const [chosen, setChosen] = useState(params?.initialActiveFilters ?? []);
  const { filters, isLoading, isFailed, refetch } = usePaymentHistory();
  // These returns have to stay below the hooks, which React needs in the same order at every
  // render.
  if (isLoading) return <ActivityIndicator />;
  if (isFailed) return <FailureState onRetry={refetch} />;

  // Builds a new array each time, since React ignores a state that is the same object. From
  // ['rilo'], pressing 'dkm' gives ['rilo', 'dkm']; pressing both again leaves [], which checks
  // the row for all brands.
  const toggle = (brand: CommerceIdV2) =>
    setChosen(
      chosen.includes(brand) ? chosen.filter((each) => each !== brand) : [...chosen, brand],
    );
  // The bar lies outside the scroll view, so the button stays in sight however long the list is.
  // Its bottom padding is the larger of the safe area and the normal spacing, not their sum.
  return (
    <View style={styles.screen}>
      <ScrollView style={styles.list} contentContainerStyle={COLUMN}>
        <PaymentHistoryFilterItem isChecked={chosen.length === 0} onToggle={() => setChosen([])} />
        {filters.map((brand) => (
          <PaymentHistoryFilterItem
            key={brand}
            filterId={brand}
            isChecked={chosen.includes(brand)}
            onToggle={() => toggle(brand)}
          />
        ))}
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: Math.max(bottom, theme.spacing.m) }]}>
        <Button.Primary
          title={t('Profile.Payments.History.Filters.PrimaryButton')}
          onPress={() => navigation.navigate('PAYMENTS_HISTORY', { activeFilters: chosen })}
          testID={makeTestID('showResultsButton')}
          containerStyle={COLUMN}
        />
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  list: { flex: 1 },
  bar: {
    padding: spacing.m,
    borderTopWidth: 1,
    borderTopColor: colors.colorNeutral200,
    backgroundColor: colors.colorNeutral000,
  },
}));
