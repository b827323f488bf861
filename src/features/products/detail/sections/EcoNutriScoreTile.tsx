import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { Text } from '@/ui/text/Text';

type EcoNutriScoreTileProps = {
  title: string;
  /** Says what a press does. */
  subTitle: string;
  /** The score. */
  children?: ReactNode;
  divider?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityValue?: string;
  style?: StyleProp<ViewStyle>;
};

/** A score that leads to its explanation. Tiles of one row share its width. */
export function EcoNutriScoreTile({
  title,
  subTitle,
  children,
  divider = false,
  disabled = false,
  accessibilityValue,
  style,
  ...props
}: EcoNutriScoreTileProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <PressableArea
      {...props}
      accessible
      accessibilityRole="link"
      accessibilityValue={{ text: accessibilityValue }}
      accessibilityState={{ disabled }}
      disabled={disabled}
      style={({ pressed }) => [
        styles.tile,
        divider && styles.divider,
        pressed && styles.pressed,
        style,
      ]}
    >
      <Text.Body medium style={disabled && styles.disabled}>
        {title}
      </Text.Body>
      {children}
      <Text.Subtext style={[styles.subTitle, disabled && styles.disabledSubTitle]}>
        {subTitle}
      </Text.Subtext>
    </PressableArea>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  tile: { flex: 1, paddingVertical: spacing.m, paddingLeft: spacing.m },
  divider: { borderRightWidth: 1, borderRightColor: colors.colorNeutral200 },
  pressed: { backgroundColor: colors.colorNeutral200 },
  disabled: { color: colors.colorNeutral300 },
  subTitle: { color: colors.colorNeutral600, textDecorationLine: 'underline' },
  disabledSubTitle: { color: colors.colorNeutral300, textDecorationLine: 'none' },
}));
