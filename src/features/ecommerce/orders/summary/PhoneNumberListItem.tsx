/*
 * Renders a row with a formatted phone number, whether it comes as plain text or inside an object,
 * and with an icon that tells an alternative number apart.
 */
import { formatPhoneNumber } from '@/app/phones/phoneNumber';
import { useTranslation } from '@/i18n/useTranslation';
import { OrderRow } from './OrderRow';

type PhoneNumberListItemProps = {
  phoneNumber: string | { number?: string | null } | null | undefined;
  /** Not one from the customer's profile. */
  isAlternativePhoneNumber?: boolean;
};

export function PhoneNumberListItem({
  phoneNumber,
  isAlternativePhoneNumber = false,
}: PhoneNumberListItemProps) {
  const { t } = useTranslation();
  // Both shapes end as one text; null, undefined or an object without a number goes to the
  // formatter as ''.
  const text = typeof phoneNumber === 'string' ? phoneNumber : phoneNumber?.number;
  return (
    <OrderRow
      icon={isAlternativePhoneNumber ? 'FunctionalPhoneAlternative' : 'FunctionalPhone'}
      title={t('pekto:Checkout.Summary.HomeDelivery.PhoneList.PhoneNumber')}
      subtitle={formatPhoneNumber(text ?? '').number}
      lines={1}
    />
  );
}
