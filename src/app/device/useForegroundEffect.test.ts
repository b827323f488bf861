/*
 * Checks, with a simulated app state, when foreground effects start and stop, and that nothing
 * stays subscribed after unmounting.
 */
import { act, renderHook } from '@testing-library/react';
import { AppState } from 'react-native';
import { useForegroundEffect } from './useForegroundEffect';
import { useForegroundStateListener } from './useForegroundStateListener';

test('an effect lives while the app is in the foreground; a listener hears of each return', () => {
  const listeners = new Set<(state: string) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.add(listener as never);
    return { remove: () => listeners.delete(listener as never) } as never;
  });
  const go = (state: string) =>
    act(() => {
      // The state changes before the listeners hear of it, because `useAppLifecycle` reads
      // `currentState` again when told.
      Object.defineProperty(AppState, 'currentState', { value: state, configurable: true });
      for (const listener of listeners) listener(state);
    });

  const log: string[] = [];
  // Defined outside the component: the effect is one of its own dependencies, and a new function
  // at each render would restart it.
  const effect = () => {
    log.push('on');
    return () => void log.push('off');
  };
  const listener = () => log.push('returned');
  go('background');
  const { unmount } = renderHook(() => {
    useForegroundEffect(effect);
    useForegroundStateListener(listener);
  });
  expect(log).toEqual([]);
  go('active');
  go('background');
  go('active');
  // "returned" comes before "on": the listener hears the event itself, while the effect waits for
  // the next render.
  expect(log).toEqual(['returned', 'on', 'off', 'returned', 'on']);
  unmount();
  expect([log.at(-1), listeners.size]).toEqual(['off', 0]);
});
