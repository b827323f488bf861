import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useKeptState } from '@/navigation/useKeptState';
import { ThemeProvider } from '@/theme/ThemeProvider';
import type { Step } from '@/ui/steps/HorizontalStepper';
import type { OrderMethod } from '../conversion/conversion';
import { ItemsToBasketOrderMethod } from '../steps/ItemsToBasketOrderMethod';
import { ItemsToBasketSteps } from '../steps/ItemsToBasketSteps';
import { findShopOf } from './orderProducts';
import { PektoReorderVerifyStep } from './PektoReorderVerifyStep';

/** Orders the products of a past order again. */
export function PektoReorderProductsScreen() {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<RouteParameters, 'MODAL_PEKTO_REORDER_SCREEN'>>();
  const [orderMethod, setOrderMethod] = useKeptState<OrderMethod>('orderMethod', {
    method: 'existing-basket',
  });
  const orderId = params?.order?.orderId ?? '';
  const shopName = findShopOf(params?.order?.items);

  const steps = useMemo(
    () =>
      new Map<string, Step>([
        [
          'order-method',
          {
            title: t('pekto:Reorder.Steps.AddProducts'),
            renderStep: ({ stepIndex, onPressElement }) => (
              <ItemsToBasketOrderMethod
                title={t('pekto:Reorder.AddProducts.Info')}
                stepIndex={stepIndex}
                onPressStep={onPressElement}
                setOrderMethod={setOrderMethod}
                numberOfStepsToSkipToGoToLastStep={1}
              />
            ),
          },
        ],
        [
          'verify-reorder',
          {
            title: t('pekto:Reorder.Steps.CheckProducts'),
            renderStep: () => (
              <PektoReorderVerifyStep
                orderMethod={orderMethod}
                orderId={orderId}
                shopName={shopName}
              />
            ),
          },
        ],
      ]),
    [orderId, orderMethod, setOrderMethod, shopName, t],
  );
  return (
    <ThemeProvider theme="pekto">
      <ItemsToBasketSteps
        steps={steps}
        orderMethod={orderMethod}
        onChangeOrderMethod={setOrderMethod}
      />
    </ThemeProvider>
  );
}
