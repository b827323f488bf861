import { env } from '@/app/buildSettings';
import { endWithin } from '@/app/helpers/endWithin';
import { useAuthActions } from '@/identity/session/authAccessors';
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
  };
}
