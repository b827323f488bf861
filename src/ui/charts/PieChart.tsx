/*
 * Draws spending as a pie with icons on its rim and an amount in the middle, and lets its slices
 * be read one by one. The data is first reduced to the slices to show, which are then turned into
 * arcs, measured in fractions of a full turn. useReading holds which slice is chosen; that choice
 * dims the others, stresses its icon and replaces the total in the middle by its own amount.
 */
import { useMemo, useState } from 'react';
import { type AccessibilityActionEvent, StyleSheet, View, type ViewProps } from 'react-native';
import Svg, { Circle, Image, Path, Text } from 'react-native-svg';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { FontStyles } from '@/theme/fontStyles';
import { imagePieChartCenter } from '@/theme/illustrations/pictures';
import { yeltoColors } from '@/theme/palettes';
import { useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { PieChartLabel } from './PieChartLabel';
import {
  type Arc,
  calculateTotal,
  limitToNumSlices,
  placeLabels,
  type Slice,
  toArcs,
} from './pieSlices';

type PieChartProps = {
  data: readonly Slice[];
  currency: string;
  maxSlices?: number;
  minSlicePercent?: number;
  colorScale?: readonly string[];
  /** Of the icons on the rim. */
  labelScale?: number;
  /** What a screen reader calls the slice that holds all small ones. */
  otherDescription: string;
};

const { colorPrimary200, colorPrimary300, colorPrimary400, colorPrimary500, colorPrimary600 } =
  yeltoColors;
/**
 * Slices take these in turn, and a sixth one begins again with the first. They come from a fixed
 * palette, so the theme doesn't change them.
 */
const COLORS = [
  colorPrimary600,
  colorPrimary500,
  colorPrimary400,
  colorPrimary300,
  colorPrimary200,
];

/**
 * The drawing's own units: the viewBox scales them to the room there is, so the sizes below are
 * not pixels on the screen.
 */
const SIZE = 400;
const MIDDLE = SIZE / 2;
const RADIUS = 150;
const PICTURE = 150;
/** A label is 46 wide. */
const LABEL_DISTANCE = 48 / (2 * Math.PI * RADIUS);
/** The drawing is shown smaller than it is, but its words have to be read. */
const LETTER_SCALE = 1.35;

/**
 * Of what money was spent on. Screen readers hear the total and all slices, then one after the other, as with a slider;
 * the arrow keys do the same.
 */
export function PieChart({
  data,
  currency,
  maxSlices,
  minSlicePercent = 0.5,
  colorScale = COLORS,
  labelScale = 0.75,
  otherDescription,
}: PieChartProps) {
  const { colors } = useThemedStyles().theme;
  const slices = useMemo(
    () => limitToNumSlices(data, { maxSlices, minSlicePercent }),
    [data, maxSlices, minSlicePercent],
  );
  const arcs = useMemo(() => toArcs(slices), [slices]);
  // Summed over all the data, not the slices, so the limits on slices have no say in it.
  const total = calculateTotal(data);
  const { fontStyleHeader5, fontStyleHeader6 } = FontStyles;
  // 1234.56 has 7 characters and keeps header 5; 12345.67 has 8 and takes header 6. The total
  // decides this, also while a slice's amount is shown.
  const { fontSize } = total.toFixed(2).length > 7 ? fontStyleHeader6 : fontStyleHeader5;

  const show = (amount: number) => formatPriceAmount({ amount, currency });
  const read = ({ amount, description }: Slice) =>
    `${description || otherDescription} ${show(amount)}`;
  // The texts must be in the order of `slices`, since the position that comes back is used as an
  // index into them. Undefined means that no single slice is chosen.
  const { position, controls } = useReading(slices.map(read));
  const shown = position === undefined ? undefined : slices[position];

  return (
    <View
      {...accessibilityProps({ ...controls, accessibilityLabel: show(total) })}
      style={styles.filling}
    >
      <Svg
        aria-hidden
        width="100%"
        height="100%"
        viewBox={`0 0 ${SIZE} ${SIZE}`}
        preserveAspectRatio="xMidYMid meet"
      >
        <Circle cx={MIDDLE} cy={MIDDLE} r={MIDDLE - 44} fill={colors.colorNeutral000} />
        {arcs.map((arc, index) => (
          <Path
            key={index}
            d={draw(arc)}
            fill={colorScale[index % colorScale.length]}
            stroke={colors.colorNeutral000}
            strokeWidth={arcs.length > 1 ? 2 : 0}
            opacity={shown && index !== position ? 0.4 : 1}
          />
        ))}
        {placeLabels(arcs, LABEL_DISTANCE).map((place, index) => (
          <PieChart.Label
            key={index}
            {...pointAt(place)}
            data={slices}
            index={index}
            iconScale={labelScale}
            isStressed={index === position}
          />
        ))}
        <Image
          href={imagePieChartCenter}
          x={MIDDLE - PICTURE / 2}
          y={MIDDLE - PICTURE / 2}
          width={PICTURE}
          height={PICTURE}
        />
        <Text
          x={MIDDLE}
          y={MIDDLE + 8}
          textAnchor="middle"
          fontFamily={FontStyles.fontStyleBodyBold.fontFamily}
          fontWeight="bold"
          fontSize={fontSize * LETTER_SCALE}
          fill={colorPrimary600}
        >
          {show(shown ? shown.amount : total)}
        </Text>
      </Svg>
    </View>
  );
}

// The chart draws its labels through this property, so it has to be set before the first render.
PieChart.Label = PieChartLabel;

/** Clockwise from the top. */
function pointAt(turn: number) {
  // A turn of 0 is the top and 0.25 the right: x is 200 + 150 = 350 and y stays 200. The cosine is
  // subtracted because y grows downwards in a drawing.
  const angle = turn * 2 * Math.PI;
  return { x: MIDDLE + RADIUS * Math.sin(angle), y: MIDDLE - RADIUS * Math.cos(angle) };
}

function draw({ start, end }: Arc): string {
  // Either half spans at most half a turn, which is why the arcs can do with 0 for the large-arc
  // flag. A single slice from 0 to 1 goes from the top to the bottom and back up.
  const halfway = pointAt((start + end) / 2);
  const [from, to] = [pointAt(start), pointAt(end)];
  // In two steps: a whole circle would end where it begins, and vanish.
  const bend = `A${RADIUS},${RADIUS} 0 0 1`;
  return `M${MIDDLE},${MIDDLE}L${from.x},${from.y}${bend} ${halfway.x},${halfway.y}${bend} ${to.x},${to.y}Z`;
}

const STEPS: Record<string, number> = {
  ArrowRight: 1,
  ArrowDown: 1,
  ArrowLeft: -1,
  ArrowUp: -1,
};

/** Which slice is being read; before the first one, all of them are. */
function useReading(texts: readonly string[]) {
  // 0 stands for all slices together, and 1 up to the number of texts for a single one, so it is
  // one more than the slice's index.
  const [chosen, setChosen] = useState(0);
  // There may be fewer slices than when the choice was made: a choice of 5 among 3 becomes 3.
  const now = Math.min(chosen, texts.length);
  // Goes round through "all" as well: with 3 slices, a step on from 3 gives 8 - 4 - 4 = 0, and a
  // step back from 0 gives 3. The added length keeps the remainder from being negative.
  const step = (by: number) => setChosen((now + by + texts.length + 1) % (texts.length + 1));
  const controls: ViewProps = {
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityValue: {
      min: 0,
      max: texts.length,
      now,
      text: texts[now - 1] ?? texts.join(', '),
    },
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      step(nativeEvent.actionName === 'increment' ? 1 : -1),
    tabIndex: 0,
    // Other keys keep their usual effect, so Tab still leaves the chart, while the arrows don't
    // scroll the page.
    onKeyDown: (event) => {
      const by = STEPS[event.nativeEvent.key];
      if (!by) return;
      event.preventDefault();
      step(by);
    },
    // Without this the chart would stay dimmed around one slice after the focus has gone.
    onBlur: () => setChosen(0),
  };
  return { position: now > 0 ? now - 1 : undefined, controls };
}

const styles = StyleSheet.create({ filling: { width: '100%', height: '100%' } });
