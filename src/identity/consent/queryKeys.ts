/*
 * Builds the cache keys of the consent queries, each marked as language-aware and open to the
 * query's variables.
 */
import { createQueryKey } from '@/app/cache/queryKeys';

export const CONSENTS_KEYS = {
  cookieConsents: (variables?: object) =>
    createQueryKey({ name: 'cookieConsents', languageAware: true, variables }),
  whitelistedExternalHosts: (variables?: object) =>
    createQueryKey({ name: 'whitelistedExternalHosts', languageAware: true, variables }),
};
