/*
 * Runs the real store, provider and toast together in a browser-like document, with fake timers
 * and a recorded analytics call. Each test asks for toasts through `showToast`, moves the clock or
 * presses keys, and then reads what is drawn. The store outlives a test, so it is put back after
 * each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { withInsets } from '@/app/testing/withInsets';
import { Analytics } from '@/identity/analytics/analytics';
import { ToastDefaults } from './ToastDefaults';
import { ToastProvider } from './ToastProvider';
import { initialToast, useToastStore } from './toastStore';
import { type ToastRequest, useToast } from './useToast';

/**
 * This works outside a component because `useToast` calls no React hook and returns one constant
 * object.
 */
const { showToast, hideToast } = useToast();
const show = (request: Partial<ToastRequest>) =>
  act(() => showToast({ tracking: { topic: 'list' }, ...request }));
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/**
 * The distance is set on the animated container, one level above the element with the alert role.
 * "120px" is read as 120.
 */
const getOffset = () => {
  const toast = screen.getByRole('alert').parentElement!;
  return Number.parseFloat(getComputedStyle(toast).bottom);
};
const pressTab = () => fireEvent.keyDown(document.activeElement!, { key: 'Tab' });
const getText = () => screen.queryByTestId('toastBodyText')?.textContent;

let events: string[];
beforeEach(() => {
  // Comes before rendering, so that timers set by the toasts are ones that `wait` can move.
  jest.useFakeTimers();
  events = [];
  jest
    .spyOn(Analytics, 'trackEvent')
    .mockImplementation(({ event_name }) => void events.push(event_name));
  render(<ToastProvider />, withInsets());
});
afterEach(() => {
  act(() => useToastStore.getState().actions.setToast(initialToast));
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// Without `autoClose` the host's default applies, which has to be 3,500 here. The toast is checked
// one millisecond before its end and again at it; the long wait afterwards would reveal a second
// close.
test.each([
  [undefined, 3_500],
  [1_000, 1_000],
])('closes by itself and says so once (autoClose %s)', (autoClose, duration) => {
  const onClose = jest.fn();
  show({ text: 'Milk added', autoClose, onClose });
  wait(duration - 1);
  expect(getText()).toBe('Milk added');
  wait(1);
  expect(getText()).toBeUndefined();
  wait(10_000);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('0 keeps it until it is taken away on purpose', () => {
  show({ text: 'Saving', autoClose: 0 });
  wait(60_000);
  // Without `delayFinished` this changes nothing.
  act(() => hideToast());
  expect(getText()).toBe('Saving');
  act(() => hideToast({ delayFinished: true }));
  expect(getText()).toBeUndefined();
});

test('a new toast closes the one before and has its full time', () => {
  const onClose = jest.fn();
  show({ text: 'one', onClose });
  wait(3_000);
  show({ text: 'two' });
  expect(onClose).toHaveBeenCalledTimes(1);
  // The clock is now at 6,400, long past the 3,500 at which the first toast's timer would have
  // fired, but 100 short of the second one's end.
  wait(3_400);
  expect(getText()).toBe('two');
});

test('the keyboard gets to an offer at once, and back to where it was', () => {
  const field = document.body.appendChild(document.createElement('input'));
  field.focus();
  // With no `onPress` this is no offer, so Tab isn't caught. A simulated key moves no focus by
  // itself, and the field keeps it.
  show({ text: 'Milk added', actionText: 'Ok' });
  pressTab();
  expect(document.activeElement).toBe(field);
  show({ text: 'Milk removed', actionText: 'Undo', onPress: jest.fn() });
  pressTab();
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Undo' }));
  pressTab();
  expect(document.activeElement).toBe(field);
  // A fresh function is a new task, so Tab leads to the button again although its label is the
  // same.
  show({ text: 'Bread removed', actionText: 'Undo', onPress: jest.fn() });
  pressTab();
  // The simulated Enter doesn't press a button, so the click is sent separately. It hides the
  // toast, whose cleanup takes the focus off the button.
  fireEvent.keyDown(document.activeElement!, { key: 'Enter' });
  fireEvent.click(document.activeElement!);
  // A second Enter would press what the keyboard was on before.
  expect(document.activeElement).toBe(document.body);
  wait(1_000);
  expect(document.activeElement).toBe(field);
  field.remove();
});

test('undoing is no closing, is reported after it was done, and may show a toast of its own', () => {
  const onClose = jest.fn();
  const onPress = () => {
    events.push('undone');
    showToast({ text: 'Milk is back', tracking: { topic: 'undo' } });
  };
  // The action hides its toast before it runs. The toast shown by `onPress` therefore finds
  // nothing visible to replace and doesn't call `onClose`. Its impression lands before the click,
  // which is reported only once `onPress` has returned.
  show({ text: 'Milk removed', actionText: 'Undo', onPress, onClose });
  fireEvent.click(screen.getByRole('button', { name: 'Undo' }));
  expect(getText()).toBe('Milk is back');
  expect(onClose).not.toHaveBeenCalled();
  expect(events).toEqual([
    'notification impression',
    'undone',
    'notification impression',
    'notification click',
  ]);
});

test('a screen with a bar at the bottom lifts the toasts that it sees', () => {
  // The defaults are now 60, then 120. Unmounting the first removes its own entry, not the last,
  // so 120 still counts.
  const screenBefore = render(<ToastDefaults offset={60} />);
  const bar = render(<ToastDefaults offset={120} />);
  // It is still sliding away.
  screenBefore.unmount();
  show({ text: 'lifted' });
  expect(getOffset()).toBe(120);
  bar.unmount();
  // Also one that shows already.
  expect(getOffset()).toBeLessThan(60);
});
