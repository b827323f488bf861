import type { ApiEnvironment } from '@/app/buildSettings';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { useSetApiEnv } from '@/app/server/useApi';
import { useResetApp } from '@/app/store/reset/useResetApp';
import { B2CService } from '@/identity/provider/B2CService';

/**
 * Moves the app to another back end, signed out. The session ends first: only the back end that began it
 * can end it, and the next one has no business with its tokens.
 */
export function useResetSession() {
  const resetApp = useResetApp('session');
  const setApiEnv = useSetApiEnv();
  const { appLanguage } = useAppLanguage();

  return async function handleResetSession(environment: ApiEnvironment): Promise<void> {
    await resetApp();
    setApiEnv(environment);
    B2CService.rehydrate(environment, appLanguage);
  };
}
