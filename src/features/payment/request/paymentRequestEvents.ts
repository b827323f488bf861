import type { SeamlessPayTransactionFragment } from '@/api/schema';
import { Analytics } from '@/identity/analytics/analytics';

const trackPaymentRequest =
  (event_name: 'checkout' | 'order') =>
  ({ requestId, amount, place }: SeamlessPayTransactionFragment): void => {
    Analytics.trackEvent({
      event_name,
      request_id: requestId,
      order_payment_value: amount,
      order_payment_method: 'mobile pay',
      order_payment_owner: place?.storeType?.toLowerCase() ?? null,
    });
  };

/** The customer sees the request. */
export const trackPaymentRequestCheckout = trackPaymentRequest('checkout');
/** It has been paid. */
export const trackPaymentRequestOrder = trackPaymentRequest('order');
