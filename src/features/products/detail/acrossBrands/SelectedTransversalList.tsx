/*
 * Shows a centred row with a short text and a badge that names one list. The list is looked up by
 * its id without its items, and nothing is drawn until one is found.
 */
import { View } from 'react-native';
import { ListSubTypeV2 as ListSubType } from '@/api/schema/enums';
import { useShoppingListWithoutItems } from '@/features/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

/** Names the list that holds the product. */
export function SelectedTransversalList({ listId }: { listId?: string }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { shoppingList } = useShoppingListWithoutItems({ listId });
  // Stays below the hooks, so that the same hooks run whether or not there is a list.
  if (!shoppingList) return null;
  // These two subtypes get a translated title. Any other list, or one without a subtype, shows the
  // name it carries itself.
  const names: Partial<Record<string, string>> = {
    [ListSubType.Dkm]: t('ShoppingList.Dkm.ListTitle'),
    [ListSubType.Rilo]: t('ShoppingList.Rilo.ListTitle'),
  };
  return (
    <View style={styles.row}>
      <Text.Body style={styles.text}>{t('ProductDetail.SelectedList.Title')}</Text.Body>
      <View style={styles.badge}>
        <Text.Subtext medium style={styles.name}>
          {names[shoppingList.subType ?? ''] ?? shoppingList.name}
        </Text.Subtext>
      </View>
    </View>
  );
}

/**
 * Wrapping lets the badge drop to a second line, and its flexShrink keeps a long name from pushing
 * past the row.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    marginBottom: spacing.l,
    padding: spacing.s,
    borderRadius: borderRadius.l,
    backgroundColor: colors.colorPrimary100,
  },
  text: { color: colors.colorNeutral999 },
  badge: {
    flexShrink: 1,
    paddingHorizontal: spacing.xs,
    borderRadius: borderRadius.xs,
    backgroundColor: colors.colorPrimary500,
  },
  name: { color: colors.colorNeutral000 },
}));
