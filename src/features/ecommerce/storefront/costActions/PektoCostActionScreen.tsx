import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { usePromotionsNavHeader } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { useThemedStyles } from '@/theme/themedStyles';
import { StickyHeaderProvider } from '@/ui/headers/StickyHeaderProvider';
import { EmptyState } from '@/ui/states/EmptyState';
import { PromotionProductList } from '../promotions/PromotionProductList';
import { usePektoPromotionById } from '../promotions/usePektoPromotionById';
import { PektoCostActionTypes } from './costActionKinds';
import { PektoCostActionHeader } from './PektoCostActionHeader';
import { useCostActions } from './useCostActions';

/** The products that spare the customer a cost. */
export const PektoCostActionScreen = () => (
  <ThemeProvider theme="pekto">
    <StickyHeaderProvider>
      <CostAction />
    </StickyHeaderProvider>
  </ThemeProvider>
);

function CostAction() {
  const { t } = useTranslation();
  const { colorPrimary500 } = useThemedStyles().theme.colors;
  const { type, promotionId, version, shopName } =
    useRoute<RouteProp<RouteParameters, 'PEKTO_COST_ACTION_SCREEN'>>().params;
  const title = t(
    type === PektoCostActionTypes.ServiceCostAction
      ? 'pekto:ServiceCostAction.ScreenTitle'
      : 'pekto:HomeDeliveryCostAction.ScreenTitle',
  );
  usePromotionsNavHeader(
    useMemo(() => ({ title, backgroundColor: colorPrimary500 }), [colorPrimary500, title]),
  );

  const { selectedCostAction } = useCostActions(type, { promotionId, version });
  const {
    steps: [step],
    startDate,
    endDate,
    productIds,
    ...list
  } = usePektoPromotionById({ promotionId, shopName, version });
  const isEmpty = !list.isLoading && !list.isError && (!step || list.products.length === 0);
  if (isEmpty) {
    return (
      <EmptyState
        icon="FunctionalDiscount"
        title={t('pekto:Promotions.Combine.EmptyState.Title')}
        body={t('pekto:Promotions.Combine.EmptyState.Body')}
      />
    );
  }
  return (
    <PromotionProductList
      {...list}
      shouldUpdateBasketPrice
      promotionId={promotionId}
      header={
        step && (
          <PektoCostActionHeader
            title={selectedCostAction?.title}
            description={selectedCostAction?.description}
            promotion={step}
            type={type}
            startDate={startDate}
            endDate={endDate}
            productIds={productIds}
            products={list.products}
          />
        )
      }
    />
  );
}
