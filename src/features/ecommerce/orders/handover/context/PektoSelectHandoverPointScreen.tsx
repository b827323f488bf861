import { StackActions, useNavigation } from '@react-navigation/native';
import { ServiceType } from '@/api/schema/enums';
import { toTitleCase } from '@/app/text/casing';
import { usePektoBasketContextIsAmendingOrder } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScreenParameters } from '@/navigation/routeParameters';
import { useToast } from '@/ui/toasts/useToast';
import { PektoHOPFinderList } from '../finder/PektoHOPFinderList';
import { usePektoSelectHandoverPoint } from '../point/usePektoSelectHandoverPoint';
import { useShowOrderLimitExceededAlert } from './useShowOrderLimitExceededAlert';
import { useUnavailableProductsNavigation } from './useUnavailableProductsNavigation';

/** The pick-up points to choose from. An order being changed gets its point together with its time. */
export function PektoSelectHandoverPointScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { showToast } = useToast();
  const isAmendingOrder = usePektoBasketContextIsAmendingOrder();
  const { handleSelectHandoverPoint } = usePektoSelectHandoverPoint({
    errorMessage: t('errors:Shops.Pekto.HandoverPoints.SelectFailed'),
    onOptimisticUpdate: () => navigation.goBack(),
    onOrderItemsNotAvailable: useUnavailableProductsNavigation().openUnavailableForPoint,
    onOrderLimitExceededError: useShowOrderLimitExceededAlert(),
    onSuccess: (name) =>
      showToast({
        text: t('pekto:HandoverPoints.SelectToastSuccessMessage', { name: toTitleCase(name) }),
        tracking: { topic: 'HOP is changed' },
      }),
  });
  const chooseTime = useChooseTime();
  return (
    <PektoHOPFinderList
      onPressListItem={({ branchId, commercialName }) => {
        if (!branchId) return;
        const name = commercialName ?? '';
        if (isAmendingOrder)
          chooseTime({
            scrollToTimeSlots: true,
            selectedHandoverPointId: branchId,
            selectedHandoverPointName: name,
          });
        else
          handleSelectHandoverPoint({
            handoverPointId: branchId,
            handoverPointName: name,
            handoverPointService: ServiceType.Collect,
          });
      }}
    />
  );
}

const TIME = 'PEKTO_SELECT_HANDOVER_WINDOW_SCREEN';

/** Products are added from many places, but not all of them have the screen with the times. */
function useChooseTime() {
  const navigation = useNavigation();
  return (params: ScreenParameters[typeof TIME]) => {
    if (navigation.getState()?.routeNames.includes(TIME))
      navigation.dispatch(StackActions.popTo(TIME, params));
    else
      navigation.navigate('SHOPS_NAVIGATOR', {
        screen: 'PEKTO_NAVIGATOR',
        params: { screen: TIME, params, initial: false },
      });
  };
}
