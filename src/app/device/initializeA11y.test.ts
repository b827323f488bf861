/*
 * Checks the accessibility settings that the store holds after a start in a browser.
 */
import { initializeA11y } from './initializeA11y';
import { useA11yStore } from './useA11yStore';

test.each([
  ['/', false],
  ['/?screenReader', true],
])('in a browser at %s a screen reader counts as on: %p', async (address, isOn) => {
  window.history.replaceState(null, '', address);
  initializeA11y();
  // The answer about reduced motion comes through a promise, so its callback must run first.
  await Promise.resolve();
  expect(useA11yStore.getState()).toEqual({
    screenReaderEnabled: isOn,
    reduceMotionEnabled: false,
  });
});
