/*
 * Names under which answers about handover are cached, so that the queries and whoever refreshes
 * them use the same key. Most are functions that take the variables; a few are finished keys and
 * are passed on without a call.
 */
import { createQueryKey } from '@/app/cache/queryKeys';
import { DELIVERY_ADDRESS_KEYS } from '@/features/profile';

export const PEKTO_HANDOVER_POINT_KEYS = {
  pektoHandoverPointDetails: (variables?: object) =>
    createQueryKey({ name: 'pektoHandoverPointDetails', variables }),
  pektoHandoverPointByAddress: (variables?: object) =>
    createQueryKey({ name: 'pektoHandoverPointByAddress', variables }),
};

export const PEKTO_HANDOVER_WINDOW_KEYS = {
  pektoGetAvailableHandoverWindows: (variables?: object) =>
    createQueryKey({ name: 'pektoGetAvailableHandoverWindows', variables }),
};

/**
 * Borrowed from the profile and not made anew: a reset through this key also reaches what was
 * cached there.
 */
export const PEKTO_CONTACT_PERSON_KEY = {
  pektoContactPerson: DELIVERY_ADDRESS_KEYS.pektoContactPerson,
};

/**
 * Both are marked as language aware, unlike the keys above.
 */
export const PEKTO_LANDING_PAGE_KEYS = {
  pektoLandingPage: (variables?: object) =>
    createQueryKey({ name: 'pektoLandingPage', languageAware: true, variables }),
  pektoLandingPageHomeDelivery: createQueryKey({
    name: 'pektoLandingPageHomeDelivery',
    languageAware: true,
  }),
};
