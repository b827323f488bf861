import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useThemedStyles } from '../themedStyles';
import { IconDrawing } from './IconDrawing';
import type { IconSource } from './iconSource';

type RawSvgProps = {
  source: IconSource;
  color?: string;
  disabled?: boolean;
  backgroundColor?: string;
  /** Both or none: a single measure leaves the drawing at its built-in size. */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessible?: boolean;
  accessibilityLabel?: string;
};

/** Draws an icon in a plain container, at its own size unless told otherwise. */
export function RawSvg({
  source,
  color,
  disabled = false,
  backgroundColor,
  width,
  height,
  style,
  testID,
  accessible = true,
  accessibilityLabel,
}: RawSvgProps) {
  const { colors, metrics } = useThemedStyles().theme;
  return (
    <View
      testID={testID}
      accessible={accessible}
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
      // A browser has no `accessible`, and would announce a picture without a name.
      aria-hidden={accessible && accessibilityLabel ? undefined : true}
      style={[
        { alignItems: 'flex-start', justifyContent: 'center' },
        backgroundColor ? { backgroundColor, padding: 2.5 * metrics.gridSize } : undefined,
        style,
      ]}
    >
      <IconDrawing
        source={source}
        color={disabled ? colors.colorNeutral400 : (color ?? colors.colorNeutral000)}
        {...(width && height ? { width, height } : undefined)}
      />
    </View>
  );
}
