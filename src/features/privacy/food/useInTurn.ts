import { useCallback, useRef } from 'react';
import { noop } from '@/app/helpers/functions';

/** Whoever presses on while the server is asked has the next choice wait for the question and its answer. */
export function useInTurn() {
  const last = useRef<Promise<unknown>>(Promise.resolve());
  return useCallback(<Result>(change: () => Promise<Result>): Promise<Result> => {
    const result = last.current.then(change);
    last.current = result.catch(noop);
    return result;
  }, []);
}
