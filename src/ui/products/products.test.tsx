/*
 * Checks the arithmetic of the preview's tiles and the condition for the strip's button on the
 * drawn elements.
 */
import { render, screen } from '@testing-library/react';
import { PreviewItems } from './PreviewItems';
import { Swimlane } from './Swimlane';

// With 7 items and 5 pictures the counter takes the sixth tile and none is left empty. With 5 and
// 5 there is nothing more to count, so an empty tile fills the row. Eight pictures are all drawn
// although the row is meant for six, and the counter makes nine.
test.each([
  [
    { itemCount: 7, images: 5 },
    { tiles: 6, counter: '+2' },
  ],
  [
    { itemCount: 6, images: 5 },
    { tiles: 6, counter: '+1' },
  ],
  [
    { itemCount: 3, images: 1 },
    { tiles: 6, counter: undefined },
  ],
  [
    { itemCount: 5, images: 5 },
    { tiles: 6, counter: undefined },
  ],
  [
    { itemCount: 9, images: 8 },
    { tiles: 9, counter: '+1' },
  ],
])('a preview of %j in six tiles has %j', ({ itemCount, images }, { tiles, counter }) => {
  const { container } = render(
    <PreviewItems
      itemCount={itemCount}
      maxItems={6}
      images={Array.from({ length: images }, () => 'https://a.test/milk.png')}
    />,
  );
  expect(container.firstElementChild?.children).toHaveLength(tiles);
  // The counter is the only text in a preview, so the whole text can be compared.
  expect(container.textContent).toBe(counter ?? '');
});

test('a strip has its button only with a title and something to do', () => {
  const props = { title: 'Offers', data: ['Milk'], renderItem: () => null };
  const { rerender } = render(<Swimlane {...props} buttonTitle="Show all" />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<Swimlane {...props} buttonTitle="Show all" onPress={() => undefined} />);
  expect(screen.getByRole('button', { name: 'Show all' })).toBeTruthy();
});
