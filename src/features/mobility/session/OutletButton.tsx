import { useWindowDimensions } from 'react-native';
import { COLUMN } from '@/theme/column';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';

type Props = {
  label: string;
  /** Read out after the label. */
  hint?: string;
  icon?: IconSource;
  isSelected: boolean;
  isDisabled?: boolean;
  onPress: () => void;
  testID: string;
};

const PER_ROW = 3;

/** One pump or plug, with what stands on it. */
export function OutletButton({
  label,
  hint,
  icon,
  isSelected,
  isDisabled = false,
  ...props
}: Props) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { width } = useWindowDimensions();
  const { colorNeutral000, colorNeutral300, colorNeutral800 } = theme.colors;
  const room = Math.min(width, COLUMN.maxWidth) - (PER_ROW + 1) * theme.spacing.m;
  const look = isDisabled ? 'disabled' : isSelected ? 'selected' : 'free';
  const iconColor = { disabled: colorNeutral300, selected: colorNeutral000, free: colorNeutral800 };
  return (
    <Pressable
      {...props}
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityHint={hint}
      accessibilityState={{ selected: isSelected, disabled: isDisabled }}
      disabled={isDisabled}
      style={[styles.cell, styles[look], { width: Math.floor(room / PER_ROW) }]}
    >
      <Text.Header4 accessibilityRole="none" style={[styles.label, styles[`${look}Label`]]}>
        {label}
      </Text.Header4>
      {icon && <Icon source={icon} color={iconColor[look]} />}
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing, borderRadius }) => ({
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s,
    minHeight: 72,
    padding: spacing.s,
    borderWidth: 1,
    borderRadius: borderRadius.m,
  },
  free: { backgroundColor: colors.colorNeutral100, borderColor: colors.colorNeutral100 },
  selected: { backgroundColor: colors.colorRating500, borderColor: colors.colorRating500 },
  disabled: { backgroundColor: colors.colorNeutral000, borderColor: colors.colorNeutral200 },
  // Operators have long names for their plugs: with the width of the cell they break, wherever that is.
  label: { alignSelf: 'stretch', textAlign: 'center' },
  freeLabel: {},
  selectedLabel: { color: colors.colorNeutral000 },
  disabledLabel: { color: colors.colorNeutral300 },
}));
