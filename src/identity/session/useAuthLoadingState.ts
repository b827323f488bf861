import { useCallback, useState } from 'react';

const SHORTEST_FLOW = 500;

/**
 * Shows that an action runs, but only when it takes long: half a second after the start. No result comes earlier
 * than that, so a loading state never flashes.
 */
export function useAuthLoadingState<Argument, Result>(
  action: (argument: Argument) => Promise<Result>,
) {
  const [isLoading, setIsLoading] = useState(false);
  const authAction = useCallback(
    async (argument: Argument): Promise<Result> => {
      const timer = new Promise<void>((resolve) => setTimeout(resolve, SHORTEST_FLOW));
      let isRunning = true;
      void timer.then(() => setIsLoading(isRunning));
      try {
        const result = await action(argument);
        await timer;
        return result;
      } finally {
        isRunning = false;
        setIsLoading(false);
      }
    },
    [action],
  );
  return { isLoading, authAction };
}
