/*
 * Shows the charts with fixed numbers, chosen for the cases that are hard to draw: zeros, negative
 * amounts, a tiny share, a range without a value. Buttons change the number of items or the
 * amounts, so that a chart can be seen going from one set of data to the next. Each example keeps
 * that state itself and derives its data from the constants while rendering.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Rect } from 'react-native-svg';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { BarChart } from '@/ui/charts/BarChart';
import { barChartStyles, type CategoryStyles } from '@/ui/charts/barChartStyles';
import { isFirstCategory } from '@/ui/charts/barGeometry';
import { HorizontalBarChart } from '@/ui/charts/HorizontalBarChart';
import { PieChart } from '@/ui/charts/PieChart';
import type { Slice } from '@/ui/charts/pieSlices';
import { RangeChart } from '@/ui/charts/RangeChart';

/**
 * Amounts and names belong together by position, latest month first: 112 is December, and the
 * zeros are October and February. Both arrays need twelve entries, because the chart can ask for
 * twelve.
 */
const SPENT = [112, 240.5, 0, 87, 310, 164, 95, 12, 205, 143, 0, 180];
const MONTHS = ['DEC', 'NOV', 'OCT', 'SEP', 'AUG', 'JUL', 'JUN', 'MAY', 'APR', 'MAR', 'FEB', 'JAN'];

/**
 * The check for an empty category comes first, so a first month without spending is grey and not
 * in the strong colour. The label colour is the same for every category.
 */
const monthStyles: CategoryStyles = (data, emptyCategories, { colors }) => {
  const pick = (category: string) => {
    if (emptyCategories.includes(category)) return colors.colorNeutral300;
    return isFirstCategory(category, data) ? colors.colorPrimary500 : colors.colorPrimary200;
  };
  return { fillColor: pick, categoryColor: () => colors.colorPrimary500 };
};

export function BarChartOfMonths() {
  const { styles } = useThemedStyles(themedStyles);
  const [count, setCount] = useState(6);
  const [factor, setFactor] = useState(1);
  // Only the odd positions are scaled. With a factor of 0.3, November goes from 240.5 to 72.15
  // while December stays at 112, so the proportions change; scaling everything alike would leave
  // the same picture.
  const data = SPENT.slice(0, count).map((amount, month) => ({
    x: String(month),
    y: month % 2 ? amount * factor : amount,
  }));
  // `18 - count` switches between 6 and 12, and works for no other start than one of these. Six
  // bars leave room for `DEC`; at twelve each label is cut to its first letter. The `!` relies on
  // `MONTHS` covering every position.
  return (
    <View style={styles.list}>
      <View style={styles.months}>
        <BarChart
          data={data}
          dimensions={{ width: 400, height: 300 }}
          padding={{ top: 24, bottom: 56, left: 48, right: 48 }}
          categoryStyles={monthStyles}
          invertAxis
          showAverage
          formatAverageLabel={(average) => `Average € ${average.toFixed(2)}`}
          tickFormat={(_, month) => (count === 6 ? MONTHS[month]! : MONTHS[month]!.slice(0, 1))}
        />
      </View>
      <Button.Secondary title="6 or 12 months" onPress={() => setCount(18 - count)} />
      <Button.Tertiary title="Other amounts" onPress={() => setFactor(factor === 1 ? 0.3 : 1)} />
    </View>
  );
}

/**
 * One value for each hour from 8 up to and including 20: the index plus 8 is the hour, so the 90
 * at index 4 belongs to 12.
 */
const CROWD = [10, 25, 40, 70, 90, 75, 60, 55, 65, 80, 60, 30, 0];

