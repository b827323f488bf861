import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { afterInteractions } from '@/ui/afterInteractions';

/** The screen around the caller is in front, and has finished arriving. */
export function useNavigationFinished(): boolean {
  const isFocused = useIsFocused();
  const [hasArrived, setHasArrived] = useState(false);
  useEffect(() => {
    if (!isFocused) return undefined;
    const task = afterInteractions(() => setHasArrived(true));
    return () => {
      task.cancel();
      setHasArrived(false);
    };
  }, [isFocused]);
  return hasArrived;
}
