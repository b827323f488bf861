import { memo } from 'react';
import { View } from 'react-native';
import { isPhone } from '@/app/device/windowSize';
import { COLUMN } from '@/theme/column';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';

export type HeaderOption = {
  /** No two are the same. */
  title: string;
  icon: IconSource;
  onPress: () => void;
  disabled?: boolean;
};

/** What can be done with a whole list, side by side above it. */
export const HeaderListSelector = memo(function HeaderListSelector({
  options,
}: {
  options: readonly HeaderOption[];
}) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={styles.row}>
      {options.map(({ title, icon, onPress, disabled = false }, index) => (
        <Pressable
          key={title}
          accessibilityRole="button"
          disabled={disabled}
          onPress={onPress}
          style={[
            styles.option,
            index < options.length - 1 && styles.divider,
            disabled && styles.disabled,
          ]}
        >
          <Icon source={icon} disabled={disabled} color={theme.colors.colorNeutral800} />
          <Text.Subtext style={[styles.title, disabled && styles.disabledTitle]}>
            {title}
          </Text.Subtext>
        </Pressable>
      ))}
    </View>
  );
});

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  row: { ...COLUMN, flexDirection: 'row' },
  option: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    // A phone on its side is as wide as a tablet, but has no height to give away.
    minHeight: isPhone || Metrics.isSmallScreen ? undefined : 100,
    padding: spacing.s,
    borderBottomWidth: 1,
    borderColor: colors.colorNeutral200,
    backgroundColor: colors.colorNeutral000,
  },
  divider: { borderRightWidth: 1 },
  disabled: { backgroundColor: colors.colorNeutral200 },
  title: { textAlign: 'center' },
  disabledTitle: { color: colors.colorNeutral600 },
}));
