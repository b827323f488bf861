import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import type { readMandateReturn } from '@/navigation/links/paths/paymentLinks';
import { useKeptState } from '@/navigation/useKeptState';
import { PAYMENTS_KEYS } from '../data/queryKeys';
import type { AccountOperation } from './accountOperation';

/** What the bank's page says on the way back. */
export type ProviderAnswer = {
  type: ReturnType<typeof readMandateReturn>;
  /** There for a first account only. */
  registration?: string;
};

type Result = 'notYetRequested' | 'ibanKnown' | 'ibanNotKnown' | 'notOk';

/** What has come of the visit to the bank, if there was one. */
export function usePaymentProviderStatus(answer: ProviderAnswer | undefined) {
  const client = useQueryClient();
  // The answer stands in the address, and comes again with each reload.
  const [settled, setSettled] = useKeptState('settled', '');
  const text = JSON.stringify(answer);
  const result = answer && text !== settled ? getResult(answer) : 'notYetRequested';
  const registration: AccountOperation | undefined =
    answer && (answer.registration ? 'LinkAccount' : 'ChangeAccount');
  useEffect(() => {
    if (answer?.type.status !== 'OK') return;
    void client.invalidateQueries({ queryKey: PAYMENTS_KEYS.paymentStatus });
  }, [client, answer]);
  return { registration, result, resetResult: () => setSettled(text) };
}

function getResult({ type }: ProviderAnswer): Result {
  if (type.status !== 'OK') return 'notOk';
  return type.eMandateId ? 'ibanKnown' : 'ibanNotKnown';
}
