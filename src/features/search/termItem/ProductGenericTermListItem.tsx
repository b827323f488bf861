/*
 * Lays out one row: an icon, the term with a line below it, and whatever button the caller hands
 * in. It knows nothing of lists: what a press does and when a sheet opens is up to the caller. The
 * sheet goes to ActionSheetHost, which wraps the row.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { ActionSheetHost } from '@/features/products';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useKeptFocus } from '@/ui/accessibility/useKeptFocus';
import { Text } from '@/ui/text/Text';

type ProductGenericTermListItemProps = {
  searchTerm: string;
  subTitle: string;
  /**
   * A ready element, not a function to call; it is drawn at the end of the row.
   */
  renderButtonComponent: ReactNode;
  /** An open quantity sheet; it slides over the row. */
  renderActionsheetComponent?: ReactNode;
};

/** Offers the customer's own words for a list, in place of a product. */
export const ProductGenericTermListItem = memo(function ProductGenericTermListItem({
  searchTerm,
  subTitle,
  renderButtonComponent,
  renderActionsheetComponent,
}: ProductGenericTermListItemProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const row = useKeptFocus();
  return (
    <ActionSheetHost sheet={renderActionsheetComponent}>
      <View ref={row} style={styles.row}>
        <Icon source="FunctionalEdit" color={theme.colors.colorNeutral800} />
        <View style={styles.texts}>
          <Text.Body medium>{searchTerm}</Text.Body>
          <Text.Subtext style={styles.subTitle}>{subTitle}</Text.Subtext>
        </View>
        {renderButtonComponent}
      </View>
    </ActionSheetHost>
  );
});

/**
 * With flex 1 the texts take just the width that the icon and the button leave, so a long term
 * does not push the button out.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  row: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    padding: spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
    backgroundColor: colors.colorNeutral000,
  },
  texts: { flex: 1 },
  subTitle: { color: colors.colorNeutral600 },
}));
