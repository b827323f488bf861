import type { RouteParameters } from '@/navigation/routeParameters';
import { useApiEndpointToGenerateTokenForPartner } from '@/app/server/useApi';
import type { Partner } from './partner';
import { getPartnerB2CUrl, getReturnPage } from './partnerAddress';
import { usePartners } from './usePartners';

type Start = { isLoading: boolean; partner?: Partner; url?: string; refetch: () => unknown };

/** Where a partner's shop begins: at its first page, or where a link leads back to. */
export function usePartnerReturnLink(params: RouteParameters['MODAL_PARTNER_WEBVIEW']): Start {
  const endpoint = useApiEndpointToGenerateTokenForPartner();
  const { isLoading, partners, refetch } = usePartners();
  const partner =
    'partner' in params ? params.partner : partners.find(({ slug }) => slug === params.slug);
  if (!partner) return { isLoading, refetch };
  const { slug, mainURL } = partner;
  const firstPage = mainURL ? getPartnerB2CUrl(endpoint, slug, mainURL) : undefined;
  // Still there after the partner's welcome page.
  const linkedPage = 'url' in params ? getReturnPage(partner, params.url) : undefined;
  // Our sign-on gets the customer's token, so nobody else writes its address.
  const isSignOn = linkedPage?.startsWith(endpoint);
  return { isLoading: false, partner, url: (!isSignOn && linkedPage) || firstPage, refetch };
}
