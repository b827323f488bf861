import { useFeatureFlag } from '@/app/configuration/featureFlags';
import {
  isDKMInMaintenanceMode,
  isPektoInMaintenanceMode,
  isRiloInMaintenanceMode,
} from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import {
  usePektoBasketContextBasketItemsProductImages,
  usePektoBasketContextHasSelectedHandoverPoint,
} from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { BottomSheetHeader } from '@/ui/sheets/BottomSheetHeader';
import {
  useDkmListId,
  useDkmListTotalItems,
  useRiloListId,
  useRiloListTotalItems,
} from '../data/shoppingLists';
import { ShoppingListPickerItem } from '../sheets/picker/ShoppingListPickerItem';

export type CollectionKind = 'transversal' | 'dkm' | 'rilo' | 'pekto';

/** What can be added to the overview. Of everything but the customer's own lists there is one at most. */
export function CreateCollectionPicker({ onPress }: { onPress: (kind: CollectionKind) => void }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const count = (products?: number | null) =>
    t('ShoppingLists.AddList.FieldValue', { count: products ?? 0 });

  const hasDkm = useFeatureFlag('dkm');
  const isDkmClosed = useRemoteConfig(isDKMInMaintenanceMode);
  const { data: dkmListId } = useDkmListId();
  const { data: dkmItems } = useDkmListTotalItems();

  const hasRilo = useFeatureFlag('rilo');
  const isRiloClosed = useRemoteConfig(isRiloInMaintenanceMode);
  const { data: riloListId } = useRiloListId();
  const { data: riloItems } = useRiloListTotalItems();

  const hasPekto = useFeatureFlag('pekto');
  const isPektoClosed = useRemoteConfig(isPektoInMaintenanceMode);
  const hasHandoverPoint = usePektoBasketContextHasSelectedHandoverPoint();
  const productsInBasket = usePektoBasketContextBasketItemsProductImages()?.length;

  return (
    <>
      <BottomSheetHeader
        title={t('ShoppingLists.AddList.BottomSheet.Title')}
        subtitle={t('ShoppingLists.AddList.BottomSheet.Body')}
        containerStyle={styles.header}
      />
      <ShoppingListPickerItem
        title={t('ShoppingLists.AddList.BottomSheet.ListType.Transversal')}
        icon="MainNavListsActive"
        onPress={() => onPress('transversal')}
      />
      {hasDkm && (
        <ShoppingListPickerItem
          title={t('ShoppingLists.AddList.BottomSheet.ListType.Harvel')}
          subTitle={dkmListId && count(dkmItems)}
          icon="ShopHarvel"
          disabled={Boolean(dkmListId) || isDkmClosed}
          onPress={() => onPress('dkm')}
        />
      )}
      {hasRilo && (
        <ShoppingListPickerItem
          title={t('ShoppingLists.AddList.BottomSheet.ListType.Rilo')}
          subTitle={riloListId && count(riloItems)}
          icon="ShopRilo"
          disabled={Boolean(riloListId) || isRiloClosed}
          onPress={() => onPress('rilo')}
        />
      )}
      {hasPekto && (
        <ShoppingListPickerItem
          title={t('ShoppingLists.AddList.BottomSheet.ListType.PektoShoppingCart')}
          subTitle={productsInBasket ? count(productsInBasket) : undefined}
          icon="ShopPikwell"
          badge={hasHandoverPoint === false ? t('BottomNavTab.Badge.New') : undefined}
          disabled={isPektoClosed || hasHandoverPoint}
          onPress={() => onPress('pekto')}
        />
      )}
    </>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  header: { padding: spacing.m },
}));
