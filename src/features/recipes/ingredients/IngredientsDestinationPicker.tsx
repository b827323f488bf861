/*
 * Offers the places where a recipe's ingredients can go: two shop rows behind feature flags, the
 * customer's own lists, and a footer that creates a new list. It holds no state and moves nothing
 * itself; each press is reported through a callback, and the parent decides what follows. Only the
 * rows of own lists wait for the lists query, so the shop rows and the footer can be used while it
 * loads or after it failed.
 */
import { ListSubTypeV2 } from '@/api/schema/enums';
import { toAnswer } from '@/app/cache/answer';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import {
  isDKMInMaintenanceMode,
  isPektoInMaintenanceMode,
} from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useAllShoppingLists, useCreateTransversalList, useDkmListId } from '@/features/lists';
import { CollectionPicker } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';

type IngredientsDestinationPickerProps = {
  /** A new customer has no list of the main brand yet, and gets one on the way. */
  onPickDkmList: (listId?: string) => void;
  /**
   * Carries no id, unlike the two list callbacks, since there is just one basket row.
   */
  onPickBasket: () => void;
  /**
   * Gets the id of a list whose subtype is Transversal; lists of other subtypes are filtered out
   * before the rows are drawn.
   */
  onPickList: (listId: string) => void;
  /** The new list is there to be picked, or the customer thought better of it. */
  onNewListEnded: () => void;
};

/** A list or the basket for a recipe. */
export function IngredientsDestinationPicker({
  onPickDkmList,
  onPickBasket,
  onPickList,
  onNewListEnded,
}: IngredientsDestinationPickerProps) {
  const { t } = useTranslation();
  const { spacing } = useThemedStyles().theme;
  // The flag decides whether a shop's row exists at all. Maintenance mode only disables it, so
  // with the flag on and the shop closed the row is still seen but can't be pressed.
  const hasDkm = useFeatureFlag('dkm');
  const hasPekto = useFeatureFlag('pekto');
  const isDkmClosed = useRemoteConfig(isDKMInMaintenanceMode);
  const isPektoClosed = useRemoteConfig(isPektoInMaintenanceMode);
  // One answer with a state in "is": unknown shows the spinner, failed the retry, some the rows.
  // In any other state nothing stands between the shop rows and the footer.
  const lists = toAnswer(useAllShoppingLists());
  // The row doesn't wait for this id, so an early press hands undefined to onPickDkmList.
  const { data: dkmListId } = useDkmListId();
  const createList = useCreateTransversalList();
  return (
    <CollectionPicker>
      <CollectionPicker.Header
        title={t('Recipe.Detail.Tabs.Ingredients.AddToList.BottomSheet.Title')}
        subtitle={t('Recipe.Detail.Tabs.Ingredients.AddToList.BottomSheet.Body')}
      />
      {hasDkm && (
        <CollectionPicker.Item
          bottomDivider
          title={t('ShoppingList.Dkm.ListTitle')}
          icon="ShopHarvel"
          disabled={isDkmClosed}
          onPress={() => onPickDkmList(dkmListId)}
        />
      )}
      {hasPekto && (
        <CollectionPicker.Item
          bottomDivider
          title={t('ShoppingList.PektoCart.ListTitle')}
          icon="ShopPikwell"
          disabled={isPektoClosed}
          onPress={onPickBasket}
        />
      )}
      {lists.is === 'unknown' && <ActivityIndicator />}
      {lists.is === 'failed' && (
        <FailureState
          isPage={false}
          onRetry={lists.retry}
          contentStyle={{ paddingVertical: spacing.l }}
        />
      )}
      {lists.is === 'some' &&
        lists.value
          .filter(({ subType }) => subType === ListSubTypeV2.Transversal)
          .map(({ id, name }) => (
            <CollectionPicker.Item
              key={id}
              bottomDivider
              title={name}
              icon="MainNavListsActive"
              onPress={() => onPickList(id)}
            />
          ))}
      <CollectionPicker.Footer
        title={t('Recipe.Detail.Tabs.Ingredients.AddToList.BottomSheet.CreateList')}
        testID="addNewList"
        onPress={() => createList(onNewListEnded, onNewListEnded)}
      />
    </CollectionPicker>
  );
}
