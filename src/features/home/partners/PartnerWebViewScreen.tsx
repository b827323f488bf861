/*
 * Decides what a customer sees on the way to a partner's shop. The route's params are resolved to
 * a partner and a URL, and the access token is refreshed; only then do the guards run, from the
 * outside in: account, welcome page, address. A guard that isn't satisfied shows something else in
 * place of its children, so PartnerShop isn't mounted before the customer has passed them.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { MandatoryAddressGuard } from './MandatoryAddressGuard';
import { trackUserClosePartner } from './partnerEvents';
import { PartnerOnboardingGuard } from './PartnerOnboardingGuard';
import { PartnerShop } from './PartnerShop';
import { useAccessTokenForPartner } from './useAccessTokenForPartner';
import { usePartnerReturnLink } from './usePartnerReturnLink';

/** A partner's web shop, for customers with an account and an address who have seen its welcome page. */
export function PartnerWebViewScreen() {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<RouteParameters, 'MODAL_PARTNER_WEBVIEW'>>();
  const { partner, url, isLoading, refetch } = usePartnerReturnLink(params);
  const { token, isRefreshingToken } = useAccessTokenForPartner();
  // The hooks below run before the partner is known, so closing early is tracked under the general
  // name 'partner'.
  const slug = partner?.slug ?? 'partner';
  useNavTitle(partner?.name ?? '');
  useTrackedClosing(slug);

  // Checked before the failure below, as a missing partner or URL means nothing while loading is
  // still under way.
  if (isLoading || isRefreshingToken) {
    return (
      <Offline.State>
        <ActivityIndicator />
      </Offline.State>
    );
  }
  if (!partner || !url) return <FailureState onRetry={refetch} />;
  // Metadata may be null, and the texts below use || so that an empty title falls back to the
  // translation too.
  const { addressScreenTitle, addressScreenSubtitle } = partner.metadata ?? {};
  return (
    <UnauthorizedGuard
      title={t('Shops.UnauthorizedState.Partners.Unregistered.HeroMessage')}
      description={t('Shops.UnauthorizedState.Partners.Unregistered.BodyCopy')}
    >
      <PartnerOnboardingGuard partner={partner}>
        <MandatoryAddressGuard
          title={addressScreenTitle || t('Shops.Partners.Default.Address.Title')}
          description={addressScreenSubtitle || t('Shops.Partners.Default.Address.Subtitle')}
        >
          <Offline.State>
            {/* Signed on anew with each token. */}
            <PartnerShop key={token || slug} partner={partner} url={url} />
          </Offline.State>
        </MandatoryAddressGuard>
      </PartnerOnboardingGuard>
    </UnauthorizedGuard>
  );
}

function useTrackedClosing(slug: string) {
  const navigation = useNavigation();
  // The memo keeps the header options the same until the slug changes, so useNavHeader isn't given
  // new ones on each render.
  useNavHeader(
    useMemo(
      () => ({
        onBackPress() {
          trackUserClosePartner(slug);
          navigation.goBack();
        },
      }),
      [slug, navigation],
    ),
  );
}
