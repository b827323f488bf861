import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

/** Why there are no sessions to show. */
export function EmptyList({ text }: { text: string }) {
  const { styles } = useThemedStyles(themedStyles);
  return <Text.Body style={styles.text}>{text}</Text.Body>;
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  text: {
    paddingVertical: spacing.xl,
    paddingHorizontal: spacing.m,
    textAlign: 'center',
    backgroundColor: colors.colorNeutral000,
  },
}));
