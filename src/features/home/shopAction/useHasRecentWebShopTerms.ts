/*
 * Tells whether the web shop's terms were accepted lately.
 */
import { useState } from 'react';
import { useAcceptedTermsAndConditions } from '@/features/onboarding';
import { hasRecentWebShopTerms } from './recentTerms';

export function useHasRecentWebShopTerms() {
  // Set once, so the time stays the same across renders.
  const [now] = useState(() => new Date());
  const { isLoading, acceptedTermsAndConditions } = useAcceptedTermsAndConditions();
  return { isLoading, isRecent: hasRecentWebShopTerms(acceptedTermsAndConditions, now) };
}
