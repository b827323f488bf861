/*
 * Collects the reasons to stand still by name, so that a finger that lifts doesn't end the hold
 * that the focus still has. The caller spreads `props` on a view and reads `isHeld`.
 */
import { useMemo, useState } from 'react';
import type { ViewProps } from 'react-native';

/** What moves by itself stands still under a finger, a pointer or the keyboard's focus. */
export function useHold() {
  const [holders, setHolders] = useState<readonly string[]>([]);
  const props = useMemo(() => {
    const hold = (holder: string) => () =>
      setHolders((before) => (before.includes(holder) ? before : [...before, holder]));
    // Returning the same array for an unknown holder spares a new render, as does holding twice.
    const release = (holder: string) => () =>
      setHolders((before) =>
        before.includes(holder) ? before.filter((other) => other !== holder) : before,
      );
    return {
      onTouchStart: hold('finger'),
      onTouchEnd: release('finger'),
      onTouchCancel: release('finger'),
      onPointerEnter: hold('pointer'),
      onPointerLeave: release('pointer'),
      onFocus: hold('focus'),
      onBlur: release('focus'),
    } satisfies ViewProps;
  }, []);
  return { isHeld: holders.length > 0, props };
}
