/*
 * Draws one term of a search history, with a button beside it to forget it. A press on the term
 * closes the keyboard and hands on the term, while the close button hands on the index. The row
 * itself changes nothing in the history.
 */
import { Keyboard, View } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { Text } from '@/ui/text/Text';

type SearchHistoryListItemProps = {
  /** The term. */
  item: string;
  /**
   * Deleting goes by this position and not by the term, so it has to match the order of the stored
   * list.
   */
  index: number;
  onItemPressed: (term: string) => void;
  onDeletePressed: (index: number) => void;
  /**
   * UniversalSearchHistoryView passes the term into this label, so that the close buttons of
   * different rows can be told apart by ear.
   */
  accessibilityLabelClose?: string;
};

/** Two controls side by side: a screen reader couldn't reach one inside the other. */
export function SearchHistoryListItem({
  item,
  index,
  onItemPressed,
  onDeletePressed,
  accessibilityLabelClose,
}: SearchHistoryListItemProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={styles.row}>
      <PressableArea
        accessibilityRole="button"
        onPress={() => {
          // SearchHistoryList lets a handled tap through without closing the keyboard, so it is
          // closed here.
          Keyboard.dismiss();
          onItemPressed(item);
        }}
        style={({ pressed }) => [styles.term, pressed && styles.pressed]}
      >
        <Icon source="FunctionalClock" color={theme.colors.colorNeutral500} />
        <Text.Body style={styles.text}>{item}</Text.Body>
      </PressableArea>
      <CloseButton
        accessibilityRole="imagebutton"
        accessibilityLabel={accessibilityLabelClose}
        onClose={() => onDeletePressed(index)}
        style={styles.close}
      />
    </View>
  );
}

/**
 * The padding belongs to the term and not to the row, so it can be pressed too. With flex 1 a long
 * term wraps in the space beside the close button instead of pushing it out.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
  },
  term: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  pressed: { backgroundColor: colors.colorNeutral100 },
  text: { flex: 1 },
  close: { marginHorizontal: spacing.m },
}));
