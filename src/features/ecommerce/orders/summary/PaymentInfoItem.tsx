/*
 * Picks the sentence about payment that goes with an order's service type and renders it, or
 * nothing if there is none.
 */
import { ServiceType } from '@/api/schema/enums';
import type { TextKey } from '@/i18n/textKey';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

/**
 * The Record type demands a text for each ServiceType, so a new one in the enum doesn't compile
 * until it is added here.
 */
const TEXTS: Record<ServiceType, TextKey> = {
  [ServiceType.Collect]: 'pekto:Checkout.Confirmation.PaymentInfo.General',
  [ServiceType.HomeDelivery]: 'pekto:Checkout.Confirmation.PaymentInfo.HomeDelivery',
  [ServiceType.HomeDeliveryDriver]: 'pekto:Checkout.Confirmation.PaymentInfo.HomeDeliveryDriver',
};

/** How and when an order is paid. */
export function PaymentInfoItem({ serviceType }: { serviceType: ServiceType | null | undefined }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Null and undefined pass straight through, and a value that TEXTS lacks gives undefined; in
  // each case nothing is rendered.
  const text = serviceType && TEXTS[serviceType];
  return text ? <Text.Body style={styles.text}>{t(text)}</Text.Body> : null;
}

const themedStyles = ThemedStyleSheet.create(() => ({ text: { flex: 1 } }));
