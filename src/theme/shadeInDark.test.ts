/** @jest-environment node */
import { brandThemes, darkTheme } from './colorSets';
import { shadeInDark } from './shadeInDark';

test.each([
  ['a tint', brandThemes.nordo.colorPrimary200, true],
  ['the ground of an error', darkTheme.errorBackground, true],
  ['a strong colour', brandThemes.dkm.colorPrimary500, false],
  ['a ground of the dark scheme', darkTheme.colorNeutral100, false],
  ['no colour', 'transparent', false],
])('%s (%s) becomes a shade in the dark: %p', (_name, ground, isShaded) => {
  // A shade shows itself only as a string other than the ground. The mean of the channels has to
  // exceed 200, so a mean of exactly 200 leaves the ground alone.
  expect(shadeInDark(ground, true) !== ground).toBe(isShaded);
  expect(shadeInDark(ground, false)).toBe(ground);
});
