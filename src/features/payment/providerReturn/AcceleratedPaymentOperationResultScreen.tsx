/*
 * Turns the parameters of the link that leads back from the bank into one of three screens.
 * `useOutcome` reads operation and outcome from the route and the feature flags, and
 * `useIsReturnAwaited` tells whether the customer was expected back. Only when both agree is an
 * outcome shown; otherwise `NothingToTell` leads to the profile.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import type { RouteParameters } from '@/navigation/routeParameters';
import type { AccountOperation } from '../mandate/accountOperation';
import {
  AcceleratedPaymentOperationErrorScreen,
  type PaymentErrorResult,
} from './AcceleratedPaymentOperationErrorScreen';
import { AcceleratedPaymentOperationValidationScreen } from './AcceleratedPaymentOperationValidationScreen';
import { NothingToTell } from './NothingToTell';
import { useIsReturnAwaited } from './useIsReturnAwaited';

/**
 * Derived from the keys of `ERROR_RESULTS`, so a failure added there is accepted here too and
 * already has its error type.
 */
type Outcome = 'mandateApproved' | keyof typeof ERROR_RESULTS;

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /** How the bank's page has ended. It stands in the link that leads back from there. */
    MODAL_PAYMENTS_ACCELERATED_DIGITEAL_RESULT_SCREEN:
      | { registrationStatus?: Outcome; ibanChangeStatus?: Outcome }
      | undefined;
  }
}

const ERROR_RESULTS = {
  mandateRejected: 'RequestDenied',
  technicalError: 'Failure',
  cancelledByUser: 'Cancelled',
} as const satisfies Record<string, PaymentErrorResult>;

/** Where the customer arrives from the bank at which they chose the account. */
export function AcceleratedPaymentOperationResultScreen() {
  const { outcome, operation } = useOutcome();
  const isAwaited = useIsReturnAwaited();
  // Both hooks have run by now, as React needs them in the same order on every render.
  if (!outcome || !isAwaited) return <NothingToTell />;
  return outcome === 'mandateApproved' ? (
    <AcceleratedPaymentOperationValidationScreen operationType={operation} />
  ) : (
    <AcceleratedPaymentOperationErrorScreen
      operationType={operation}
      errorType={ERROR_RESULTS[outcome]}
    />
  );
}

function useOutcome(): { operation: AccountOperation; outcome?: Outcome } {
  const { params } =
    useRoute<RouteProp<RouteParameters, 'MODAL_PAYMENTS_ACCELERATED_DIGITEAL_RESULT_SCREEN'>>();
  const canLink = useFeatureFlag('paymentActivationAcceleration');
  const canChange = useFeatureFlag('paymentChangeIbanAcceleration');
  // A registration goes first if both parameters are there. With `registrationStatus` set but its
  // flag off, the operation falls to `ChangeAccount`, and without an `ibanChangeStatus` the
  // outcome is undefined.
  return params?.registrationStatus && canLink
    ? { operation: 'LinkAccount', outcome: params.registrationStatus }
    : { operation: 'ChangeAccount', outcome: canChange ? params?.ibanChangeStatus : undefined };
}
