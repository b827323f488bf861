import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';

type Props = {
  title: string;
  value: string;
  /** Read in place of the value. */
  accessibilityDescription?: string;
  /** At the right. */
  sideLabel?: string;
  testID: string;
};

/** One fact about a fuelling or charging. */
export function TransactionDetailItem({
  title,
  value,
  accessibilityDescription = value,
  sideLabel,
  testID,
}: Props) {
  const { styles } = useThemedStyles(themedStyles);
  const description = [accessibilityDescription, sideLabel].filter(Boolean).join(', ');
  return (
    <ListItem
      bottomDivider
      accessible
      accessibilityLabel={title}
      accessibilityValue={{ text: description }}
      testID={testID}
    >
      <ListItem.Content>
        <Text.Subtext style={styles.caption}>{title}</Text.Subtext>
        <ListItem.Title>{value}</ListItem.Title>
      </ListItem.Content>
      {sideLabel && <ListItem.Title style={styles.sideLabel}>{sideLabel}</ListItem.Title>}
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  caption: { color: colors.colorNeutral600 },
  sideLabel: { alignSelf: 'flex-end' },
}));
