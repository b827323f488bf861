/*
 * Makes a picture's load fail by hand and checks what `ProductImage` draws before, after, and for
 * the next address.
 */
import { act, render } from '@testing-library/react';
import { ProductImage } from './ProductImage';

const isShown = () => document.querySelector('img') !== null;

test('a picture that fails gives way to the placeholder, and another product gets its own', () => {
  const loads: HTMLImageElement[] = [];
  // Taken before the spy goes in: looked up inside the mock, `window.Image` would call the mock
  // again without end.
  const { Image } = window;
  jest.spyOn(window, 'Image').mockImplementation(() => {
    loads.push(new Image());
    return loads.at(-1)!;
  });
  const { rerender } = render(<ProductImage source={{ uri: 'https://x/bread.png' }} />);
  expect(isShown()).toBe(true);
  act(() => void loads.at(-1)?.dispatchEvent(new Event('error')));
  expect(isShown()).toBe(false);
  rerender(<ProductImage source={{ uri: 'https://x/milk.png' }} />);
  expect(isShown()).toBe(true);
});
