import { useState } from 'react';
import { useIsSending } from '@/app/cache/changes/wiring';

/** Whoever comes back while their request is on its way sees what has come of it, not what was hoped for. */
export function useIsAnswered(): boolean {
  const isSending = useIsSending();
  const [isAnswered, setIsAnswered] = useState(!isSending);
  if (!isSending && !isAnswered) setIsAnswered(true);
  return isAnswered;
}
