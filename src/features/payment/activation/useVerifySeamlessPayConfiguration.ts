import { useEffect } from 'react';
import { useForegroundEffect } from '@/app/device/useForegroundEffect';
import { noop } from '@/app/helpers/functions';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useStore } from '@/app/store/useStore';
import { usePaymentStatus } from '../data/usePaymentStatus';
import { useRevokeSeamlessPayActivation } from '../data/useRevokeSeamlessPayActivation';
import { checkBiometricKeysExist } from './checkBiometricKeysExist';

/** Whoever removes the lock of the phone loses the keys, and with them mobile payment. */
export function useVerifySeamlessPayConfiguration(): void {
  const { canPay } = usePaymentStatus().paymentStatus.seamlessPay;
  const { areKeysGone, isDeactivated, setBiometricsConfigured } = useStore((app) => ({
    areKeysGone: !app.hasBiometricsConfigured && !app.isCheckingBiometrics,
    isDeactivated: app.isSeamlessPayDeactivated && app.seamlessPayDeactivatedReason !== null,
    setBiometricsConfigured: app.setBiometricsConfigured,
  }));
  const { mutate: revoke, reset, isPending, isError } = useRevokeSeamlessPayActivation();

  const look = useLatestCallback(() => {
    // A key store that can't be asked says nothing about the keys.
    checkBiometricKeysExist().then(setBiometricsConfigured, noop);
    // What has failed is tried again when the customer comes back.
    if (isError) reset();
  });
  useForegroundEffect(look);

  const canRevoke = !isPending && !isError;
  useEffect(() => {
    if (areKeysGone && canPay && !isDeactivated && canRevoke) revoke('security removed');
  }, [areKeysGone, canPay, isDeactivated, canRevoke, revoke]);
}
