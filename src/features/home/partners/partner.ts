import type { GetPartnerConsentsQuery, PartnersQuery } from '@/api/schema';

export type Partner = NonNullable<PartnersQuery['partners']>[number];
export type PartnerConsent = NonNullable<GetPartnerConsentsQuery['getPartnerConsents']>[number];

/** Consents name a partner as customers know it: "Medivo" for "medivo". */
export const isConsentGivenToPartnerCheck = (
  slug: string,
  consents: readonly PartnerConsent[],
): boolean =>
  consents.some(
    ({ isConsentGiven, partnerName }) => isConsentGiven && partnerName?.toLowerCase() === slug,
  );

/** The customer hasn't confirmed its welcome page yet. */
export const isNewPartner = (slug: string, seenPartners: readonly string[] | undefined): boolean =>
  !seenPartners?.includes(slug);
