import { useEffect, useState } from 'react';
import { forgetReturn, isReturnAwaited } from '@/navigation/links/awaitedReturns';

/**
 * Whether the customer went to the bank from here, for a screen that its link opens. It holds until they leave that
 * screen: a page that is loaded again tells the same.
 */
export function useIsReturnAwaited(isReturn = true): boolean {
  const [awaited, setAwaited] = useState({ isReturn: false, isAwaited: false });
  // The form may have been open all the time.
  if (isReturn !== awaited.isReturn)
    setAwaited({ isReturn, isAwaited: isReturn && isReturnAwaited('bank') });
  useEffect(() => (isReturn ? () => forgetReturn('bank') : undefined), [isReturn]);
  return awaited.isAwaited;
}
