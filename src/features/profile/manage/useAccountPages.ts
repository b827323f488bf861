import { useNavigation } from '@react-navigation/native';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useAuthenticateUser } from '@/identity/session/useAuthenticateUser';
import { awaitReturn, type OutsidePage } from '@/navigation/links/awaitedReturns';
import { useEmailStatus } from '../data/useEmailStatus';

/**
 * The identity provider's own pages. They lead back with a link, so nobody waits for them here. Without the address
 * with which the customer signs in they can't be opened.
 */
export function useAccountPages() {
  const navigation = useNavigation();
  const { email, refetch } = useEmailStatus();
  const { handleEditPassword, handleOpenSetupMFA } = useAuthenticateUser();
  const waitForEmail = async () => {
    const answer = await refetch();
    return navigation.isFocused() ? answer.data?.email?.login?.email : undefined;
  };
  const open = useOneAtATime(
    async (page: OutsidePage, openPage: (email: string) => Promise<void>) => {
      // Whoever is faster than the answer waits for it, unless they go elsewhere.
      const address = email ?? (await waitForEmail());
      if (!address) return;
      awaitReturn(page);
      await openPage(address);
      await untilInFront();
    },
  );
  return {
    editPassword: () => void open('passwordChange', handleEditPassword),
    /** Also where the phone number is changed. */
    setUpSecondFactor: () => void open('mfaSetup', handleOpenSetupMFA),
  };
}

/** Until the page covers the app, a second press would open it again. */
const untilInFront = () => new Promise((resolve) => setTimeout(resolve, 500));
