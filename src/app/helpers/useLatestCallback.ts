import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * One and the same function for good, which does what the last drawing has given. For a header or a row that would be
 * drawn again for each new one.
 */
export function useLatestCallback<Arguments extends unknown[], Result>(
  callback: (...given: Arguments) => Result,
) {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...given: Arguments) => latest.current(...given), []);
}
