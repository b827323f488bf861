import { createQueryKey } from '@/app/cache/queryKeys';

/** Its answers are secrets: they are never written to the device. */
export const ID_MANAGEMENT_STEP_UP_TOKEN_HINT_KEYS = {
  stepUpTokenHint: () => createQueryKey({ name: 'stepUp' }),
};

export const ID_MANAGEMENT_IDENTITY_KEYS = {
  mfaStatus: () => createQueryKey({ name: 'mfaStatus', languageAware: true }),
  deleteAccount: () => createQueryKey({ name: 'deleteAccount' }),
};
