import { useIsFocused } from '@react-navigation/native';
import type { Answer } from '@/app/cache/answer';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import type { ShoppingListItem } from '../../domain/listTypes';
import { ListBottomBar } from '../body/ListBottomBar';
import type { ListBrand } from '../storeList/listBrands';
import { useOnArrival } from '../storeList/useOnArrival';
import { HiddenPrice } from './HiddenPrice';
import { formatSum } from './formatSum';
import { ShoppingListPricePreview } from './ShoppingListPricePreview';
import { useShoppingListPrice } from './useShoppingListPrice';

type ShoppingListFooterProps = {
  /** What is still to buy. */
  items: readonly ShoppingListItem[];
  brand: ListBrand;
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
  const { price, isLoading, isError } = useShoppingListPrice({
    placeId: preferredStoreID,
    items,
    options: { enabled: isFocused && !isInMaintenanceMode },
  });

  const showPreview = () =>
    showBottomSheet({
      component: (
        <ShoppingListPricePreview
          brand={brand}
          preferredStoreName={preferredStoreName}
          price={price}
          onPressShowPriceCalculation={() => {
            closeBottomSheet();
            onPressTotalPrice();
          }}
        />
      ),
      props: { draggable: false },
    });
  // What an open sheet says stays: it waits for the sum, unless there will be none.
  const isSettled = price !== undefined || isError || !isInternetReachable || !isRegistered;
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
