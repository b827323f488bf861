/*
 * Checks the two keyboard hooks without a keyboard: the first through a fake `visualViewport` that
 * changes its height, the second through a listener caught from `Keyboard.addListener` and called
 * by hand.
 */
import { act, renderHook } from '@testing-library/react';
import { Keyboard } from 'react-native';
import type { IndexedList } from './useScrollToIndexOnKeyboardShown';
import { useKeyboardDismiss } from './useKeyboardDismiss';
import { useScrollToIndexOnKeyboardShown } from './useScrollToIndexOnKeyboardShown';

/**
 * Closes nothing, so the keyboard counts as open until `coverPage(0)`.
 */
const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => {});

/** The part of the page that the keyboard leaves to be seen. */
const visualViewport = Object.assign(new EventTarget(), { scale: 1, height: window.innerHeight });
beforeAll(() => void Object.assign(window, { visualViewport }));

/**
 * Takes the keyboard's height: 300 leaves the viewport 300 shorter than the window, 0 closes the
 * keyboard.
 */
function coverPage(height: number) {
  visualViewport.height = window.innerHeight - height;
  act(() => void visualViewport.dispatchEvent(new Event('resize')));
}

test('all who close the keyboard hear when it is gone', async () => {
  const { result, unmount } = renderHook(useKeyboardDismiss);
  await result.current.dismissKeyboard();
  expect(dismiss).not.toHaveBeenCalled();

  coverPage(300);
  const heard: string[] = [];
  for (const caller of ['first', 'second'])
    void result.current.dismissKeyboard().then(() => heard.push(caller));
  // Gives promise callbacks their turn, so a caller released too early would be heard here.
  await act(async () => {});
  expect(heard).toEqual([]);
  coverPage(0);
  await act(async () => {});
  expect(heard).toEqual(['first', 'second']);

  // The keyboard stays open this time: only unmounting can release the caller, and without that
  // the test would hang here.
  coverPage(300);
  const last = result.current.dismissKeyboard();
  unmount();
  await last;
});

// Index 1 of a single row passes the check on mounting and is refused when the keyboard shows. The
// empty list and the missing index never subscribe, so `show` stays undefined.
test.each([
  ['the first row', -1, ['a'], 0],
  ['the row that is edited', 1, ['a', 'b'], 1],
  ['no row that is gone', 1, ['a'], undefined],
  ['no row of an empty list', 0, [], undefined],
  ['nothing without a row', undefined, ['a'], undefined],
])('the keyboard brings %s into view', (_, scrollIndex, data, expected) => {
  const scrollToIndex = jest.fn();
  const list: IndexedList = { scrollToIndex, props: { data } };
  // The browser has no such event: this stands in for a phone's.
  let show: (() => void) | undefined;
  jest.spyOn(Keyboard, 'addListener').mockImplementation(((_event: string, listen: () => void) => {
    show = listen;
    return { remove() {} };
  }) as never);
  renderHook(() => useScrollToIndexOnKeyboardShown({ current: list }, scrollIndex));
  show?.();
  expect(scrollToIndex.mock.calls).toEqual(
    expected === undefined ? [] : [[{ index: expected, animated: true, viewPosition: 0.25 }]],
  );
});
