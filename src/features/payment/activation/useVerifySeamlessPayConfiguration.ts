import { useCallback, useEffect } from 'react';
import { useForegroundEffect } from '@/app/device/useForegroundEffect';
import { noop } from '@/app/helpers/functions';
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
  const { mutate: revoke, isPending, isError } = useRevokeSeamlessPayActivation();

  const look = useCallback(() => {
    // A key store that can't be asked says nothing about the keys.
    checkBiometricKeysExist().then(setBiometricsConfigured, noop);
  }, [setBiometricsConfigured]);
  useForegroundEffect(look);

  // Once refused, it is tried again at the next start of the app.
  const canRevoke = !isPending && !isError;
  useEffect(() => {
    if (areKeysGone && canPay && !isDeactivated && canRevoke) revoke('security removed');
  }, [areKeysGone, canPay, isDeactivated, canRevoke, revoke]);
}
