import { useState } from 'react';
import { TIME_ONE_MINUTE } from '@/app/configuration/appConstants';
import { useHasPassed } from '@/app/helpers/useHasPassed';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { usePaymentStatus } from '@/features/payment';
import { getAppInstanceID } from '@/identity/provider/appInstanceId';
import { createScanSuffix } from './domain/scanSuffix';
import { useCurrentUnixTime } from './useCurrentUnixTime';

const REFRESH_INTERVAL = 15 * TIME_ONE_MINUTE;

/** In milliseconds. A till can do without the payment, but not without the card. */
const LONGEST_WAIT = 3_000;

/** Absent until it is known whether the customer can pay with this phone. Where that takes long, it says no. */
export function useQRSuffix() {
  const { isLoading: isPaymentLoading, paymentStatus } = usePaymentStatus();
  const isLate = useHasPassed(LONGEST_WAIT);
  // A till may be reading what has been shown once.
  const [isShown, setIsShown] = useState(false);
  const isLoading = isPaymentLoading && !isLate && !isShown;
  if (!isLoading && !isShown) setIsShown(true);
  const { isInternetReachable } = useInternetStatus();
  const unixTime = useCurrentUnixTime({ refreshInterval: REFRESH_INTERVAL });
  if (isLoading) return { isLoading, suffix: undefined };
  const canPay = isInternetReachable && paymentStatus.seamlessPay.canPay;
  const suffix = createScanSuffix({ installationId: getAppInstanceID(), unixTime, canPay });
  return { isLoading, suffix };
}
