/*
 * Checks the icons twice: as data, by joining the drawings of the start with the later ones and
 * comparing them with the names, and as rendered elements. The rendering tests find an icon by its
 * testID, which sits on the box directly around the drawing, so the svg is looked up inside it and
 * the padded background is its parent.
 */
import { act, render, screen } from '@testing-library/react';
import { overrideDevice } from '../deviceAppearance';
import { yeltoColors } from '../palettes';
import agreedNames from './agreedNames.json';
import { Icon } from './Icon';
import { getBadgeText } from './IconBadge';
import { IconSource } from './iconSource';
import { loadLaterDrawings } from './laterDrawings';
import { icons } from './registry';
import startDrawings from './drawings/start.json';

const drawingIn = (testID: string) => screen.getByTestId(testID).querySelector('svg')!;
const boxAround = (testID: string) => screen.getByTestId(testID).parentElement!;

test('every name has a drawing of its own file and a component, and nothing else is carried along', async () => {
  const drawings = { ...startDrawings, ...(await loadLaterDrawings()) };
  // Both sides are sorted because only the set of names counts; a missing drawing fails as well as
  // a surplus one.
  expect(Object.keys(drawings).toSorted()).toEqual(Object.values(IconSource).toSorted());
  // The registry may hold more than the agreed names, but must hold each of them.
  expect(Object.keys(icons)).toEqual(
    expect.arrayContaining(agreedNames.map((name) => `icons${name}`)),
  );
  // Looks for a move command followed by a coordinate, so a drawing without a path fails.
  for (const drawing of Object.values(drawings))
    expect(JSON.stringify(drawing)).toMatch(/M-?[\d.]/);
});

test('no drawing stands in for others: at most two names with one meaning share theirs', async () => {
  const drawings = { ...startDrawings, ...(await loadLaterDrawings()) };
  // Drawings are compared by their JSON text, so a group holds the names whose drawings are
  // written identically.
  const namesByDrawing = Map.groupBy(Object.keys(drawings), (name) =>
    JSON.stringify(drawings[name as keyof typeof drawings]),
  );
  expect([...namesByDrawing.values()].filter((names) => names.length > 2)).toEqual([]);
});

test.each([
  [0, 0, undefined],
  ['0', 0, '0'],
  [12, 9, '9+'],
  [9, 9, '9'],
  [12, 0, '12'],
  [-3, 0, '-3'],
  [' ', 0, ' '],
  ['', 0, ''],
  ['✓', 9, '✓'],
  [null, 0, undefined],
  [true, 0, undefined],
])('a badge of %p with the limit %p shows %p', (value, limit, text) => {
  expect(getBadgeText(value, limit)).toBe(text);
});

test.each([
  [{}, '24px', '0px'],
  [{ backgroundColor: 'red' }, '40px', '8px'],
  [{ backgroundColor: 'red', padding: 0 }, '24px', '0px'],
  [{ size: 16, padding: 4 }, '24px', '4px'],
])('the box of %p is %s wide with %s inside', (props, width, padding) => {
  // With a background and no padding the theme's 8 goes on both sides: 24 + 2 * 8 = 40. A padding
  // of 0 counts as given and keeps the box at 24.
  render(<Icon source="FunctionalClose" testID="icon" {...props} />);
  expect(getComputedStyle(boxAround('icon'))).toMatchObject({ width, paddingLeft: padding });
});

test('the size follows the text size when asked to', () => {
  act(() => overrideDevice({ fontScale: 1.3 }));
  render(<Icon source="FunctionalClose" size={20} autoScale testID="icon" />);
  // 20 * 1.3 = 26.
  expect(drawingIn('icon').getAttribute('width')).toBe('26');
  // Lifts the override, so that the tests below run without it.
  act(() => overrideDevice({ fontScale: undefined }));
});

test('a disabled icon is grey whatever its colour, and the stroke can be changed', () => {
  render(
    <Icon color="red" disabled source="FunctionalClose">
      <Icon.Svg source="FunctionalCheck" svgProps={{ strokeWidth: 2.5 }} testID="check" />
    </Icon>,
  );
  // The inner drawing takes its colour from the icon around it, where disabled beats the red.
  expect(drawingIn('check').getAttribute('color')).toBe(yeltoColors.colorNeutral400);
  expect(drawingIn('check').getAttribute('stroke-width')).toBe('2.5');
  // One svg only: the content replaces the outer icon's own source.
  expect(document.querySelectorAll('svg')).toHaveLength(1);
});

test('without a source and content there is nothing, not even the badge', () => {
  const { container } = render(<Icon badgeValue={3} backgroundColor="red" />);
  expect(container.innerHTML).toBe('');
});
