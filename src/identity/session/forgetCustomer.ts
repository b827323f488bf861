import { clearCache } from '@/app/cache/persistence';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { useStore } from '@/app/store/useStore';
import type { AuthState } from './authState';

/** The brand and shop settings that belong to a customer rather than to the device. */
export function resetStoresForLogout() {
  const state = useStore.getState();
  state.resetDKMSlice();
  state.resetPektoSlice();
  state.resetPektoWelcomeCarouselSlice();
  state.resetPektoStories();
  state.resetSeamlessPaySlice();
}

/**
 * What the server has said was meant for somebody else. Screens that stay open while a customer signs in would go on
 * showing it if the cache were only emptied, so their queries start again; nobody asks on behalf of nobody.
 */
export function forgetServerState({ accessToken }: AuthState): void {
  if (!accessToken) {
    clearCache();
    return;
  }
  UNSAFE_QUERY_CLIENT_REF.getMutationCache().clear();
  UNSAFE_QUERY_CLIENT_REF.removeQueries({ type: 'inactive' });
  void UNSAFE_QUERY_CLIENT_REF.resetQueries();
}
