/*
 * Checks when the action of a swiped row runs, with gestures made of pointer events and with the
 * handle from its ref. Fake timers hold the row's animation back, so a test can step in between
 * the moment an action is decided and the moment it runs. Most of the calls are collected in
 * `done`, and comparing the whole list shows that an action ran, for which item, and that it ran
 * only once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from '../text/Text';
import type { SwipeableHandle } from './Swipeable';
import { SwipeListItem, type SwipeListItemProps } from './SwipeListItem';

/**
 * Longer than a row takes to play out, and within `act`, so that the renders this causes are
 * finished on return.
 */
const settle = () => act(() => jest.advanceTimersByTime(3000));

/** jsdom has no pointer events. */
class PointerEvent extends MouseEvent {
  readonly pointerId: number;
  readonly pointerType: string;
  constructor(type: string, init: PointerEventInit) {
    super(type, init);
    this.pointerId = init.pointerId ?? 1;
    this.pointerType = init.pointerType ?? 'touch';
  }
}

beforeAll(() => {
  // Testing Library looks the constructor up on the window; without it the events would carry
  // neither coordinates nor a `pointerId`.
  Object.assign(window, { PointerEvent });
  jest.useFakeTimers();
  // Gestures only count inside the view, which has no size here.
  jest
    .spyOn(Element.prototype, 'getBoundingClientRect')
    .mockReturnValue(new DOMRect(0, 0, 390, 60));
  // Capturing may do nothing here, since `drag` fires every event at the text itself.
  Object.assign(Element.prototype, {
    setPointerCapture() {},
    releasePointerCapture() {},
    hasPointerCapture: () => false,
  });
});

const row = (props: SwipeListItemProps) => (
  <SwipeListItem {...props}>
    <Text.Body>Bread</Text.Body>
  </SwipeListItem>
);

/**
 * Starts at 150 in a box 390 wide, so that 120 points either way, the longest drag here, end
 * inside it.
 */
const finger = (moved: number) => ({
  clientX: 150 + moved,
  clientY: 30,
  buttons: 1,
});

/**
 * Moves in three stages rather than one jump: -120 passes -60 and -108. The timers stand still
 * meanwhile, so the row hasn't played out when this returns.
 */
function drag(distance: number) {
  const target = screen.getByText('Bread');
  act(() => {
    fireEvent.pointerDown(target, finger(0));
    for (const share of [0.5, 0.9, 1]) fireEvent.pointerMove(target, finger(distance * share));
    fireEvent.pointerUp(target, finger(distance));
  });
}

// 50 points are enough, 49 are not. A drag to the right, with a positive distance, runs
// `onSwipeLeft`, and one to the left runs `onSwipeRight`.
test.each([
  [49, []],
  [50, ['check']],
  [-49, []],
  [-50, ['delete']],
])('let go at %p points', (distance, expected) => {
  const done: string[] = [];
  render(row({ onSwipeLeft: () => done.push('check'), onSwipeRight: () => done.push('delete') }));
  drag(distance);
  // Letting go only decides on the action, which waits for the row to play out.
  expect(done).toEqual([]);
  settle();
  expect(done).toEqual(expected);
});

// The page is hidden before any timer has moved, so the action has to run right then, and not a
// second time when the timers catch up.
test('a phone that goes into a pocket right after the press has heard it', () => {
  const done: string[] = [];
  const ref = createRef<SwipeableHandle>();
  render(row({ ref, onSwipeLeft: () => undefined }));
  act(() => ref.current?.leftAction(() => done.push('check')));
  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  // Restored before the checks, so that a failing one doesn't leave the document hidden for later
  // tests.
  visibility.mockRestore();
  expect(done).toEqual(['check']);
  settle();
  expect(done).toEqual(['check']);
});

test('a decided action runs once, whatever happens to the row meanwhile', () => {
  const done: string[] = [];
  // Ties each callback to its item: a swipe decided on bread must not end as one on milk after the
  // row gets its new item.
  const rowOf = (item: string) => row({ item: { item }, onSwipeRight: () => done.push(item) });
  const { rerender, unmount } = render(rowOf('bread'));
  drag(-120);
  // After 50 ms the action is decided but hasn't run. The second drag and the new item both fall
  // into this gap.
  act(() => jest.advanceTimersByTime(50));
  drag(-120);
  rerender(rowOf('milk'));
  settle();
  expect(done).toEqual(['bread']);

  // The same row works again for its new item, and leaving the tree must not lose what was
  // decided.
  drag(-120);
  act(() => jest.advanceTimersByTime(50));
  unmount();
  settle();
  expect(done).toEqual(['bread', 'milk']);
});

test('a row can be played out without a gesture, also without an action on that side', () => {
  const handle = createRef<SwipeableHandle>();
  const first = jest.fn();
  const second = jest.fn();
  render(row({ ref: handle, onSwipeRight: () => {} }));
  act(() => {
    handle.current?.leftAction(first);
    // Comes while the first one is still playing and is dropped, not queued: its callback stays
    // uncalled even after the row has settled.
    handle.current?.leftAction(second);
  });
  expect(first).not.toHaveBeenCalled();
  settle();
  expect(first).toHaveBeenCalledTimes(1);
  expect(second).not.toHaveBeenCalled();
});
