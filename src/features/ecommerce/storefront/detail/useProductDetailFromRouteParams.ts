import { type RouteProp, useRoute } from '@react-navigation/native';
import {
  usePektoBasketContext,
  usePektoProductDetail,
  usePektoProductDetailByTechnicalId,
} from '@/features/ecommerce/basket';
import type { YeltoBasicProduct } from '@/features/products';
import type { RouteParameters } from '@/navigation/routeParameters';

/** A screen that is opened with a product asks for the rest of it; one that has only its number, for all. */
export function useProductDetailFromRouteParams() {
  const params = useRoute<RouteProp<RouteParameters, 'PEKTO_PRODUCT_DETAIL_SCREEN'>>().params ?? {};
  const product = 'product' in params ? params.product : undefined;
  const technicalId = 'productId' in params ? params.productId : '';
  const context = usePektoBasketContext();
  const byId = usePektoProductDetail({
    productId: product?.id ?? '',
    catalogId: product?.catalogId,
    enabled: Boolean(product),
  });
  const byTechnicalId = usePektoProductDetailByTechnicalId({
    technicalId,
    enabled: !product && Boolean(technicalId),
  });
  const basicProduct: YeltoBasicProduct = product ?? { id: technicalId };
  return {
    basicProduct,
    productDetail: (product ? byId : byTechnicalId).productDetail ?? undefined,
    // Without the customer's catalogue nothing can be asked yet.
    isLoading: context.isLoading || byId.isLoading || byTechnicalId.isLoading,
  };
}
