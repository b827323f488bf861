/*
 * Draws the rows of a menu in a sheet, and gives them the menu role and the arrow keys as long as
 * no row has a role of its own or lacks a handler.
 */
import type { Ref } from 'react';
import { View, type ViewInstance } from 'react-native';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { moveThroughRows } from '../accessibility/moveThroughRows';
import { BottomSheetMenuItem, type BottomSheetMenuItemProps } from './BottomSheetMenuItem';

type SheetMenuProps = {
  /**
   * The title is also the key of its row, so two items in one menu must not share a title.
   */
  items: readonly BottomSheetMenuItemProps[];
  firstRow: Ref<ViewInstance>;
};

export function SheetMenu({ items, firstRow }: SheetMenuProps) {
  // A menu may hold nothing but menu items.
  const isMenu = items.every(({ accessibilityRole, onPress }) => !accessibilityRole && onPress);
  return (
    <View {...(isMenu && { ...accessibilityProps({ role: 'menu' }), onKeyDown: moveThroughRows })}>
      {items.map((item, index) => (
        <BottomSheetMenuItem
          key={item.title}
          accessible
          {...item}
          forwardedRef={index === 0 ? firstRow : undefined}
        />
      ))}
    </View>
  );
}
