import { View } from 'react-native';
import { formatHandoverPointDateTime, isHomeDeliveryService } from '@/features/ecommerce/basket';
import { usePektoOrderDetailOrder } from '@/features/ecommerce/orders';
import { useTranslation } from '@/i18n/useTranslation';
import { ListItem } from '@/ui/lists/ListItem';
import { BottomSheetMenuItem } from '@/ui/sheets/BottomSheetMenuItem';

type SelectBasketOrAmendBottomSheetProps = {
  amendableOrderId: string;
  /** Gets the text of the row. */
  onAddToReservation: (label: string) => void;
  onAddToBasket: () => void;
};

/** The first product of an empty basket could as well go into the order that is still open. */
export function SelectBasketOrAmendBottomSheet({
  amendableOrderId,
  onAddToReservation,
  onAddToBasket,
}: SelectBasketOrAmendBottomSheetProps) {
  const { t } = useTranslation();
  const { order } = usePektoOrderDetailOrder({ orderId: amendableOrderId });
  const isHomeDelivery = isHomeDeliveryService(order?.serviceType);
  const handoverDate = formatHandoverPointDateTime(order?.handoverPoint);
  const addToReservation = t(
    isHomeDelivery
      ? 'pekto:ProductList.SelectBasketOrAmend.HomeDelivery.AddToReservation'
      : 'pekto:ProductList.SelectBasketOrAmend.AddToReservation',
  );
  return (
    <View>
      <ListItem accessible={false}>
        <ListItem.Content>
          <ListItem.Title accessibilityRole="header">
            {t('pekto:ProductList.SelectBasketOrAmend.Title')}
          </ListItem.Title>
          <ListItem.Subtitle>
            {t(
              isHomeDelivery
                ? 'pekto:ProductList.SelectBasketOrAmend.HomeDelivery.Subtitle'
                : 'pekto:ProductList.SelectBasketOrAmend.Subtitle',
              { handoverDate },
            )}
          </ListItem.Subtitle>
        </ListItem.Content>
      </ListItem>
      <BottomSheetMenuItem
        icon="FunctionalCalendar"
        title={addToReservation}
        onPress={() => onAddToReservation(addToReservation)}
      />
      <BottomSheetMenuItem
        icon="FunctionalShoppingcartEmpty"
        title={t('pekto:ProductList.SelectBasketOrAmend.AddToBasket')}
        onPress={onAddToBasket}
      />
    </View>
  );
}
