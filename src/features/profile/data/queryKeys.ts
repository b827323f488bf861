import { createQueryKey } from '@/app/cache/queryKeys';

export const PROFILE_KEYS = {
  profile: createQueryKey({ name: 'profile', languageAware: true }),
};

export const EMAIL_MANAGEMENT_KEYS = {
  emailData: createQueryKey({ name: 'emailData', languageAware: true }),
  resendEmailVerification: createQueryKey({ name: 'resendEmailVerification' }),
};
