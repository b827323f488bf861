/*
 * Draws the heading above a block, or nothing for an empty title, so that no margin is left
 * behind.
 */
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

export function BlockTitle({ title }: { title: string }) {
  const { styles } = useThemedStyles(themedStyles);
  return title ? <Text.Header4 style={styles.title}>{title}</Text.Header4> : null;
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  title: { marginHorizontal: spacing.m, marginBottom: spacing.s },
}));
