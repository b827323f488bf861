/*
 * Presses Enter on a fake clock to check that a task waits for the keys to rest, and that a quick
 * second press is swallowed. Both depend on the time of the last press, which the module keeps.
 */
import { fireEvent } from '@testing-library/react';
import { ignorePressedKeys, whenKeysRest } from './blindKeys.web';

const pressEnter = () => fireEvent.keyDown(document.body, { key: 'Enter' });

beforeEach(() => {
  jest.useFakeTimers();
  jest.advanceTimersByTime(1_000);
});
afterEach(() => jest.useRealTimers());

test('the focus is led on once Enter has been let go for a moment, at once without it', () => {
  const lead = jest.fn();
  whenKeysRest(lead);
  expect(lead).toHaveBeenCalledTimes(1);
  // Twenty presses 40 ms apart hold the key for 800 ms; each sets the time anew, so the keys never
  // rest in between.
  for (let repeats = 0; repeats < 20; repeats++) {
    pressEnter();
    if (repeats === 0) whenKeysRest(lead);
    jest.advanceTimersByTime(40);
  }
  expect(lead).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(400);
  expect(lead).toHaveBeenCalledTimes(2);
});

test('the second press of a double one doesn’t reach what has the focus as it comes', () => {
  const hear = jest.fn();
  document.body.addEventListener('keydown', hear);
  pressEnter();
  const stop = ignorePressedKeys();
  pressEnter();
  expect(hear).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(400);
  // The keys have rested, so this counts as another press: the ignoring listener removes itself
  // and lets it through.
  pressEnter();
  expect(hear).toHaveBeenCalledTimes(2);
  stop();
  document.body.removeEventListener('keydown', hear);
});
