import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityTextSize } from '@/theme/useAccessibilityTextSize';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';

type CircleButtonProps = {
  icon: IconSource;
  iconSize: number;
  caption?: string;
  onPress: () => void;
  /** At most; in a narrow place the circle shrinks. */
  size?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * Four of them stand side by side, most with a single word, which can't go on in a second line. With very large letters
 * there are only two.
 */
const LARGEST_TEXT = Math.max(1, (Metrics.width - 2 * Metrics.gridSize) / 310);

export function CircleButton({
  icon,
  iconSize,
  caption,
  onPress,
  size = 9 * Metrics.gridSize,
  style,
  testID,
}: CircleButtonProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { isLargeTextUser } = useAccessibilityTextSize();
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={[styles.button, style]}>
      <View testID={testID} style={[styles.circle, { maxWidth: size, maxHeight: size }]}>
        <Icon source={icon} size={iconSize} />
      </View>
      {caption ? (
        <Text.Subtext
          numberOfLines={1}
          maxFontSizeMultiplier={isLargeTextUser ? 2 * LARGEST_TEXT : LARGEST_TEXT}
          style={styles.caption}
        >
          {caption}
        </Text.Subtext>
      ) : null}
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  button: { alignItems: 'center' },
  circle: {
    width: '100%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.max,
    backgroundColor: colors.colorPrimary500,
  },
  caption: { marginTop: spacing.xs },
}));
