import { useState } from 'react';
import { useStore } from '@/app/store/useStore';
import { drawLater } from '@/ui/drawLater';
import type { PaymentRequestsProps } from './PaymentRequests';

const Requests = drawLater<PaymentRequestsProps>(() =>
  import('./PaymentRequests').then((file) => file.PaymentRequests),
);

/** What screens draw that are held up at a till. Its code comes with the first customer who can pay there. */
export function PaymentRequests({ canPay }: { canPay: boolean }) {
  // What has begun is followed to its end, also once another phone pays.
  const isAsking = useStore((app) => canPay || app.currentTransaction !== null);
  // It stays after that: the end may still be on screen.
  const [isNeeded, setIsNeeded] = useState(isAsking);
  if (isAsking && !isNeeded) setIsNeeded(true);
  return isNeeded ? <Requests isAsking={isAsking} /> : null;
}
