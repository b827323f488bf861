/*
 * Renders a single row saying where an order is handed over, in one of two forms picked by the
 * service type. Home delivery shows the formatted address under a fixed translated title; any
 * other service shows the handover point's name under the title the caller gave.
 */
import type { ServiceType } from '@/api/schema/enums';
import { toTitleCase } from '@/app/text/casing';
import {
  formatHomeDeliveryAddress,
  isHomeDeliveryService,
  type PektoDeliveryAddress,
} from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { OrderRow } from './OrderRow';

type PektoOrderDeliveryLineProps = {
  /** For what is fetched; what is brought home has a title of its own. */
  title: string;
  serviceType: ServiceType | null | undefined;
  /**
   * Read only when the order isn't brought home. A missing point or name leaves the subtitle
   * empty.
   */
  handoverPoint: { name?: string | null } | null | undefined;
  deliveryAddress: PektoDeliveryAddress | null | undefined;
};

/** Where an order is handed over. */
export function PektoOrderDeliveryLine({
  title,
  serviceType,
  handoverPoint,
  deliveryAddress,
}: PektoOrderDeliveryLineProps) {
  const { t } = useTranslation();
  return isHomeDeliveryService(serviceType) ? (
    <OrderRow
      icon="FunctionalDelivery"
      title={t('pekto:HandoverPoints.SegmentedControl.HomeDelivery')}
      subtitle={formatHomeDeliveryAddress({ deliveryAddress, options: { multiline: true } })}
      lines={2}
    />
  ) : (
    <OrderRow
      icon="FunctionalLocationPin"
      title={title}
      subtitle={toTitleCase(handoverPoint?.name ?? '')}
      lines={2}
    />
  );
}
