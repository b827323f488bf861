import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { PektoCheckoutOrderNonFoodOrders } from '@/api/schema/enums';
import { PektoCheckoutTermsAndConditions } from '@/app/configuration/appConstants';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { getNumberFromPhone } from '@/app/phones/phoneNumber';
import {
  getShownBasket,
  getShownContext,
  handlePektoCartProcessingAnalytics,
  usePektoBasketContextHandoverPoint,
} from '@/features/ecommerce/basket';
import { useAcceptTermsAndConditions } from '@/features/onboarding';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useKeptState } from '@/navigation/useKeptState';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { confirmationOf } from '../confirmation/confirmationOf';
import { chooseCarrierType, useCarrierTypeStore, usePektoCarrierTypes } from '../form/carrierTypes';
import { useCommentForm } from '../form/useCommentForm';
import { useContactPhones } from '../form/useContactPhones';
import { getShownOrder } from '../order/shownOrder';
import { useCheckout } from '../order/useCheckout';
import { useShowInvalidProducts } from '../order/useShowInvalidProducts';
import { useShowOrderLimitExceededBottomSheet } from '../sheets/useShowOrderLimitExceededBottomSheet';
import { useCheckoutAlerts } from './useCheckoutAlerts';

const TERMS = { tcCode: PektoCheckoutTermsAndConditions.tcCode };

/** All that the customer adds to an order, and the one way to place it. */
export function useCheckoutFlow() {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<RouteParameters, 'PEKTO_CHECKOUT_STEPS_SCREEN'>>();
  const showOutcome = useShowOutcome();
  const [areTermsTicked, setAreTermsTicked] = useState(false);
  const acceptAgain = useLatestCallback(() => {
    if (areTermsTicked) void acceptTerms(TERMS).catch(() => undefined);
  });
  const acceptTerms = useAcceptTermsAndConditions({
    message: t('errors:Profile.Privacy.AcceptedTermsAndConditions.AcceptFailed'),
    onRetry: acceptAgain,
  });

  const contact = useContactPhones(params);
  const [isNonFoodPartnersEnabled, setIsNonFoodPartnersEnabled] = useKeptState(
    'partner shops',
    false,
  );
  const { carrierTypes } = usePektoCarrierTypes({
    serviceType: usePektoBasketContextHandoverPoint()?.serviceType ?? undefined,
  });
  const wantedCarrierType = useCarrierTypeStore((state) => state.selectedCarrierType);
  const selectedCarrierType = chooseCarrierType(wantedCarrierType, carrierTypes);
  const { showOrderLimitExceededBottomSheet } = useShowOrderLimitExceededBottomSheet();
  const alerts = useCheckoutAlerts();
  const { checkOut, isCheckingOutOrder } = useCheckout({
    onInvalidHandoverPointError: alerts.showInvalidHandoverPoint,
    onMissingHandoverWindowError: alerts.showMissingHandoverWindow,
    onOrderLimitExceededError: showOrderLimitExceededBottomSheet,
    onInvalidProductsError: useShowInvalidProducts(),
  });

  const place = async (comment: string) => {
    const phoneNumber = contact.selectedPhone;
    const shown = {
      ...getShownOrder(),
      comment,
      phoneNumber,
      isAlternativePhoneNumber: contact.isAlternative,
    };
    const { pektoBasket } = getShownBasket() ?? {};
    const basketContext = getShownContext();
    // Says itself when it fails.
    const areTermsAccepted = await acceptTerms(TERMS).then(
      () => true,
      () => false,
    );
    if (!areTermsAccepted) return;
    const order = await checkOut(
      shown,
      {
        nonFoodOrders: isNonFoodPartnersEnabled ? [PektoCheckoutOrderNonFoodOrders.Vinoteq] : [],
        comment,
        phoneNumber: phoneNumber && getNumberFromPhone(phoneNumber),
      },
      carrierTypes.length > 1 ? selectedCarrierType : undefined,
    );
    if (!order) return;
    if (pektoBasket && !basketContext?.isAmendingOrder)
      handlePektoCartProcessingAnalytics({
        eventName: 'order',
        pektoBasket,
        basketContext,
        selectedCarrierType,
      });
    showOutcome(confirmationOf(order));
  };

  /** From the first press on: another one would send everything twice. */
  const isRunning = useRef(false);
  const commentForm = useCommentForm({
    async onSubmit(comment) {
      if (isRunning.current) return;
      isRunning.current = true;
      await place(comment);
      isRunning.current = false;
    },
  });

  return {
    contact,
    commentForm,
    carrierTypes,
    selectedCarrierType,
    areTermsTicked,
    setAreTermsTicked,
    isNonFoodPartnersEnabled,
    onToggleNonFoodPartners: () => setIsNonFoodPartnersEnabled((isEnabled) => !isEnabled),
    isCheckingOutOrder: isCheckingOutOrder || commentForm.formState.isSubmitting,
  };
}
