/*
 * Draws a round badge with a slice's icon, centred on the given point. A stressed one swaps light
 * and dark, so that it stands out.
 */
import { Circle, G } from 'react-native-svg';
import { Icon } from '@/theme/icons/Icon';
import { yeltoColors } from '@/theme/palettes';
import type { Slice } from './pieSlices';

type PieChartLabelProps = {
  /** Of its middle. */
  x: number;
  y: number;
  data: readonly Slice[];
  index: number;
  /**
   * Together with `stroke` this makes the badge 2 * (18 + 5) = 46 wide. PieChart's spacing of
   * labels counts on that, so the two have to change together.
   */
  radius?: number;
  stroke?: number;
  iconScale?: number;
  isStressed?: boolean;
};

/** Sits on the rim of its slice and says what that is. */
export function PieChartLabel({
  x,
  y,
  data,
  index,
  radius = 18,
  stroke = 5,
  iconScale = 0.75,
  isStressed = false,
}: PieChartLabelProps) {
  const { colorPrimary100, colorPrimary600, white } = yeltoColors;
  // By default 18 * 2 * 0.75 = 27, which leaves a rim around the icon.
  const size = radius * 2 * iconScale;
  return (
    <G>
      <Circle
        cx={x}
        cy={y}
        r={radius + stroke}
        fill={isStressed ? colorPrimary600 : colorPrimary100}
      />
      <Icon size={size} color={isStressed ? white : colorPrimary600}>
        <Icon.SvgEmbed
          source={data[index]?.icon ?? 'FunctionalOther'}
          svgProps={{ x: x - size / 2, y: y - size / 2 }}
        />
      </Icon>
    </G>
  );
}
