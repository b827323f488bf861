/*
 * Checks the menu as a string of ids, so that both the choice of entries and their order count.
 * The first table varies brand and sharing with a full list, the second varies the items of a list
 * that isn't shared.
 */
import { ListSubTypeV2 } from '@/api/schema/enums';
import { getListMenu } from './listMenu';

const { Dkm, Rilo, Transversal } = ListSubTypeV2;
const ALONE = { isShared: false, isOwner: true };
const OWNER = { isShared: true, isOwner: true };
const MEMBER = { isShared: true, isOwner: false };
/**
 * With these three flags on no entry is disabled, so the tests that use it see only the effect of
 * brand and sharing.
 */
const FULL = { hasItems: true, hasCheckedItems: true, hasUncheckedItems: true };

test.each([
  ['the main brand', Dkm, ALONE, 'reset export clearChecked clear'],
  ['the main brand, for a member', Dkm, MEMBER, 'reset export clearChecked clear'],
  ['the second brand', Rilo, OWNER, 'reset export clearChecked clear'],
  ['the second brand, for a member', Rilo, MEMBER, 'reset export clearChecked clear delete'],
  ['the customer', Transversal, ALONE, 'edit reset export clearChecked clear delete'],
])('what can be done to a list of %s', (_name, subType, sharing, expected) => {
  const menu = getListMenu({ ...FULL, ...sharing, subType });
  expect(menu.map(({ id }) => id).join(' ')).toBe(expected);
});

// With only checked items left there is nothing to export, and with only unchecked ones nothing to
// reset or to clear as checked.
test.each([
  [{ hasItems: false, hasCheckedItems: false, hasUncheckedItems: false }, 'edit delete'],
  [{ ...FULL, hasUncheckedItems: false }, 'edit reset clearChecked clear delete'],
  [{ ...FULL, hasCheckedItems: false }, 'edit export clear delete'],
])('with %j there is something to do for: %s', (items, expected) => {
  const menu = getListMenu({ ...items, ...ALONE, subType: Transversal });
  // Entries that can't be used stay in the menu, so they have to be filtered out here.
  const enabled = menu.filter(({ disabled }) => !disabled);
  expect(enabled.map(({ id }) => id).join(' ')).toBe(expected);
});

test('only the owner deletes a list, the others leave it', () => {
  const menus = [OWNER, MEMBER].map((sharing) =>
    getListMenu({ ...FULL, ...sharing, subType: Transversal }),
  );
  // The deleting entry comes last. The titles are still keys, as translating them is left to the
  // caller.
  expect(menus.map((menu) => menu.at(-1)!.title)).toEqual([
    'ShoppingLists.AddList.BottomsheetTitle.Delete',
    'ShoppingLists.Shared.BottomsheetTitle.Leave',
  ]);
});
