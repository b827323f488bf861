import { useState } from 'react';
import { useIsLeft } from '@/app/helpers/useIsLeft';
import { Analytics } from '@/identity/analytics/analytics';
import { requestOverview } from './requestOverview';

/** The action counts once: it is locked from the press on, and free again only after a failure. */
export function useRequestRightOfAccess(onRequested?: () => void) {
  const [state, setState] = useState<'free' | 'requesting' | 'requested'>('free');
  const isLeft = useIsLeft();

  async function requestRightOfAccess() {
    if (state !== 'free') return;
    Analytics.trackEvent({
      event_name: 'interaction',
      interaction_name: 'click: request personal data',
    });
    setState('requesting');
    try {
      await requestOverview({}).answer;
      setState('requested');
      if (!isLeft.current) onRequested?.();
    } catch {
      // The customer has been told.
      setState('free');
    }
  }
  return {
    requestRightOfAccess: () => void requestRightOfAccess(),
    isRequesting: state === 'requesting',
    roaRequested: state === 'requested',
  };
}
