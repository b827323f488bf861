/*
 * Checks that a phone on its side is measured by its upright screen, while other windows keep
 * their own size.
 */
import { measureWindow } from './windowSize';

const size = (width: number, height: number) => ({ width, height });

// The last window is just 350 high, but its screen's shorter side, 1080, rules out a phone.
test.each([
  ['a phone', size(390, 760), size(390, 844), size(390, 760)],
  ['a phone on its side', size(844, 340), size(844, 390), size(390, 844)],
  ['one whose screen is told upright', size(844, 340), size(390, 844), size(390, 844)],
  ['a tablet on its side', size(1133, 700), size(1133, 744), size(1133, 700)],
  ['a low window on a computer', size(1280, 350), size(1920, 1080), size(1280, 350)],
])('%s is measured as it is held', (_, window, screen, measured) => {
  expect(measureWindow({ window, screen })).toEqual(measured);
});
