import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { useStore } from '@/app/store/useStore';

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
 * Another customer is there. Screens that stay open would go on showing what they have if the cache were only
 * emptied, so their queries start again.
 */
export async function restartServerState(): Promise<void> {
  UNSAFE_QUERY_CLIENT_REF.getMutationCache().clear();
  UNSAFE_QUERY_CLIENT_REF.removeQueries({ type: 'inactive' });
  await UNSAFE_QUERY_CLIENT_REF.resetQueries();
}
