import type { RouteParameters } from '@/navigation/routeParameters';
import { useApiEndpointToGenerateTokenForPartner } from '@/app/server/useApi';
import type { Partner } from './partner';
import { getPartnerB2CUrl, getReturnPage } from './partnerAddress';
import { usePartners } from './usePartners';

type Start = { isLoading: boolean; partner?: Partner; url?: string };

/** Where a partner's shop begins: at its first page, or where a link leads back to. */
export function usePartnerReturnLink(params: RouteParameters['MODAL_PARTNER_WEBVIEW']): Start {
  const endpoint = useApiEndpointToGenerateTokenForPartner();
  const { isLoading, partners } = usePartners();
  const getFirstPage = ({ slug, mainURL }: Partner) =>
    mainURL ? getPartnerB2CUrl(endpoint, slug, mainURL) : undefined;
  if ('partner' in params) {
    return { isLoading: false, partner: params.partner, url: getFirstPage(params.partner) };
  }
  const partner = partners.find(({ slug }) => slug === params.slug);
  if (!partner) return { isLoading };
  return { isLoading, partner, url: getReturnPage(partner, params.url) ?? getFirstPage(partner) };
}
