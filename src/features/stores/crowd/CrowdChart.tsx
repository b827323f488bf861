/*
 * Draws one day's forecast as bars by hour, over three thin horizontal lines. The size is settled
 * once, when the module loads, and both the chart and its lines are measured by it. Colours come
 * from the theme around it, which CrowdIndicator sets.
 */
import { View } from 'react-native';
import { Rect } from 'react-native-svg';
import { isPhone } from '@/app/device/windowSize';
import { useTranslation } from '@/i18n/useTranslation';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { BarChart } from '@/ui/charts/BarChart';
import { barChartStyles } from '@/ui/charts/barChartStyles';
import { getHourAtStore } from '../domain/storeClock';
import type { CrowdDay } from './crowdDays';

const SIZE = isPhone ? { width: 310, height: 80 } : { width: Metrics.width, height: 140 };
const LABELLED = [1, 4, 7, 10, 13];

type Props = Pick<CrowdDay, 'data' | 'isToday'> & { label: string };

export function CrowdChart({ data, isToday, label }: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { colorNeutral200, colorNeutral800 } = theme.colors;
  // The lines lie at nothing, one third and two thirds of the height: with a height of 80, at 0,
  // 26.7 and 53.3. The bottom gets none.
  return (
    <View style={styles.chart}>
      <BarChart
        data={data}
        dimensions={SIZE}
        padding={PADDING}
        categoryStyles={barChartStyles(isToday, getHourAtStore)}
        formatAverageLabel={() => label}
        tickValues={LABELLED}
        tickFormat={(hour) => `${hour}${t('Global.TimeUnit')}`}
        axisStyle={{ tickLabels: { color: colorNeutral800, fontWeight: '400' } }}
        background={[0, 1, 2].map((line) => (
          <Rect
            key={line}
            y={(line * SIZE.height) / 3}
            width={SIZE.width}
            height={1}
            fill={colorNeutral200}
          />
        ))}
      />
    </View>
  );
}

/**
 * May stand below the component, because it is read only when that renders, after the module has
 * run.
 */
const PADDING = { bottom: 24 };

// Large letters above it make the block higher, not the chart smaller.
const themedStyles = ThemedStyleSheet.create(() => ({ chart: { flexGrow: 1, flexBasis: 96 } }));
