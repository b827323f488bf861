/*
 * Lays out an icon beside a title and a subtitle, both optional, as one list item in the look
 * shared by the rows of an order.
 */
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { ListItem } from '@/ui/lists/ListItem';

type OrderRowProps = {
  icon: IconSource;
  /**
   * An empty text counts as none: Boolean('') is false, so no bare string ends up outside a text
   * component.
   */
  title?: string;
  subtitle?: string | null;
  /** Each text runs on for customers with very large letters. */
  lines: number;
};

/** One thing that is known about an order. */
export function OrderRow({ icon, title, subtitle, lines }: OrderRowProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  // One limit for both texts, each counted by itself: with 3, title and subtitle may take three
  // lines each.
  const numberOfLines = accessibleNumberOfLines(lines);
  return (
    <ListItem accessible>
      <ListItem.Icon source={icon} color={theme.colors.colorNeutral800} style={styles.icon} />
      <ListItem.Content>
        {Boolean(title) && <ListItem.Title numberOfLines={numberOfLines}>{title}</ListItem.Title>}
        {Boolean(subtitle) && (
          <ListItem.Subtitle numberOfLines={numberOfLines}>{subtitle}</ListItem.Subtitle>
        )}
      </ListItem.Content>
    </ListItem>
  );
}

/**
 * Keeps the icon at the first line when the texts run over several.
 */
const themedStyles = ThemedStyleSheet.create(() => ({ icon: { alignSelf: 'flex-start' } }));
