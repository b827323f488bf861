/*
 * Checks that writing and reading an address undo each other and that a bare one gives the start
 * values.
 */
import { readAddress, START_ADDRESS, writeAddress } from './galleryAddress';

test('an address leads back to the same view', () => {
  const address = {
    ...START_ADDRESS,
    gallery: 'buttons',
    theme: 'dkm',
    dark: true,
    fontScale: 1.6,
  };
  // The order follows the keys of START_ADDRESS, since overriding a spread key keeps its place.
  expect(writeAddress(address)).toBe('?gallery=buttons&theme=dkm&dark=1&fontScale=1.6');
  expect(readAddress(writeAddress(address))).toEqual(address);
});

test('`?gallery` alone is the list of all families', () => {
  expect(readAddress('?gallery')).toEqual(START_ADDRESS);
});
