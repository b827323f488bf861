import type {
  GetBasketContextQuery,
  GetEmailDataQuery,
  GetProfileQuery,
  PektoContactPersonQuery,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const PROFILE_KEYS = {
  profile: createQueryKey<GetProfileQuery>({ name: 'profile', languageAware: true }),
};

/**
 * What the web shop is told of the customer's address: where groceries can be brought, and where they go. Whoever saves
 * the address outdates it, so these keys stand here, to the left of the features that ask for it.
 */
export const DELIVERY_ADDRESS_KEYS = {
  pektoContactPerson: createQueryKey<PektoContactPersonQuery>({ name: 'pektoContactPerson' }),
  pektoBasketContext: createQueryKey<GetBasketContextQuery>({
    name: 'pektoBasketContext',
    languageAware: true,
  }),
};

export const EMAIL_MANAGEMENT_KEYS = {
  emailData: createQueryKey<GetEmailDataQuery>({ name: 'emailData', languageAware: true }),
};

export const CONTACT_DETAILS_SHOPS_AEM_KEYS = {
  contactDetailsShops: createQueryKey({ name: 'contactDetailsShops', languageAware: true }),
};
