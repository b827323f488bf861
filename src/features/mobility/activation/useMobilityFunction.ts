import { useRef } from 'react';
import { useSetUserError } from '@/app/store/useUserError';
import {
  hasEverRequestedYPF,
  isActivating,
  isChangingIban,
  isDeactivating,
  isTemporarilyBlocked,
  usePaymentStatus,
} from '@/features/payment';
import { useTranslation } from '@/i18n/useTranslation';
import { useDeviceEnrolment } from '../device/useDeviceEnrolment';
import { type FinishedStep, findNextStep } from './findNextStep';
import { useActivateMobilityFunction } from './useActivateMobilityFunction';
import { useMobilityOnboardingNavigation } from './useMobilityOnboardingNavigation';
import { useMobilitySetupProgress } from './useMobilitySetupProgress';
import { useMobilityStatus } from './useMobilityStatus';

/**
 * Whether the customer can fuel and charge with this device: the account has the function, the device is secured,
 * and the payment function can pay. `handleMobilityActivation` leads to the first of these that is missing.
 */
export function useMobilityFunction() {
  const { t } = useTranslation();
  const errorMessage = t('errors:Mobility.SetUp.ActivationFlow.ToastErrorMessage');
  const setUserError = useSetUserError();
  const mobility = useMobilityStatus();
  const { isSecurelyEnrolled, ...certificate } = useDeviceEnrolment();
  const { paymentStatus, ...payment } = usePaymentStatus();
  const { isSettingUpMobility, setMobilitySetupProgress } = useMobilitySetupProgress();
  const steps = useMobilityOnboardingNavigation();
  const { activateMobilityFunction, isActivatingMobility } = useActivateMobilityFunction({
    errorMessage,
  });

  const { canPay } = paymentStatus;
  const isActive = mobility.mobilityStatus?.isActive ?? false;
  const isWaitingForMobilityActivation = !isActive && isSecurelyEnrolled && canPay;
  const waiting = {
    isWaitingForActivation: isSecurelyEnrolled && isActivating(paymentStatus),
    isWaitingForDeactivation: isSecurelyEnrolled && isDeactivating(paymentStatus),
    isWaitingForChangingIban: isSecurelyEnrolled && isChangingIban(paymentStatus),
    isWaitingForTemporarilyBlocked: isSecurelyEnrolled && isTemporarilyBlocked(paymentStatus),
  };

  const activate = async (options?: { withUserFeedback: boolean }) => {
    const isActivated = Boolean(await activateMobilityFunction(options));
    if (isActivated) setMobilitySetupProgress('done');
    return isActivated;
  };

  const takeNextStep = async (finished: FinishedStep) => {
    if (mobility.isError || certificate.isFetchError || payment.isError) {
      setUserError({
        error: {},
        message: errorMessage,
        tracking: { topic: 'failed to start mobility activation flow' },
        skipTracing: true,
      });
      return;
    }
    if (!isSettingUpMobility) setMobilitySetupProgress('ongoing');

    const situation = {
      isActive,
      isSecurelyEnrolled,
      canPay,
      hasPaymentFunction: hasEverRequestedYPF(paymentStatus),
    };
    switch (findNextStep(situation, finished)) {
      case 'secure':
        return steps.navigateToSecuritySetup();
      case 'setUpPayment':
        return steps.navigateToPaymentSetup();
      case 'activateAndTell':
        return steps.navigateToMobilityActivationResult(await activate());
      case 'activateAndReturn':
        await activate({ withUserFeedback: true });
        return steps.navigateBackToMobility();
      case 'return':
        return steps.navigateBackToMobility();
    }
  };

  // A second press comes before the first one is drawn.
  const isTakingStep = useRef(false);
  const handleMobilityActivation = async (finished: FinishedStep = {}) => {
    if (isTakingStep.current) return;
    isTakingStep.current = true;
    await takeNextStep(finished).finally(() => (isTakingStep.current = false));
  };

  return {
    isLoading:
      mobility.isLoading ||
      payment.isLoading ||
      certificate.isLoadingCertificate ||
      isActivatingMobility,
    hasMobilitySetup: isActive && isSecurelyEnrolled && canPay,
    paymentSetup: { ...waiting, isWaiting: Object.values(waiting).includes(true) },
    isWaitingForMobilityActivation,
    isActivatingMobility,
    handleMobilityActivation,
  };
}
