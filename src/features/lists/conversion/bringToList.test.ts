import { setCustomer } from '@/app/cache/changes/customer';
import type { ShoppingListItem } from '../domain/listTypes';
import { bringToList } from './bringToList';

const ITEMS = [{ id: 'milk' }] as ShoppingListItem[];

/** Runs until `failing`, and gives what the server was asked to do. */
async function bring(hasRoom: boolean, failing = '') {
  const done: string[] = [];
  const act = async (name: string) => {
    done.push(name);
    if (name === failing) throw new Error(name);
  };
  const result = await bringToList(ITEMS, hasRoom, {
    read: () => act('read').then(() => ['bread']),
    empty: () => act('empty'),
    add: (items) => act('add').then(() => items),
    putBack(kept, _added, hold) {
      done.push(`put back ${kept.join()}${hold ? ' later' : ''}`);
      return () => done.push('not later');
    },
  }).catch(() => 'failed');
  return { done, hasWorked: result === ITEMS };
}

// An app that is closed meanwhile can't put anything back: it is written down before.
const EMPTIED = ['read', 'put back bread later', 'empty'];

test.each([
  ['with room nothing else is touched', true, '', ['add'], true],
  ['a full list is emptied first', false, '', [...EMPTIED, 'add', 'not later'], true],
  ['what isn’t known isn’t thrown away', false, 'read', ['read'], false],
  // The answer may be lost, and the list empty all the same.
  [
    'an emptying that failed is undone',
    false,
    'empty',
    [...EMPTIED, 'not later', 'put back bread'],
    false,
  ],
  ['one for nothing too', false, 'add', [...EMPTIED, 'add', 'not later', 'put back bread'], false],
])('%s', async (_name, hasRoom, failing, done, hasWorked) => {
  expect(await bring(hasRoom, failing)).toEqual({ done, hasWorked });
});

test('nothing is put back for whoever has signed in since', async () => {
  setCustomer('emma');
  const isBrought = bring(false, 'add');
  setCustomer('hugo');
  expect(await isBrought).toEqual({ done: [...EMPTIED, 'add'], hasWorked: false });
});
