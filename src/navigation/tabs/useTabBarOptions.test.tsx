/*
 * Walks the bar's style through one full round: in place, sliding, gone, held back by the
 * keyboard, sliding and in place again. Keyboard events and the end of the animation are faked, so
 * the test itself decides when each happens.
 */
import { act, renderHook } from '@testing-library/react';
import { Animated, Keyboard, type ViewStyle } from 'react-native';
import { useStore } from '@/app/store/useStore';
import { PhoneWindow } from '@/app/testing/PhoneWindow';
import { useTabBarOptions } from './useTabBarOptions';

const setWanted = (isWanted: boolean) =>
  act(async () => useStore.getState().setIsBottomTabBarVisible(isWanted));

test('the screen gets the bar’s room at once, and gives it back when the bar is there again', async () => {
  const keyboard: Record<string, () => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    keyboard[event] = listener as () => void;
    return { remove: () => undefined } as never;
  });
  let end: ((result: { finished: boolean }) => void) | undefined;
  // Starting only stores the callback: no slide ends until slideEnds calls it.
  jest
    .spyOn(Animated, 'timing')
    .mockImplementation(() => ({ start: (onEnd: typeof end) => (end = onEnd) }) as never);
  const slideEnds = (finished = true) => act(async () => end?.({ finished }));

  const { result } = renderHook(useTabBarOptions, { wrapper: PhoneWindow });
  const bar = () => {
    const { position, display } = result.current.tabBarStyle as ViewStyle;
    return [position, display];
  };
  const inPlace = ['relative', 'flex'];
  const sliding = ['absolute', 'flex'];
  const gone = ['absolute', 'none'];
  expect(bar()).toEqual(inPlace);

  await setWanted(false);
  expect(bar()).toEqual(sliding);
  await slideEnds();
  expect(bar()).toEqual(gone);

  // With the keyboard up, a bar that is wanted again still stays away.
  await act(async () => keyboard.keyboardDidShow?.());
  await setWanted(true);
  expect(bar()).toEqual(gone);

  await act(async () => keyboard.keyboardDidHide?.());
  // An interrupted slide reports finished as false and must not count as arrived, so the bar is
  // still sliding.
  await slideEnds(false);
  expect(bar()).toEqual(sliding);
  await slideEnds();
  expect(bar()).toEqual(inPlace);
});
