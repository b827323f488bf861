/*
 * Draws a bar chart as one SVG, in the caller's units, and describes it in words for screen
 * readers. The data passes through useGraphData, whose result gives the bars their heights and the
 * scale its range, while labels and spoken values come from the data as it was given. Bars, labels
 * and the average line share one scale, which keeps them aligned. Layers are painted in order:
 * background, bars, average, labels.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type TextStyle } from 'react-native';
import Svg from 'react-native-svg';
import { formatBelgianNumber } from '@/app/numbers/belgianNumber';
import { useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { AverageLine } from './AverageLine';
import type { CategoryStyles } from './barChartStyles';
import { getBarWidth, type DataPoint } from './barGeometry';
import { CategoryLabel } from './CategoryLabel';
import { createChartScale, type Padding } from './chartScale';
import { MovingBar } from './MovingBar';
import { useGraphData } from './useGraphData';

type BarChartProps = {
  /** Each `x` only once. */
  data: readonly DataPoint[];
  /** The drawing's own space: it is scaled into the room that it gets. */
  dimensions: { width: number; height: number };
  padding: Padding;
  categoryStyles: CategoryStyles;
  /**
   * Without data no line is drawn, even when this is set.
   */
  showAverage?: boolean;
  /** Also what a screen reader calls the chart. */
  formatAverageLabel?: (average: number) => string;
  /** Puts the first category at the right. */
  invertAxis?: boolean;
  tickFormat?: (category: string, position: number) => string;
  /** At most so many labels, at even distances. */
  tickCount?: number;
  /** The positions, counted from 0, that get a label. */
  tickValues?: readonly number[];
  axisStyle?: { tickLabels?: TextStyle };
  /** Drawn first, in the same units. */
  background?: ReactNode;
};

/** One bar for each category. Screen readers hear the average, then each labelled bar. */
export function BarChart({
  data,
  dimensions,
  padding,
  categoryStyles,
  showAverage = false,
  formatAverageLabel,
  invertAxis = false,
  tickFormat = (category) => category,
  tickCount = data.length,
  tickValues,
  axisStyle,
  background,
}: BarChartProps) {
  const { theme } = useThemedStyles();
  // Bars take their place from the index in formattedGraphData, labels from the index in `data`:
  // both must keep the same order, or labels end up under the wrong bars.
  const { average, emptyCategories, formattedGraphData } = useGraphData(data);
  // The two functions are asked differently: fillColor gets the category itself, categoryColor its
  // position as a string.
  const { fillColor, categoryColor } = categoryStyles(data, emptyCategories, theme);

  const barWidth = getBarWidth(dimensions.width, data.length);
  // The scale's toX gives the middle of a category. Bars therefore start half their width before
  // it, and labels are centred on it.
  const scale = createChartScale(formattedGraphData, { dimensions, padding, barWidth, invertAxis });

  // Rounded up, so that there are never more labels than asked for: 12 categories and a tickCount
  // of 5 give a distance of 3, hence labels at 0, 3, 6 and 9. A tickCount of 0 counts as 1 and
  // leaves the first label.
  const labelDistance = Math.ceil(data.length / Math.max(1, tickCount));
  // Given tickValues win, and tickCount is then ignored.
  const hasLabel = (position: number) =>
    tickValues ? tickValues.includes(position) : position % labelDistance === 0;
  // Categories without a label keep an empty string, so that an index means the same here as in
  // `data`.
  const labels = data.map(({ x }, position) => (hasLabel(position) ? tickFormat(x, position) : ''));

  return (
    <View
      {...(formatAverageLabel &&
        accessibilityProps({
          accessible: true,
          accessibilityRole: 'image',
          accessibilityLabel: formatAverageLabel(average),
          accessibilityValue: { text: readAloud(data, labels) },
        }))}
      style={styles.filling}
    >
      <Svg
        width="100%"
        height="100%"
        viewBox={`0 0 ${dimensions.width} ${dimensions.height}`}
        preserveAspectRatio="xMidYMid meet"
      >
        {background}
        {formattedGraphData.map(({ x, y }, position) => {
          const isEmpty = emptyCategories.includes(x);
          // The colour also decides the corners: 2 for bars in colorNeutral300, otherwise 10 in a
          // chart of exactly six and 5 in all others.
          const fill = fillColor(x);
          return (
            <MovingBar
              key={x}
              x={scale.toX(position) - barWidth / 2}
              y={scale.toY(y)}
              width={barWidth}
              bottom={scale.bottom}
              fill={fill}
              opacity={isEmpty ? 0.5 : 1}
              radius={fill === theme.colors.colorNeutral300 ? 2 : data.length === 6 ? 10 : 5}
            />
          );
        })}
        {showAverage && data.length > 0 && (
          <AverageLine average={average} scale={scale} label={formatAverageLabel?.(average)} />
        )}
        {labels.map(
          (label, position) =>
            label !== '' && (
              <CategoryLabel
                key={data[position]?.x}
                x={scale.toX(position)}
                y={scale.bottom}
                color={categoryColor(String(position))}
                isFaint={emptyCategories.includes(label)}
                style={axisStyle?.tickLabels}
              >
                {label}
              </CategoryLabel>
            ),
        )}
      </Svg>
    </View>
  );
}

/**
 * Values are paired with their labels before the unlabelled ones drop out; filtering first would
 * shift the indexes. Labels "Jan", "" and "Mar" with 3, 4 and 5 are read as "Jan 3, Mar 5".
 */
const readAloud = (data: readonly DataPoint[], labels: readonly string[]) =>
  data
    .map(({ y }, position) => [labels[position], formatBelgianNumber(y, { min: 0, max: 2 })])
    .filter(([label]) => label)
    .map((pair) => pair.join(' '))
    .join(', ');

const styles = StyleSheet.create({ filling: { width: '100%', height: '100%' } });
