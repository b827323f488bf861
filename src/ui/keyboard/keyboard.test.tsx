import { act, renderHook } from '@testing-library/react';
import { Keyboard } from 'react-native';
import type { IndexedList } from './useScrollToIndexOnKeyboardShown';
import { useKeyboardDismiss } from './useKeyboardDismiss';
import { useScrollToIndexOnKeyboardShown } from './useScrollToIndexOnKeyboardShown';

/** The browser has no keyboard events: these stand in for a phone's. */
const listeners = new Map<string, Set<() => void>>();
const happen = (event: string) => act(() => listeners.get(event)?.forEach((listen) => listen()));
const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => {});

beforeEach(() => {
  listeners.clear();
  dismiss.mockClear();
  jest.spyOn(Keyboard, 'addListener').mockImplementation(((event: string, listen: () => void) => {
    const ofEvent = listeners.get(event) ?? new Set();
    listeners.set(event, ofEvent.add(listen));
    return { remove: () => ofEvent.delete(listen) };
  }) as never);
});

test('all who close the keyboard hear when it is gone', async () => {
  const { result, unmount } = renderHook(useKeyboardDismiss);
  await result.current.dismissKeyboard();
  expect(dismiss).not.toHaveBeenCalled();

  happen('keyboardDidShow');
  const heard: string[] = [];
  for (const caller of ['first', 'second'])
    void result.current.dismissKeyboard().then(() => heard.push(caller));
  await act(async () => {});
  expect(heard).toEqual([]);
  happen('keyboardDidHide');
  await act(async () => {});
  expect(heard).toEqual(['first', 'second']);

  happen('keyboardDidShow');
  const last = result.current.dismissKeyboard();
  unmount();
  await last;
});

test.each([
  ['the first row', -1, ['a'], 0],
  ['the row that is edited', 1, ['a', 'b'], 1],
  ['no row that is gone', 1, ['a'], undefined],
  ['no row of an empty list', 0, [], undefined],
  ['nothing without a row', undefined, ['a'], undefined],
])('the keyboard brings %s into view', (_, scrollIndex, data, expected) => {
  const scrollToIndex = jest.fn();
  const list: IndexedList = { scrollToIndex, props: { data } };
  renderHook(() => useScrollToIndexOnKeyboardShown({ current: list }, scrollIndex));
  happen('keyboardDidShow');
  expect(scrollToIndex.mock.calls).toEqual(
    expected === undefined ? [] : [[{ index: expected, animated: true, viewPosition: 0.25 }]],
  );
});
