import { type ComponentType, useEffect, useState } from 'react';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import type { PaymentRequestsProps } from './PaymentRequests';

/** What screens draw that are held up at a till. Its code comes with the first customer who can pay there. */
export function PaymentRequests({ canPay }: PaymentRequestsProps) {
  const [Loaded, setLoaded] = useState<ComponentType<PaymentRequestsProps>>();
  const { isInternetReachable } = useInternetStatus();
  // After a failure it is tried again when the connection is back.
  const isDue = canPay && isInternetReachable && !Loaded;
  useEffect(() => {
    if (!isDue) return;
    import('./PaymentRequests').then((file) => setLoaded(() => file.PaymentRequests), ignore);
  }, [isDue]);
  return Loaded ? <Loaded canPay={canPay} /> : null;
}

const ignore = () => undefined;
