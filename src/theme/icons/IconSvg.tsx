/*
 * Connects a drawing to the icon around it: size and colour come from the context, and svgProps
 * can override them.
 */
import { View } from 'react-native';
import { useIcon } from './iconContext';
import { IconDrawing, type DrawingProps } from './IconDrawing';
import type { IconSource } from './iconSource';

export type IconSvgEmbedProps = { source?: IconSource; svgProps?: DrawingProps };

/** The bare drawing, for use inside another vector graphic. */
export function IconSvgEmbed({ source, svgProps }: IconSvgEmbedProps) {
  const { size, color } = useIcon();
  if (!source) return null;
  return <IconDrawing source={source} width={size} height={size} color={color} {...svgProps} />;
}

/**
 * The box is sized even without a source, so the layout does not shift. The testID belongs to this
 * box, not to the svg.
 */
export function IconSvg({ testID, ...drawing }: IconSvgEmbedProps & { testID?: string }) {
  const { size } = useIcon();
  return (
    <View
      testID={testID}
      style={{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }}
    >
      <IconSvgEmbed {...drawing} />
    </View>
  );
}
