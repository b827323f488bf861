import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { PAYMENTS_KEYS, PAYMENTS_YELTO_PAY_KEYS } from '../data/queryKeys';
import { usePaymentStatus } from '../data/usePaymentStatus';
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
  // A reader, so that it is asked for anew here.
  usePaymentStatus();

  const end = useEffectEvent(() => {
    setState((current) => (current !== 'validating' ? current : canPay ? 'success' : 'timeout'));
  });
  useEffect(() => {
    // The signature alone has changed how things stand.
    void refresh(client);
    const timer = setTimeout(() => {
      end();
      void refresh(client);
    }, timeout);
    return () => clearTimeout(timer);
  }, [client, timeout]);

  useEffect(() => {
    // Whoever goes on at once finds it out there as well.
    if (canPay) void refresh(client).then(end);
  }, [client, canPay]);

  return { showResult: state !== 'validating', isValidationSuccessful: state === 'success' };
}

const refresh = (client: QueryClient) =>
  Promise.all(
    [PAYMENTS_KEYS.paymentStatus, PAYMENTS_YELTO_PAY_KEYS.paymentMandateDetails].map((queryKey) =>
      client.invalidateQueries({ queryKey }),
    ),
  );
