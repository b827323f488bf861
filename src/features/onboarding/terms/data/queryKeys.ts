import { createQueryKey } from '@/app/cache/queryKeys';

/** What a customer has agreed to, and may ask about their data. */
export const GDPR_KEYS = {
  acceptTermsAndConditions: createQueryKey({ name: 'acceptedTermsAndConditions' }),
  requestRightOfAccess: createQueryKey({ name: 'requestRightOfAccess' }),
  acceptedTermsAndConditions: createQueryKey({
    name: 'acceptedTermsAndConditions',
    languageAware: true,
  }),
  checkTermsAndConditions: createQueryKey({ name: 'checkTermsAndConditions', languageAware: true }),
  rightOfAccessStatus: createQueryKey({ name: 'rightOfAccessStatus', languageAware: true }),
};
