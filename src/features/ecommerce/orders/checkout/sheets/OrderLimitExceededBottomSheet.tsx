import { useNavigation } from '@react-navigation/native';
import {
  isHomeDeliveryService,
  usePektoBasketContextHandoverPoint,
} from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import {
  handlePektoReservationPopupsAnalytics,
  PektoReservationPopupActions,
  PektoReservationPopupNames,
} from '../../handover/context/reservationPopups';
import { SheetMessage } from './SheetMessage';

type OrderLimitExceededBottomSheetProps = {
  /** In the server's words. */
  orderLimitExceededMessage: string;
  closeBottomSheet: () => void;
};

export function OrderLimitExceededBottomSheet({
  orderLimitExceededMessage,
  closeBottomSheet,
}: OrderLimitExceededBottomSheetProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isHomeDelivery = isHomeDeliveryService(usePektoBasketContextHandoverPoint()?.serviceType);

  const leaveFor = (
    route: 'PEKTO_BASKET_SCREEN' | 'PEKTO_SELECT_HANDOVER_POINT_SCREEN',
    buttonCopy: string,
  ) => {
    handlePektoReservationPopupsAnalytics({
      popupAction: PektoReservationPopupActions.ActionButtonClicked,
      popupName: PektoReservationPopupNames.OrderLimitExceeded,
      buttonCopy,
    });
    navigation.navigate(route);
    closeBottomSheet();
  };
  const changeBasket = t('pekto:HomeDelivery.Limit.BottomSheet.PrimaryButton');
  const choosePoint = t('pekto:HomeDelivery.Limit.BottomSheet.TertiaryButton');
  return (
    <SheetMessage
      title={t('pekto:HomeDelivery.Limit.OrderExceeded')}
      message={orderLimitExceededMessage}
    >
      <Button.Primary
        title={
          isHomeDelivery
            ? changeBasket
            : t('pekto:HomeDelivery.Limit.BottomSheet.PrimaryButtonCollect')
        }
        onPress={() => leaveFor('PEKTO_BASKET_SCREEN', changeBasket)}
      />
      {isHomeDelivery && (
        <Button.Tertiary
          title={choosePoint}
          onPress={() => leaveFor('PEKTO_SELECT_HANDOVER_POINT_SCREEN', choosePoint)}
        />
      )}
    </SheetMessage>
  );
}
