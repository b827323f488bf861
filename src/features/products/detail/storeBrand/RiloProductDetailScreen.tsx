/*
 * Loads the full detail of the product that came with the route and hands both to
 * `LoadedProductDetail`, inside the onboarding guard, the theme and the maintenance wrapper. The
 * hooks belong to the screen itself, so the query and the campaign event don't wait for the
 * wrappers.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { ListSubTypeV2 as ListSubType } from '@/api/schema/enums';
import { useRiloListId } from '@/features/lists';
import { RiloMaintenanceWrapper, RiloOnboardedGuard } from '@/features/shops';
import { useUsabillaCampaignEvent } from '@/identity/feedback/useUsabilla';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { useRiloProductDetail } from '../../data/useRiloProductDetail';
import { RiloTransversalYeltoBasicProduct } from '../../domain/riloProduct';
import { LoadedProductDetail } from './LoadedProductDetail';

/** A product as the customer's store of the second brand sells it. */
export function RiloProductDetailScreen() {
  const { params } = useRoute<RouteProp<RouteParameters, 'RILO_PRODUCT_DETAIL_SCREEN'>>();
  // The default only replaces a missing parameter: an explicit false still hides the button.
  const { product: basicProduct, showCombinablePromoButton = true } = params;
  const { data: listId } = useRiloListId();
  // `refetch` is taken out because the rest is spread onto `LoadedProductDetail`, which gets it as
  // `onRetry` instead.
  const { refetch, ...detail } = useRiloProductDetail(basicProduct);
  const { productDetail } = detail;
  // Keeps the same object between renders until the detail changes.
  const product = useMemo(
    () => RiloTransversalYeltoBasicProduct.fromProductDetail(productDetail),
    [productDetail],
  );
  useUsabillaCampaignEvent('RiloProductDetails');
  return (
    <RiloOnboardedGuard>
      <ThemeProvider theme="rilo">
        <RiloMaintenanceWrapper>
          <LoadedProductDetail
            {...detail}
            basicProduct={basicProduct}
            product={product}
            showCombinablePromoButton={showCombinablePromoButton}
            listId={listId}
            listSubType={ListSubType.Rilo}
            onRetry={() => void refetch()}
          />
        </RiloMaintenanceWrapper>
      </ThemeProvider>
    </RiloOnboardedGuard>
  );
}
