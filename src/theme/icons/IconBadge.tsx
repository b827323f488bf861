import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { FontStyles } from '../fontStyles';
import { TELLING_COLOR } from '../tellingColor';
import { ThemedStyleSheet, useThemedStyles } from '../themedStyles';

export type IconBadgeProps = {
  value?: unknown;
  /** A higher number is shown as the limit and a plus sign; 0 is no limit. */
  valueLimit?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The small count or sign over the top right corner of what it sits in. */
export function IconBadge({ value, valueLimit = 0, ...own }: IconBadgeProps) {
  const { styles } = useThemedStyles(createStyles);
  const text = getBadgeText(value, valueLimit);
  if (text === undefined) return null;
  return (
    <View style={[styles.container, own.containerStyle]}>
      <View style={[styles.badge, own.style]}>
        <Text style={[styles.text, own.textStyle]} numberOfLines={1} maxFontSizeMultiplier={1}>
          {text}
        </Text>
      </View>
    </View>
  );
}

/** The number 0 is nothing to tell, but the text "0" is a sign like any other. */
export function getBadgeText(value: unknown, limit: number) {
  if (typeof value === 'string') return value;
  if (typeof value !== 'number' || value === 0) return undefined;
  return limit > 0 && value > limit ? `${limit}+` : String(value);
}

const HEIGHT = 16;

const createStyles = ThemedStyleSheet.create(({ colors, spacing, borderRadius }) => ({
  container: { position: 'absolute', top: -spacing.s, right: -spacing.s },
  badge: {
    minWidth: HEIGHT,
    height: HEIGHT,
    paddingHorizontal: spacing.xs,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 0,
    borderRadius: borderRadius.max,
    backgroundColor: colors.errorForeground,
    ...TELLING_COLOR,
  },
  text: { ...FontStyles.fontStyleBadge, color: colors.white },
}));
