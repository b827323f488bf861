/*
 * Opens a product from the route and frames it with name, picture and brand while the rest loads.
 * The header draws at once from the route's product and fills up as the details arrive. Below it
 * stands the loader, the content or a failure, in that order of precedence.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { isValidString } from '@/app/text/isString';
import { useShoppingListWithoutItems } from '@/features/lists';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ToastDefaults } from '@/ui/toasts/ToastDefaults';
import { useProductDetail } from '../../data/useProductDetail';
import { DetailFailure } from '../DetailFailure';
import { ProductDetail } from '../ProductDetail';
import { ProductDetailContentLoader } from '../ProductDetailContentLoader';
import { TransversalProductDetailContent } from './TransversalProductDetailContent';

type DetailRoute = RouteProp<RouteParameters, 'TRANSVERSAL_PRODUCT_DETAIL_SCREEN'>;

/** A product for the customer's own lists: no store, so no price. */
export function TransversalProductDetailScreen() {
  const navigation = useNavigation();
  const { product, listId } = useRoute<DetailRoute>().params;
  // Only the loading state is used here. Holding back the content until the list has settled keeps
  // its hooks from starting before that.
  const { isLoading: isListLoading } = useShoppingListWithoutItems({ listId });
  const { productDetail, isLoading, isError, refetch } = useProductDetail(product);

  // The large picture comes from the details alone, so a press does nothing until they have
  // arrived with a valid original.
  const showPicture = () => {
    const imageUrl = productDetail?.image?.original;
    if (!isValidString(imageUrl)) return;
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'MODAL_PRODUCT_IMAGE_SCREEN',
      params: { imageUrl, title: productDetail?.name ?? '' },
    });
  };
  // An empty imageUrl also falls through to the thumbnail, because of the || operator. Details
  // that are present win over isError, so the failure shows only without them. The key remounts
  // the content for another article, which drops the list chosen for the previous one.
  return (
    <ProductDetail
      product={{
        name: product.name,
        imageUrl: product.imageUrl || productDetail?.image?.thumbnail,
        brand: productDetail?.brand,
        description: productDetail?.name,
        volume: productDetail?.content,
      }}
      showPrice={false}
      onPressProductImage={showPicture}
    >
      <ToastDefaults />
      {isLoading || isListLoading ? (
        <ProductDetailContentLoader />
      ) : productDetail ? (
        <TransversalProductDetailContent
          key={productDetail.technicalArticleNumber}
          productDetail={productDetail}
          listId={listId}
        />
      ) : (
        <DetailFailure isError={isError} onRetry={() => void refetch()} />
      )}
    </ProductDetail>
  );
}
