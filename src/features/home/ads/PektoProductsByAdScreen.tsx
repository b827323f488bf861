/*
 * Shows an advertisement's products for the pekto brand, inside the theme and the maintenance and
 * onboarding wrappers. The route's ids are split and given to one query, whose whole result is
 * spread into the product list, so loading and failure have no branches of their own here.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { PektoMaintenanceWrapper, PektoOnboardedGuard } from '@/features/ecommerce/orders';
import {
  PektoProductList,
  usePektoProductsByCommercialArticleNumber,
} from '@/features/ecommerce/storefront';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { splitProductIds } from './advertisedProducts';

/** What an advertisement promotes, at the web shop. */
export const GuardedPektoProductsByAdScreen = () => (
  <ThemeProvider theme="pekto">
    <PektoMaintenanceWrapper>
      <PektoOnboardedGuard>
        <PektoProductsByAdScreen />
      </PektoOnboardedGuard>
    </PektoMaintenanceWrapper>
  </ThemeProvider>
);

function PektoProductsByAdScreen() {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<RouteParameters, 'HOME_PEKTO_PRODUCTS_BY_AD_SCREEN'>>();
  // Params may be absent: the title is then empty and so is the list of ids, as splitProductIds
  // gives [] for undefined.
  useNavTitle(params?.title ?? '');
  const query = usePektoProductsByCommercialArticleNumber({
    commercialArticleNumbers: splitProductIds(params?.productIds),
  });
  return (
    <PektoProductList
      {...query}
      trackedProductList="search results"
      emptyState={{
        icon: 'ToolsFavouriteInactive',
        title: t('pekto:MediaSellingBanner.Products.EmptyState.HeroMessage'),
        body: t('pekto:MediaSellingBanner.Products.EmptyState.BodyCopy'),
      }}
    />
  );
}
