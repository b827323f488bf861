/*
 * Draws one category as a row that is a single button, with an optional icon, the name and a
 * chevron. The row doesn't decide where a press leads: hasSubCategories changes just the hint for
 * screen readers, so the caller has to keep it in line with what onPress does.
 */
import { useTranslation } from '@/i18n/useTranslation';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';

/**
 * A least height, used as minHeight below: a row with a long name or large text can become taller.
 */
export const ASSORTMENT_CATEGORY_HEIGHT = 72;

type AssortmentCategoryListItemProps = {
  name?: string | null;
  /**
   * Without an icon nothing is drawn in its place, so the name moves to the start of the row.
   */
  icon?: IconSource;
  hasSubCategories?: boolean;
  onPress: () => void;
};

export function AssortmentCategoryListItem({
  name,
  icon,
  hasSubCategories = false,
  onPress,
}: AssortmentCategoryListItemProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <ListItem
      bottomDivider
      accessibilityRole="button"
      accessibilityLabel={name ?? ''}
      accessibilityHint={t(
        hasSubCategories
          ? 'accessibility:Stores.Assortment.CategoryListItem.ShowSubCategories.AccessibilityHint'
          : 'accessibility:Stores.Assortment.CategoryListItem.ShowResults.AccessibilityHint',
      )}
      onPress={onPress}
      containerStyle={styles.row}
    >
      {icon && <ListItem.Icon source={icon} color={theme.colors.colorNeutral800} />}
      <ListItem.Content>
        <ListItem.Title>{name}</ListItem.Title>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(() => ({
  row: { alignItems: 'center', minHeight: ASSORTMENT_CATEGORY_HEIGHT },
}));
