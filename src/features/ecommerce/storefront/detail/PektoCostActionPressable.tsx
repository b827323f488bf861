import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';

type PektoCostActionPressableProps = {
  iconSource: IconSource;
  title: string;
  onPress: () => void;
};

/** Leads to the products that together save a cost. */
export function PektoCostActionPressable({
  iconSource,
  title,
  onPress,
}: PektoCostActionPressableProps) {
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.row}>
      <Icon
        source={iconSource}
        size={theme.spacing.l}
        color={getReadablePrimary(theme.colors, isDark)}
      />
      <Text.Subtext medium style={styles.title}>
        {title}
      </Text.Subtext>
      <Icon source="FunctionalChevronRight" color={theme.colors.colorNeutral600} />
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.m,
  },
  title: { flex: 1 },
}));
