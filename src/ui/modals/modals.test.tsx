/*
 * Checks how modals take turns, hold the focus, answer Escape and carry the app's messages. They
 * run against the app's real store, so the queue is emptied before each test. Hiding ends by a
 * timer, so the clock is a fake one that the tests move on themselves.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react';
import { Text } from 'react-native';
import { APIErrorBoundary } from '@/app/errors/APIErrorBoundary';
import { PhoneWindow } from '@/app/testing/PhoneWindow';
import { Button } from '../buttons/Button';
import { useStore } from '@/app/store/useStore';
import { followBackButton } from '@/platform/backButton';
import { ToastProvider } from '../toasts/ToastProvider';
import { hideToast, showToast } from '../toasts/useToast';
import { Modal } from './Modal';

/**
 * All three stay mounted and only isVisible changes, so a modal that is left out goes through its
 * hiding instead of being unmounted.
 */
const modals = (...names: string[]) => (
  <>
    {['one', 'two', 'three'].map((name) => (
      <Modal key={name} isVisible={names.includes(name)} onModalHide={() => hidden.push(name)}>
        <Text>{name}</Text>
      </Modal>
    ))}
  </>
);
const getShown = () => screen.queryAllByText(/one|two|three/).map((text) => text.textContent);
/**
 * One second outlasts the 400 ms after which a modal counts as hidden and gives up its place.
 */
const comeToRest = () => act(() => jest.advanceTimersByTime(1_000));

let hidden: string[];
beforeEach(() => {
  jest.useFakeTimers();
  hidden = [];
  useStore.setState({ modalQueue: [] });
});
afterEach(() => jest.useRealTimers());

test('one shows at a time; who gives up waiting never shows', () => {
  const { rerender, unmount } = render(modals('one'));
  rerender(modals('one', 'two', 'three'));
  expect(getShown()).toEqual(['one']);

  // Here two leaves the queue from behind the head, without a call of onModalHide. In the next
  // step one starts to hide, but keeps the head until its timer fires; only then is it three's
  // turn.
  rerender(modals('one', 'three'));
  rerender(modals('three'));
  comeToRest();
  expect(getShown()).toEqual(['three']);
  expect(hidden).toEqual(['one']);

  // Unmounted while visible, three never hides: its cleanup leaves the queue after a delay, hence
  // the second wait.
  unmount();
  comeToRest();
  expect(useStore.getState().modalQueue).toEqual([]);
});

test('what is still visible comes back after the queue was emptied', () => {
  render(modals('one'));
  // The modal's id is no longer found in the queue, and as it is still visible its effect joins
  // again.
  act(() => useStore.getState().resetUISlice());
  expect(getShown()).toEqual(['one']);
});

test('the keyboard starts at the first control of a modal, not behind it', () => {
  render(
    <Modal isVisible animationIn="none">
      <Button.Primary title="Continue" />
    </Modal>,
  );
  comeToRest();
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Continue' }));
});

test('Escape leaves only what lies on top', () => {
  const leaveSheet = jest.fn(() => true);
  const stopFollowing = followBackButton(leaveSheet);
  const leaveModal = jest.fn();
  const { rerender } = render(<Modal isVisible onBackButtonPress={leaveModal} />);
  const pressEscape = () => {
    fireEvent.keyDown(document.body, { key: 'Escape' });
    comeToRest();
    fireEvent.keyUp(document.body, { key: 'Escape' });
  };
  pressEscape();
  expect([leaveModal, leaveSheet].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  // A modal listens for Escape only while it is at the head. Once its hiding is over, the same key
  // gets through to the handler that was there before it.
  rerender(<Modal isVisible={false} onBackButtonPress={leaveModal} />);
  comeToRest();
  pressEscape();
  expect([leaveModal, leaveSheet].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  stopFollowing();
});

const renderTelling = (isVisible: boolean) => (
  <PhoneWindow>
    <ToastProvider>
      <APIErrorBoundary>
        <Modal isVisible={isVisible} animationIn="none" />
      </APIErrorBoundary>
    </ToastProvider>
  </PhoneWindow>
);
const getTold = () => screen.getAllByRole('alert').map((alert) => alert.textContent);

test('what the app tells while a modal is open is told there, and once', () => {
  const { rerender } = render(renderTelling(true));
  comeToRest();
  act(() => {
    useStore.setState({ currentError: { error: new Error('no'), message: 'Not sent' } });
    showToast({ text: 'Saved', tracking: { topic: 'saved' } });
  });
  expect(getTold()).toEqual(['Not sent', 'Saved']);
  // The list above covers the whole page, so two alerts there and two in the dialog leave none
  // behind it.
  expect(within(screen.getByRole('dialog')).getAllByRole('alert')).toHaveLength(2);

  // The modal is still hiding here, but its own toasts are gone at once: the host outside has to
  // show both messages.
  rerender(renderTelling(false));
  expect(getTold()).toEqual(['Not sent', 'Saved']);
  act(() => {
    useStore.setState({ currentError: null });
    hideToast({ delayFinished: true });
  });
});
