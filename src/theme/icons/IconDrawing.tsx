/*
 * Turns the stored data of an icon into an svg. The hook may have no drawing yet, and a drawing
 * may be a bare path or an object with layers, so both are first brought to one shape and then
 * drawn path by path.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';
import type { IconSource } from './iconSource';
import { useDrawing } from './useDrawing';

const GRID = 24;
const STROKE_WIDTH = 1.5;

export type DrawingProps = Omit<SvgProps, 'children' | 'color'> & { color?: string };

/** Draws an icon, at its built-in size when no size is given. */
export function IconDrawing({
  source,
  width,
  height,
  color = 'black',
  ...attributes
}: DrawingProps & { source: IconSource }) {
  // Without a drawing an empty svg is still rendered, which holds the place.
  const drawing = useDrawing(source) ?? { layers: [] };
  // A bare path becomes a single layer without measures of its own, so the grid of 24 applies.
  const { layers, ...own } = typeof drawing === 'string' ? { layers: [drawing] } : drawing;
  const { width: ownWidth = GRID, height: ownHeight = GRID } = own;
  // One measure is enough to switch off both built-in ones; the other is then passed on as
  // undefined.
  const hasSize = width !== undefined || height !== undefined;

  return (
    <Svg
      // A browser would announce it as a picture without a name.
      aria-hidden
      width={hasSize ? width : ownWidth}
      height={hasSize ? height : ownHeight}
      viewBox={`0 0 ${ownWidth} ${ownHeight}`}
      fill="none"
      color={color}
      stroke="currentColor"
      strokeWidth={STROKE_WIDTH}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...attributes}
    >
      {layers.map((layer, index) =>
        typeof layer === 'string' ? (
          <Path key={index} d={layer} />
        ) : (
          <Path
            key={index}
            {...layer}
            fill={layer.fill ?? 'none'}
            stroke={layer.stroke ?? 'none'}
          />
        ),
      )}
    </Svg>
  );
}
