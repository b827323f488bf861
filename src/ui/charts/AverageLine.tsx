import { G, Line, Rect, Text } from 'react-native-svg';
import { FontStyles } from '@/theme/fontStyles';
import { useThemedStyles } from '@/theme/themedStyles';
import type { ChartScale } from './chartScale';

type AverageLineProps = { average: number; scale: ChartScale; label?: string };

const FONT_SIZE = 11;

/** The line casts a light edge, so that it stands out from the bars, and carries its label at the first category's end. */
export function AverageLine({ average, scale, label = '' }: AverageLineProps) {
  const { colors } = useThemedStyles().theme;
  const line = { x1: scale.left, x2: scale.right, strokeWidth: 2 };
  const lineY = scale.toY(average);
  const edgeY = scale.toY(average, scale.height + 3);
  return (
    <G>
      <Line {...line} y1={edgeY} y2={edgeY} stroke={colors.colorNeutral100} />
      <Line {...line} y1={lineY} y2={lineY} stroke={colors.colorPrimary600} />
      {label !== '' && <RoundedLabel right={scale.start} middle={edgeY - 23} text={label} />}
    </G>
  );
}

function RoundedLabel({ right, middle, text }: { right: number; middle: number; text: string }) {
  const { colors } = useThemedStyles().theme;
  const width = estimateWidth(text) + 8;
  const height = FONT_SIZE + 16;
  // Of a line near the top the label would be cut off, as would a long one at the left.
  const top = Math.max(0, middle - height / 2);
  const left = Math.max(0, right - width);
  return (
    <G>
      <Rect x={left} y={top} width={width} height={height} rx={5} fill={colors.colorNeutral000} />
      <Text
        x={left + width / 2}
        // Letters stand on their line: their middle is a good third of the size above it.
        y={top + height / 2 + FONT_SIZE * 0.36}
        textAnchor="middle"
        fontFamily={FontStyles.fontStyleLabel.fontFamily}
        fontSize={FONT_SIZE}
        fill={colors.colorPrimary600}
      >
        {text}
      </Text>
    </G>
  );
}

/** Phones can't measure a text in a drawing before it is drawn. */
const estimateWidth = (text: string) =>
  Array.from(text).reduce(
    (width, letter) => width + (/[\s.,:;'’!|iIjl]/.test(letter) ? 0.3 : 0.6) * FONT_SIZE,
    0,
  );
