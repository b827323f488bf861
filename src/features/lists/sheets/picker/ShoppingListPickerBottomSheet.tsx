/*
 * Decides which rows the picker has and in what order: the basket, the brand's list, then the
 * customer's own lists. Feature flags, the kind of item and the loaded lists settle this, and the
 * rows handle their presses themselves. If the lists are missing after loading, a failure with a
 * retry appears, and the basket can still be offered above it.
 */
import { ListSubTypeV2, StoreTypeV3 } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { isString } from '@/app/text/isString';
import { getStoreTypesFromChannels } from '@/features/products';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { useAllShoppingLists } from '../../data/shoppingLists';
import { getItemSubTypes } from '../../domain/itemSubTypes';
import { DKMListPickerItem } from './DKMListPickerItem';
import { PektoBasketListPickerItem } from './PektoBasketListPickerItem';
import { TransversalListPickerItem } from './TransversalListPickerItem';
import type { ShoppingListPickerOptions } from './useShoppingListPickerBottomSheet';

/** The basket and the lists on which something can go. */
export function ShoppingListPickerBottomSheet({
  item,
  tracking,
  addToPektoBasketTracking,
  showPektoBasket = true,
  onAddToTransversalList,
  onAddToDkmList,
}: ShoppingListPickerOptions) {
  const { styles } = useThemedStyles(themedStyles);
  const hasPekto = useFeatureFlag('pekto');
  const hasDkm = useFeatureFlag('dkm');
  const { data: lists, isLoading, refetch } = useAllShoppingLists();
  if (isLoading) return <ActivityIndicator />;

  const ownLists = (lists ?? []).filter(({ subType }) => subType === ListSubTypeV2.Transversal);
  // Needs loaded lists, so the brand's row does not stand beside the failure.
  const isForDkm =
    Boolean(lists) && hasDkm && getItemSubTypes({ item }).includes(ListSubTypeV2.Dkm);
  // The basket needs the flag, the caller's tracking and a product sold there. The JSX tests
  // isString again because this boolean does not narrow the type of item.
  const isForPekto = hasPekto && Boolean(addToPektoBasketTracking) && isSoldByPekto(item);
  // A row gets a divider only if another may follow. With the brand's list and two own lists, the
  // brand's row and the first own list have one, and the last has none.
  return (
    <>
      {isForPekto && !isString(item) && (
        <PektoBasketListPickerItem
          product={item}
          showPektoBasket={showPektoBasket}
          containerStyle={(isForDkm || ownLists.length > 0) && styles.divider}
        />
      )}
      {isForDkm && (
        <DKMListPickerItem
          item={item}
          tracking={tracking}
          onPress={onAddToDkmList}
          containerStyle={ownLists.length > 0 && styles.divider}
        />
      )}
      {ownLists.map((list, index) => (
        <TransversalListPickerItem
          key={list.id}
          list={list}
          item={item}
          tracking={tracking}
          onPress={onAddToTransversalList}
          containerStyle={index < ownLists.length - 1 && styles.divider}
        />
      ))}
      {!lists && <FailureState isPage={false} onRetry={refetch} />}
    </>
  );
}

/**
 * Words are never sold; a product without channels is treated as having an empty set of them.
 */
const isSoldByPekto = (item: ShoppingListPickerOptions['item']) =>
  !isString(item) &&
  getStoreTypesFromChannels(item.channelAvailability ?? []).includes(StoreTypeV3.Pikwell);

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  divider: { borderBottomWidth: 1, borderBottomColor: colors.colorNeutral100 },
}));
