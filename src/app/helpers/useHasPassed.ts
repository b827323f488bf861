import { useEffect, useState } from 'react';

/** True once so many milliseconds have passed since the component appeared. A changed number doesn't start it again. */
export function useHasPassed(milliseconds: number): boolean {
  const [hasPassed, setHasPassed] = useState(false);
  const [duration] = useState(milliseconds);
  useEffect(() => {
    const timer = setTimeout(() => setHasPassed(true), duration);
    return () => clearTimeout(timer);
  }, [duration]);
  return hasPassed;
}
