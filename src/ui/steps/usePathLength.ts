import { useCallback, useRef, useState } from 'react';
import type { Path } from 'react-native-svg';

/** Spread onto a path. The length is 0 until the path is laid out. */
export function usePathLength() {
  const [length, setLength] = useState(0);
  const ref = useRef<Path>(null);
  const onLayout = useCallback(() => {
    const measured = ref.current?.getTotalLength();
    if (measured) setLength(measured);
  }, []);
  return { length, ref, onLayout };
}
