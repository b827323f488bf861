import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Button } from '../buttons/Button';
import { useStore } from '@/app/store/useStore';
import { Modal } from './Modal';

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

  rerender(modals('one', 'three'));
  rerender(modals('three'));
  comeToRest();
  expect(getShown()).toEqual(['three']);
  expect(hidden).toEqual(['one']);

  unmount();
  comeToRest();
  expect(useStore.getState().modalQueue).toEqual([]);
});

test('what is still visible comes back after the queue was emptied', () => {
  render(modals('one'));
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
