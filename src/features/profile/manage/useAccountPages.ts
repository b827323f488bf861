import { useAuthenticateUser } from '@/identity/session/useAuthenticateUser';
import { useEmailStatus } from '../data/useEmailStatus';

/**
 * The identity provider's own pages. They lead back with a link, so nobody waits for them here. Without the address
 * with which the customer signs in they can't be opened.
 */
export function useAccountPages() {
  const { email } = useEmailStatus();
  const { handleEditPassword, handleOpenSetupMFA } = useAuthenticateUser();
  return {
    editPassword: () => void (email && handleEditPassword(email)),
    /** Also where the phone number is changed. */
    setUpSecondFactor: () => void (email && handleOpenSetupMFA(email)),
  };
}
