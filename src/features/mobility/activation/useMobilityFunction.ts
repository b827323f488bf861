/*
 * Joins three sources, the account's status, the device's enrolment and the payment function, into
 * one view, and takes the customer to the next missing step. A press doesn't act at once: the
 * finished step is held until all three have loaded, then becomes the due step, and an effect acts
 * on it. So the choice rests on the values of that later render, not on those the press saw. A ref
 * keeps a second press out from the first press until its step has been taken.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { refetchFailed } from '@/app/cache/refetchFailed';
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
  // A status that hasn't arrived counts as inactive. The flags built on it can therefore be true
  // for a moment while loading, and readers should look at `isLoading` first.
  const isActive = mobility.mobilityStatus?.isActive ?? false;
  // Device and payment are ready and only the account's function is missing. With `canPay` false
  // this is false too, even if the account is inactive.
  const isWaitingForMobilityActivation = !isActive && isSecurelyEnrolled && canPay;
  const waiting = {
    isWaitingForActivation: isSecurelyEnrolled && isActivating(paymentStatus),
    isWaitingForDeactivation: isSecurelyEnrolled && isDeactivating(paymentStatus),
    isWaitingForChangingIban: isSecurelyEnrolled && isChangingIban(paymentStatus),
    isWaitingForTemporarilyBlocked: isSecurelyEnrolled && isTemporarilyBlocked(paymentStatus),
  };

  // Progress becomes 'done' only on a true answer. After a refusal or an error it stays as it was.
  const activate = async (options?: { withUserFeedback: boolean }) => {
    const isActivated = Boolean(await activateMobilityFunction(options));
    if (isActivated) setMobilitySetupProgress('done');
    return isActivated;
  };

  /** One of the three isn't known, and doesn't come. */
  const hasFailed =
    mobility.isError || certificate.isFetchError || (payment.isMissing && !payment.isLoading);
  const isLoadingStatus =
    mobility.isLoading || payment.isLoading || certificate.isLoadingCertificate;

  /** What the customer has just done, until everything is there that tells what comes next. */
  const [finishedStep, setFinishedStep] = useState<FinishedStep | null>(null);
  // Kept after the step is taken. The effect below depends on the object's identity, so it doesn't
  // run again until another object is put here.
  const [dueStep, setDueStep] = useState<FinishedStep | null>(null);
  // State is set during render, which React allows for a component's own state. Clearing
  // `finishedStep` in the same go makes the condition false on the next pass, otherwise this would
  // loop.
  if (finishedStep && !isLoadingStatus) {
    setFinishedStep(null);
    setDueStep(finishedStep);
  }
  // A second press comes before the first one is drawn.
  const isTakingStep = useRef(false);
  const handleMobilityActivation = async (finished: FinishedStep = {}) => {
    if (isTakingStep.current) return;
    // A ref and not state, because state would still show the old value to a press that comes
    // before the next render.
    isTakingStep.current = true;
    // What couldn't be read when the screen opened may be there now.
    if (hasFailed) await refetchFailed();
    // The copy gives each press an object of its own. Finishing the same step twice would
    // otherwise leave `dueStep` unchanged, and the effect wouldn't run.
    setFinishedStep({ ...finished });
  };

  // An effect event sees the values of the latest render, so the status needn't be among the
  // effect's dependencies and a change of status doesn't take a step by itself.
  const takeNextStep = useEffectEvent(async (finished: FinishedStep) => {
    if (hasFailed) {
      setUserError({
        error: {},
        message: errorMessage,
        tracking: { topic: 'failed to start mobility activation flow' },
        skipTracing: true,
        // By the time the customer presses retry, the early return has released the ref, so the
        // same finished step can go through the whole path again.
        retryAction: () => void handleMobilityActivation(finished),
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
        // No user feedback here: the result screen is given the outcome, false for an error too.
        return steps.navigateToMobilityActivationResult(await activate());
      case 'activateAndReturn':
        // There is no result screen on this way, so an error is shown as a message. The customer
        // goes back whatever the outcome.
        await activate({ withUserFeedback: true });
        return steps.navigateBackToMobility();
      case 'return':
        return steps.navigateBackToMobility();
    }
  });
  useEffect(() => {
    // Released in `finally`, so that a step that throws doesn't block later presses.
    if (dueStep) void takeNextStep(dueStep).finally(() => (isTakingStep.current = false));
  }, [dueStep]);

  return {
    isLoading: isLoadingStatus || isActivatingMobility,
    hasFailed,
    hasMobilitySetup: isActive && isSecurelyEnrolled && canPay,
    paymentSetup: { ...waiting, isWaiting: Object.values(waiting).includes(true) },
    isWaitingForMobilityActivation,
    isActivatingMobility,
    handleMobilityActivation,
  };
}
