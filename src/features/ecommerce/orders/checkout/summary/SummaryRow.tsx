import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { ListItem } from '@/ui/lists/ListItem';

type SummaryRowProps = { icon: IconSource; title: string; value: string };

/** A fact about the order, with its value at the end of the row. */
export function SummaryRow({ icon, title, value }: SummaryRowProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  const numberOfLines = accessibleNumberOfLines(1);
  return (
    <ListItem accessible bottomDivider>
      <ListItem.Icon source={icon} color={theme.colors.colorNeutral800} />
      <ListItem.Content direction="horizontal" style={styles.texts}>
        <ListItem.Title numberOfLines={numberOfLines}>{title}</ListItem.Title>
        <ListItem.Title numberOfLines={numberOfLines} style={styles.value}>
          {value}
        </ListItem.Title>
      </ListItem.Content>
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(() => ({
  texts: { flexWrap: 'wrap', justifyContent: 'space-between' },
  value: { textAlign: 'right' },
}));
