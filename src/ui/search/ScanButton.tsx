/*
 * Draws a barcode icon in a pressable area with a straight left side and rounded right corners.
 */
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea, type PressableAreaProps } from '../buttons/PressableArea';

/**
 * Only these five can be set from outside.
 */
export type ScanButtonProps = Pick<
  PressableAreaProps,
  'accessibilityLabel' | 'accessibilityHint' | 'fingerSized' | 'testID' | 'onPress'
>;

/** Looks like the right end of the search box beside it. */
export function ScanButton(props: ScanButtonProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // Role and style follow the spread, so the props can't change them.
  return (
    <PressableArea {...props} accessibilityRole="imagebutton" style={styles.button}>
      <Icon source="ToolsBarcodeScan" color={theme.colors.colorNeutral600} />
    </PressableArea>
  );
}

/**
 * The height is six grid steps, 48 for a grid of 8, and has to match the search box for the two to
 * join.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, metrics, spacing }) => ({
  button: {
    height: metrics.gridSize * 6,
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
    backgroundColor: colors.colorNeutral100,
    borderLeftWidth: 1,
    borderLeftColor: colors.colorNeutral100,
    borderTopRightRadius: borderRadius.l,
    borderBottomRightRadius: borderRadius.l,
  },
}));
