import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { OrderUnit } from '@/api/schema';

type AutoClose = {
  autoClose: boolean;
  autoCloseDelayMs: number;
  currentQuantity?: number | null;
  /** Without one the customer is still choosing. */
  currentUnit?: OrderUnit | null;
  /** Somebody is typing, or needs more time. */
  isInUse: boolean;
  onClose: () => void;
};

/** Closes a sheet some time after the last change. */
export function useAutoClose({
  autoClose,
  autoCloseDelayMs,
  currentQuantity,
  currentUnit,
  isInUse,
  onClose,
}: AutoClose) {
  const [resumeCount, setResumeCount] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const close = useEffectEvent(onClose);

  useEffect(() => {
    if (!autoClose || !currentUnit || isInUse) return;
    timer.current = setTimeout(() => close(), autoCloseDelayMs);
    return () => clearTimeout(timer.current);
    // oxlint-disable-next-line react/exhaustive-effect-dependencies -- a change gives the full delay again
  }, [autoClose, autoCloseDelayMs, currentQuantity, currentUnit, isInUse, resumeCount]);

  return {
    cancel: useCallback(() => clearTimeout(timer.current), []),
    /** From the full delay. */
    resume: useCallback(() => setResumeCount((count) => count + 1), []),
  };
}
