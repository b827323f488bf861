import { useIsUserRegistered } from '@/identity/session/authAccessors';

/** Some texts differ for customers who try the app without an account. Pass it to `t`. */
export const useUserContext = () =>
  ({ context: useIsUserRegistered() ? 'registered' : 'unregistered' }) as const;
