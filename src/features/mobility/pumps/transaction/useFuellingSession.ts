import type { GetTransactionStatusQuery } from '@/api/schema';
import { FuellingTransactionStatus } from '@/api/schema/enums';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { MOBILITY_FUELING_KEYS } from '../../device/queryKeys';
import { getTransactionStatusDocument } from '../../operations';
import { useGiveUpWaiting } from '../../session/useGiveUpWaiting';

export type FuellingSession = NonNullable<GetTransactionStatusQuery['transactionStatus']>;

const { Canceled, Finished, Ready, Started } = FuellingTransactionStatus;

/** The pump waits for the nozzle, or petrol flows. */
export const isRunning = ({ transactionStatus }: FuellingSession) =>
  transactionStatus === Ready || transactionStatus === Started;

export const isOver = ({ transactionStatus }: FuellingSession) =>
  transactionStatus === Finished || transactionStatus === Canceled;

type SentStart = {
  pumpId: string;
  /** The account's last fuelling before the press; undefined when nobody could tell. */
  formerId?: string | null;
};

/** Whether it comes from this start. It may be over by now, unless it was there before the press. */
export const isBegunBy = (session: FuellingSession, { pumpId, formerId }: SentStart): boolean =>
  session.pump?.pumpId === pumpId &&
  (formerId === undefined ? !isOver(session) : session.transactionId !== formerId);

export type FollowedSession = {
  transactionId: string;
  /** In milliseconds. */
  interval: number;
};

/** The fuelling that the account has begun last, on whatever device. It is asked once, and again while it is followed. */
export function useFuellingSession(followed: FollowedSession | null = null) {
  const queryKey = MOBILITY_FUELING_KEYS.fuellingSession;
  const { data, dataUpdatedAt, isLoading, isFetching, refetch } = useCreateQuery({
    document: getTransactionStatusDocument,
    queryKey,
    refetchInterval({ state }) {
      const session = state.data?.transactionStatus;
      const hasEnded =
        session && session.transactionId === followed?.transactionId && isOver(session);
      return followed && !hasEnded ? followed.interval : false;
    },
    staleTime: 0,
    gcTime: 0,
    meta: { isPassing: true },
  });
  useGiveUpWaiting(queryKey, isFetching);
  return { session: data?.transactionStatus, answeredAt: dataUpdatedAt, isLoading, refetch };
}
