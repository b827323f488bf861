import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { isConsentGivenToPartnerCheck } from './partner';
import { useGetPartnerConsents } from './useGetPartnerConsents';

/** What analytics calls the page that the customer gets to see at a partner's. */
export function usePartnerTrackingPageName() {
  const isRegistered = useIsUserRegistered();
  const { partnerConsents } = useGetPartnerConsents();
  const getTrackingName = (slug: string) => {
    if (!isRegistered) return 'user not registered';
    return !slug || isConsentGivenToPartnerCheck(slug, partnerConsents)
      ? 'partner store view'
      : 'give consent';
  };
  return { getTrackingName };
}
