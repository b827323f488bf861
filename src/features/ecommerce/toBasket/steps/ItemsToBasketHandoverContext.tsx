import { StackActions, useNavigation } from '@react-navigation/native';
import { usePektoBasketContextHandoverPoint } from '@/features/ecommerce/basket';
import { type HandoverChoice, PektoHandoverContext } from '@/features/ecommerce/orders';
import { useTranslation } from '@/i18n/useTranslation';
import type { HandoverWindowChoice } from '../conversion/conversion';

type ItemsToBasketHandoverContextProps = {
  onPressNextStep: () => void;
  /** It is reserved once the products are in the basket. */
  setHandoverWindow: (choice: HandoverWindowChoice | null) => void;
};

/** The promotions of the web shop would lead out of the flow. */
const NO_COST_ACTIONS = {
  showServiceCostActionsInfo: false,
  showDeliveryCostActionsInfo: false,
  onPressServiceCostActionsInfo: () => {},
  onPressDeliveryCostActionsInfo: () => {},
};

/** Where the groceries are handed over. A time can be chosen later too. */
export function ItemsToBasketHandoverContext({
  onPressNextStep,
  setHandoverWindow,
}: ItemsToBasketHandoverContextProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const hasPoint = Boolean(usePektoBasketContextHandoverPoint()?.id);

  const confirm = ({ selectedHandoverWindow: day, selectedTimeSlot: slot }: HandoverChoice) => {
    setHandoverWindow(
      day && slot?.start && slot.end
        ? { date: day.date, startTime: slot.start, endTime: slot.end }
        : null,
    );
    onPressNextStep();
  };

  return (
    <PektoHandoverContext
      {...NO_COST_ACTIONS}
      isModal
      selectHOPHeaderTitle={t('pekto:DkmListToBasket.Steps.HandoverContext.SelectHOP.Title')}
      selectHOWHeaderTitle={t('pekto:DkmListToBasket.Steps.HandoverContext.SelectHOW.Title')}
      isPrimaryButtonDisabled={!hasPoint}
      handleSelectTimeslot={confirm}
      onPressHandoverPoint={() => navigation.navigate('PEKTO_SELECT_HANDOVER_POINT_SCREEN')}
      onNavigateToAlternativeAddressScreen={() =>
        navigation.navigate('PEKTO_HOME_DELIVERY_ALTERNATIVE_ADDRESS_SCREEN')
      }
      onAddPrimaryAddress={() =>
        navigation.dispatch(
          StackActions.push('LOGGED_IN_APP_NAVIGATOR', {
            screen: 'PROFILE_NAVIGATOR',
            params: { screen: 'PROFILE_USERINFO_ADDRESS' },
          }),
        )
      }
      handleUnavailableOrderItems={(params) =>
        navigation.navigate('MODAL_NAVIGATOR', {
          screen: 'MODAL_PEKTO_UNAVAILABLE_PRODUCTS_NAVIGATOR',
          params: { screen: 'PEKTO_UNAVAILABLE_PRODUCTS_FOR_HOP_SCREEN', params },
        })
      }
    />
  );
}
