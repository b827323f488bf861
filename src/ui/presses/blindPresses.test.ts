import { act, renderHook } from '@testing-library/react';

// The browser's own presses can't be played here: a journey does that.
const { ignoreSecondPress, useSeenPress } =
  jest.requireActual<typeof import('./blindPresses')>('./blindPresses.ts');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

/** A control of a phone. Gives how to press it, and how often it was heard. */
function draw() {
  const onPress = jest.fn();
  const { result } = renderHook(() => useSeenPress(onPress));
  const press = (pageX: number, pageY: number) =>
    result.current?.({ nativeEvent: { pageX, pageY } } as never);
  return { press, count: () => onPress.mock.calls.length };
}

test('a second press in the same place reaches the same control only, until another could be seen', () => {
  const below = draw();
  wait(1_000);
  const first = draw();
  wait(1_000);
  first.press(100, 100);
  first.press(104, 98);
  expect(first.count()).toBe(2);
  below.press(100, 100);
  expect(below.count()).toBe(0);
  below.press(100, 200);
  expect(below.count()).toBe(1);

  first.press(100, 100);
  wait(1_000);
  // The answer came late.
  const late = draw();
  late.press(100, 100);
  expect(late.count()).toBe(0);
  wait(400);
  late.press(100, 100);
  expect(late.count()).toBe(1);
});

test('a press that has asked for something counts once, until that could be seen', () => {
  const { press, count } = draw();
  wait(1_000);
  press(300, 300);
  ignoreSecondPress();
  press(300, 300);
  expect(count()).toBe(1);
  wait(400);
  press(300, 300);
  expect(count()).toBe(2);
});
