import { useEffect, useEffectEvent, useState } from 'react';
import type { EnergyType } from '@/api/schema/enums';
import { judge } from '@/app/cache/changes/judge';
import type { QueryKeyFor } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import type { GetHeaders, OperationDocument } from '@/app/cache/useRequest';
import { useCurrentEnergyTransaction } from '../state/useCurrentEnergyTransaction';
import { useGiveUpWaiting } from './useGiveUpWaiting';

type Transaction = { transactionId: string };

type Options<Answer> = {
  energyType: EnergyType;
  document: OperationDocument<Answer, Transaction>;
  queryKey: (variables: Transaction) => QueryKeyFor<NoInfer<Answer>>;
  getHeaders?: (transactionId: string) => ReturnType<GetHeaders>;
  /** After how many milliseconds it is asked again; 0 once nothing changes any more. */
  getPollingInterval: (answer: NoInfer<Answer> | undefined) => number;
  isCanceled: (answer: NoInfer<Answer>) => boolean;
  isEnabled?: boolean;
};

/**
 * What the server says about the session of this kind that the device has begun. One that was cancelled, or that the
 * server doesn't know, is forgotten: it would bar the next. Its last answer stays, so that a screen can tell the end;
 * the next session begins with none.
 */
export function useTransactionStatus<Answer>({
  energyType,
  document,
  queryKey,
  getHeaders,
  getPollingInterval,
  isCanceled,
  isEnabled = true,
}: Options<Answer>) {
  const { currentTransaction, clearTransaction } = useCurrentEnergyTransaction();
  const current =
    currentTransaction?.energyType === energyType ? currentTransaction.transactionId : '';
  const [followed, follow] = useState(current);
  if (current && current !== followed) follow(current);

  const variables = { transactionId: current || followed };
  const key = queryKey(variables);
  const { data, error, isFetching, refetch } = useCreateQuery({
    document,
    queryKey: key,
    variables,
    getHeaders: getHeaders && (() => getHeaders(variables.transactionId)),
    enabled: isEnabled && variables.transactionId !== '',
    refetchInterval: ({ state }) => (isGone(state.error) ? 0 : getPollingInterval(state.data)),
    // Whoever comes back asks again, until nothing changes any more.
    staleTime: ({ state }) => (getPollingInterval(state.data) > 0 ? 0 : Infinity),
    meta: { isPassing: true },
  });

  useGiveUpWaiting(key, isFetching);

  const isUnknown = isGone(error);
  const isVoid = isUnknown || (data !== undefined && isCanceled(data));
  const forget = useEffectEvent(() => {
    if (current) clearTransaction();
  });
  useEffect(() => {
    if (isVoid) forget();
  }, [isVoid]);

  return { answer: isUnknown ? undefined : data, isVoid, refetch };
}

/** The server doesn't know the session. */
const isGone = (error: unknown) => judge(error, true) === 'accepted';
