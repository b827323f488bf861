/*
 * Shows in one row what an order is packed in, once the carrier type of that order has been
 * loaded.
 */
import { PektoDeliveryCarrierType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { usePektoOrderDeliveryCarrierType } from '../data/usePektoOrderDeliveryCarrierType';
import { OrderRow } from './OrderRow';

/** The boxes that the groceries come in: our own, unless the order says otherwise. */
export function CarrierTypeListItem({ orderId }: { orderId: string }) {
  const { t } = useTranslation();
  const { deliveryCarrierType, isSuccess } = usePektoOrderDeliveryCarrierType({ orderId });
  // Nothing shows while loading or after a failure. Without this, an undefined type would fall
  // into the second branch and claim a PektoBox before it is known.
  if (!isSuccess) return null;
  // Only CardboardBox is tested, so an order without a type gets the other row.
  return deliveryCarrierType === PektoDeliveryCarrierType.CardboardBox ? (
    <OrderRow
      icon="FunctionalCardboardBox"
      title={t('pekto:Checkout.Confirmation.CarrierType.CardboardBox.Title')}
      subtitle={t('pekto:Checkout.Confirmation.CarrierType.CardboardBox.SubTitle')}
      lines={3}
    />
  ) : (
    <OrderRow
      icon="FunctionalBox"
      title={t('pekto:Checkout.Confirmation.CarrierType.PektoBox.Title')}
      subtitle={t('pekto:Checkout.Confirmation.CarrierType.PektoBox.SubTitle')}
      lines={3}
    />
  );
}
