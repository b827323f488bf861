/*
 * Shows the choice of a handover day and time and turns a confirmed choice into a request. The
 * context component passes the choice to `confirm`, which reserves a slot for a new basket or
 * validates one for an order being amended. Both handlers come from
 * `useMutatePektoHandoverWindow`, which also decides where the customer goes afterwards. The other
 * callbacks mostly navigate, and either request in progress shows on the same primary button.
 */
import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { ServiceType } from '@/api/schema/enums';
import {
  usePektoBasketContextHandoverPoint,
  usePektoBasketContextIsAmendingOrder,
} from '@/features/ecommerce/basket';
import {
  usePektoServiceCostActions,
  useShowDeliveryCostActions,
} from '@/features/ecommerce/storefront';
import { useTranslation } from '@/i18n/useTranslation';
import { getPageName } from '@/navigation/pageName';
import type { RouteParameters } from '@/navigation/routeParameters';
import { type HandoverChoice, PektoHandoverContext } from '../context/PektoHandoverContext';
import { useUnavailableProductsNavigation } from '../context/useUnavailableProductsNavigation';
import { useMutatePektoHandoverWindow } from './useMutatePektoHandoverWindow';

type Route = RouteProp<RouteParameters, 'PEKTO_SELECT_HANDOVER_WINDOW_SCREEN'>;

export function PektoSelectHandoverWindowScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { params } = useRoute<Route>();
  const pointOfBasket = usePektoBasketContextHandoverPoint();
  const isAmendingOrder = usePektoBasketContextIsAmendingOrder();
  const {
    handleReserveHandoverWindow,
    handleValidateHandoverWindow,
    isReservingHandoverWindow,
    isValidatingHandoverWindow,
  } = useMutatePektoHandoverWindow();

  // Only a complete pair counts: an id without a name gives undefined, as if no point had been
  // passed. The memo keeps the same object until the route parameters change.
  const foundPoint = useMemo(() => {
    const { selectedHandoverPointId: id, selectedHandoverPointName: name } = params ?? {};
    return id && name ? { id, name } : undefined;
  }, [params]);

  const confirm = ({
    selectedHandoverPoint,
    selectedHandoverWindow: window,
    selectedTimeSlot: slot,
    selectedZipCode: zipCode,
    selectedContactNickname: contactNickname,
  }: HandoverChoice) => {
    // A day without a time sends nothing, and neither does a basket without a point, even if
    // another point was selected for an amended order.
    if (!pointOfBasket?.id || !window || !slot) return;
    // A new basket's point is known to the server already.
    const point = (isAmendingOrder && selectedHandoverPoint) || pointOfBasket;
    // The service type falls back step by step: a selected point without one takes that of the
    // basket's point, say HomeDelivery, and Collect is used only when both lack it. Asking for the
    // promotion check lets the server refuse with the expired lines, which the customer then gets
    // to see.
    const wanted = {
      handoverPointId: point.id,
      serviceType: point.serviceType ?? pointOfBasket.serviceType ?? ServiceType.Collect,
      date: window.date,
      startTime: slot.start ?? '',
      endTime: slot.end ?? '',
      shouldCheckBasketPromotions: true,
    };
    // The point's name is never sent to the server; it is there for the refusal that lists
    // unavailable products. The nickname is used in a second request that picks between two
    // addresses with the same postal code.
    if (isAmendingOrder)
      handleValidateHandoverWindow({
        ...wanted,
        handoverPointName: point.name ?? '',
        zipCode,
        contactNickname,
      });
    else handleReserveHandoverWindow(wanted);
  };

  return (
    <PektoHandoverContext
      handleSelectTimeslot={confirm}
      handleUnavailableOrderItems={useUnavailableProductsNavigation().openUnavailableForPoint}
      onAddPrimaryAddress={() =>
        navigation.dispatch(
          StackActions.push('LOGGED_IN_APP_NAVIGATOR', {
            screen: 'PROFILE_NAVIGATOR',
            params: { screen: 'PROFILE_USERINFO_ADDRESS' },
          }),
        )
      }
      onNavigateToAlternativeAddressScreen={() =>
        navigation.navigate('PEKTO_HOME_DELIVERY_ALTERNATIVE_ADDRESS_SCREEN')
      }
      onPressHandoverPoint={() => navigation.navigate('PEKTO_SELECT_HANDOVER_POINT_SCREEN')}
      isPrimaryButtonLoading={isReservingHandoverWindow || isValidatingHandoverWindow}
      onPressDeliveryCostActionsInfo={() =>
        navigation.navigate('PEKTO_PROMOTIONS_SCREEN', {
          trackingName: getPageName(
            'PEKTO_PROMOTIONS_SCREEN',
            t('pekto:HandoverWindows.FeatureTitle'),
          ),
        })
      }
      onPressServiceCostActionsInfo={() =>
        navigation.navigate('PEKTO_SERVICE_COST_ACTIONS_OVERVIEW_SCREEN')
      }
      showDeliveryCostActionsInfo={useShowDeliveryCostActions()}
      showServiceCostActionsInfo={Boolean(usePektoServiceCostActions().serviceCostActions?.length)}
      scrollToTimeSlots={params?.scrollToTimeSlots}
      foundPoint={foundPoint}
    />
  );
}
