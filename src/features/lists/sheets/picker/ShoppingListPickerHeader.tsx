/*
 * Titles the picker according to whether the customer has lists.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { BottomSheetHeader } from '@/ui/sheets/BottomSheetHeader';
import { useShoppingLists } from '../../data/shoppingLists';

export function ShoppingListPickerHeader({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const { spacing } = useThemedStyles().theme;
  const { data: lists } = useShoppingLists();
  // Unknown lists count as present, so the invitation to create one appears only when the answer
  // is known to be empty, and does not flash up during loading.
  const about = !lists || lists.length > 0 ? 'ProductDetail.Lists' : 'ProductDetail.Lists.Create';
  return (
    <BottomSheetHeader
      title={t(`${about}.Title`)}
      subtitle={t(`${about}.Body`)}
      onClose={onClose}
      containerStyle={{ padding: spacing.m }}
    />
  );
}
