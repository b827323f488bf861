/*
 * Turns a list into products, lets the customer change them once more and hands what is to be
 * ordered to the parent. `useConvertedList` holds the entries: new amounts reach it through the
 * section list, and a replacement product comes in by the route's params and is swapped in by an
 * effect. Confirming and cancelling go through the alerts of `useExportAlerts` where something
 * would be lost.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import type { PektoShopName } from '@/api/schema/enums';
import { PektoSectionListContentLoader } from '@/features/ecommerce/basket';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { FailureState } from '@/ui/states/FailureState';
import type { OrderLimitInfo } from '../conversion/useConversionRefusals';
import { isToOrder, type OrderableListItem } from './convertedList';
import { ShoppingListToBasketFooter } from './ShoppingListToBasketFooter';
import { ShoppingListToBasketSectionList } from './ShoppingListToBasketSectionList';
import { useConvertedList } from './useConvertedList';
import { useExportAlerts } from './useExportAlerts';

type Props = {
  listId: string;
  isDkmList: boolean;
  /** Of a brand's list. */
  shopName: PektoShopName | undefined;
  isPerformingConversion: boolean;
  orderLimitInfo: OrderLimitInfo | undefined;
  onConfirmConversion: (items: OrderableListItem[]) => void;
};

/** The last look at what a list becomes in the basket. */
export function ShoppingListToBasketVerifyStep({
  listId,
  isDkmList,
  shopName,
  isPerformingConversion,
  orderLimitInfo,
  onConfirmConversion,
}: Props) {
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { swappedProduct, swappedUnavailableItemDescription: replaced } =
    useRoute<RouteProp<RouteParameters, 'SHOPPING_LIST_TO_BASKET_STEPS_SCREEN'>>().params;
  const list = useConvertedList(listId, shopName);
  const { available, unavailable, handleSwapItemInList } = list;
  const { askToLeave, askToLeaveOut } = useExportAlerts({ isDkmList });

  // The swap needs both the product and the description of the entry that it replaces. It is done
  // again whenever `handleSwapItemInList` is a new function, so repeating it with the same pair
  // has to end in the same list.
  useEffect(() => {
    if (swappedProduct && replaced) handleSwapItemInList(replaced, swappedProduct);
  }, [handleSwapItemInList, replaced, swappedProduct]);

  // These returns stand after the hooks, since React needs the same hooks in the same order on
  // each render.
  if (list.isLoading) return <PektoSectionListContentLoader />;
  if (list.isError) return <FailureState onRetry={list.refetch} />;

  // What `isToOrder` turns down stays on the screen but isn't sent. Of 3 available entries with
  // one turned down, 2 go to the parent; with none left, confirming is disabled.
  const items = available.filter(isToOrder);
  // With even one unavailable entry this is handed to `askToLeaveOut` instead of being called at
  // once.
  const confirm = () => onConfirmConversion(items);
  // A list without entries gets no footer, as there is nothing to confirm, and the section list
  // shows its empty state.
  return (
    <View style={styles.page}>
      <ShoppingListToBasketSectionList
        available={available}
        unavailable={unavailable}
        shopName={shopName}
        onUpdate={list.handleUpdateItemInList}
        orderLimitInfo={orderLimitInfo}
        isPerformingConversion={isPerformingConversion}
      />
      {available.length + unavailable.length > 0 && (
        <ShoppingListToBasketFooter
          isConfirmDisabled={items.length === 0}
          isConfirmLoading={isPerformingConversion}
          isCancelDisabled={isPerformingConversion}
          onConfirm={() => (unavailable.length > 0 ? askToLeaveOut(confirm) : confirm())}
          onCancel={() => askToLeave(() => navigation.goBack())}
        />
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral100 },
}));
