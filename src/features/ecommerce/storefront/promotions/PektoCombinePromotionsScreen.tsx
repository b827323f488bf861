/*
 * Shows one promotion with its products, for the promotion id, version and shop name in the route.
 * The query result is split: steps, dates and product ids go to the header, the rest to
 * PromotionProductList, while the products and the loading state serve both.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { usePromotionsNavHeader } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { StickyHeaderProvider } from '@/ui/headers/StickyHeaderProvider';
import { PektoCombinePromotionsHeader } from './PektoCombinePromotionsHeader';
import { PromotionProductList } from './PromotionProductList';
import { usePektoPromotionById } from './usePektoPromotionById';

/** A promotion for which several products count together. Other shops' stacks open it too. */
export const PektoCombinePromotionsScreen = () => (
  <ThemeProvider theme="pekto">
    <StickyHeaderProvider>
      <CombinedPromotion />
    </StickyHeaderProvider>
  </ThemeProvider>
);

/**
 * A component of its own, so that its hooks run below the theme and sticky header providers that
 * the screen sets up.
 */
function CombinedPromotion() {
  const { t } = useTranslation();
  const { promotionId, shopName, version } =
    useRoute<RouteProp<RouteParameters, 'PEKTO_COMBINE_PROMOTIONS_SCREEN'>>().params;
  const title = t('pekto:Promotions.Combine.FeatureTitle');
  usePromotionsNavHeader(useMemo(() => ({ title }), [title]));

  const { steps, startDate, endDate, productIds, ...list } = usePektoPromotionById({
    promotionId,
    shopName,
    version,
  });
  // The header is there during loading and afterwards if there is a start date. When no promotion
  // was found, the list stands without it.
  return (
    <PromotionProductList
      {...list}
      promotionId={promotionId}
      header={
        (list.isLoading || startDate) && (
          <PektoCombinePromotionsHeader
            isLoading={list.isLoading}
            steps={steps}
            startDate={startDate}
            endDate={endDate}
            promotionId={promotionId}
            productIds={productIds}
            products={list.products}
          />
        )
      }
    />
  );
}
