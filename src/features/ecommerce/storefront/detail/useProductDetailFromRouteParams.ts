import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import {
  usePektoBasketContext,
  usePektoBasketContextCatalogId,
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
  const byTechnicalId = useDetailByNumber(product ? '' : technicalId);
  const basicProduct: YeltoBasicProduct = product ?? { id: technicalId };
  return {
    basicProduct,
    productDetail: (product ? byId : byTechnicalId).productDetail ?? undefined,
    // Without the customer's catalogue nothing can be asked yet.
    isLoading: context.isLoading || byId.isLoading || byTechnicalId.isLoading,
  };
}

/** Once it is found, it stays that of the shop where it was found, whichever the customer looks round in by then. */
function useDetailByNumber(technicalId: string) {
  const chosenCatalogId = usePektoBasketContextCatalogId();
  const [found, setFound] = useState({ technicalId: '', catalogId: '' });
  const catalogId = found.technicalId === technicalId ? found.catalogId : '';
  const { productDetail, isLoading } = usePektoProductDetailByTechnicalId({
    technicalId,
    catalogId,
    enabled: technicalId !== '',
  });
  if (productDetail && !catalogId && chosenCatalogId)
    setFound({ technicalId, catalogId: chosenCatalogId });
  return {
    productDetail: useMemo(
      () => productDetail && { ...productDetail, catalogId },
      [catalogId, productDetail],
    ),
    isLoading,
  };
}
