import { ListSubTypeV2 } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import {
  isDKMInMaintenanceMode,
  isPektoInMaintenanceMode,
} from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useCreateTransversalList, useDkmListId, useShoppingLists } from '@/features/lists';
import { CollectionPicker } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import type { IconSource } from '@/theme/icons/iconSource';
import { useAddIngredientsAsText } from './useAddIngredientsAsText';

type IngredientsDestinationPickerProps = {
  ingredients: string[];
  onPickBasket: () => void;
  onPickList: () => void;
  onListCreated: () => void;
};

/** The basket finds products for the ingredients; lists take them as words. */
export function IngredientsDestinationPicker({
  ingredients,
  onPickBasket,
  onPickList,
  onListCreated,
}: IngredientsDestinationPickerProps) {
  const { t } = useTranslation();
  const hasDkm = useFeatureFlag('dkm');
  const hasPekto = useFeatureFlag('pekto');
  const isDkmClosed = useRemoteConfig(isDKMInMaintenanceMode);
  const isPektoClosed = useRemoteConfig(isPektoInMaintenanceMode);
  const { data: lists = [] } = useShoppingLists();
  const { data: dkmListId } = useDkmListId();
  const createList = useCreateTransversalList();
  const row = { ingredients, onPick: onPickList };
  return (
    <CollectionPicker>
      <CollectionPicker.Header
        title={t('Recipe.Detail.Tabs.Ingredients.AddToList.BottomSheet.Title')}
      />
      {hasDkm && (
        <ListRow
          {...row}
          title={t('ShoppingList.Dkm.ListTitle')}
          icon="ShopHarvel"
          listId={dkmListId}
          listSubType={ListSubTypeV2.Dkm}
          disabled={isDkmClosed}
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
      {lists
        .filter(({ subType }) => subType === ListSubTypeV2.Transversal)
        .map(({ id, name }) => (
          <ListRow
            {...row}
            key={id}
            title={name}
            icon="MainNavListsActive"
            listId={id}
            listSubType={ListSubTypeV2.Transversal}
          />
        ))}
      <CollectionPicker.Footer
        title={t('Recipe.Detail.Tabs.Ingredients.AddToList.BottomSheet.CreateList')}
        testID="addNewList"
        onPress={() => createList(onListCreated)}
      />
    </CollectionPicker>
  );
}

type ListRowProps = {
  title: string;
  icon: IconSource;
  ingredients: string[];
  listId?: string;
  listSubType: ListSubTypeV2;
  disabled?: boolean;
  onPick: () => void;
};

function ListRow({ ingredients, listId, listSubType, disabled, onPick, ...row }: ListRowProps) {
  const add = useAddIngredientsAsText({ listId, listSubType });
  return (
    <CollectionPicker.Item
      {...row}
      bottomDivider
      disabled={disabled || !add}
      onPress={() => {
        onPick();
        add?.(ingredients);
      }}
    />
  );
}
