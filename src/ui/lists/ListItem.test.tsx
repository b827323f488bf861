/*
 * Renders rows to the DOM and checks what a user or screen reader gets from them: the role and
 * name, the title's colour in each state, and how a switch inside works with its row.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { toRgba } from '@/app/testing/toRgba';
import { yeltoColors } from '@/theme/palettes';
import { ListItem } from './ListItem';

test('a row that can be pressed is a menu item; its label or role may be others', () => {
  const onPress = jest.fn();
  render(
    <>
      <ListItem onPress={onPress}>
        <ListItem.Title>Orders</ListItem.Title>
      </ListItem>
      <ListItem
        onPress={onPress}
        accessibilityRole="link"
        accessibilityLabel="Help, opens the browser"
      />
      <ListItem>
        <ListItem.Title>Just words</ListItem.Title>
      </ListItem>
    </>,
  );
  // The first row has no label of its own and is found by its title; the second has no title and
  // is found by its label.
  fireEvent.click(screen.getByRole('menuitem', { name: 'Orders' }));
  fireEvent.click(screen.getByRole('link', { name: 'Help, opens the browser' }));
  expect(onPress).toHaveBeenCalledTimes(2);
  // The link keeps the role it was given, and the row without a handler falls back to "text".
  expect(screen.getAllByRole('menuitem')).toHaveLength(1);
});

// The last case sets both flags: disabled wins over destructive.
test.each([
  [{}, yeltoColors.colorNeutral800],
  [{ destructive: true }, yeltoColors.colorError600],
  [{ disabled: true, destructive: true }, yeltoColors.colorNeutral500],
])('the title of a row with %p', (state, color) => {
  render(
    <ListItem {...state}>
      <ListItem.Title>Delete</ListItem.Title>
    </ListItem>,
  );
  expect(toRgba(getComputedStyle(screen.getByText('Delete')).color)).toBe(color);
});

test("a switch takes its name from the row's title and follows the row, unless told otherwise", () => {
  const onValueChange = jest.fn();
  const renderRow = (switchProps: object) => (
    <ListItem disabled>
      <ListItem.Title>Newsletter</ListItem.Title>
      <ListItem.Switch value onValueChange={onValueChange} {...switchProps} />
    </ListItem>
  );
  const { rerender } = render(renderRow({}));
  const newsletter = screen.getByRole('switch', { name: 'Newsletter', checked: true });
  // The switch has no `disabled` of its own here, so the row's applies and the press is ignored.
  fireEvent.click(newsletter);
  expect(onValueChange).not.toHaveBeenCalled();

  // An explicit `false` on the switch wins over the disabled row. The switch is on, so a press
  // reports `false`.
  rerender(renderRow({ disabled: false }));
  fireEvent.click(newsletter);
  expect(onValueChange).toHaveBeenCalledWith(false);
});
