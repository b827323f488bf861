import { followBackButton } from './backButton';

const openDialog = () =>
  document.body.append(Object.assign(document.createElement('dialog'), { open: true }));
const useKey = (event: Event) => event.preventDefault();

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  document.body.replaceChildren();
  document.body.removeEventListener('keydown', useKey);
  jest.useRealTimers();
});

test.each<[string, KeyboardEventInit, (() => void) | undefined, number]>([
  ['leads back', {}, undefined, 1],
  ['leads back once when it is held down', { repeat: true }, undefined, 0],
  ['ends the composing of a word first', { isComposing: true }, undefined, 0],
  ["closes the browser's own dialog first", {}, openDialog, 0],
  [
    'is left to a control that uses it',
    {},
    () => document.body.addEventListener('keydown', useKey),
    0,
  ],
])('Escape %s', (_, init, prepare, expected) => {
  const goBack = jest.fn(() => true);
  const stopFollowing = followBackButton(goBack);
  prepare?.();
  const press = { key: 'Escape', bubbles: true, cancelable: true, ...init };
  document.body.dispatchEvent(new KeyboardEvent('keydown', press));
  jest.runAllTimers();
  expect(goBack).toHaveBeenCalledTimes(expected);
  stopFollowing();
});
