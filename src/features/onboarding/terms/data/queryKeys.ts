import { createQueryKey } from '@/app/cache/queryKeys';

/** What a customer has agreed to. */
export const GDPR_KEYS = {
  acceptTermsAndConditions: createQueryKey({ name: 'acceptedTermsAndConditions' }),
  acceptedTermsAndConditions: createQueryKey({
    name: 'acceptedTermsAndConditions',
    languageAware: true,
  }),
  checkTermsAndConditions: createQueryKey({ name: 'checkTermsAndConditions', languageAware: true }),
};
