/*
 * Builds a list of buttons in a given order, sorts it and checks the final order, which rows were
 * moved, and that the focus stayed.
 */
import { sortCells } from './sortCells';

// In the second case 2 and 3 stand below the focused 16 but belong above it, so they move although
// 16 and 17 are as long a run. In the third each rising run has one row, and the first of them, 4,
// stays.
test.each([
  { order: [16, 2, 3, 4], focus: 4, moved: [16] },
  { order: [16, 17, 2, 3], focus: 16, moved: [2, 3] },
  { order: [4, 3, 2, 1], focus: undefined, moved: [1, 2, 3] },
  { order: [1, 2, 3], focus: 2, moved: [] },
])('rows $order with the focus on $focus', ({ order, focus, moved }) => {
  const list = document.createElement('div');
  document.body.replaceChildren(list);
  const cells = order.map((index) => {
    const element = document.createElement('button');
    element.textContent = String(index);
    list.append(element);
    if (index === focus) element.focus();
    return { element, index };
  });
  const insert = jest.spyOn(list, 'insertBefore');
  sortCells(list, cells);
  const rows = [...list.children].map(({ textContent }) => Number(textContent));
  expect(rows).toEqual(order.toSorted((a, b) => a - b));
  expect(insert.mock.calls.map(([{ textContent }]) => Number(textContent)).toSorted()).toEqual(
    moved,
  );
  if (focus !== undefined) expect(document.activeElement?.textContent).toBe(String(focus));
});
