/*
 * Draws a dot of 16 by 16, filled with the primary colour of the theme unless the caller gives
 * another one.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

type CircleShapeProps = { backgroundColor?: string; style?: StyleProp<ViewStyle> };

/** Ties a price to its line in the legend. */
export function CircleShape({ backgroundColor, style }: CircleShapeProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Later entries win: a given colour covers the one of the theme, and the caller's own style
  // covers both.
  return <View style={[styles.dot, backgroundColor !== undefined && { backgroundColor }, style]} />;
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  dot: {
    width: 16,
    height: 16,
    alignSelf: 'center',
    marginRight: spacing.s,
    borderRadius: borderRadius.max,
    backgroundColor: colors.colorPrimary500,
  },
}));
