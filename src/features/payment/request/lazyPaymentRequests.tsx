import { useState } from 'react';
import { drawLater } from '@/ui/drawLater';
import type { PaymentRequestsProps } from './PaymentRequests';

const Requests = drawLater<PaymentRequestsProps>(() =>
  import('./PaymentRequests').then((file) => file.PaymentRequests),
);

/** What screens draw that are held up at a till. Its code comes with the first customer who can pay there. */
export function PaymentRequests({ canPay }: PaymentRequestsProps) {
  // It stays after that: a request may still be on screen when paying has just ended.
  const [isNeeded, setIsNeeded] = useState(canPay);
  if (canPay && !isNeeded) setIsNeeded(true);
  return isNeeded ? <Requests canPay={canPay} /> : null;
}
