import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { PAYMENTS_KEYS, PAYMENTS_YELTO_PAY_KEYS } from '../data/queryKeys';
import { usePaymentMandateId } from '../mandate/usePaymentMandateId';
import { usePaymentActivationStatus } from './usePaymentActivationStatus';

/** Between two looks at the server, in milliseconds. */
const PAUSE = 2_000;

/** Waits for the bank to check the account, but not for long. What comes first counts: an answer or the time-out. */
export function useLinkAccountValidationScreenState(timeout: number) {
  const client = useQueryClient();
  const { mandateId } = usePaymentMandateId();
  const [state, setState] = useState<'validating' | 'success' | 'timeout'>('validating');
  const { data } = usePaymentActivationStatus({
    mandateId: mandateId ?? undefined,
    enabled: Boolean(mandateId) && state === 'validating',
    refetchInterval: PAUSE,
  });
  const canPay = data?.paymentStatus?.canPay === true;
  if (canPay && state === 'validating') setState('success');

  useEffect(() => {
    // The signature alone has changed how things stand.
    refresh(client);
    const timer = setTimeout(() => {
      setState((current) => (current === 'validating' ? 'timeout' : current));
      refresh(client);
    }, timeout);
    return () => clearTimeout(timer);
  }, [client, timeout]);

  useEffect(() => {
    if (state !== 'success') return;
    // Whoever goes on at once finds it out there as well.
    client.setQueryData(PAYMENTS_KEYS.paymentStatus, (answer) =>
      answer?.paymentStatus
        ? { ...answer, paymentStatus: { ...answer.paymentStatus, canPay: true } }
        : answer,
    );
    refresh(client);
  }, [client, state]);

  return { showResult: state !== 'validating', isValidationSuccessful: state === 'success' };
}

function refresh(client: QueryClient): void {
  void client.invalidateQueries({ queryKey: PAYMENTS_KEYS.paymentStatus });
  void client.invalidateQueries({ queryKey: PAYMENTS_YELTO_PAY_KEYS.paymentMandateDetails });
}
