/*
 * Draws a row with a title, the present choice below it if there is one, and a chevron at the end.
 * It keeps no state: presses go straight to the caller's onPress.
 */
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '../lists/ListItem';

export type FilterListItemProps = {
  title?: string;
  /** What is chosen now. */
  subtitle?: string;
  onPress?: () => void;
  disabled?: boolean;
};

/** One thing to filter by; it leads to its values. */
export function FilterListItem({
  title,
  subtitle,
  onPress,
  disabled = false,
}: FilterListItemProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <ListItem bottomDivider containerStyle={styles.row} onPress={onPress} disabled={disabled}>
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
        {subtitle && <ListItem.Subtitle>{subtitle}</ListItem.Subtitle>}
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}

/**
 * Keeps the chevron level with the middle of the text, whether there is a subtitle or not.
 */
const themedStyles = ThemedStyleSheet.create(() => ({ row: { alignItems: 'center' } }));
