/*
 * Shows one sheet with a name field for two tasks, chosen by whether a collectionId is given. A
 * submitted name has to meet the schema made from the existing names, and then goes to create or
 * rename. Both wait for the answer of their change before they report success. They differ in
 * failure: create closes the sheet and leaves the message to the user error, while rename keeps it
 * open and shows the message in it too.
 */
import { useState } from 'react';
import { getFirstErrorExtensions } from '@/app/server/clientError';
import { LIMIT_REACHED_ERROR_STATUS_CODE } from '@/app/server/limitReached';
import { useClearUserErrors, useSetUserError } from '@/app/store/useUserError';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { haptics } from '@/platform/haptics';
import { InputNameBottomSheet } from '@/ui/sheets/InputNameBottomSheet';
import { createCollection, renameCollection } from '../changes/collectionChanges';
import { useFavoriteCollectionNames } from '../data/useFavoriteCollections';
import { createCollectionNameSchema, LONGEST_COLLECTION_NAME } from './collectionName';

type Props = {
  /** The collection to rename. Without it a new one is made. */
  collectionId?: string;
  collectionName?: string;
  onClose: () => void;
  /**
   * Called in place of onClose once there is an id, so whoever passes it decides what becomes of
   * the sheet.
   */
  onSuccessCreateCollection?: (collectionId: string) => void;
  /**
   * Also called when the name was submitted unchanged. rename itself doesn't call onClose.
   */
  onSuccessRenameCollection?: (newName: string) => void;
};

/** Asks for the name of a collection. */
export function CreateFavoritesCollectionBottomSheet({
  collectionId,
  collectionName = '',
  onClose,
  onSuccessCreateCollection,
  onSuccessRenameCollection,
}: Props) {
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  const clearErrors = useClearUserErrors();
  const existingNames = useFavoriteCollectionNames();
  // Goes to true and isn't set back, so the loading state lasts until the owner takes the sheet
  // away. Renaming doesn't use it.
  const [isCreating, setIsCreating] = useState(false);
  const [failure, setFailure] = useState<string>();
  // Becomes a part of the translation keys below, so its two values have to match the names used
  // there.
  const mode = collectionId ? 'EditCollection' : 'CreateCollection';

  async function create(name: string) {
    haptics.success();
    setIsCreating(true);
    try {
      const reply = await createCollection({ name }).answer;
      const createdId = reply?.createFavoriteCollection?.collectionId;
      // An answer without an id can't be handed on, so the sheet just closes.
      if (createdId) onSuccessCreateCollection?.(createdId);
      else onClose();
    } catch (error) {
      // The status of the first error tells a full set of collections from other failures; it
      // changes the message and nothing else.
      const isFull = getFirstErrorExtensions(error)?.status === LIMIT_REACHED_ERROR_STATUS_CODE;
      setUserError({
        error,
        message: t(
          isFull
            ? 'errors:Favorites.FavoriteCollection.MaxCollectionsReached'
            : 'errors:Favorites.FavoriteCollection.CreationFailed',
        ),
        tracking: { topic: 'Failed to create a favorite collection' },
      });
      onClose();
    }
  }

  // The id is passed in because the submit handler has already narrowed it to a string; the prop
  // itself may be undefined.
  async function rename(id: string, newName: string) {
    // Clears what an earlier try has left, both in the sheet and in the store, so an old message
    // doesn't stand beside a new attempt.
    setFailure(undefined);
    clearErrors();
    try {
      // An unchanged name skips the request and still counts as a success.
      if (newName !== collectionName) {
        await renameCollection({ collectionId: id, newName }).answer;
      }
      onSuccessRenameCollection?.(newName);
    } catch (error) {
      const message = t('errors:Favorites.FavoriteCollection.EditFailed');
      setFailure(message);
      setUserError({
        error,
        message,
        tracking: { topic: 'Failed to edit a favorite collection' },
      });
    }
  }

  // When creating, currentName is the default '', which required() refuses anyway, so the
  // exception for the current name lets nothing through.
  return (
    <InputNameBottomSheet
      title={t(`Favorites.${mode}.Title`)}
      buttonTitle={t(`Favorites.${mode}.Button.Primary.Title`)}
      inputPlaceholder={t(`Favorites.${mode}.Form.Placeholder`)}
      inputTestId={makeTestID('collectionNameInput')}
      accessibilityErrorTitle={t('GlobalComponents.FormAccessibleErrorSummary.BodyCopy')}
      iconSource="ListsNewList"
      initialName={collectionName}
      maxLength={LONGEST_COLLECTION_NAME}
      validationSchema={createCollectionNameSchema({
        t,
        existingNames,
        currentName: collectionName,
      })}
      isLoading={isCreating}
      failure={failure}
      onClose={onClose}
      onSubmit={({ name }) => void (collectionId ? rename(collectionId, name) : create(name))}
    />
  );
}
