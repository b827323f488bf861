import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { formatDate } from '@/app/dates/formatDate';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { capitalize } from '@/app/text/casing';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PieChart } from '@/ui/charts/PieChart';
import { ListItem } from '@/ui/lists/ListItem';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Offline } from '@/ui/states/Offline';
import { type CategoryRow, parseCategories } from './parseCategories';
import { StatisticsFailure } from './StatisticsFailure';
import { useParallaxHeader } from './useParallaxHeader';
import { usePurchaseStatistics } from './usePurchaseStatistics';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /** Counted back from the current month. Without a parent it shows the month as a whole. */
    PURCHASE_STATISTICS_CATEGORY: { monthIndex: number; parentId?: string | null };
  }
}

const CHART_HEIGHT = 250;

/** On what the money of one month was spent. Each category leads to what it consists of. */
export function PurchaseStatisticsCategoryScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { params } = useRoute<RouteProp<RouteParameters, 'PURCHASE_STATISTICS_CATEGORY'>>();
  const { monthIndex = 0, parentId = null } = params ?? {};
  const { purchaseStatistics, getMonth, isError, refetch } = usePurchaseStatistics();
  const { onScroll, headerStyle } = useParallaxHeader(CHART_HEIGHT, 0.3);
  const statistics = purchaseStatistics?.statistics;
  const rows = useMemo(
    () => parseCategories(statistics ?? [], monthIndex, parentId),
    [statistics, monthIndex, parentId],
  );
  const parent = parentId ? statistics?.find((entry) => entry?.id === parentId) : undefined;
  const month = capitalize(formatDate(getMonth(monthIndex), { format: 'MMMM yyyy' }));
  useNavTitle(statistics ? (parent?.category?.description ?? month) : '');

  if (!statistics) {
    return isError ? (
      <StatisticsFailure problem="Data.LoadFailed" onRetry={refetch} />
    ) : (
      <Offline.State>
        <ActivityIndicator />
      </Offline.State>
    );
  }
  return (
    <Animated.ScrollView
      onScroll={onScroll}
      scrollEventThrottle={16}
      style={styles.list}
      contentContainerStyle={COLUMN}
    >
      <View style={styles.chart}>
        <Animated.View style={[styles.filling, headerStyle]}>
          <PieChart
            data={rows}
            currency={rows[0]?.currency ?? ''}
            maxSlices={5}
            otherDescription={t('Profile.PurchaseStatistics.Category.BodyCopy.Other')}
          />
        </Animated.View>
      </View>
      {rows.map((row, position) => (
        <CategoryItem key={row.id} row={row} position={position} monthIndex={monthIndex} />
      ))}
      <View style={styles.end} />
    </Animated.ScrollView>
  );
}

type CategoryItemProps = { row: CategoryRow; position: number; monthIndex: number };

function CategoryItem({ row, position, monthIndex }: CategoryItemProps) {
  const { colorNeutral800 } = useThemedStyles().theme.colors;
  const navigation = useNavigation();
  const { id, amount, currency, description, hasSubcategories, icon, level } = row;
  const price = formatPriceAmount({ amount, currency });
  return (
    <ListItem
      accessible
      accessibilityLabel={description}
      accessibilityValue={{ text: price }}
      topDivider={position === 0}
      bottomDivider
      onPress={
        hasSubcategories
          ? () => navigation.navigate('PURCHASE_STATISTICS_CATEGORY', { monthIndex, parentId: id })
          : undefined
      }
      testID={`purchaseStatisticsCategoryListItem_${level}_${position}`}
    >
      <ListItem.Icon source={icon} color={colorNeutral800} />
      <ListItem.Content amount={<ListItem.Title>{price}</ListItem.Title>}>
        <ListItem.Title>{description}</ListItem.Title>
      </ListItem.Content>
      {hasSubcategories && <ListItem.Chevron />}
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  list: { flex: 1, backgroundColor: colors.colorNeutral100 },
  chart: {
    height: CHART_HEIGHT + spacing.xl,
    padding: spacing.m,
    overflow: 'hidden',
    backgroundColor: colors.colorNeutral000,
  },
  filling: { flex: 1 },
  /** The rows can cover the whole chart. */
  end: { height: Metrics.height / 4 },
}));
