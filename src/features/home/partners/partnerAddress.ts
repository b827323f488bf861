import { APP_SCHEME } from '@/app/configuration/appConstants';
import { SITES_AT_PARTNERS } from '@/app/hosts';
import { URL } from '@/app/links/URL';
import { getOrigin, isAllowedOrigin } from '@/navigation/links/origins';
import type { Partner } from './partner';

/** Our own sites, and those that show the questions by which a page tells people from robots. */
const OWN_ORIGINS = [
  ...SITES_AT_PARTNERS,
  'https://www.google.com',
  'https://www.gstatic.com',
  'https://www.recaptcha.net',
];

/** The sites that may be shown in a partner's place, and that the app listens to there. */
export const getPartnersWhiteListOrigins = ({
  originWhitelist,
}: Pick<Partner, 'originWhitelist'>): string[] => [
  ...OWN_ORIGINS,
  ...(originWhitelist ?? []).filter((origin) => !!origin),
];

/** Our back end signs the customer on there, and leads to the partner's page. */
export function getPartnerB2CUrl(endpoint: string, slug: string, page: string): string {
  const redirectUrl = URL.trimTrailingSlash(URL.removeSearchParams(page));
  return `${endpoint}?${new URLSearchParams({ partnerManifestSlug: slug, redirectUrl })}`;
}

/** On its way through a link of the app, "https://" may have lost a slash. */
export const getFixedUrlFromPartnerReturnLink = (link: string): string =>
  link.indexOf('://') > 0 ? link : link.replace(':/', '://');

/** A link may lead back to any page of the partner, but to no other site. */
export function getReturnPage(
  partner: Pick<Partner, 'originWhitelist'>,
  link: string | undefined,
): string | undefined {
  if (!link) return undefined;
  const page = getFixedUrlFromPartnerReturnLink(link);
  const isAllowed = isAllowedOrigin(getOrigin(page), getPartnersWhiteListOrigins(partner));
  return isAllowed ? page : undefined;
}

/** With these a page could steer the app, or begin a payment. */
const CLOSED_SCHEMES = [APP_SCHEME, 'bepbcmc://'];

export const mayPartnerOpen = (link: string): boolean =>
  URL.hasScheme(link) && !CLOSED_SCHEMES.some((scheme) => link.startsWith(scheme));
