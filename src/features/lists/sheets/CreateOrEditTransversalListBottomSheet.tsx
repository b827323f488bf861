/*
 * Serves both creating and renaming with one input sheet, where the presence of listId decides the
 * texts, the saving and the callback. A submitted name goes to save, which stores it if needed and
 * then tells the caller.
 */
import { object, string } from 'yup';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { InputNameBottomSheet } from '@/ui/sheets/InputNameBottomSheet';
import { useShoppingListActions } from '../actions/useShoppingListActions';

type Props = {
  /** The list to rename. Without it a new one is made. */
  listId?: string;
  /**
   * Fills the input at the start and is what a submitted name is compared with.
   */
  listName?: string;
  onClose: () => void;
  /** The new list can be opened. */
  onCreateSuccessHandler?: (listId: string) => void;
  onUpdateSuccessHandler?: () => void;
};

/**
 * Used for both the input's own limit and the validation, so the two cannot drift apart.
 */
const LONGEST_NAME = 32;

/** Asks for the name of one of the customer's own lists. */
export function CreateOrEditTransversalListBottomSheet({
  listId,
  listName = '',
  onClose,
  onCreateSuccessHandler,
  onUpdateSuccessHandler,
}: Props) {
  const { t } = useTranslation();
  const { handleCreateOrUpdateList } = useShoppingListActions({ listId });
  const mode = listId ? 'EditName' : 'CreateName';

  const invalidName = t('errors:ShoppingLists.AddList.ListNameBottomSheet.EditName.InvalidName');
  // Trimming comes before the tests, so a name of three spaces turns empty and fails as missing.
  const validationSchema = object({
    name: string()
      .trim()
      .required(t('errors:ShoppingLists.AddList.ListNameBottomSheet.Required'))
      .min(1, invalidName)
      .max(LONGEST_NAME, invalidName),
  });

  function save(name: string) {
    // Renaming 'Food' to 'Food' stores nothing, but still counts as done, so the update handler
    // runs. Without a listId this is falsy and a list is created.
    const isUnchanged = listId && name === listName;
    const savedId = isUnchanged
      ? listId
      : handleCreateOrUpdateList(name, ListSubTypeV2.Transversal);
    // A new list is announced only if an id came back.
    if (listId) onUpdateSuccessHandler?.();
    else if (savedId) onCreateSuccessHandler?.(savedId);
  }

  return (
    <InputNameBottomSheet
      title={t(`ShoppingLists.AddList.ListNameBottomSheet.${mode}.Title`)}
      buttonTitle={t(`ShoppingLists.AddList.ListNameBottomSheet.${mode}.Button.Primary.Title`)}
      inputPlaceholder={t('ShoppingLists.AddList.PlaceholderField.ListName')}
      inputTestId={makeTestID('transversalListNameInput')}
      accessibilityErrorTitle={t('GlobalComponents.FormAccessibleErrorSummary.BodyCopy')}
      iconSource="ListsNewList"
      initialName={listName}
      maxLength={LONGEST_NAME}
      validationSchema={validationSchema}
      onClose={onClose}
      onSubmit={({ name }) => save(name)}
    />
  );
}
