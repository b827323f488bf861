/*
 * Checks how the tile, its button and the quantity sheet work together, by pressing what the
 * customer sees and watching the three callbacks. It covers a row reused for another product, a
 * product with a choice of units and an item that was ticked off.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react';
import { Unit } from '@/api/schema/enums';
import { showLanguage } from '@/i18n/engine';
import type { ListableProduct } from '../domain/listableProduct';
import type { ShoppingListItem } from '../domain/listTypes';
import { DKMProductTile, type DKMProductTileProps } from './DKMProductTile';

// With no counted items the tile needs no list data to render.
jest.mock('../data/useCountedItems', () => ({ useCountedItems: () => [] }));

beforeAll(() => showLanguage('en'));

const product = (name: string, orderUnit: Unit = Unit.Piece): ListableProduct => ({
  technicalArticleNumber: name,
  longName: name,
  orderUnit,
});
/**
 * Quantity 2 in pieces is what the button shows as "2 st." in the first test.
 */
const itemOf = (name: string, completedAt: string | null = null) =>
  ({
    id: name,
    completedAt,
    product: { technicalArticleNumber: name, quantity: 2, unitCode: Unit.Piece },
  }) as ShoppingListItem;

function show(props: Partial<DKMProductTileProps>) {
  const actions = { onCreate: jest.fn(), onUpdate: jest.fn(), onDelete: jest.fn() };
  // Later props win, so a test can replace the product; a change that names none goes back to
  // Milk.
  const tile = (more: Partial<DKMProductTileProps>) => (
    <DKMProductTile product={product('Milk')} {...actions} {...more} />
  );
  const { rerender } = render(tile(props), { wrapper: NavigationContainer });
  // Rerendering keeps the mounted tile and its state, as when a list reuses a row.
  return { ...actions, change: (more: Partial<DKMProductTileProps>) => rerender(tile(more)) };
}
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * A query gives null when nothing is found, where getByRole would throw.
 */
const isSheetOpen = () => screen.queryByRole('group', { name: 'Quantity' }) !== null;

test('the quantity sheet stays with its product when a list uses the row for another', () => {
  const { change, onUpdate } = show({ productInDkmList: itemOf('Milk') });
  press('2 st.');
  expect(isSheetOpen()).toBe(true);
  change({ product: product('Bread'), productInDkmList: itemOf('Bread') });
  expect(isSheetOpen()).toBe(false);
  // Coming back to Milk must not open the sheet again either.
  change({ productInDkmList: itemOf('Milk') });
  expect(isSheetOpen()).toBe(false);
  expect(onUpdate).not.toHaveBeenCalled();
});

test('a product with a choice of units is added only once the unit is known', () => {
  const banana = product('Banana', Unit.PieceOrKilogram);
  const { onCreate } = show({ product: banana });
  press('Add to list');
  expect(onCreate).not.toHaveBeenCalled();
  // The choice of unit completes the addition, with quantity 1 as the start.
  press('Per kg');
  expect(onCreate).toHaveBeenCalledWith({ product: banana, quantity: 1, unit: Unit.Kilogram });
});

test('an item that is ticked off comes back with its quantity', () => {
  const { onCreate } = show({ productInDkmList: itemOf('Milk', '2026-01-02T10:00:00Z') });
  press('Add to list');
  // The 2 comes from the ticked-off item, and the product is created anew rather than updated.
  expect(onCreate).toHaveBeenCalledWith({
    product: product('Milk'),
    quantity: 2,
    unit: Unit.Piece,
  });
  expect(isSheetOpen()).toBe(true);
});
