import { useEffect, useState } from 'react';

/** How long a customer pauses before we take what they type for finished, in milliseconds. */
const PAUSE = 700;

/** The value once it has stood still for a while; nothing before the first time. */
export function useSettled<Value>(value: Value): Value | undefined {
  const [settled, setSettled] = useState<Value>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), PAUSE);
    return () => clearTimeout(timer);
  }, [value]);
  return settled;
}
