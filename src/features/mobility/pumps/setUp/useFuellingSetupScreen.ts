import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useClearUserErrors } from '@/app/store/useUserError';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useFuelStatus } from '../../device/useFuelStatus';
import { useActivateFuelFunction } from './useActivateFuelFunction';

/** What fuelling still needs. It is pointed out once the customer wants to begin without it. */
export function useFuellingSetupScreen() {
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const [isAsked, setIsAsked] = useState(false);
  const { fuelStatus, retry: refetchStatus } = useFuelStatus();
  // The payment function may have been activated meanwhile, on another screen or by the bank.
  useScreenFocusEvent(() => void refetchStatus());
  const isSecured = fuelStatus?.securelyEnrolled ?? false;
  const hasActivePaymentStatus = Boolean(
    fuelStatus?.activePaymentFunction && !fuelStatus.pendingPaymentFunction,
  );
  const { activateFuelFunction, isPending } = useActivateFuelFunction(() =>
    showOutcome(() => navigation.setParams({ startFuelling: true })),
  );

  const clearErrors = useClearUserErrors();
  const handleSetupFuelling = useOneAtATime(async () => {
    clearErrors();
    if (isSecured && hasActivePaymentStatus) await activateFuelFunction();
    else setIsAsked(true);
  });
  return {
    isSecured,
    isPaymentRequested: fuelStatus?.pendingPaymentFunction ?? false,
    handleSetupFuelling,
    isErrorPayWithYelto: isAsked && !hasActivePaymentStatus,
    isErrorSecureYourDevice: isAsked && !isSecured,
    isLoadingActivation: isPending,
  };
}
