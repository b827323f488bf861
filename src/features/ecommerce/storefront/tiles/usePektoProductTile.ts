import { useNavigation } from '@react-navigation/native';
import type { OrderUnit } from '@/api/schema';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { getShownBasket, usePektoBasketLine } from '@/features/ecommerce/basket';
import { useFavoriteActions, useIsFavoriteProduct } from '@/features/favorites';
import type { YeltoBasicProduct } from '@/features/products';
import { getPektoProductDefaultQuantity } from '../domain/defaultQuantity';
import { usePektoProductTiles } from './PektoProductTilesProvider';
import { trackPektoProductClick } from './trackPektoProductClick';

type TileOptions = {
  product: YeltoBasicProduct;
  tracking: {
    productList?: string;
    /** Counted from 0. */
    productPosition?: number;
  };
  /** Where a press on the tile counts for another list. */
  trackedClickList?: string;
};

/** What a tile of the web shop shows of the customer, and what its presses do. */
export function usePektoProductTile({
  product,
  tracking,
  trackedClickList = tracking.productList,
}: TileOptions) {
  const navigation = useNavigation();
  const {
    activeProductId,
    setActiveProductId,
    handleAddItemToBasket,
    handleUpdateItemInBasket,
    handleDeleteItemFromBasket,
  } = usePektoProductTiles();
  const line = usePektoBasketLine(product.id);
  const productInBasket = line.is === 'some' ? line.value : null;
  const { isFavoriteProduct: isFavorite } = useIsFavoriteProduct(product.technicalArticleNumber);
  const { handleToggleFavoriteProduct } = useFavoriteActions();

  return {
    isAddingToBasket: activeProductId === product.id,
    isFavorite,
    productInBasket,
    isBasketLoading: line.is === 'unknown',
    // Offline a press says why it can't work.
    askBasketAgain: line.is === 'failed' && !line.isPaused ? line.retry : undefined,
    handlePressTile: useLatestCallback(() => {
      trackPektoProductClick({
        product,
        productInBasket,
        list: trackedClickList,
        positionInList: tracking.productPosition,
      });
      navigation.navigate('PEKTO_PRODUCT_DETAIL_SCREEN', { product });
    }),
    handlePressActionButton: useLatestCallback(() => {
      const openSheet = () => setActiveProductId(product.id);
      const [orderUnit, ...otherUnits] = product.orderUnits ?? [];
      // With a choice of units the sheet asks first.
      if (findShownLine(product.id) || !orderUnit || otherUnits.length > 0) openSheet();
      else {
        handleAddItemToBasket({
          productItem: product,
          orderUnit,
          quantity: getPektoProductDefaultQuantity(product),
          tracking: { cartMethod: 'click: button', ...tracking },
          onSuccessAddToBasket: openSheet,
        });
      }
    }),
    handleAddOrUpdateProduct: useLatestCallback(
      (quantity: number, orderUnit: OrderUnit, { cartMethod }: { cartMethod: string }) => {
        const amount = { quantity, orderUnit };
        const line = findShownLine(product.id);
        if (line) {
          handleUpdateItemInBasket({
            productInBasket: line,
            ...amount,
            tracking: { cartMethod, ...tracking },
          });
        } else {
          // Whatever was pressed in the sheet, analytics knows one way to add with it.
          handleAddItemToBasket({
            productItem: product,
            ...amount,
            tracking: { cartMethod: 'click: +/-', ...tracking },
          });
        }
      },
    ),
    handleDeleteProduct: useLatestCallback(() => {
      const line = findShownLine(product.id);
      if (line) {
        handleDeleteItemFromBasket({
          productInBasket: line,
          tracking: { ...tracking, cartMethod: 'click: trashcan' },
        });
      }
    }),
    handleCloseAddToBasket: useLatestCallback(() => setActiveProductId(undefined)),
    handleNavigateToProductAlternatives: useLatestCallback(() =>
      navigation.navigate('PEKTO_PRODUCT_SWAP_SCREEN', { product }),
    ),
    handleOnPressFavorite: useLatestCallback(() =>
      handleToggleFavoriteProduct({ isFavorite, product: { ...product, longName: product.name } }),
    ),
  };
}

/** Fast fingers are ahead of the drawing. */
const findShownLine = (productId: string) =>
  getShownBasket()?.pektoBasket?.items?.find((line) => line.productId === productId);
