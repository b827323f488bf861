import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import type { ListableProduct } from '@/features/lists';
import { getPageName } from '@/navigation/pageName';
import { DkmTransversalYeltoBasicProduct } from '../domain/dkmProduct';
import { trackDKMProductClickEvent } from '../domain/trackProductClick';

/** Opens a product of the main brand. `tracking` says where the customer found it: keep it the same. */
export function useOpenDKMProduct(tracking: { list: string }) {
  const navigation = useNavigation();
  return useCallback(
    ({ product, index }: { product: ListableProduct; index: number }) => {
      trackDKMProductClickEvent({ ...tracking, position: index + 1, product });
      navigation.navigate('DKM_PRODUCT_DETAIL_SCREEN', {
        product: DkmTransversalYeltoBasicProduct.fromProductItem(product),
        trackingName: getPageName('DKM_PRODUCT_DETAIL_SCREEN', product.name),
      });
    },
    [navigation, tracking],
  );
}
