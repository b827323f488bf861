import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { ListSubTypeV2 as ListSubType } from '@/api/schema/enums';
import { useDkmListId } from '@/features/lists';
import { DkmOnboardedGuard, DKMMaintenanceWrapper } from '@/features/shops';
import { useUsabillaCampaignEvent } from '@/identity/feedback/useUsabilla';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { useDKMProductDetail } from '../../data/useDKMProductDetail';
import { DkmTransversalYeltoProduct } from '../../domain/dkmProduct';
import { LoadedProductDetail } from './LoadedProductDetail';

/** A product as the customer's main-brand store sells it. */
export function DKMProductDetailScreen() {
  const { params } = useRoute<RouteProp<RouteParameters, 'DKM_PRODUCT_DETAIL_SCREEN'>>();
  const { product: basicProduct, showCombinablePromoButton = true } = params;
  const { data: listId } = useDkmListId();
  const { refetch, ...detail } = useDKMProductDetail(basicProduct);
  const { productDetail } = detail;
  const product = useMemo(
    () => DkmTransversalYeltoProduct.fromProductDetail(productDetail),
    [productDetail],
  );
  useUsabillaCampaignEvent('DKMProductDetails');
  return (
    <DkmOnboardedGuard>
      <ThemeProvider theme="dkm">
        <DKMMaintenanceWrapper>
          <LoadedProductDetail
            {...detail}
            basicProduct={basicProduct}
            product={product}
            showCombinablePromoButton={showCombinablePromoButton}
            listId={listId}
            listSubType={ListSubType.Dkm}
            onRetry={() => void refetch()}
          />
        </DKMMaintenanceWrapper>
      </ThemeProvider>
    </DkmOnboardedGuard>
  );
}
