import type { GetEmailDataQuery, GetProfileQuery } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const PROFILE_KEYS = {
  profile: createQueryKey<GetProfileQuery>({ name: 'profile', languageAware: true }),
};

export const EMAIL_MANAGEMENT_KEYS = {
  emailData: createQueryKey<GetEmailDataQuery>({ name: 'emailData', languageAware: true }),
};

export const CONTACT_DETAILS_SHOPS_AEM_KEYS = {
  contactDetailsShops: createQueryKey({ name: 'contactDetailsShops', languageAware: true }),
};
