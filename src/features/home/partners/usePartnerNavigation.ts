/*
 * Tracks that a partner is opened and then navigates to its web view in the modal navigator. The
 * route carries the whole partner and a tracking name, which is worked out at the moment of
 * opening.
 */
import { useNavigation } from '@react-navigation/native';
import { useSeenOnboardingModalPartner } from '@/app/store/useUi';
import { useProfileShouldUpdateAddress } from '@/features/profile';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { isNewPartner, type Partner } from './partner';
import { trackUserOpenPartner } from './partnerEvents';
import { usePartnerTrackingPageName } from './usePartnerTrackingPageName';

/** Opens a partner's shop inside the app. */
export function usePartnerNavigation() {
  const navigation = useNavigation();
  const isRegistered = useIsUserRegistered();
  const { seenOnboardingModalPartners } = useSeenOnboardingModalPartner();
  const { shouldUpdateAddress } = useProfileShouldUpdateAddress();
  const { getTrackingName } = usePartnerTrackingPageName();

  // The order of the checks decides: a registered customer who has both a new partner and an
  // address to update gets 'onboarding partner store', not 'address completion'. Only when neither
  // applies does the consent-based name count.
  const nameFirstPage = (slug: string) => {
    if (!isRegistered) return '';
    if (isNewPartner(slug, seenOnboardingModalPartners)) return 'onboarding partner store';
    return shouldUpdateAddress ? 'address completion' : getTrackingName(slug);
  };
  const handleOpenPartner = (partner: Partner) => {
    const { slug } = partner;
    trackUserOpenPartner(slug);
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'MODAL_PARTNER_WEBVIEW',
      params: { partner, trackingPartnerName: slug, trackingName: nameFirstPage(slug) },
    });
  };
  return { handleOpenPartner };
}
