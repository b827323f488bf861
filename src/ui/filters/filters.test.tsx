/*
 * Checks that the strip of shops marks the option at selectedIndex and no other, both to the eye
 * and to assistive technology, and that a press reports the option's position.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { ShopSelector } from './ShopSelector';

const CHOSEN = { borderColor: 'rgb(1, 2, 3)' };
const SHOPS = ['All', 'Harvel', 'Pikwell'].map((label) => ({ label, activeStyle: CHOSEN }));

/**
 * Keeps only digits and commas, so the spacing doesn't matter: "rgb(1, 2, 3)" becomes "1,2,3". A
 * trailing alpha value is let through as well.
 */
const isMarked = (pill: HTMLElement) =>
  getComputedStyle(pill)
    .borderTopColor.replaceAll(/[^\d,]/g, '')
    .startsWith('1,2,3');

// Both -1 and 7 lie outside the three shops and must mark none.
test.each([
  [1, ['Harvel']],
  [-1, []],
  [7, []],
])('position %p marks %j', (selectedIndex, marked) => {
  const choose = jest.fn();
  render(<ShopSelector options={SHOPS} selectedIndex={selectedIndex} setSelectedIndex={choose} />);
  const pills = screen.getAllByRole('button');
  expect(pills.filter(isMarked).map((pill) => pill.textContent)).toEqual(marked);
  expect(screen.queryAllByRole('button', { pressed: true })).toEqual(pills.filter(isMarked));

  fireEvent.click(screen.getByRole('button', { name: 'Harvel' }));
  expect(choose).toHaveBeenCalledWith(1);
});
