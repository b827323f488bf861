/*
 * Chooses between two rows for the same term. With a listId the row is tied to that list, and its
 * button follows the item there. Without one, the button opens a picker for the lists instead.
 */
import { memo } from 'react';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { useShoppingListPickerBottomSheet } from '@/features/lists';
import { ProductButton } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { GenericTermListItem } from './GenericTermListItem';
import { ProductGenericTermListItem } from './ProductGenericTermListItem';

type TransversalGenericTermListItemProps = {
  searchValue: string;
  /** The list that is being filled. Without one the customer chooses. */
  listId?: string;
};

/** The term as an item of one of the customer's own lists. */
export const TransversalGenericTermListItem = memo(function TransversalGenericTermListItem({
  searchValue,
  listId,
}: TransversalGenericTermListItemProps) {
  // An empty listId counts as none and leads to the picker.
  return listId ? (
    <GenericTermListItem
      searchValue={searchValue}
      listId={listId}
      listSubType={ListSubTypeV2.Transversal}
    />
  ) : (
    <TermForAnyList searchValue={searchValue} />
  );
});

/**
 * Knows no list, so its button gets no quantity and no checked state. As a component of its own it
 * calls the picker's hook only where it is needed.
 */
function TermForAnyList({ searchValue }: { searchValue: string }) {
  const { t } = useTranslation();
  const { showShoppingListPickerBottomSheet } = useShoppingListPickerBottomSheet({
    item: searchValue,
    tracking: { list: 'search results' },
  });
  return (
    <ProductGenericTermListItem
      searchTerm={searchValue}
      subTitle={t('Global.ProductSearch.GenericTerm.BodyCopy', { genericTerm: searchValue.trim() })}
      renderButtonComponent={<ProductButton onCreate={showShoppingListPickerBottomSheet} />}
    />
  );
}