export function BarChartOfHours() {
  const { styles, theme } = useThemedStyles(themedStyles);
  // Labels stand at positions 1, 4, 7 and 10, which are 9h, 12h, 15h and 18h. The lines in the
  // background lie at 0, 26.7 and 53.3, thirds of the height of 80; they repeat the numbers of
  // `dimensions` and have to change with them.
  return (
    <View style={styles.hours}>
      <BarChart
        data={CROWD.map((y, hour) => ({ x: String(hour + 8), y }))}
        dimensions={{ width: 310, height: 80 }}
        padding={{ bottom: 24 }}
        categoryStyles={barChartStyles(true)}
        tickFormat={(hour, position) => (position % 3 === 1 ? `${hour}h` : '')}
        axisStyle={{ tickLabels: { color: theme.colors.colorNeutral800, fontWeight: '400' } }}
        background={[0, 1, 2].map((line) => (
          <Rect
            key={line}
            y={(line * 80) / 3}
            width={310}
            height={1}
            fill={theme.colors.colorNeutral200}
          />
        ))}
      />
    </View>
  );
}

/**
 * With nothing but zeros there is no highest bar to scale by, and the average is zero as well.
 */
export function BarChartOfZeros() {
  const { styles } = useThemedStyles(themedStyles);
  const shape = { dimensions: { width: 310, height: 80 }, padding: { bottom: 24 } };
  return (
    <View style={styles.hours}>
      <BarChart
        data={[0, 0, 0].map((y, x) => ({ x: String(x), y }))}
        categoryStyles={barChartStyles(false)}
        showAverage
        {...shape}
      />
    </View>
  );
}

/**
 * Holds two awkward slices: 0.4 is about 0.15% of the positive amounts together, and -12 can't be
 * a part of a whole.
 */
const SHARES: Slice[] = [
  { amount: 121.87, icon: 'ToolsRecipes', description: 'Food' },
  { amount: 89.9, icon: 'CategoryNonFood', description: 'Non-food' },
  { amount: 58.45, icon: 'CategoryEnergy', description: 'Energy' },
  { amount: 0.4, icon: 'CategoryWine', description: 'Wine' },
  { amount: -12, icon: 'CategoryToysHobby', description: 'Toys that came back' },
];

export function PieCharts() {
  const { styles } = useThemedStyles(themedStyles);
  const [count, setCount] = useState(SHARES.length);
  // Slices go from the end, so the negative one leaves first and then the wine. The lower limit
  // matters: `slice(0, -1)` would drop just the last slice and bring the others back.
  return (
    <View style={styles.list}>
      <View style={styles.months}>
        <PieChart data={SHARES.slice(0, count)} currency="EUR" otherDescription="Other" />
      </View>
      <Button.Secondary title="Fewer slices" onPress={() => setCount(Math.max(0, count - 1))} />
    </View>
  );
}

export function HorizontalBarCharts() {
  const { styles } = useThemedStyles(themedStyles);
  const [value, setValue] = useState(40);
  // The button switches between 40 and 60. The second bar has a maximum of zero, where a share
  // can't be found by dividing.
  return (
    <View style={styles.list}>
      <HorizontalBarChart title="Use of water" value={value} maxValue={100} />
      <HorizontalBarChart title="Nothing at all" value={0} maxValue={0} />
      <Button.Secondary title="Other value" onPress={() => setValue(100 - value)} />
    </View>
  );
}

export function RangeCharts() {
  const { styles } = useThemedStyles(themedStyles);
  const [value, setValue] = useState(4);
  // The first chart switches between 4 and -4, on both sides of zero. The others stay put: a value
  // right on the minimum, one between two whole numbers, and none at all.
  return (
    <View style={styles.list}>
      <RangeChart
        title="Packaging"
        subTitle="Can be recycled"
        minValue={-10}
        maxValue={10}
        value={value}
      />
      <RangeChart title="Endangered species" minValue={-10} maxValue={0} value={-10} />
      <RangeChart title="Between whole numbers" minValue={-10} maxValue={0} value={-2.25} />
      <RangeChart title="Neither good nor bad" minValue={-10} maxValue={10} />
      <Button.Secondary title="Other value" onPress={() => setValue(-value)} />
    </View>
  );
}

/**
 * `months` is as high as the `height` in the dimensions of the chart of months; the pie chart
 * borrows it.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  list: { gap: spacing.m, padding: spacing.m },
  months: { height: 300 },
  hours: { height: 110, padding: spacing.m },
}));
