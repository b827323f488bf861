import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { getKept, keepForReload } from '@/platform/reloads';

/**
 * As `useState`, for what a screen shows by the customer's choice: a page that is loaded again opens the same screens,
 * and they should be as they were. Plain data only.
 */
export function useKeptState<Value>(name: string, initial: Value) {
  const { key } = useRoute();
  const keptAs = `${key} ${name}`;
  const [value, setValue] = useState(() => {
    const kept = getKept(keptAs) as Value | undefined;
    return kept === undefined ? initial : kept;
  });
  useEffect(() => keepForReload(keptAs, () => value), [keptAs, value]);
  return [value, setValue] as const;
}
