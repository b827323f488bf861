/*
 * Renders the bar for pairs of value and goal, and checks both its caption and the width of its
 * fill.
 */
import { render } from '@testing-library/react';
import { TrackedProgressBar } from './TrackedProgressBar';

// Besides a plain share, the rows cover a goal that is passed, a goal of 0 that counts as reached,
// and -1 of 0, where the division gives minus infinity and the bar has to be empty.
test.each([
  [3, 5, 'More 3/5', '60%'],
  [5, 5, 'Done ', '100%'],
  [7, 5, 'Done ', '100%'],
  [0, 0, 'Done ', '100%'],
  [-1, 0, 'More -1/0', '0%'],
])('%d of %d shows “%s” and a bar of %s', (value, maximum, caption, width) => {
  const { container } = render(
    <TrackedProgressBar
      value={value}
      maximum={maximum}
      color="teal"
      valueToText={String}
      label={({ isComplete }) => <p>{isComplete ? 'Done ' : 'More '}</p>}
    />,
  );
  expect(container.textContent).toBe(caption);
  // Relies on the order of the markup: the bar is the last child of the root, and the fill the
  // first one in it.
  const fill = container.firstElementChild?.lastElementChild?.firstElementChild;
  expect(fill?.getAttribute('style')).toContain(`width: ${width}`);
});
