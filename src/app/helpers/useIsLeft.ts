import { useEffect, useRef } from 'react';

/** For answers that come late: true once the component is gone, whose customer shouldn't be led on any more. */
export function useIsLeft() {
  const isLeft = useRef(false);
  useEffect(() => {
    isLeft.current = false;
    return () => void (isLeft.current = true);
  }, []);
  return isLeft;
}
