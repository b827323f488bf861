import { useDeferredValue } from 'react';

/**
 * A first answer can bring a whole page, which takes longer to draw than a frame may. Its reader stays with the state
 * before until React has drawn the page in the background, and goes on to answer presses meanwhile.
 */
export function useUnhurried<Result extends { isLoading: boolean }>(result: Result): Result {
  const loading = useDeferredValue(result.isLoading ? result : undefined);
  return loading && !result.isLoading ? loading : result;
}
