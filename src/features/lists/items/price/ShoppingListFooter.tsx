/*
 * Shows the sum of the open items in the bar below the list and opens a sheet with its details.
 * The price comes from useShoppingListPrice, which waits for a pause in the changes before it
 * counts again. A press on the sum opens the sheet, and so does a link, once it is clear whether
 * there will be a sum. Customers who aren't registered get HiddenPrice in the header instead.
 */
import { useIsFocused } from '@react-navigation/native';
import type { Answer } from '@/app/cache/answer';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { formatSum } from '@/app/numbers/formatSum';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import type { ShoppingListItem } from '../../domain/listTypes';
import { ListBottomBar } from '../body/ListBottomBar';
import type { ListBrand } from '../storeList/listBrands';
import { useOnArrival } from '../storeList/useOnArrival';
import { HiddenPrice } from './HiddenPrice';
import { ShoppingListPricePreview } from './ShoppingListPricePreview';
import { useShoppingListPrice } from './useShoppingListPrice';

export type ShoppingListFooterProps = {
  /** What is still to buy. */
  items: readonly ShoppingListItem[];
  brand: ListBrand;
  /**
   * An Answer and not a bare id: the price hook maps it into the variables of its query.
   */
  preferredStoreID: Answer<string>;
  preferredStoreName?: string;
  isInMaintenanceMode: boolean;
  onPressAddProduct: () => void;
  /** How is the sum made? */
  onPressTotalPrice: () => void;
  /** A link leads to the sum. */
  shouldOpenTotalPrice?: boolean;
};

/** What the list comes to in the customer's store, and the way to put more on it. */
export function ShoppingListFooter({
  items,
  brand,
  preferredStoreID,
  preferredStoreName,
  isInMaintenanceMode,
  onPressAddProduct,
  onPressTotalPrice,
  shouldOpenTotalPrice = false,
}: ShoppingListFooterProps) {
  const { t } = useTranslation();
  const { isInternetReachable } = useInternetStatus();
  const isRegistered = useIsUserRegistered();
  const isFocused = useIsFocused();
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  // No sum is asked for while another screen is in front or the shop is in maintenance.
  const { price, isLoading, isError, refetch } = useShoppingListPrice({
    placeId: preferredStoreID,
    items,
    options: { enabled: isFocused && !isInMaintenanceMode },
  });

  // The sheet's element is made at the press and keeps the props of that moment. It therefore
  // calls the price hook itself and isn't handed the sum.
  function showPreview() {
    // A failed sum is asked for again, but the sheet opens without waiting for it.
    if (isError) void refetch();
    showBottomSheet({
      component: (
        <ShoppingListPricePreview
          brand={brand}
          preferredStoreName={preferredStoreName}
          preferredStoreID={preferredStoreID}
          items={items}
          isInMaintenanceMode={isInMaintenanceMode}
          onPressShowPriceCalculation={() => {
            closeBottomSheet();
            onPressTotalPrice();
          }}
        />
      ),
      props: { draggable: false },
    });
  }
  // The sheet waits for the sum, unless there will be none.
  const isSettled = price !== undefined || isError || !isInternetReachable || !isRegistered;
  // Registered, online and without an error, this stays false while the price is undefined and
  // turns true when it comes. Without priced products the hook gives a sum of zeros at once, so
  // nothing is waited for. Without the link it stays false throughout.
  useOnArrival(shouldOpenTotalPrice && isSettled, showPreview);

  return (
    <ListBottomBar
      isLoading={isLoading}
      headerCopy={
        isLoading
          ? undefined
          : t(`ShoppingList.${brand.textSegment}.MenuCardTitle.TotalPrice`, {
              price: formatSum(price?.totalPriceIncludingDiscount),
            })
      }
      headerLoader={isRegistered ? undefined : <HiddenPrice brand={brand} />}
      pressableIcon
      onHeaderPress={showPreview}
      onPressAddProduct={onPressAddProduct}
    />
  );
}
