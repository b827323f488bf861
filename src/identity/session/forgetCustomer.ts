import { openChangesOf } from '@/app/cache/changes/wiring';
import { clearCache, renewCache } from '@/app/cache/persistence';
import { useStore } from '@/app/store/useStore';
import type { AuthState } from './authState';

/** The brand and shop settings that belong to a customer rather than to the device. */
export function resetStoresForLogout() {
  const state = useStore.getState();
  state.resetDKMSlice();
  // The rest of the second brand's choices stays with the device.
  state.setRiloOnboardingCompletedCallback(null);
  state.resetProductFilter();
  state.resetPektoSlice();
  state.forgetProductComments();
  // What one was asked or told about an order, the next one wasn't.
  state.resetPektoOrderManagementSlice();
  state.resetPektoWelcomeCarouselSlice();
  state.resetPektoStories();
  state.resetSeamlessPaySlice();
  // It still waits when they leave at a question.
  state.setAppLinkUrl(null);
}

/** What the server has said was meant for somebody else. Nobody asks it again on behalf of nobody. */
export function forgetServerState({ accessToken, platformID }: AuthState): void {
  openChangesOf(platformID);
  // A failure offers to try again, which would be for whoever signs in next.
  useStore.getState().clearErrors();
  if (accessToken) renewCache();
  else clearCache();
}
