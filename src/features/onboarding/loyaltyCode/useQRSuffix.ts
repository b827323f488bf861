import { TIME_ONE_MINUTE } from '@/app/configuration/appConstants';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { usePaymentStatus } from '@/features/payment';
import { getAppInstanceID } from '@/identity/provider/appInstanceId';
import { createScanSuffix } from './domain/scanSuffix';
import { useCurrentUnixTime } from './useCurrentUnixTime';

const REFRESH_INTERVAL = 15 * TIME_ONE_MINUTE;

/** Absent until it is known whether the customer can pay with this phone. */
export function useQRSuffix() {
  const { isLoading, paymentStatus } = usePaymentStatus();
  const { isInternetReachable } = useInternetStatus();
  const unixTime = useCurrentUnixTime({ refreshInterval: REFRESH_INTERVAL });
  if (isLoading) return { isLoading, suffix: undefined };
  const canPay = isInternetReachable && paymentStatus.seamlessPay.canPay;
  const suffix = createScanSuffix({ installationId: getAppInstanceID(), unixTime, canPay });
  return { isLoading, suffix };
}
