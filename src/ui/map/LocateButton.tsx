/*
 * Draws a square button with a locate icon in the upper right corner of what contains it. The
 * caller supplies the press and the words for screen readers; place, size and colours are set
 * here.
 */
import { Icon } from '@/theme/icons/Icon';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '../buttons/Pressable';
import type { PressableAreaProps } from '../buttons/PressableArea';

type LocateButtonProps = Pick<
  PressableAreaProps,
  'onPress' | 'accessibilityLabel' | 'accessibilityHint'
>;

export function LocateButton(props: LocateButtonProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <Pressable accessibilityRole="imagebutton" {...props} style={styles.button}>
      <Icon source="FunctionalLocate" color={theme.colors.colorNeutral700} />
    </Pressable>
  );
}

/**
 * The absolute position takes no room from the map, and `zIndex` keeps the button above it
 * although MapView draws the map later.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, metrics, spacing }) => ({
  button: {
    ...Shadows.shadowCard,
    position: 'absolute',
    zIndex: 1,
    top: spacing.m,
    right: spacing.m,
    width: metrics.gridSize * 5,
    height: metrics.gridSize * 5,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.s,
    backgroundColor: colors.colorNeutral000,
  },
}));
