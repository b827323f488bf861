/*
 * Renders a ticked-off item as one struck-through line of muted text, without picture, amount or
 * price. StoreListItem picks it for the 'checked' kind and supplies the check box and the swipe
 * around it.
 */
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import { getItemName } from '../../domain/getItemName';
import type { ShoppingListItem } from '../../domain/listTypes';

/** Done with: its words are enough to find it again. */
export function CheckedListItem({ item }: { item: ShoppingListItem }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.frame}>
      <Text.Subtext testID={makeTestID(`shoppingListItemChecked_${item.id}`)} style={styles.text}>
        {getItemName(item)}
      </Text.Subtext>
    </View>
  );
}

/**
 * No left padding is set, because the row around it already leaves a gap after the check box.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  frame: {
    paddingVertical: spacing.m,
    paddingRight: spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
  },
  text: { color: colors.colorNeutral400, textDecorationLine: 'line-through' },
}));
