/*
 * Follows the bar style through focus, scheme changes and unmounting. Focus is replaced by a plain
 * effect, so mounting counts as gaining it and unmounting as losing it. Fake timers hold back the
 * screen's own style.
 */
import { act, render } from '@testing-library/react';
import { StatusBar } from 'react-native';
import { overrideDevice } from './deviceAppearance';
import { useLightStatusBar } from './statusBar';

jest.mock('@react-navigation/native', () => {
  const { useEffect } = jest.requireActual<typeof import('react')>('react');
  return { useFocusEffect: useEffect };
});

function Screen() {
  useLightStatusBar();
  return null;
}

test('a screen has its own bar while it is in focus, and leaves the default behind', () => {
  jest.useFakeTimers();
  const setBarStyle = jest.spyOn(StatusBar, 'setBarStyle').mockImplementation();
  const takeStyles = () => setBarStyle.mock.calls.splice(0).map(([style]) => style);

  const { unmount } = render(<Screen />);
  expect(takeStyles()).toEqual([]);
  jest.runAllTimers();
  expect(takeStyles()).toEqual(['light-content']);

  act(() => overrideDevice({ isDark: true }));
  expect(takeStyles()).toEqual(['light-content']);
  // The timer of the previous change is still pending here. The cleanup cancels it before it
  // applies the new default, so only `dark-content` is recorded.
  act(() => overrideDevice({ isDark: false }));
  expect(takeStyles()).toEqual(['dark-content']);
  jest.runAllTimers();
  expect(takeStyles()).toEqual(['light-content']);

  unmount();
  jest.runAllTimers();
  expect(takeStyles()).toEqual(['dark-content']);
});
