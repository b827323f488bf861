import { env } from '@/app/buildSettings';
import { clearCache } from '@/app/cache/persistence';
import { endWithin } from '@/app/helpers/endWithin';
import { useAuthActions } from '@/identity/session/authAccessors';
import { resetStoresForLogout } from '@/identity/session/forgetCustomer';
import { isLoggedIn } from '@/identity/session/predicates';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { deleteDocuments } from '@/platform/documents';
import { reloadApp } from '@/platform/reloadApp';
import { clearCoreStorage } from './clearCoreStorage';
import { useDetachPushDevice } from './pushDevice';

/** Offline the back end never answers, and the customer wants to leave now. */
const LONGEST_WAIT = 5000;

/** Ends the customer's session; "hard" also wipes the device, so that the next start is a first start. */
export function useResetApp(mode: 'session' | 'hard' = 'session') {
  const detachPushDevice = useDetachPushDevice();
  const { logout, reset } = useAuthActions();

  return async function resetApp(): Promise<void> {
    await endWithin(LONGEST_WAIT, detachPushDevice());

    if (mode === 'hard') {
      clearCoreStorage();
      reset();
      if (env.isDebugBuild) reloadApp();
      return;
    }
    logout();
    // Half a session is none that could be ended properly, but its customer must get out as well.
    if (isLoggedIn(useEncryptedStore.getState())) {
      reset();
      clearCache();
      resetStoresForLogout();
      deleteDocuments();
    }
  };
}
