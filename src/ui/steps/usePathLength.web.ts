import { useLayoutEffect, useRef, useState } from 'react';
import type { Path } from 'react-native-svg';

/** The drawing library's shapes don't measure themselves in a browser, but the element they draw does. */
type PathInPage = { elementRef: { current: SVGPathElement | null } };

export function usePathLength() {
  const [length, setLength] = useState(0);
  const ref = useRef<Path>(null);
  useLayoutEffect(() => {
    const element = (ref.current as unknown as PathInPage | null)?.elementRef.current;
    const measured = element?.getTotalLength?.();
    if (measured) setLength(measured);
  }, []);
  return { length, ref };
}
