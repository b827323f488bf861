/*
 * Shows what was spent per month as a bar chart with a row for each month below it, over 6 or 12
 * months. Chart and rows are drawn from the same slice of `total`, so an index means the same
 * month in both, and `getMonth` turns it into the month to name. The selected range is the only
 * state kept here, and changing it is reported to analytics.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { formatDate } from '@/app/dates/formatDate';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { roundToDecimal } from '@/app/numbers/precision';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { Icon } from '@/theme/icons/Icon';
import { Metrics } from '@/theme/metrics';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { BarChart } from '@/ui/charts/BarChart';
import { SegmentedControl } from '@/ui/choices/SegmentedControl';
import { Text } from '@/ui/text/Text';
import { getCategoryStyles } from './getCategoryStyles';
import { PurchaseStatisticsListItem } from './PurchaseStatisticsListItem';
import { useParallaxHeader } from './useParallaxHeader';
import type { GetMonth, PurchaseStatistics } from './usePurchaseStatistics';

/**
 * The position matches the segment in the control, 0 for 6 months and 1 for 12, so a new range
 * needs a label in the same place.
 */
const RANGES = [6, 12] as const;
/**
 * Worked out once when the module loads: a height of 800 gives 280. The scroll effect and the
 * chart's container share it, and have to agree.
 */
const CHART_HEIGHT = Metrics.height * 0.35;
const DIMENSIONS = { width: 400, height: 300 };
const PADDING = { bottom: 56, left: 48, right: 48, top: 24 };

/**
 * Null is excluded, so the caller has to wait for the totals before it renders this component.
 */
type Total = NonNullable<PurchaseStatistics['total']>;

/** A bar and a row for each month. */
export function MonthlySpending({ total, getMonth }: { total: Total; getMonth: GetMonth }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const [range, setRange] = useState(0);
  const { onScroll, headerStyle } = useParallaxHeader(CHART_HEIGHT, 0);
  // Takes the months from the start of the list. With only 4 entries a range of 12 gives 4 bars
  // and 4 rows, without padding.
  const months = total.slice(0, RANGES[range]);

  // The event reads the range from `index`, because `range` still holds the old value until the
  // next render. Index 1 reports '12 months'.
  const selectRange = (index: number) => {
    setRange(index);
    Analytics.trackEvent({
      event_name: 'interaction',
      interaction_name: 'click: statistics date range changed',
      interaction_details1: `${RANGES[index]} months`,
    });
  };
  // Six bars leave room for a short month name such as 'JAN'; with twelve, each gets a single
  // letter such as 'J'.
  const nameMonth = (monthIndex: number) =>
    formatDate(getMonth(monthIndex), { format: range === 0 ? 'LLL' : 'LLLLL' }).toUpperCase();

  // A month without a total becomes a bar of height 0 and keeps its place, so the indexes of the
  // later months don't shift. The index can serve as the key because a change of range only adds
  // or removes rows at the end. The average takes its currency from the first entry.
  return (
    <View style={styles.screen}>
      <SegmentedControl
        values={[
          t('Profile.PurchaseStatistics.Overview.BodyCopy.Month', { count: 6 }),
          t('Profile.PurchaseStatistics.Overview.BodyCopy.Year'),
        ]}
        selectedIndex={range}
        onChange={({ nativeEvent }) => selectRange(nativeEvent.selectedSegmentIndex)}
        containerStyle={styles.range}
        testID={makeTestID('purchaseStatisticsSegmentedControl')}
      />
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        style={styles.list}
        contentContainerStyle={COLUMN}
        testID={makeTestID('purchaseStatisticsOverviewFlatList')}
      >
        <View style={styles.chart}>
          <Animated.View style={[styles.filling, headerStyle]}>
            <BarChart
              data={months.map((month, index) => ({ x: String(index), y: month?.amount ?? 0 }))}
              dimensions={DIMENSIONS}
              padding={PADDING}
              categoryStyles={getCategoryStyles}
              invertAxis
              tickFormat={(_, monthIndex) => nameMonth(monthIndex)}
              showAverage
              formatAverageLabel={(average) =>
                t('Profile.PurchaseStatistics.Overview.BodyCopy.Average', {
                  amount: formatPriceAmount({
                    amount: roundToDecimal(average),
                    currency: total[0]?.currency,
                  }),
                })
              }
            />
          </Animated.View>
        </View>
        {months.map((month, index) => (
          <PurchaseStatisticsListItem
            key={index}
            monthIndex={index}
            month={getMonth(index)}
            total={month}
          />
        ))}
        <View style={styles.disclaimer}>
          <Icon source="FunctionalQuestionCircle" color={theme.colors.colorNeutral600} />
          <Text.Subtext style={styles.disclaimerText}>
            {t('Profile.PurchaseStatistics.Overview.BodyCopy.Disclaimer')}
          </Text.Subtext>
        </View>
      </Animated.ScrollView>
    </View>
  );
}

/**
 * `chart` has a fixed height and clips its content, so the animated chart inside can't draw over
 * the rows while scrolling.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  range: { marginVertical: spacing.s },
  list: { flex: 1, backgroundColor: colors.colorNeutral100 },
  chart: { height: CHART_HEIGHT, overflow: 'hidden', backgroundColor: colors.colorNeutral000 },
  filling: { flex: 1 },
  disclaimer: { flexDirection: 'row', gap: spacing.s, padding: spacing.m },
  disclaimerText: { flex: 1, color: colors.colorNeutral600 },
}));
