/*
 * Lets the customer choose whether ingredients go to a list as text or are turned into products.
 * The product choice is passed on at once. The text choice only sets a flag, and an effect acts on
 * it when the list has loaded or has failed to load, ending in onTextAdded or onTextRefused.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useSetUserError } from '@/app/store/useUserError';
import { CollectionPicker } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { useAddIngredientsAsText } from './useAddIngredientsAsText';

type ConversionMethodPickerProps = {
  /** One of the customer's own. */
  listId: string;
  ingredients: string[];
  onPickProducts: () => void;
  onTextAdded: () => void;
  /** Nothing was added, which the customer knows. */
  onTextRefused: () => void;
};

const TEXTS = 'pekto:Recipe.Detail.Tabs.Ingredients.AddToList.ConversionMethod.BottomSheet';

/** Ingredients become products, or stay words. */
export function ConversionMethodPicker({
  listId,
  ingredients,
  onPickProducts,
  onTextAdded,
  onTextRefused,
}: ConversionMethodPickerProps) {
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  const { addAsText, isError } = useAddIngredientsAsText(listId);
  // Never goes back to false, and disables the text row so that a second tap can't add again.
  const [isTextPicked, setIsTextPicked] = useState(false);

  // The list can still be on its way.
  const isDecided = isTextPicked && Boolean(addAsText ?? isError);
  // Reads the newest props without being a dependency of the effect. With fresh callbacks as
  // dependencies, a render could add the ingredients twice.
  const finish = useEffectEvent(() => {
    if (addAsText?.(ingredients)) return onTextAdded();
    // Stays undefined when the list failed to load; the limit text is for a loaded list that
    // refused.
    const message = addAsText && t('errors:ShoppingLists.AddToList.LimitIsReached');
    setUserError({ error: {}, message, tracking: { topic: 'Create List item error' } });
    onTextRefused();
  });
  useEffect(() => {
    if (isDecided) finish();
  }, [isDecided]);

  return (
    <CollectionPicker>
      <CollectionPicker.Header title={t(`${TEXTS}.Title`)} subtitle={t(`${TEXTS}.Subtitle`)} />
      <CollectionPicker.Item
        bottomDivider
        title={t(`${TEXTS}.Item.TextItem.Title`)}
        text={t(`${TEXTS}.Item.TextItem.Text`)}
        icon="FunctionalEdit"
        disabled={isTextPicked}
        onPress={() => setIsTextPicked(true)}
      />
      <CollectionPicker.Item
        bottomDivider
        title={t(`${TEXTS}.Item.Product.Title`)}
        text={t(`${TEXTS}.Item.Product.Text`)}
        icon="CategoryPlaceholder"
        onPress={onPickProducts}
      />
    </CollectionPicker>
  );
}
