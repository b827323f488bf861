import { useCallback } from 'react';
import { useTranslation } from '@/i18n/useTranslation';

/** A product that the customer's store doesn't have says so, as in all other lists. Without a store nobody knows. */
export function useAvailabilityProps() {
  const { t } = useTranslation();
  return useCallback(
    ({ isAvailable }: { isAvailable?: boolean | null }) =>
      isAvailable === false
        ? { isAvailableProduct: false, badge: { text: t('ProductDetail.Badge.NotAvailable') } }
        : undefined,
    [t],
  );
}
