/*
 * Mounts a store frame and checks in the shared store that unmounting clears the held callback.
 */
import { render } from '@testing-library/react';
import { useStore } from '@/app/store/useStore';
import { DKMStoreFrame } from './StoreFrames';

// The stack renders nothing, as only the frame's own effect matters. The first check makes sure
// that mounting alone leaves the callback in place.
test('what somebody wanted to do is forgotten when they leave without choosing a store', () => {
  const held = jest.fn();
  useStore.getState().setOnboardingCompletedCallback(held);
  const { unmount } = render(<DKMStoreFrame Stack={() => null} />);
  expect(useStore.getState().onboardingCompletedCallback).toBe(held);
  unmount();
  expect(useStore.getState().onboardingCompletedCallback).toBeNull();
});
