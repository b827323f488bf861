/*
 * Offers the web shop's basket as a row and, when pressed, leads to the product's detail screen
 * with the order to add it to the basket. Nothing is added here.
 */
import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import {
  usePektoBasketContextBasketItemsProductImages,
  usePektoProductDetailByTechnicalId,
} from '@/features/ecommerce/basket';
import type { YeltoBasicProduct } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { ShoppingListPickerItem } from './ShoppingListPickerItem';

type PektoBasketListPickerItemProps = {
  product: YeltoBasicProduct;
  /** The chosen shop has the product, as far as is known. */
  showPektoBasket: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The basket of the web shop. */
export function PektoBasketListPickerItem({
  product,
  showPektoBasket,
  containerStyle,
}: PektoBasketListPickerItemProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { closeBottomSheet, onBottomSheetClosed } = useBottomSheetActions();
  const isRegistered = useIsUserRegistered();
  // An empty id stands for a product without an article number and keeps the query below switched
  // off.
  const productId = product.technicalArticleNumber ?? '';
  // The next screen needs it too.
  const { productDetail } = usePektoProductDetailByTechnicalId({
    technicalId: productId,
    enabled: productId !== '' && showPektoBasket,
  });
  const count = usePektoBasketContextBasketItemsProductImages()?.length;
  // Hidden only if all three hold: no detail, a registered customer and showPektoBasket false.
  // Without an account the row stays, and with showPektoBasket true it does not wait for the
  // detail.
  if (!productDetail && isRegistered && !showPektoBasket) return null;
  return (
    <ShoppingListPickerItem
      title={t('ShoppingList.PektoCart.ListTitle')}
      subTitle={count ? t('ProductDetail.Lists.ListItem.SubText', { count }) : undefined}
      icon="ShopPikwell"
      containerStyle={containerStyle}
      onPress={() => {
        // Handed over before the sheet is told to close, so the navigation is in place by the time
        // it has closed.
        onBottomSheetClosed(() =>
          navigation.navigate('PEKTO_PRODUCT_DETAIL_SCREEN', { productId, addItemToBasket: true }),
        );
        closeBottomSheet();
      }}
    />
  );
}
