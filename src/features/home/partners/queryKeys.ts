/*
 * Holds the cache keys for partners and their consents; the two get-style keys are language-aware,
 * the update key isn't.
 */
import { createQueryKey } from '@/app/cache/queryKeys';

export const PARTNERS_KEYS = {
  partners: createQueryKey({ name: 'partners', languageAware: true }),
};

export const ID_MANAGEMENT_PARTNER_CONSENTS_KEYS = {
  getPartnerConsents: createQueryKey({ name: 'getPartnerConsents', languageAware: true }),
  updatePartnerConsent: createQueryKey({ name: 'updatePartnerConsent' }),
};
