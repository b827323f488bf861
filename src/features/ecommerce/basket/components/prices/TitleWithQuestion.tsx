import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';

/** What it is, and the way to why. */
export function TitleWithQuestion({ title, onPress }: { title: string; onPress: () => void }) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.row}>
      <Text.Body style={styles.title}>{title}</Text.Body>
      <Icon
        source="FunctionalQuestionCircle"
        size={theme.metrics.gridSize * 2.5}
        color={theme.colors.colorNeutral500}
      />
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  title: { flexShrink: 1 },
}));
