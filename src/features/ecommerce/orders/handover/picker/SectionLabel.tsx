/*
 * A line of small text that is announced as a header, so that screen reader users can jump between
 * the parts of a screen. It takes a plain string, and its padding sets the distance to what
 * follows.
 */
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

/** The small grey words above a part of the screen. */
export function SectionLabel({ children }: { children: string }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <Text.Subtext accessibilityRole="header" style={styles.label}>
      {children}
    </Text.Subtext>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  label: {
    paddingHorizontal: spacing.m,
    paddingTop: spacing.l,
    paddingBottom: spacing.s,
    color: colors.colorNeutral600,
  },
}));
