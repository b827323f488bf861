/*
 * Renders a row with a truck and a text looked up by service type.
 */
import { ServiceType } from '@/api/schema/enums';
import type { TextKey } from '@/i18n/textKey';
import { useTranslation } from '@/i18n/useTranslation';
import { OrderRow } from './OrderRow';

/**
 * Partial, because just these two services have a text. Any other service, or none at all, leaves
 * the row without a subtitle instead of failing.
 */
const TEXTS: Partial<Record<ServiceType, TextKey>> = {
  [ServiceType.HomeDelivery]: 'pekto:Checkout.Summary.HomeDelivery.PracticalInfo.HomeDelivery',
  [ServiceType.HomeDeliveryDriver]:
    'pekto:Checkout.Summary.HomeDelivery.PracticalInfo.HomeDeliveryDriver',
};

/** Who brings the groceries. */
export function PracticalInfoListItem({
  serviceType,
}: {
  serviceType: ServiceType | null | undefined;
}) {
  const { t } = useTranslation();
  const text = serviceType && TEXTS[serviceType];
  return <OrderRow icon="FunctionalTruck" subtitle={text && t(text)} lines={0} />;
}
