/*
 * Sets a viewport 300 shorter than the window beforehand, so the height must be told without any
 * resize.
 */
import { followKeyboardHeight } from './keyboardHeight';

test('what comes while the keyboard is open hears of it', () => {
  const seen = { height: window.innerHeight - 300, scale: 1 };
  Object.assign(window, { visualViewport: Object.assign(new EventTarget(), seen) });
  const tell = jest.fn();
  followKeyboardHeight(tell)();
  expect(tell).toHaveBeenCalledWith(300);
});
