import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

/** In milliseconds. */
const LONGEST_WAIT = 12_000;

/** For a question that is asked again and again: one that got stuck would hold up all that follow. */
export function useGiveUpWaiting(queryKey: QueryKey, isFetching: boolean) {
  const client = useQueryClient();
  const giveUp = useEffectEvent(() => client.cancelQueries({ queryKey }));
  useEffect(() => {
    if (!isFetching) return;
    const timer = setTimeout(() => void giveUp(), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [isFetching]);
}
